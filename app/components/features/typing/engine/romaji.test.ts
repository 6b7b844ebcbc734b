/*
 * Checks the romaji engine from four sides: single keys judged against an expected text, the usual
 * spellings, the hints, and the conversion of a whole typed text, with a last look at how texts
 * are normalized for comparison. The key and hint tests carry the progress from one key to the
 * next, as the engine keeps none itself. Most cases turn on ん, っ, ー and the particles, where one
 * spelling can mean several things.
 */
import { expect, test } from 'vitest';
import { convertRomajiBuffer } from './romaji-conversion';
import { applyRomajiKey, nextRomajiKey, preferredRomajiFor, type RomajiProgress } from './romaji-keys';
import { normalizeForTypingCompare } from './typing-target';

const start: RomajiProgress = { done: 0, pending: '' };

/** Each key's outcome: how many kana it matched, "x" for a wrong one, "!" behind the last. */
function press(expected: string, keys: string): string {
  let progress = start;
  return Array.from(keys, (key) => {
    const result = applyRomajiKey(expected, progress, key);
    progress = { done: result.done, pending: result.pending };
    return `${result.wrong ? 'x' : result.accepted}${result.completed ? '!' : ''}`;
  }).join('');
}

// In しんぶん the b counts 1, because it settles the ん before it while waiting for its own vowel, and
// the last n ends the text alone. In ほんや a y after one n is wrong, as ny could only become にゃ and
// its like; the n stays pending and a second n completes it.
test.each([
  ['しんぶん', 'shinbun', '0010111!'],
  ['ほんや', 'honyny a', '010x10x1!'],
  ['ほんや', "hon'ya", '010101!'],
  ['ぜんいん', 'zenin', '010x1'],
  ['ぜんいん', 'zennin', '010111!'],
  ['きって', 'kitte', '01011!'],
  ['まっちゃ', 'matcha', '010102!'],
  ['まっちゃ', 'maccha', '010102!'],
  ['こーひー', 'koohii', '011011!'],
  ['こーひー', 'kouhii', '011011!'],
  ['コーヒー', 'ko-hi-', '011011!'],
  ['わたしは', 'watashiwa', '010100101!'],
  ['わたしは', 'watashiha', '010100101!'],
  ['はな', 'wahana', 'xx0101!'],
  ['えき', 'heki', 'x101!'],
  ['かき', 'K1a!ki', '0x1x01!'],
  ['を', 'o', '1!'],
  ['てぃ', 'ti', '02!'],
])('%s typed as %s goes %s', (expected, keys, outcome) => {
  expect(press(expected, keys)).toBe(outcome);
});

// The lookup knows hiragana only, so カ has no spelling. A っ doubles the consonant that follows,
// and is spelled by itself before a vowel or at the end.
test.each([
  ['', ''],
  ['ゐ', ''],
  ['カ', ''],
  ['っか', 'kka'],
  ['っち', 'cchi'],
  ['っ', 'xtu'],
  ['っあ', 'xtu'],
  ['ん', 'nn'],
  ['んや', 'nn'],
  ['んい', 'nn'],
  ['んぶ', 'n'],
  ['んー', 'n'],
  ['きゃく', 'kya'],
])('%s is suggested as "%s"', (kana, spelling) => {
  expect(preferredRomajiFor(kana)).toBe(spelling);
});

// Once an n is pending, the suggestion n is used up and the fixed key order decides: k comes
// before n there, giving kankoku, but b comes after it, giving shinnbun. ゐ has no suggestion and
// is found by that order from its first key.
test.each([
  ['こーひー', 'ko-hi-'],
  ['わたしは', 'watashiha'],
  ['ちぇっく', 'chekku'],
  ['ティッシュ', 'tisshu'],
  ['ほん', 'hon'],
  ['こんにちは', 'konnnichiha'],
  ['ゐど', 'wido'],
  ['かんこく', 'kankoku'],
  ['しんぶん', 'shinnbun'],
])('the hints for %s spell %s', (expected, spelling) => {
  let progress = start;
  let keys = '';
  // A hint is always a key that fits, so the progress moves on until null ends the loop.
  for (let key = nextRomajiKey(expected, progress); key; key = nextRomajiKey(expected, progress)) {
    keys += key;
    progress = applyRomajiKey(expected, progress, key);
  }
  expect(keys).toBe(spelling);
});

// A final single n becomes ん only when that completes the target. In konnichiha the nn is used up
// as ん, which leaves い even with a target.
test.each([
  ['shinbun', undefined, 'しんぶn'],
  ['shinbun', 'しんぶん', 'しんぶん'],
  ['konnichiha', 'こんにちは', 'こんいちは'],
  ['konnnichiha', undefined, 'こんにちは'],
  ['kitte', undefined, 'きって'],
  ['matcha', undefined, 'まっちゃ'],
  ['tcha', undefined, 'っちゃ'],
  ['n-', undefined, 'んー'],
  ['Tokyo', undefined, 'ときょ'],
  ['koohii', 'こーひー', 'こーひー'],
  ['koohii', undefined, 'こおひい'],
  ['watashiwa', 'わたしは', 'わたしは'],
  ['watashiwa', undefined, 'わたしわ'],
  ['e', 'へ', 'え'],
  ['ti', 'てぃ', 'てぃ'],
  ['ti', undefined, 'ち'],
  ['o', 'を', 'を'],
  ['hon ya', undefined, 'ほん や'],
  ['qwerty', undefined, 'qうぇrty'],
  ['k1', undefined, 'k1'],
  ['xka', undefined, 'ヵ'],
])('%s with the target %s becomes %s', (typed, targetReading, text) => {
  expect(convertRomajiBuffer(typed, { targetReading }).text).toBe(text);
});

test('a katakana word is converted to katakana, and what stands is left alone', () => {
  const options = { targetReading: 'こーひー', script: 'katakana' } as const;
  expect(convertRomajiBuffer('ko-hi', options)).toEqual({ text: 'コーヒ', pending: '' });
  expect(convertRomajiBuffer('コーヒ-', options).text).toBe('コーヒー');
  // Unfinished letters are part of the text as well as reported as pending.
  expect(convertRomajiBuffer('コーh', options)).toEqual({ text: 'コーh', pending: 'h' });
});

test.each([
  ['Ｔａｂｅ ru。', 'taberu'],
  ['ｶﾀｶﾅ', 'カタカナ'],
  ['食べる!', '食べる'],
])('%s is compared as %s', (text, comparable) => {
  expect(normalizeForTypingCompare(text)).toBe(comparable);
});
