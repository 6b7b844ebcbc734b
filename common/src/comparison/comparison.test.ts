/*
 * Tests the path from audio cues, tokens and an analysis to a comparison document, along with the
 * errors on the way. The shared fixtures give one valid block for '𠮷の猫', and each failing case
 * overrides only the fields that break a rule. 𠮷 is one code point but two UTF-16 units, so
 * offsets counted in the wrong unit fail here.
 */
import { describe, expect, it } from 'vitest';
import { activeComparisonSources, alignAudioCues } from './audio-cues';
import { buildComparisonDocument, type ComparisonInput } from './build-comparison-document';
import { readingSpansFromTokens, sourcePartReading } from './reading-spans';

const cue = (startTimeMs: number, endTimeMs: number, text: string) => ({ startTimeMs, endTimeMs, text });

describe('alignAudioCues', () => {
  it('finds the letters of each cue, in code points', () => {
    // The cue '、' has no letter or number and yields no aligned cue. The last cue ends at 1250
    // against a duration of 1000 and still passes, while 1251 is refused below.
    const cues = [cue(0, 400, '𠮷野さん'), cue(400, 500, '、'), cue(400, 1250, '世界')];
    // The opening bracket is at 0, so the four characters of the name take 1 to 5; the closing
    // bracket and the comma take 5 and 6, which puts 世界 at 7 to 9.
    expect(alignAudioCues('「𠮷野さん」、世界。', cues, 1000)).toEqual([
      { ...cue(0, 400, '𠮷野さん'), start: 1, end: 5 },
      { ...cue(400, 1250, '世界'), start: 7, end: 9 },
    ]);
  });

  it.each([
    ['INVALID_AUDIO_TIMELINE', []],
    ['INVALID_AUDIO_TIMELINE', [cue(0, 1251, '世界')]],
    ['INVALID_AUDIO_TIMELINE', [cue(0, Number.NaN, '世界')]],
    ['INVALID_AUDIO_TIMELINE', [cue(-1, 5, '世界')]],
    ['INVALID_AUDIO_TIMELINE', [cue(9, 20, '世'), cue(8, 20, '界')]],
    ['AUDIO_TEXT_MISMATCH', [cue(0, 5, '世')]],
    ['AUDIO_TEXT_MISMATCH', [cue(0, 5, 'セカイ')]],
    ['AUDIO_TEXT_MISMATCH', [cue(0, 5, '。')]],
  ])('refuses with %s', (message, cues) => {
    expect(() => alignAudioCues('世界。', cues, 1000)).toThrow(message);
  });
});

const tokens = [
  { surface: '𠮷', reading: 'よし' },
  { surface: 'の', reading: 'の' },
  { surface: '猫', reading: 'ねこ' },
];
const link = (source: number[], target: number[], kind: 'meaning' | 'unmatched' = 'meaning', note = '') => ({
  kind,
  source,
  target,
  note,
});
/**
 * The translation has nine code points, cut into 4, 3 and 2. The last piece, ', ', has no link and
 * needs none. Fields in the argument replace the block's own, one by one and whole.
 */
const input = (block = {}): ComparisonInput => ({
  text: '𠮷の猫',
  language: 'en',
  translation: '𠮷’s cat, ',
  readings: readingSpansFromTokens(tokens),
  cues: [],
  analysis: {
    blocks: [
      {
        source: ['𠮷の', '猫'],
        translation: '𠮷’s cat, ',
        targetRanges: [
          { start: 0, end: 4 },
          { start: 4, end: 7 },
          { start: 7, end: 9 },
        ],
        links: [link([0], [0]), link([1], [1])],
        ...block,
      },
    ],
  },
});

describe('buildComparisonDocument', () => {
  it('cuts both sides by code points and follows the sound', () => {
    const document = buildComparisonDocument({
      ...input(),
      cues: [{ ...cue(0, 500, '猫'), start: 2, end: 3 }],
    });
    expect(document.blocks[0]).toMatchObject({
      target: ['𠮷’s ', 'cat', ', '],
      source: [
        { text: '𠮷の', start: 0, end: 2 },
        { text: '猫', start: 2, end: 3 },
      ],
    });
    // The cue runs from 0 to 500 ms and covers offsets 2 to 3, which is source part 1. At 0.4 s it
    // sounds; at 0.5 s it is over, so its end is exclusive.
    expect(activeComparisonSources(document, 0.4)).toEqual([{ block: 0, source: 1 }]);
    expect(activeComparisonSources(document, 0.5)).toEqual([]);
  });

  it.each([
    ['ALIGNMENT_TEXT_CHANGED', { source: ['猫'] }],
    [
      'INVALID_ALIGNMENT_PARTS:block=0',
      {
        targetRanges: [
          { start: 0, end: 3 },
          { start: 4, end: 9 },
        ],
      },
    ],
    ['INVALID_ALIGNMENT_PARTS:block=0', { targetRanges: [{ start: 0, end: 8 }] }],
    ['INVALID_ALIGNMENT_PARTS:block=0', { source: ['𠮷の', '', '猫'] }],
    ['EMPTY_ALIGNMENT_LINK', { links: [link([], [])] }],
    ['INVALID_ALIGNMENT_LINK', { links: [link([0], [])] }],
    ['INVALID_ALIGNMENT_LINK', { links: [link([0], [], 'unmatched', ' ')] }],
    ['DUPLICATE_ALIGNMENT_REFERENCE', { links: [link([9, 9], [0])] }],
    [
      'INVALID_ALIGNMENT_REFERENCE:block=0:link=1:side=target:id=3:count=3',
      { links: [link([0], [0]), link([1], [3])] },
    ],
    ['INCOMPLETE_ALIGNMENT', { links: [link([0], [0])] }],
  ])('refuses with %s', (message, block) => {
    // Given an Error, toThrow compares the whole message, so the block, link, side, id and count
    // must match too. A plain string would only have to occur in it.
    expect(() => buildComparisonDocument(input(block))).toThrow(new Error(message));
  });
});

it('reads a part aloud only when its words are whole and written in kana', () => {
  // The spans come to 𠮷 0–1, の 1–2, 猫 2–3, 3匹 3–5 and ! 5–6, which the part offsets below rely on.
  const readings = readingSpansFromTokens([
    ...tokens,
    { surface: '3匹', reading: 'さんびき' },
    { surface: '!', reading: '' },
  ]);
  const part = (text: string, start: number) => ({ text, start, end: start + [...text].length });
  expect(sourcePartReading(part('𠮷の', 0), readings)).toEqual({
    segments: [{ text: '𠮷', reading: 'よし' }, { text: 'の' }],
    reading: 'よしの',
  });
  // The part covers 2 to 4 and cuts 3匹 in half, so no reading can be given for the whole.
  expect(sourcePartReading(part('猫3', 2), readings).reading).toBe('');
  expect(sourcePartReading(part('猫', 2), []).segments).toEqual([{ text: '猫' }]);
  expect(sourcePartReading(part('!', 5), readings).reading).toBe('');
});
