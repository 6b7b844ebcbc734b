import { isJlptLevel } from '@wendle/common';
import type { ArticleDetail } from '@wendle/common/contract';
import { router } from 'expo-router';
import { StatusBar } from 'expo-status-bar';
import { useCallback, useEffect, useMemo } from 'react';
import { type ListRenderItem, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useFeatureGate } from '@/components/features/auth/use-feature-gate';
import type { FuriganaSettings } from '@/components/shared/ruby/furigana-mode';
import { Text } from '@/components/shared/text';
import { useProfile } from '@/lib/use-profile';
import { useArticleAudio } from './audio/use-article-audio';
import { useGuestAudioGate } from './audio/use-guest-audio-gate';
import { useVoiceOnDemand } from './audio/use-voice-on-demand';
import { rememberArticleCover } from './known-covers';
import { ReaderCover } from './reader-cover';
import { ReaderListHeader } from './reader-list-header';
import { useReaderPreferences } from './reader-preferences';
import type { ReaderSegmentItem } from './reader-segments-cache';
import { ReaderTopBar } from './reader-top-bar';
import { useReaderBookmarks } from './use-reader-bookmarks';
import { useReaderDetail } from './use-reader-detail';
import { useReaderInteractions } from './use-reader-interactions';
import { useReaderScroll } from './use-reader-scroll';
import { useReaderSegments } from './use-reader-segments';
import { useReaderWindow } from './use-reader-window';
import { useReadingProgress } from './use-reading-progress';
import { useReadingSummary } from './use-reading-summary';

export function ArticleReaderContent({ slug }: { slug: string }) {
  const { signedIn } = useFeatureGate();
  const { profile } = useProfile(signedIn);
  const { preferences } = useReaderPreferences();
  const { detail, baseDetail, voiceDeferred, voiceLoading, requestVoice } = useReaderDetail(slug, {
    profileSpeakerId: profile?.articleAudioSpeakerId,
  });
  const { savedWords, articleSaved, toggleArticle } = useReaderBookmarks(
    baseDetail,
    baseDetail?.version.slug ?? slug,
  );
  const { progress, recordAudioFinished } = useReadingProgress(detail, signedIn);
  const audio = useGuestAudioGate(
    useVoiceOnDemand(useArticleAudio(detail, recordAudioFinished), {
      deferred: voiceDeferred,
      loading: voiceLoading,
      request: requestVoice,
    }),
  );
  const { segments } = useReaderSegments(detail, savedWords);
  const furigana = useFuriganaSettings(detail, preferences.furigana, signedIn ? profile : null);
  const { noteLookup, viewability } = useReadingSummary(detail, signedIn, segments.length);
  const { lookupTarget, setSheet } = useReaderInteractions(
    baseDetail?.version.id,
    audio,
    preferences.showComparison,
    baseDetail?.keyVocabulary,
  );
  const { area } = useReaderWindow();
  const { listRef, scrollY, scrollHandler, dragProps, coverVisible, solidAt, titleDocked, ...scroll } =
    useReaderScroll({
      area,
      slug,
      segments,
      followEnabled: preferences.followAudio,
      followSegmentId: audio.playing && audio.mode.kind === 'article' ? audio.activeSegmentId : null,
    });

  useEffect(() => {
    if (lookupTarget) noteLookup(lookupTarget.text);
  }, [lookupTarget, noteLookup]);

  const playVideo = useCallback(() => setSheet('video'), [setSheet]);
  const renderSegment = useCallback<ListRenderItem<ReaderSegmentItem>>(
    ({ item }) => (
      <View className="bg-app px-reader pb-6 dark:bg-app-dark">
        <Text
          lang="ja"
          className="text-ink dark:text-ink-dark"
          style={{ fontSize: preferences.fontSize, lineHeight: preferences.fontSize * 1.85 }}
        >
          {item.text}
        </Text>
      </View>
    ),
    [preferences.fontSize],
  );

  if (!detail) return null;
  const { coverImageUrl } = detail.article;
  const switchVersion = (versionSlug: string) => {
    if (coverImageUrl) rememberArticleCover(versionSlug, coverImageUrl);
    router.setParams({ id: versionSlug });
  };
  return (
    <View className="flex-1 bg-app dark:bg-app-dark">
      <StatusBar style={coverVisible ? 'light' : 'auto'} />
      <ReaderCover uri={coverImageUrl} scrollY={scrollY} />
      <Animated.FlatList
        key={detail.version.id}
        ref={listRef}
        data={segments}
        keyExtractor={segmentKey}
        renderItem={renderSegment}
        initialNumToRender={4}
        maxToRenderPerBatch={6}
        windowSize={7}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        onScroll={scrollHandler}
        onScrollToIndexFailed={scroll.onScrollToIndexFailed}
        {...dragProps}
        {...viewability}
        ListHeaderComponent={
          <ReaderListHeader
            detail={detail}
            progress={progress}
            onPlayVideo={detail.articleVideoUrl ? playVideo : undefined}
            scrollY={scrollY}
            solidAt={solidAt}
            titleDocked={titleDocked}
            furigana={furigana}
          />
        }
      />
      <ReaderTopBar
        detail={detail}
        scrollY={scrollY}
        solidAt={solidAt}
        titleDocked={titleDocked}
        saved={articleSaved}
        onToggleSaved={toggleArticle}
        onSwitchVersion={switchVersion}
      />
    </View>
  );
}

const segmentKey = ({ id }: ReaderSegmentItem) => id;

/** Readings follow the learner's level, or the article's own where that is unknown. */
function useFuriganaSettings(
  detail: ArticleDetail | null,
  mode: FuriganaSettings['mode'],
  profile: { articleReadingLevel?: unknown; assessedJlptLevel?: unknown } | null,
): FuriganaSettings {
  const ownLevel = profile?.articleReadingLevel ?? profile?.assessedJlptLevel;
  const level = [ownLevel, detail?.version.jlptLevel].find(isJlptLevel) ?? 'N5';
  const kanjiLevels = detail?.kanjiLevels ?? NO_KANJI_LEVELS;
  return useMemo(() => ({ mode, level, kanjiLevels }), [mode, level, kanjiLevels]);
}

const NO_KANJI_LEVELS = {};
