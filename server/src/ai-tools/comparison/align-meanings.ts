import {
  type AlignmentLink,
  type AnalysisBlock,
  inLanguage,
  isReadable,
  type PrimaryLanguageCode,
  type StoredJapaneseToken,
  sliceStoredTokens,
} from '@wendle/common';
import { splitJapanese } from '../../content/example-sentences';
import type { Dictionary } from '../../dictionary/dictionary';
import type { AlignedTranslation } from './aligned-translation';
import { LEFT_OUT_IN_TRANSLATION, NOT_A_TRANSLATION, WORDS_ONLY } from './comparison-texts';
import { type ExplainedWord, explainWords } from './explain-words';

/** For a text that nobody has translated: what its words mean, in their order, behind a piece that says so. */
export function alignMeanings(
  dictionary: Dictionary,
  { text, tokens }: { text: string; tokens: readonly StoredJapaneseToken[] },
  language: PrimaryLanguageCode,
): AlignedTranslation {
  let start = 0;
  const sentences = splitJapanese(text).flatMap((sentence) => {
    const own = sliceStoredTokens(tokens, start, start + sentence.length);
    start += sentence.length;
    return own ? [own] : [];
  });
  const isWhole =
    sentences
      .flat()
      .map((token) => token.surface)
      .join('') === text;
  const explained = (isWhole ? sentences : [tokens]).map((own) => explainWords(dictionary, own, language));
  // What only closes a sentence before it, or opens it, makes none by itself.
  const groups: ExplainedWord[][] = [];
  for (const words of explained) {
    const last = groups.at(-1);
    if (last && !words.some(hasMeaning)) last.push(...words);
    else groups.push(words);
  }
  const blocks = groups.map((words, index) =>
    toBlock(words, language, { isFirst: index === 0, isLast: index === groups.length - 1 }),
  );
  return { language, translation: blocks.map((block) => block.translation).join(''), blocks };
}

const SEPARATOR = ' · ';

const hasMeaning = ({ isParticle, word }: ExplainedWord) => !isParticle && isReadable(word.surface);

function toBlock(
  words: readonly ExplainedWord[],
  language: PrimaryLanguageCode,
  { isFirst, isLast }: { isFirst: boolean; isLast: boolean },
): AnalysisBlock {
  const remark = isFirst ? [inLanguage(WORDS_ONLY, language)] : [];
  const pieces = [...remark];
  const links: AlignmentLink[] = remark.map((_, index) => ({
    kind: 'unmatched',
    source: [],
    target: [index],
    note: inLanguage(NOT_A_TRANSLATION, language),
  }));
  words.forEach((explained, index) => {
    const { word, isParticle, note } = explained;
    if (!isReadable(word.surface)) return;
    if (isParticle && words.some(hasMeaning)) {
      const reason = note || inLanguage(LEFT_OUT_IN_TRANSLATION, language);
      links.push({ kind: 'unmatched', source: [index], target: [], note: reason });
    } else {
      if (pieces.length > remark.length) pieces.push(SEPARATOR);
      // A word that nobody explains stands for itself.
      pieces.push(explained.meaning || word.surface);
      links.push({ kind: 'meaning', source: [index], target: [pieces.length - 1], note });
    }
  });
  if (pieces.length === remark.length) pieces.push('–');
  if (!isLast) pieces.push(SEPARATOR);
  let end = 0;
  return {
    source: words.map(({ word }) => word.surface),
    translation: pieces.join(''),
    targetRanges: pieces.map((piece) => {
      const start = end;
      end += [...piece].length;
      return { start, end };
    }),
    links,
  };
}
