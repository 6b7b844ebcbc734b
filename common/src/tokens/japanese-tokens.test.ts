import { describe, expect, it } from 'vitest';
import { ANALYSED_SENTENCES } from '../testing/analysed-sentences';
import {
  fromStoredJapaneseTokens,
  readingOfStoredTokens,
  sliceStoredTokens,
  storedTokensMatchText,
  toStoredJapaneseTokens,
} from './japanese-tokens';
import { storedJapaneseTokenSchema } from './stored-token-schema';

const { text, tokens } = ANALYSED_SENTENCES.supplementaryKanji;

describe('stored tokens', () => {
  it('pass validation and survive the way into the app and back', () => {
    expect(storedJapaneseTokenSchema.array().parse(tokens)).toEqual(tokens);
    expect(toStoredJapaneseTokens(fromStoredJapaneseTokens(tokens))).toEqual(tokens);
  });

  it('belong to a text only when they tile it', () => {
    const gap = tokens.filter((_, index) => index !== 3);
    const cases: [boolean, typeof tokens | null, string][] = [
      [true, tokens, text],
      [true, [], ''],
      [false, null, ''],
      [false, [], text],
      [false, gap, text],
      [false, tokens.slice(0, -1), text],
      [false, tokens, text.replace('静', '清')],
      [false, tokens, `今、${text}`],
      [false, tokens, `${text}！`],
    ];
    for (const [expected, stored, of] of cases) expect(storedTokensMatchText(stored, of), of).toBe(expected);
  });

  it('are cut out only along their own borders', () => {
    const quietRoom = sliceStoredTokens(tokens, 6, 11);
    expect(storedTokensMatchText(quietRoom, '静かな部屋')).toBe(true);
    expect(sliceStoredTokens(tokens, 7, 11)).toBeNull();
    expect(sliceStoredTokens(tokens, 6, 10)).toBeNull();
    expect(sliceStoredTokens(tokens, 20, 30)).toBeNull();
  });

  it('read as their surface where no reading is known', () => {
    expect(readingOfStoredTokens(tokens)).toBe('𠮷たさんはしずかなへやでほんをよんでいた。');
  });
});
