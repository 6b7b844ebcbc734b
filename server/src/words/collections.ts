import { type PrimaryLanguageCode, VOCABULARY_LEARN_GROUP_SIZE, type VocabularySource } from '@wendle/common';
import type { VocabularyProgress } from '@wendle/common/contract';
import type { LearnerClock } from '../learning/learner-clock';
import { savedWords } from './learner-words';
import { isDue, isInReview, isMastered, isMistake, type Word } from './word';
import { findOwn, type ListedWord, readWordList, type WordSources } from './word-lists';

/** A word of a collection, with what the learner has of it. */
export interface CollectedWord {
  listed: ListedWord;
  own: Word | undefined;
}

/** The words of a source, in its order. */
export async function collectWords(
  sources: WordSources,
  words: readonly Word[],
  source: VocabularySource,
  language: PrimaryLanguageCode,
): Promise<CollectedWord[]> {
  switch (source.type) {
    case 'all':
      return words.filter(isInReview).map(toCollected);
    case 'bookmarks':
      return savedWords(words).map(toCollected);
    case 'mistakes':
      return words.filter(isMistake).map(toCollected);
    default: {
      const list = await readWordList(sources, source, language);
      const texts = new Set(list.map(({ text }) => text));
      const findWord = findOwn(words);
      const collected = list.map((word): CollectedWord => {
        // 早い may also be written 速い, which the list has as a word of its own.
        const variants = word.variants?.filter((variant) => !texts.has(variant));
        const own = findWord({ ...word, variants });
        return { listed: own ? { ...word, text: own.text } : word, own };
      });
      // What the learner saved as はやい is both 早い and 速い.
      const distinct = [...new Map(collected.map((word) => [word.listed.text, word])).values()];
      const group = 'group' in source ? source.group : undefined;
      return group === undefined ? distinct : groupOf(distinct, group, VOCABULARY_LEARN_GROUP_SIZE);
    }
  }
}

/** Groups count from 1. */
export const groupOf = <Item>(items: readonly Item[], group: number, size: number): Item[] =>
  items.slice((group - 1) * size, group * size);

export const isNew = ({ own }: CollectedWord): boolean => !own?.learnedAt;

/** A word that only went wrong in typing is due as a mistake, though no other review asks for it. */
export const isDueIn = ({ own }: CollectedWord, clock: LearnerClock): boolean =>
  own !== undefined && (isInReview(own) || isMistake(own)) && isDue(own, clock);

export function progressOf(words: readonly CollectedWord[], clock: LearnerClock): VocabularyProgress {
  const newCount = words.filter(isNew).length;
  return {
    totalCount: words.length,
    learnedCount: words.length - newCount,
    masteredCount: words.filter(({ own }) => own && isMastered(own)).length,
    dueCount: words.filter((word) => isDueIn(word, clock)).length,
    newCount,
  };
}

function toCollected(own: Word): CollectedWord {
  const { text, reading, definition, contextDefinition, language, vocabularyId } = own;
  const listed = { text, reading, definition: definition || contextDefinition, language, vocabularyId };
  return { listed, own };
}
