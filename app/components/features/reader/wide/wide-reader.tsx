import type { KeyVocabularyItem } from '@wendle/common/contract';
import { StatusBar } from 'expo-status-bar';
import { useMemo } from 'react';
import { View } from 'react-native';
import { FloatingWordCard } from '@/components/features/dictionary/floating-word-card';
import type { WordLookupResult } from '@/components/features/dictionary/use-word-lookup';
import { SideRail } from '@/components/shared/layout/side-rail';
import { useScreenFocused } from '@/components/shared/layout/use-screen-focused';
import { useEscapeKey } from '@/platform/escape-key';
import { useSafeAreaInsets } from '@/platform/safe-area';
import type { ReaderLayoutProps } from '../phone-reader';
import { dockSpace } from '../reader-area';
import { ReaderSegmentList } from '../segment/reader-segment-list';
import { ReaderAudioDock } from '../tools/reader-audio-dock';
import { keyWordDetails, lookupDetails } from '../word/saved-word-details';
import { ReaderCardBottom } from './reader-card-bottom';
import { ReaderCardTop } from './reader-card-top';
import { ReaderSidebar } from './reader-sidebar';
import { ReaderWideBar } from './reader-wide-bar';

/** The article as one long card, with all that goes with it beside or below. */
export function WideReader({ reader, extras, detail, onSwitchVersion }: ReaderLayoutProps) {
  const { area, article, audio, bookmarks, furigana, interactions, layout, openSheet, progress } = reader;
  const { twoColumns } = area;
  const { secondaryReady, voiceLoading } = article;
  const { next, tools, toolsButtonRef } = extras;
  const { savedWords, toggleWord } = bookmarks;
  const source = useMemo(() => ({ kind: 'article', slug: detail.version.slug }) as const, [detail]);
  const toggleKeyWordBookmark = (item: KeyVocabularyItem) =>
    toggleWord(item.displayText, keyWordDetails(item, detail));
  const toggleLookupBookmark = (result: WordLookupResult) => toggleWord(result.text, lookupDetails(result));
  const { bottom } = useSafeAreaInsets();
  useEscapeKey(interactions.closeLookup, useScreenFocused() && interactions.lookupTarget !== null);
  const railPadding = Math.max(bottom, 16) + 24;

  const sidebar = (
    <ReaderSidebar
      audio={audio}
      detail={detail}
      progress={progress}
      savedWords={savedWords}
      tools={tools}
      voiceLoading={voiceLoading}
      showAudio={twoColumns}
      toolsButtonRef={toolsButtonRef}
      onBeforeSpeak={audio.pause}
      onLookUpKeyWord={({ displayText, reading }) => interactions.lookupText(displayText, reading)}
      onToggleKeyWord={toggleKeyWordBookmark}
      onOpenQuiz={openSheet.quiz}
    />
  );
  const sidebarBelow = twoColumns ? null : sidebar;
  const header = useMemo(() => <ReaderCardTop detail={detail} furigana={furigana} />, [detail, furigana]);
  const footer = useMemo(
    () => (
      <ReaderCardBottom
        bottomPadding={twoColumns ? railPadding : dockSpace(bottom)}
        detail={detail}
        next={next}
        onOpenQuiz={openSheet.quiz}
        onOpenVocabulary={openSheet.vocabulary}
        progress={progress}
        secondaryReady={secondaryReady}
        tools={sidebarBelow}
      />
    ),
    [twoColumns, railPadding, bottom, detail, next, openSheet, progress, secondaryReady, sidebarBelow],
  );
  return (
    <View className="flex-1 bg-app dark:bg-app-dark">
      <StatusBar style="auto" />
      <ReaderWideBar
        detail={detail}
        onSwitchVersion={onSwitchVersion}
        onToggleSaved={bookmarks.toggleArticle}
        saved={bookmarks.articleSaved}
      />
      <View
        className="flex-1 flex-row"
        style={twoColumns && { gap: layout.gap, paddingHorizontal: area.gutter }}
      >
        <View className="min-w-0 flex-1">
          <ReaderSegmentList key={detail.version.id} reader={reader} header={header} footer={footer} />
        </View>
        {twoColumns && (
          <SideRail width={layout.rail} paddingBottom={railPadding}>
            {sidebar}
          </SideRail>
        )}
      </View>
      {!twoColumns && (
        <ReaderAudioDock
          audio={audio}
          voiceLoading={voiceLoading}
          tools={tools}
          toolsButtonRef={toolsButtonRef}
        />
      )}
      {interactions.lookupTarget && interactions.compareSegmentId === null && (
        <FloatingWordCard
          target={interactions.lookupTarget}
          source={source}
          keyVocabulary={detail.keyVocabulary}
          savedWords={savedWords}
          aboveDock={!twoColumns}
          onBeforeSpeak={audio.pause}
          onClose={interactions.closeLookup}
          onToggleBookmark={toggleLookupBookmark}
        />
      )}
    </View>
  );
}
