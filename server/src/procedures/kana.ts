import { ORPCError } from '@orpc/server';
import { findKanaEntry, kanaCuratedExamples } from '@wendle/common';
import { forAnyone } from './implement';

export const kana = {
  detail: forAnyone.app.kana.detail.handler(({ input: { kana, limit, language = 'en' }, context }) => {
    const entry = findKanaEntry(kana);
    if (!entry) throw new ORPCError('NOT_FOUND');
    const examples = (kanaCuratedExamples(entry.kana) ?? []).map((example) => {
      const entry = context.dictionary.find(example.word);
      return {
        word: example.word,
        reading: example.reading,
        meaning: example[language],
        ...(entry && { vocabularyId: entry.id }),
        ...(entry?.level && { jlptLevel: entry.level }),
      };
    });
    // The page promises words of the JLPT first.
    examples.sort((one, other) => Number(!one.jlptLevel) - Number(!other.jlptLevel));
    return { audioUrl: null, examples: examples.slice(0, limit) };
  }),
};
