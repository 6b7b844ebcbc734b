/*
 * Shows a topic's core words as cards, either in a sideways row or in a grid when the caller gives
 * a width. Both layouts use the same card and differ only in the picture size, from which the card
 * derives its own width. Sound and picture actions go through the shared words state, while a
 * press elsewhere on a card opens the word's page.
 */
import type { TopicDetail, TopicWord } from '@wendle/common/contract';
import { ScrollView, View } from 'react-native';
import { useStackScreenLayout } from '@/components/shared/layout/stack-screen-layout';
import { chunkRows } from '@/components/shared/list/card-grid-layout';
import { Pressable } from '@/components/shared/press/pressable';
import { AudioButton } from '@/components/shared/sound/audio-button';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { readingLabel } from '@/lib/reading-label';
import { openWordPage } from '../open-topic';
import { topicLevelMark } from '../topic-words';
import type { TopicWordsState } from './topic-page-state';
import { TopicSectionTitle } from './topic-prose';
import { TopicWordPicture } from './topic-word-picture';

interface CoreWordsProps {
  detail: TopicDetail;
  words: TopicWordsState;
  /** Its width and the least number of columns; without one the cards stand in a row that scrolls. */
  grid?: { width: number; columns: number };
}

const ROW_PICTURE = 132;
const GRID_GAP = 12;
/**
 * The width aimed for when counting columns, not a limit: cards turn out wider when space is left
 * over, and narrower when the caller's least number of columns demands it.
 */
const GRID_CARD = 150;
/** On both sides of the picture together. */
const CARD_INSETS = 16;

/** The words to begin a topic with. */
export function CoreWords({ detail, words, grid }: CoreWordsProps) {
  const { coreTitle, coreHint } = useT().vocabularyTopics.detail;
  const { gutter } = useStackScreenLayout();
  const core = detail.words.filter((word) => word.core);
  // Without core words the title goes too, so no empty section is left.
  if (core.length === 0) return null;
  const title = <TopicSectionTitle title={coreTitle(core.length)} detail={coreHint} />;
  // The row's negative margin cancels the page gutter so that cards scroll to the screen's edges,
  // and the same amount as padding lines the first card up with the title.
  if (!grid)
    return (
      <View>
        {title}
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          style={{ marginHorizontal: -gutter }}
          contentContainerStyle={{ gap: 10, paddingHorizontal: gutter }}
        >
          {core.map((word) => (
            <CoreWordCard key={word.text} word={word} words={words} picture={ROW_PICTURE} />
          ))}
        </ScrollView>
      </View>
    );

  const { width } = grid;
  // One gap is added to the width because n cards have only n - 1 gaps. For 700 this gives
  // floor(712 / 162) = 4 columns. For 300 it gives 1, which a least number of 2 raises to 2.
  const columns = Math.max(grid.columns, Math.floor((width + GRID_GAP) / (GRID_CARD + GRID_GAP)));
  // What remains of a card after its insets: 700 in four columns makes cards of 166 and pictures
  // of 150.
  const picture = Math.floor((width - GRID_GAP * (columns - 1)) / columns) - CARD_INSETS;
  return (
    <View>
      {title}
      <View style={{ gap: GRID_GAP }}>
        {chunkRows(core, columns).map((row) => (
          <View key={row[0]?.text} className="flex-row" style={{ gap: GRID_GAP }}>
            {row.map((word) => (
              <CoreWordCard key={word.text} word={word} words={words} picture={picture} />
            ))}
          </View>
        ))}
      </View>
    </View>
  );
}

interface CoreWordCardProps {
  word: TopicWord;
  words: TopicWordsState;
  /** The side of its picture, in points. */
  picture: number;
}

/**
 * The order of the children matters, since later ones lie on top. The page link fills the card
 * first; the content above it lets touches on its padding and texts fall through, so only the
 * picture and the audio button take their own presses. The 7 points of padding and the border of 1
 * on both sides add up to CARD_INSETS and have to change together with it.
 */
function CoreWordCard({ word, words, picture }: CoreWordCardProps) {
  const texts = useT().vocabularyTopics.detail;
  const { text, reading, meaning, jlptLevel } = word;
  // Can be empty. The spoken label is trimmed for that case, and the visible line shows a space
  // instead, which keeps its height so that meanings line up across cards.
  const label = readingLabel(text, reading);
  return (
    <View
      className="rounded-card border border-line bg-elevated dark:border-line-dark dark:bg-elevated-dark"
      style={{ width: picture + CARD_INSETS }}
    >
      {/* Lies behind the card's own buttons, as in the rows of words. */}
      <Pressable
        role="button"
        aria-label={texts.openWord(`${text} ${label}`.trim())}
        accessibilityHint={meaning}
        onPress={() => openWordPage(word)}
        className="absolute inset-0 rounded-card active:bg-surface dark:active:bg-surface-dark"
      />
      <View className="pointer-events-box-none p-[7px]">
        <TopicWordPicture word={word} size={picture} onPress={words.openPicture} />
        <View aria-hidden className="pointer-events-none px-1 pt-2 pb-1">
          <Text
            lang="ja"
            numberOfLines={1}
            className="font-bold text-[17px] text-ink leading-[25px] dark:text-ink-dark"
          >
            {text}
          </Text>
          <View className="flex-row items-center gap-2">
            <Text
              lang="ja"
              numberOfLines={1}
              className="min-w-0 flex-1 text-[12px] text-brand leading-[18px] dark:text-brand-light"
            >
              {label || ' '}
            </Text>
            <Text className="font-semibold text-[11px] text-success dark:text-success-mode-dark">
              {topicLevelMark(jlptLevel)}
            </Text>
          </View>
          <Text
            numberOfLines={2}
            className="mt-0.5 text-[12px] text-muted leading-[17px] dark:text-muted-dark"
          >
            {meaning}
          </Text>
        </View>
      </View>
      <View className="absolute top-3 right-3">
        <AudioButton
          size="sm"
          label={texts.play(text)}
          status={words.wordStatus(word)}
          onPress={() => words.play(word)}
        />
      </View>
    </View>
  );
}
