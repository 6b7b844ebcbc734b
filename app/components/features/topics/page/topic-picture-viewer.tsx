/*
 * Shows the pictures of a topic's words full screen, one to a page, in a modal that exists only
 * while an index is given. The outer component clamps that index and hands it on as the starting
 * page; from then on the inner one keeps the current page itself and doesn't report it back. The
 * page number follows the list's scroll offset, so swipes and arrow buttons reach it by the same
 * path. Each page works out its own square picture from the window's size and puts the texts below
 * or beside it.
 */
import type { TopicWord } from '@wendle/common/contract';
import { useRef, useState } from 'react';
import { FlatList, Modal, View } from 'react-native';
import { ChunkyButton } from '@/components/shared/button/chunky-button';
import { IconButton } from '@/components/shared/button/icon-button';
import { RemoteImage } from '@/components/shared/picture/remote-image';
import { AudioButton } from '@/components/shared/sound/audio-button';
import type { AudioStatus } from '@/components/shared/sound/audio-status-icon';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import { useT } from '@/i18n';
import { readingLabel } from '@/lib/reading-label';
import { useCloseRequest } from '@/platform/close-request';
import { useSafeAreaInsets, useWindowSize } from '@/platform/safe-area';
import { useWordPictureText } from '../../dictionary/word-picture-text';
import type { topicPictureWords } from '../topic-words';

/**
 * Taken from what topicPictureWords returns, so it changes along with that function. PicturePage
 * reads the image's url and id without a check, so each entry must have an image.
 */
type PicturedWord = ReturnType<typeof topicPictureWords>[number];

interface TopicPictureViewerProps {
  /**
   * Both `index` and the page numbers are places in this list. The pager's keys join text and
   * reading, so no two entries may share both.
   */
  words: readonly PicturedWord[];
  /** The picture to open at; null while the viewer is closed. */
  index: number | null;
  onClose: () => void;
  onOpenWord: (word: TopicWord) => void;
  onPlay: (word: TopicWord) => void;
  /**
   * Asked for each page as it is rendered, so that the audio button of a page shows the state of
   * its own word.
   */
  statusOf: (word: TopicWord) => AudioStatus;
}

/** The pictures of a topic's words, one to a screen. */
export function TopicPictureViewer({ index, ...viewer }: TopicPictureViewerProps) {
  // Stands before the early return because hooks must run in the same order on every render. The
  // second argument is true only while the viewer is open.
  const onRequestClose = useCloseRequest(viewer.onClose, index !== null);
  if (index === null) return null;
  // Keeps the start within the list: of 5 words, an index of 7 becomes 4. With no words the inner
  // max gives 0 rather than -1, and the modal's label is then undefined.
  const start = Math.min(index, Math.max(0, viewer.words.length - 1));
  return (
    <Modal
      visible
      aria-label={viewer.words[start]?.text}
      transparent
      statusBarTranslucent
      animationType="fade"
      supportedOrientations={['portrait', 'landscape']}
      onRequestClose={onRequestClose}
    >
      <Viewer {...viewer} start={start} />
    </Modal>
  );
}

/**
 * Mounted anew at each opening, since the component above returns null in between. That is what
 * lets a new `start` take effect.
 */
function Viewer({
  words,
  start,
  onClose,
  onOpenWord,
  onPlay,
  statusOf,
}: Omit<TopicPictureViewerProps, 'index'> & { start: number }) {
  const { vocabularyTopics, kanaChart } = useT();
  const { picture: texts } = vocabularyTopics;
  const { top, bottom } = useSafeAreaInsets();
  // At least 1, because onScroll divides by it. It is also the list's key: turning the device
  // mounts a new list, which begins at the current page and not at `start`, since the page is
  // state out here.
  const width = Math.max(1, useWindowSize().width);
  // Lets the arrows scroll the list. After a change of width it points at the newly mounted one.
  const pager = useRef<FlatList<PicturedWord>>(null);
  // Counted from 0, while the counter shows one more. `start` only seeds it, so another index
  // during an open viewer turns no page. onScroll then sets it to the nearest page within the
  // list: at a width of 390, an offset of 600 is 1.54 pages and gives 2.
  const [page, setPage] = useState(start);
  // Builds the arrow to a neighbouring page. Beyond either end there is no word, which disables
  // the button. A press sets no state but only scrolls, and the scrolling moves the counter: at a
  // width of 390, page 2 lies at offset 780.
  const turn = (to: number) => {
    const word = words[to];
    return (
      <IconButton
        size="compact"
        name={to < page ? 'chevron-back' : 'chevron-forward'}
        accessibilityLabel={
          to < page ? kanaChart.detail.previous(word?.text ?? '') : kanaChart.detail.next(word?.text ?? '')
        }
        disabled={!word}
        onPress={() => pager.current?.scrollToOffset({ offset: to * width, animated: true })}
      />
    );
  };
  return (
    <View className="flex-1 bg-app dark:bg-app-dark" style={{ paddingTop: top, paddingBottom: bottom }}>
      <View className="flex-row items-center justify-between px-5 py-2">
        <IconButton name="close" accessibilityLabel={texts.close} onPress={onClose} />
        <View className="flex-row items-center gap-3">
          {turn(page - 1)}
          <Text
            aria-live="polite"
            className="min-w-14 text-center font-semibold text-[14px] text-muted dark:text-muted-dark"
          >
            {texts.counter(page + 1, words.length)}
          </Text>
          {turn(page + 1)}
        </View>
        <View className="size-11" />
      </View>
      <FlatList
        // Another width needs another place to begin at.
        key={width}
        ref={pager}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        data={words}
        keyExtractor={({ text, reading }) => `${text}-${reading}`}
        initialScrollIndex={page}
        getItemLayout={(_, place) => ({ length: width, offset: place * width, index: place })}
        windowSize={3}
        initialNumToRender={1}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) =>
          setPage(Math.min(words.length - 1, Math.max(0, Math.round(nativeEvent.contentOffset.x / width))))
        }
        renderItem={({ item }) => (
          <PicturePage
            word={item}
            width={width}
            status={statusOf(item)}
            onPlay={onPlay}
            onOpenWord={onOpenWord}
          />
        )}
      />
    </View>
  );
}

interface PicturePageProps {
  word: PicturedWord;
  width: number;
  status: AudioStatus;
  onPlay: (word: TopicWord) => void;
  onOpenWord: (word: TopicWord) => void;
}

/**
 * Also a limit for the layout: with this much height or more, the texts stay below the picture
 * however wide the window is.
 */
const LARGEST_PICTURE = 520;
/** The head of the viewer, and the texts and the button below the picture. */
const HEAD_HEIGHT = 72;
/**
 * Taken off the height only where the texts stand below; beside the picture they cost no height.
 */
const TEXTS_HEIGHT = 210;

/**
 * Texts below the picture are as wide as it is, but at least 320 where the window has that room:
 * under a picture of 190 in a window 390 wide they get 320.
 */
function PicturePage({ word, width, status, onPlay, onOpenWord }: PicturePageProps) {
  const { picture: texts, detail } = useT().vocabularyTopics;
  const { top, bottom } = useSafeAreaInsets();
  // What the head and the insets leave for a page: a window 844 high with insets of 47 and 34
  // leaves 844 - 47 - 34 - 72 = 691.
  const height = useWindowSize().height - top - bottom - HEAD_HEIGHT;
  const { text, reading, meaning, image } = word;
  const { caption, note, accessibilityLabel } = useWordPictureText(text, image);
  const label = readingLabel(text, reading);
  // A phone held sideways has its room beside the picture.
  const beside = width > height && height < LARGEST_PICTURE;
  // The tightest bound wins, so the square fits both ways. Upright, 390 wide with a height of 691,
  // it is min(350, 520, 481) = 350. Sideways, 844 wide with a height of 318, it is min(804, 520,
  // 302) = 302.
  const side = Math.min(width - 40, LARGEST_PICTURE, beside ? height - 16 : height - TEXTS_HEIGHT);
  return (
    <View
      className={cn('items-center justify-center px-5', beside ? 'flex-row gap-6' : 'gap-4')}
      style={{ width }}
    >
      <View className="overflow-hidden rounded-card" style={{ width: side, height: side }}>
        <RemoteImage
          source={{ uri: image.url }}
          recyclingKey={image.id}
          contentFit="cover"
          accessibilityLabel={accessibilityLabel}
          className="size-full"
        />
      </View>
      <View
        className={cn('gap-4', beside ? 'min-w-0 max-w-[360px] flex-1' : undefined)}
        style={!beside && { width: Math.max(side, Math.min(width - 40, 320)) }}
      >
        <View className="flex-row items-start gap-3">
          <View className="min-w-0 flex-1">
            <View className="flex-row flex-wrap items-baseline gap-x-2.5">
              <Text lang="ja" className="font-bold text-[28px] text-ink leading-[38px] dark:text-ink-dark">
                {text}
              </Text>
              {label !== '' && (
                <Text lang="ja" className="text-[15px] text-brand dark:text-brand-light">
                  {label}
                </Text>
              )}
            </View>
            {[meaning, caption, note].map(
              (line) =>
                line && (
                  <Text key={line} className="text-[14px] text-muted leading-[21px] dark:text-muted-dark">
                    {line}
                  </Text>
                ),
            )}
          </View>
          <AudioButton label={detail.play(text)} status={status} onPress={() => onPlay(word)} />
        </View>
        <ChunkyButton
          variant="outline"
          icon="open-external"
          label={texts.openWord}
          onPress={() => onOpenWord(word)}
        />
      </View>
    </View>
  );
}
