import { type ContentLanguageCode, sliceStoredTokens } from '@wendle/common';
import { splitJapanese, splitTranslation } from '../../content/example-sentences';
import type { Dictionary } from '../../dictionary/dictionary';
import { type AlignedTranslation, alignTranslation, type PhrasePair } from './aligned-translation';
import { findPhrase } from './cut-translation';
import { explainWords } from './explain-words';
import type { KnownText } from './known-texts';

/** For a text whose links nobody has written: nouns that can only mean one word, and the rest sentence by sentence. */
export function alignLoosely(
  text: KnownText,
  language: ContentLanguageCode,
  dictionary: Dictionary,
): AlignedTranslation {
  const translation = text.translation[language];
  const sentences = cutAlike(text, translation) ?? [{ ...text, translation }];
  return {
    language,
    translation,
    blocks: sentences.flatMap(({ textJa, tokens, translation }) => {
      const pairs = sureNouns({ textJa, tokens, translation }, language, dictionary);
      return alignTranslation({ text: textJa, tokens, translation, language, pairs, joinsRest: true }).blocks;
    }),
  };
}

type Sentence = Pick<KnownText, 'textJa' | 'tokens'> & { translation: string };

/** Null unless both have as many sentences. */
function cutAlike({ textJa, tokens }: KnownText, translation: string): Sentence[] | null {
  const texts = splitJapanese(textJa);
  const translations = splitTranslation(translation);
  if (texts.length !== translations.length || texts.join('') !== textJa) return null;
  if (translations.join('') !== translation) return null;
  let start = 0;
  const sentences = texts.flatMap((text, index) => {
    const own = sliceStoredTokens(tokens, start, start + text.length);
    start += text.length;
    return own ? { textJa: text, tokens: own, translation: translations[index] ?? '' } : [];
  });
  return sentences.length === texts.length ? sentences : null;
}

function sureNouns(
  { textJa, tokens, translation }: Sentence,
  language: ContentLanguageCode,
  dictionary: Dictionary,
): PhrasePair[] {
  const nouns = explainWords(dictionary, tokens, language).flatMap(({ word, meaning }) => {
    const isNoun = word.pos === '名詞' && word.tokens[0].posDetail[0] === '一般';
    const phrase = meaning.replace(/^(?:an?|the|le|la|les|un|une|el|los|las|una) |^l’/i, '');
    const isLong = phrase.length >= SHORTEST[language];
    const [place, ...others] = isLong ? findPhrase(translation, phrase, language) : [];
    const isOnce = others.length === 0 && textJa.split(word.surface).length === 2;
    return isNoun && isOnce && place ? { ...place, source: word.surface, target: [phrase] } : [];
  });
  // Two words that both mean it leave open which of them does: in 网球拍 stand 网球 and 球拍.
  return nouns
    .filter(({ start, end }, index) =>
      nouns.every((other, at) => {
        const isApart = other.end <= start || other.start >= end;
        const isInside = start <= other.start && other.end <= end && other.end - other.start < end - start;
        return at === index || isApart || isInside;
      }),
    )
    .map(({ source, target }) => ({ source, target }));
}

/** In letters. */
const SHORTEST: Readonly<Record<ContentLanguageCode, number>> = {
  en: 3,
  fr: 3,
  es: 3,
  ko: 2,
  zh: 2,
  'zh-Hant': 2,
};
