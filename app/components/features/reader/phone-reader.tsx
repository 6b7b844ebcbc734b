/*
 * Puts the phone's reader together in layers, from the cover at the back through the list and the
 * top bar to the audio dock. The shared values from `reader.scroll` tie the layers together:
 * cover, status bar, list header and top bar follow the same offset, and header and bar share
 * `titleDocked`. The header and footer are elements made here and handed to the list, so they
 * scroll with the paragraphs.
 */
import type { ArticleDetail } from '@wendle/common/contract';
import { useMemo } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from '@/platform/safe-area';
import { AfterFirstDraw } from './after-first-draw';
import { ReaderCover } from './header/reader-cover';
import { ReaderListHeader } from './header/reader-list-header';
import { ReaderStatusBar } from './header/reader-status-bar';
import { ReaderTopBar } from './header/reader-top-bar';
import { dockSpace } from './reader-area';
import { ReaderListFooter } from './reader-list-footer';
import { ReaderSegmentList } from './segment/reader-segment-list';
import { ReaderAudioDock } from './tools/reader-audio-dock';
import type { ArticleReader } from './use-article-reader';
import type { ReaderExtras } from './visit/use-reader-extras';

export interface ReaderLayoutProps {
  reader: ArticleReader;
  extras: ReaderExtras;
  detail: ArticleDetail;
  onSwitchVersion: (slug: string) => void;
}

/** The article slides up over its cover; the bar fills as the text arrives below it. */
export function PhoneReader({ reader, extras, detail, onSwitchVersion }: ReaderLayoutProps) {
  const { article, audio, bookmarks, furigana, openSheet, progress, scroll } = reader;
  const { scrollY, solidAt, titleDocked } = scroll;
  const { secondaryReady, voiceLoading } = article;
  const { next } = extras;
  const { bottom } = useSafeAreaInsets();
  // The same element is kept until a dependency changes, so a render for another reason, such as
  // the audio, leaves the header alone. That holds only while `openSheet` keeps its identity. A
  // value newly used in here must join the list below, or the header goes on showing the old one.
  const header = useMemo(
    () => (
      <ReaderListHeader
        detail={detail}
        furigana={furigana}
        onPlayVideo={detail.articleVideoUrl ? openSheet.video : undefined}
        progress={progress}
        scrollY={scrollY}
        solidAt={solidAt}
        titleDocked={titleDocked}
      />
    ),
    [detail, furigana, openSheet, progress, scrollY, solidAt, titleDocked],
  );
  // The padding lets the last lines scroll clear of the dock. A bottom inset of 34 gives the
  // dock's height plus 74; with no inset, 10 takes its place and the sum is the dock's height plus
  // 50.
  const footer = useMemo(
    () => (
      <ReaderListFooter
        bottomPadding={dockSpace(bottom)}
        detail={detail}
        next={next}
        onOpenQuiz={openSheet.quiz}
        onOpenVocabulary={openSheet.vocabulary}
        progress={progress}
        secondaryReady={secondaryReady}
      />
    ),
    [bottom, detail, next, openSheet, progress, secondaryReady],
  );
  // Later siblings lie over earlier ones, so the order matters: the cover has to come before the
  // list that slides over it, and the bar after it. The key on the version's id mounts a new list
  // for another version, which drops the old one's rows and scroll position.
  return (
    <View className="flex-1 bg-app dark:bg-app-dark">
      <ReaderStatusBar scrollY={scrollY} solidAt={solidAt} />
      <ReaderCover uri={detail.article.coverImageUrl} scrollY={scrollY} />
      <ReaderSegmentList key={detail.version.id} reader={reader} header={header} footer={footer} />
      <ReaderTopBar
        detail={detail}
        onSwitchVersion={onSwitchVersion}
        onToggleSaved={bookmarks.toggleArticle}
        saved={bookmarks.articleSaved}
        scrollY={scrollY}
        solidAt={solidAt}
        titleDocked={titleDocked}
      />
      <AfterFirstDraw>
        <ReaderAudioDock
          audio={audio}
          voiceLoading={voiceLoading}
          tools={extras.tools}
          toolsButtonRef={extras.toolsButtonRef}
        />
      </AfterFirstDraw>
    </View>
  );
}
