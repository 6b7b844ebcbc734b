/*
 * Turns a topic into the flat rows of the phone's list. Three fixed rows come first, then the
 * content of the chosen segment, then the footer. Keys are built to be distinct within the list,
 * as it tells its rows apart by them.
 */
import type { TopicBand } from '@wendle/common';
import type { TopicDetail, TopicWord } from '@wendle/common/contract';
import { topicWordSections } from '../topic-words';

export type TopicSegment = 'words' | 'patterns' | 'notes';

/** What a phone's list is made of, from its top to its end. */
export type TopicListRow = { key: string } & (
  | { type: 'hero' | 'actions' | 'segments' | 'core' | 'listHead' | 'dialogue' | 'notes' | 'footer' }
  | { type: 'band'; band: TopicBand; count: number }
  | { type: 'word'; word: TopicWord; first: boolean; last: boolean }
  | { type: 'pattern'; index: number }
);

/** The place of the control that stays in sight. */
export const SEGMENTS_ROW = 2;

export function topicListRows(
  detail: TopicDetail,
  segment: TopicSegment,
  shown: readonly TopicWord[],
): TopicListRow[] {
  // Kept as functions so that only the chosen segment's rows are built.
  const content: Record<TopicSegment, () => TopicListRow[]> = {
    words: () => [row('core'), row('listHead'), ...topicWordSections(shown).flatMap(bandRows)],
    patterns: () => [
      ...detail.patterns.map(
        (_, index): TopicListRow => ({ type: 'pattern', key: `pattern-${index}`, index }),
      ),
      ...(detail.dialogue ? [row('dialogue')] : []),
    ],
    notes: () => [row('notes')],
  };
  // The order matters: hero is 0, actions 1 and segments 2, which is what SEGMENTS_ROW points to.
  // A row added before the control has to move that constant too.
  return [row('hero'), row('actions'), row('segments'), ...content[segment](), row('footer')];
}

/**
 * A band of three words gives four rows: a heading with count 3, then the words, of which index 0
 * is first and index 2 is last. A single word is both. The reading is part of the key, so words
 * that are written alike but read differently stay apart.
 */
function bandRows({ band, words }: { band: TopicBand; words: readonly TopicWord[] }): TopicListRow[] {
  return [
    { type: 'band', key: `band-${band}`, band, count: words.length },
    ...words.map(
      (word, index): TopicListRow => ({
        type: 'word',
        key: `word-${word.text}-${word.reading}`,
        word,
        first: index === 0,
        last: index === words.length - 1,
      }),
    ),
  ];
}

/**
 * For rows that occur at most once in a list, so the type alone will do as the key.
 */
const row = (
  type: 'hero' | 'actions' | 'segments' | 'core' | 'listHead' | 'dialogue' | 'notes' | 'footer',
): TopicListRow => ({ type, key: type });
