import { sentenceBuilderCopyText } from '@wendle/common';
import type { SentenceOutput, SentenceOutputWord } from '@wendle/common/contract';
import type { TextRange } from '@/components/shared/ruby/example-ruby-lines';

/** Where the picked words stand, each with the whole of the words that it is part of. */
export const targetRanges = ({ targets, tokens }: SentenceOutput): TextRange[] =>
  targets.map((target) => {
    const touched = tokens.filter(({ start, end }) => start < target.end && target.start < end);
    return {
      start: Math.min(target.start, ...touched.map(({ start }) => start)),
      end: Math.max(target.end, ...touched.map(({ end }) => end)),
    };
  });

export const outOfLevelRanges = (output: SentenceOutput): TextRange[] =>
  hardWords(output).map(({ start, end }) => ({ start, end }));

export const outOfLevelWords = (output: SentenceOutput): string[] => [
  ...new Set(hardWords(output).map(({ text }) => text)),
];

/** The word at an offset; none for punctuation. */
export function tokenAt({ tokens }: SentenceOutput, offset: number): SentenceOutputWord | undefined {
  const token = tokens.find(({ start, end }) => start <= offset && offset < end);
  return token?.word ? token : undefined;
}

export const lookupHeadword = ({ lemma, text }: Pick<SentenceOutputWord, 'lemma' | 'text'>): string =>
  lemma.trim() || text;

/** How a picked word is read here, as long as it stands in its dictionary form. */
export const readingInText = ({ text, targets }: SentenceOutput, word: string): string | undefined =>
  targets.find((target) => target.word === word && text.slice(target.start, target.end) === word)?.reading;

export const copyText = (output: SentenceOutput, mode: 'japanese' | 'full'): string =>
  sentenceBuilderCopyText(output, mode === 'japanese' ? 'text' : 'all');

/** A picked word is never too hard: the learner asked for it. */
const hardWords = ({ tokens }: SentenceOutput): SentenceOutputWord[] =>
  tokens.filter(({ outOfLevel, targetIndex }) => outOfLevel && targetIndex === undefined);
