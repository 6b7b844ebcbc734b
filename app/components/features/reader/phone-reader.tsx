import type { ArticleDetail } from '@wendle/common/contract';
import { StatusBar } from 'expo-status-bar';
import { useMemo } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from '@/platform/safe-area';
import { ReaderEnd } from './end/reader-end';
import { ReaderCover } from './reader-cover';
import { ReaderListHeader } from './reader-list-header';
import { ReaderSegmentList } from './reader-segment-list';
import { ReaderTopBar } from './reader-top-bar';
import { DOCK_HEIGHT, ReaderAudioDock } from './tools/reader-audio-dock';
import type { ArticleReader } from './use-article-reader';
import type { ReaderExtras } from './use-reader-extras';

export interface ReaderLayoutProps {
  reader: ArticleReader;
  extras: ReaderExtras;
  detail: ArticleDetail;
  onSwitchVersion: (slug: string) => void;
  onPlayVideo: (() => void) | undefined;
}

/** The article slides up over its cover; the bar fills as the text arrives below it. */
export function PhoneReader({ reader, extras, detail, onSwitchVersion, onPlayVideo }: ReaderLayoutProps) {
  const { bookmarks, furigana, progress, scroll } = reader;
  const { scrollY, solidAt, titleDocked } = scroll;
  const { bottom } = useSafeAreaInsets();
  const header = useMemo(
    () => (
      <ReaderListHeader
        detail={detail}
        furigana={furigana}
        onPlayVideo={onPlayVideo}
        progress={progress}
        scrollY={scrollY}
        solidAt={solidAt}
        titleDocked={titleDocked}
      />
    ),
    [detail, furigana, onPlayVideo, progress, scrollY, solidAt, titleDocked],
  );
  const footer = (
    <View
      className="gap-7 bg-app pt-7 dark:bg-app-dark"
      style={{ paddingBottom: DOCK_HEIGHT + Math.max(bottom, 10) + 40 }}
    >
      <ReaderEnd reader={reader} extras={extras} detail={detail} />
    </View>
  );
  return (
    <View className="flex-1 bg-app dark:bg-app-dark">
      <StatusBar style={scroll.coverVisible ? 'light' : 'auto'} />
      <ReaderCover uri={detail.article.coverImageUrl} scrollY={scrollY} />
      <ReaderSegmentList reader={reader} header={header} footer={footer} />
      <ReaderTopBar
        detail={detail}
        onSwitchVersion={onSwitchVersion}
        onToggleSaved={bookmarks.toggleArticle}
        saved={bookmarks.articleSaved}
        scrollY={scrollY}
        solidAt={solidAt}
        titleDocked={titleDocked}
      />
      <ReaderAudioDock
        audio={reader.audio}
        voiceLoading={reader.article.voiceLoading}
        tools={extras.tools}
        toolsButtonRef={extras.toolsButtonRef}
      />
    </View>
  );
}
