/*
 * Runs the hand-written token parser and the zod schema over the same values and expects equal
 * results, so a rule changed on one side alone shows up wherever these values touch it.
 */
import { expect, it } from 'vitest';
import { ANALYSED_SENTENCES } from '../testing/analysed-sentences';
import { parseStoredJapaneseTokens } from './parse-stored-tokens';
import { storedJapaneseTokenSchema } from './stored-token-schema';

it('agrees with the schema on every value', () => {
  const token = { surface: '本', start: 0, reading: 'ほん', pos: '名詞' };
  const full = { ...token, lemma: '本', posDetail: [], readingSource: 'llm', analyzedReading: 'もと' };
  const values = [
    ...Object.values(ANALYSED_SENTENCES).map((sentence) => sentence.tokens),
    [],
    null,
    'token',
    { 0: token, length: 1 },
    [null],
    [{ ...full, conjugationType: '', conjugationForm: '基本形', level: 'N5' }],
    [token, { ...token, surface: '' }],
    [{ ...token, start: -1 }],
    [{ ...token, start: 0.5 }],
    [{ ...token, start: '0' }],
    [{ ...token, reading: undefined }],
    [{ ...token, lemma: null }],
    [{ ...token, posDetail: [1] }],
    [{ ...token, readingSource: 'morph' }],
  ];
  for (const value of values) {
    // A failed safeParse gives no data, so the default turns it into null, the parser's own answer
    // for a refused list. An empty list succeeds with [] and must not become null.
    const { data = null } = storedJapaneseTokenSchema.array().safeParse(value);
    expect(parseStoredJapaneseTokens(value)).toEqual(data);
  }
});
