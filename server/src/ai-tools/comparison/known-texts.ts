import type { PrimaryLanguageCode, StoredJapaneseToken } from '@wendle/common';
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
  find(text: string): KnownText | null;
  /** With the words of both that say the same. */
  align(text: KnownText, language: PrimaryLanguageCode): AlignedTranslation;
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

  const alignLinked = (text: KnownText, language: PrimaryLanguageCode): AlignedTranslation | null => {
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

  /** A sentence has the links of the paragraph that it stands in. */
  const alignWithin = (text: KnownText, language: PrimaryLanguageCode): AlignedTranslation | null => {
    for (const whole of [...paragraphs, ...samples]) {
      if (whole.textJa === text.textJa || !whole.textJa.includes(text.textJa)) continue;
      const blocks = alignLinked(whole, language)?.blocks ?? [];
      const block = blocks.find(({ source }) => source.join('') === text.textJa);
      const translation = text.translation[language];
      if (block?.translation.trim() !== translation) continue;
      const last = block.targetRanges.length - 1;
      const end = [...translation].length;
      const targetRanges = block.targetRanges.map((range, index) =>
        index === last ? { ...range, end } : range,
      );
      return { language, translation, blocks: [{ ...block, translation, targetRanges }] };
    }
    return null;
  };

  return {
    find: (text) => known.get(text) ?? null,
    align(text, language) {
      const key = `${language} ${text.textJa}`;
      const found =
        aligned.get(key) ??
        alignLinked(text, language) ??
        alignWithin(text, language) ??
        alignLoosely(text, language, dictionary);
      aligned.set(key, found);
      return found;
    },
  };
}
