import {
  type AnalysisBlock,
  type ContentLanguageCode,
  isContentLanguage,
  type PrimaryLanguageCode,
  type StoredJapaneseToken,
} from '@wendle/common';
import { sentencesOf } from '../../content/example-sentences';
import type { Content } from '../../content/load-content';
import type { Translations } from '../../content/translations';
import type { Dictionary } from '../../dictionary/dictionary';
import { alignLoosely } from './align-loosely';
import { type AlignedTranslation, alignTranslation } from './aligned-translation';

/** A text whose translation people wrote. */
export interface KnownText {
  textJa: string;
  tokens: StoredJapaneseToken[];
  translation: Translations;
}

export interface KnownTexts {
  /** The translation of a text, or of sentences that stand in one; null when nobody wrote it. */
  translate(text: string, language: PrimaryLanguageCode): AlignedTranslation | null;
  /** The translation with the words of both that say the same. */
  align(text: KnownText, language: ContentLanguageCode): AlignedTranslation;
}

/** Paragraphs of our stories, their sentences, the examples, and what the tools suggest to try. */
export function collectKnownTexts(
  { stories, examples, samples, links }: Content,
  dictionary: Dictionary,
): KnownTexts {
  const versions = stories.flatMap((story) => story.versions);
  const paragraphs = versions.flatMap((version) => version.segments);
  const titles = versions.map(({ titleJa, titleTokens, title }) => ({
    textJa: titleJa,
    tokens: titleTokens,
    translation: title,
  }));
  const texts = [...titles, ...examples, ...versions.flatMap(sentencesOf), ...paragraphs, ...samples];
  const known = new Map<string, KnownText>(texts.map((text) => [text.textJa, text]));
  const aligned = new Map<string, AlignedTranslation>();

  const alignLinked = (text: KnownText, language: ContentLanguageCode): AlignedTranslation | null => {
    const pairs = links.get(text.textJa)?.[language];
    return pairs
      ? alignTranslation({
          ...text,
          text: text.textJa,
          translation: text.translation[language],
          language,
          pairs,
        })
      : null;
  };

  const align = (text: KnownText, language: ContentLanguageCode): AlignedTranslation => {
    const key = `${language} ${text.textJa}`;
    const found =
      aligned.get(key) ??
      alignLinked(text, language) ??
      alignPart(text.textJa, language) ??
      alignLoosely(text, language, dictionary);
    aligned.set(key, found);
    return found;
  };

  /** Sentences of a paragraph have its links, where its translation has them apart too. */
  const alignPart = (text: string, language: ContentLanguageCode): AlignedTranslation | null => {
    for (const whole of [...paragraphs, ...samples]) {
      if (whole.textJa === text || !whole.textJa.includes(text)) continue;
      const { blocks } = align(whole, language);
      const part = blocks.map((_, start) => takeBlocks(blocks.slice(start), text)).find(Boolean);
      if (part)
        return { language, translation: part.map(({ translation }) => translation).join(''), blocks: part };
    }
    return null;
  };

  return {
    translate(text, language) {
      if (!isContentLanguage(language)) return null;
      const whole = known.get(text);
      return whole ? align(whole, language) : alignPart(text, language);
    },
    align,
  };
}

/** The first blocks, when they make up the text; without the blank behind them. */
function takeBlocks(blocks: readonly AnalysisBlock[], text: string): AnalysisBlock[] | null {
  const taken: AnalysisBlock[] = [];
  let rest = text;
  for (const block of blocks) {
    const source = block.source.join('');
    if (!rest.startsWith(source)) return null;
    rest = rest.slice(source.length);
    taken.push(block);
    if (rest === '') break;
  }
  const last = taken.pop();
  if (rest !== '' || !last) return null;
  const translation = last.translation.trimEnd();
  const end = [...translation].length;
  const targetRanges = last.targetRanges.map((range) => ({ ...range, end: Math.min(range.end, end) }));
  return [...taken, { ...last, translation, targetRanges }];
}
