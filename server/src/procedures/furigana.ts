import { inLanguage, isReadable } from '@wendle/common';
import { NOT_A_TRANSLATION } from '../ai-tools/comparison/comparison-texts';
import { explainWords } from '../ai-tools/comparison/explain-words';
import { splitJapanese } from '../content/example-sentences';
import { knownKanjiLevels } from '../content/kanji-levels';
import { readLanguage } from '../learning/learner-language';
import { forAnyone, forMembers } from './implement';

export const furigana = {
  analyze: forAnyone.app.furigana.analyze.handler(async ({ input: { text }, context: { analyser } }) => ({
    tokens: await analyser.read(text),
    kanjiLevels: knownKanjiLevels(text),
  })),

  /** Sentence by sentence: what people translated, and for the others a list of their words that says what it is. */
  translate: forMembers.app.furigana.translate.handler(async ({ input, context }) => {
    const { analyser, database, dictionary, knownTexts, caller } = context;
    const { text, language = await readLanguage(database, caller.id) } = input;
    const known = knownTexts.translate(text, language);
    if (known) return { translation: known.translation };
    const sentences = text
      .split('\n')
      .flatMap((line) => splitJapanese(line))
      .map((sentence) => sentence.trim())
      .filter(isReadable);
    const translated = await Promise.all(
      sentences.map(async (sentence) => {
        const stored = knownTexts.translate(sentence, language)?.translation;
        if (stored) return { isStored: true, translation: stored };
        const words = explainWords(dictionary, await analyser.read(sentence), language);
        const lines = words.flatMap(({ form, meaning, isParticle }) =>
          meaning && !isParticle ? `${form}: ${meaning}` : [],
        );
        return { isStored: false, translation: [sentence, ...lines].join('\n') };
      }),
    );
    const isWhole = translated.every(({ isStored }) => isStored);
    const texts = translated.map(({ translation }) => translation);
    return {
      translation: isWhole
        ? texts.join(language.startsWith('zh') ? '' : ' ')
        : [inLanguage(NOT_A_TRANSLATION, language), ...texts].join('\n\n'),
    };
  }),
};
