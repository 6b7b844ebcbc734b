import type { SavedWord, WordImage } from '@wendle/common/contract';
import { memo, type ReactNode } from 'react';
import { View } from 'react-native';
import { IconButton } from '@/components/shared/button/icon-button';
import { SurfaceCard } from '@/components/shared/card/surface-card';
import { AppIcon } from '@/components/shared/icon/app-icon';
import { CardPiece } from '@/components/shared/list/card-piece';
import { Pressable } from '@/components/shared/press/pressable';
import { AudioButton } from '@/components/shared/sound/audio-button';
import type { AudioStatus } from '@/components/shared/sound/audio-status-icon';
import { Badge } from '@/components/shared/status/badge';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { readingLabel } from '@/lib/reading-label';
import { WordThumb } from '../dictionary/word-thumb';
import { MemoryDots } from './memory-dots';
import { isMastered } from './word-book-filter';
import { wordDefinition } from './word-definition';

interface WordBookRowProps {
  item: SavedWord;
  first: boolean;
  last: boolean;
  speechStatus: AudioStatus;
  picture?: WordImage;
  /** A card of its own, for a page of two columns. */
  card?: boolean;
  onOpen: (word: SavedWord) => void;
  onPlay: (word: SavedWord) => void;
  onMore: (word: SavedWord) => void;
  onOpenArticle: (slug: string) => void;
}

export const WordBookRow = memo(function WordBookRow({
  item,
  first,
  last,
  speechStatus,
  picture,
  card = false,
  onOpen,
  onPlay,
  onMore,
  onOpenArticle,
}: WordBookRowProps) {
  const { vocabulary, wordBook } = useT();
  const texts = wordBook.row;
  const { text } = item;
  const reading = readingLabel(text, item.reading);
  const definition = wordDefinition(item) || vocabulary.word.noDefinition;
  const Headword = card ? CardHeadword : RowHeadword;
  return (
    <RowFrame card={card} first={first} last={last}>
      {/* Lies behind the row's own buttons: within another button no screen reader would find them. */}
      <Pressable
        role="button"
        aria-label={[text, reading, definition].filter(Boolean).join(', ')}
        accessibilityHint={texts.hint}
        onPress={() => onOpen(item)}
        onLongPress={() => onMore(item)}
        className="absolute inset-0 -outline-offset-2 active:bg-surface dark:active:bg-surface-dark"
      />
      <View className="pointer-events-box-none flex-row items-center gap-3 py-3 pr-3 pl-4">
        {picture && (
          <View aria-hidden className="pointer-events-none">
            <WordThumb word={text} image={picture} size={card ? 64 : 56} />
          </View>
        )}
        <View className="pointer-events-box-none min-w-0 flex-1">
          <View aria-hidden className="pointer-events-none">
            <Headword text={text} reading={reading} />
            <Text numberOfLines={2} className="text-[13px] text-muted leading-[19px] dark:text-muted-dark">
              {definition}
            </Text>
          </View>
          <View className="pointer-events-box-none mt-1.5 flex-row flex-wrap items-center gap-x-3 gap-y-1">
            <WordStatus item={item} />
            {item.articleSlug && <SourceLink text={text} slug={item.articleSlug} onOpen={onOpenArticle} />}
          </View>
        </View>
        <AudioButton label={texts.play(text)} status={speechStatus} onPress={() => onPlay(item)} />
        <IconButton
          name="menu-dots"
          iconColor="muted"
          accessibilityLabel={texts.more(text)}
          onPress={() => onMore(item)}
        />
      </View>
    </RowFrame>
  );
});

function RowFrame({
  card,
  first,
  last,
  children,
}: Pick<WordBookRowProps, 'card' | 'first' | 'last'> & { children: ReactNode }) {
  if (card) return <SurfaceCard className="flex-1 overflow-hidden">{children}</SurfaceCard>;
  return (
    <CardPiece first={first} last={last}>
      {children}
    </CardPiece>
  );
}

const RowHeadword = ({ text, reading }: { text: string; reading: string }) => (
  <View className="flex-row flex-wrap items-baseline gap-x-2">
    {/* On narrow phones a long word beside its picture takes a second line. */}
    <Text
      lang="ja"
      numberOfLines={2}
      className="max-w-full shrink-0 font-bold text-[24px] text-ink leading-[32px] dark:text-ink-dark"
    >
      {text}
    </Text>
    {reading !== '' && (
      <Text
        lang="ja"
        numberOfLines={1}
        className="min-w-0 shrink font-semibold text-[14px] text-brand dark:text-brand-light"
      >
        {reading}
      </Text>
    )}
  </View>
);

/** Cards without a reading are as high as those with one. */
const CardHeadword = ({ text, reading }: { text: string; reading: string }) => (
  <>
    <Text lang="ja" numberOfLines={1} className="text-[13px] text-muted leading-[18px] dark:text-muted-dark">
      {reading || ' '}
    </Text>
    <Text
      lang="ja"
      numberOfLines={1}
      className="font-bold text-[26px] text-brand leading-[35px] dark:text-brand-light"
    >
      {text}
    </Text>
  </>
);

function WordStatus({ item }: { item: SavedWord }) {
  const { status } = useT().wordBook.row;
  if (isMastered(item)) return <Badge icon="checkmark" tone="success" label={status.mastered} />;
  return (
    <View className="pointer-events-none max-w-full flex-row flex-wrap items-center gap-x-2">
      <MemoryDots level={item.memoryLevel ?? 0} />
      <Text className="text-[12px] text-muted dark:text-muted-dark">
        {status[item.reviewStatus ?? 'new']}
      </Text>
    </View>
  );
}

function SourceLink({ text, slug, onOpen }: { text: string; slug: string; onOpen: (slug: string) => void }) {
  const { openSource, sourceArticle } = useT().wordBook.row;
  return (
    <Pressable
      role="link"
      aria-label={openSource(text)}
      onPress={() => onOpen(slug)}
      hitSlop={{ top: 13, bottom: 13, left: 8, right: 8 }}
      className="flex-row items-center gap-1 active:opacity-70"
    >
      <Text className="font-semibold text-[12px] text-info dark:text-info-mode-dark">{sourceArticle}</Text>
      <AppIcon name="open-external" size={12} color="info" />
    </Pressable>
  );
}
