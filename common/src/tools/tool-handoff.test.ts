/*
 * Follows a hand-off from end to end: which targets a place offers for a payload, which route or
 * link that payload becomes, and what the receiving screen reads back from the parameters.
 */
import { expect, test } from 'vitest';
import { appHandoffRoute, webHandoffLink } from './handoff-routes';
import { handoffSearchSchema, parseHandoffWords } from './handoff-search';
import { handoffTargets, type ToolHandoffPayload, type ToolHandoffSource } from './tool-targets';

/**
 * The reading is set for any number of words, so the tests can see it kept for one word and
 * dropped for two.
 */
const words = (...list: string[]): ToolHandoffPayload => ({ kind: 'words', words: list, reading: 'ねこ' });
const sentence = (characters?: number): ToolHandoffPayload => ({
  kind: 'record',
  recordKind: 'sentence.builder',
  id: 'a',
  characters,
});

// Nine words exceed the sentence builder's 8 but not the worksheet's 20 or typing's 60. For
// translation 50 characters is the last length that fits, and an unknown length counts as too
// long. An article has no list of allowed targets, so even a fitting word gets none.
test.each<[ToolHandoffSource, ToolHandoffPayload, string]>([
  ['word-page', words('猫'), 'sentence-builder typing worksheet'],
  ['word-page', words(...'一二三四五六七八九'), 'typing worksheet'],
  ['word-page', words(), ''],
  ['sentence-builder', sentence(50), 'translation typing'],
  ['sentence-builder', sentence(51), 'typing'],
  ['sentence-builder', sentence(), 'typing'],
  ['sentence-builder', { kind: 'record', recordKind: 'translation.comparison', id: 'a', characters: 5 }, ''],
  ['article', words('猫'), ''],
])('%s offers for %j: %s', (from, payload, targets) => {
  expect(handoffTargets(from, payload).join(' ')).toBe(targets);
});

test('a payload becomes a route of the app and a link of the web site, where there is one', () => {
  const from = 'word-page';
  expect(appHandoffRoute('sentence-builder', words('猫'), from)).toEqual({
    pathname: '/tools/sentence',
    params: { w: '猫', r: 'ねこ', from },
  });
  expect(appHandoffRoute('sentence-builder', words('猫', '犬'), from)?.params).toEqual({ w: '猫,犬', from });
  expect(appHandoffRoute('strokes', words('猫'), from)).toEqual({
    pathname: '/strokes',
    params: { text: '猫' },
  });
  expect(appHandoffRoute('strokes', words('猫', '犬'), from)).toBeNull();
  // The worksheet does take the word; null comes from the app having no route for it.
  expect(appHandoffRoute('worksheet', words('猫'), from)).toBeNull();
  expect(webHandoffLink('worksheet', words('猫'), from)).toEqual({
    path: '/words/worksheet',
    search: { words: '猫', from },
  });
  expect(webHandoffLink('jlpt-list', { kind: 'level', level: 'N3' }, from)).toEqual({
    path: '/kanji/jlpt/n3',
    search: {},
  });
});

test('a receiving screen reads what is sound and leaves the rest', () => {
  const rid = '0f8fad5b-d9cb-469f-a165-70867728950e';
  // The value of h has 5 characters where at least 8 are needed, the source is not a known one,
  // and q is no parameter of a hand-off.
  expect(handoffSearchSchema.parse({ w: ' 猫,犬 ', rid, from: 'nowhere', h: 'short', q: '1' })).toEqual({
    w: '猫,犬',
    rid,
  });
  // One character over the limit of 200 drops w entirely instead of cutting it, and p is empty
  // once trimmed.
  expect(handoffSearchSchema.parse({ w: '猫'.repeat(201), p: ' ', rid: 'abc', from: 'word-page' })).toEqual({
    from: 'word-page',
  });
  expect(parseHandoffWords('猫、犬，猫 cat　鳥')).toEqual(['猫', '犬', '鳥']);
  // The word of 13 characters is filtered out before the cut to one word, so 猫 takes the place.
  expect(parseHandoffWords(`${'漢'.repeat(13)},猫,犬`, 1)).toEqual(['猫']);
});
