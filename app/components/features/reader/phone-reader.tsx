import type { ArticleDetail } from '@wendle/common/contract';
import { StatusBar } from 'expo-status-bar';
import { useMemo } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from '@/platform/safe-area';
import { ReaderCover } from './reader-cover';
import { ReaderListHeader } from './reader-list-header';
import { ReaderSegmentList } from './reader-segment-list';
import { ReaderTopBar } from './reader-top-bar';
import type { ArticleReader } from './use-article-reader';

export interface ReaderLayoutProps {
  reader: ArticleReader;
  detail: ArticleDetail;
  onSwitchVersion: (slug: string) => void;
  onPlayVideo: (() => void) | undefined;
}

/** The article slides up over its cover; the bar fills as the text arrives below it. */
export function PhoneReader({ reader, detail, onSwitchVersion, onPlayVideo }: ReaderLayoutProps) {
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
  const footer = useMemo(
    () => <View className="bg-app dark:bg-app-dark" style={{ height: Math.max(bottom, 10) + 100 }} />,
    [bottom],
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
    </View>
  );
}
