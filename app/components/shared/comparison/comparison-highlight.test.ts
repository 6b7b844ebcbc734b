import type { ComparisonBlock, ComparisonDocument } from '@wendle/common';
import { expect, test } from 'vitest';
import {
  activeSourcesByBlock,
  activeSourcesInRanges,
  blockHighlight,
  type ComparisonSelection,
  correspondenceRows,
  isPunctuationText,
  linkIndexFor,
  toggleSelection,
  toneFor,
} from './comparison-highlight';

const part = (text: string, start: number) => ({ text, start, end: start + text.length });

/** コーヒーを飲みます。 "I drink coffee ." */
const block: ComparisonBlock = {
  translation: 'I drink coffee.',
  target: ['I ', 'drink ', 'coffee', '.'],
  source: [part('コーヒー', 0), part('を', 4), part('飲みます', 5), part('。', 9)],
  links: [
    { kind: 'meaning', source: [0], target: [2], note: '' },
    { kind: 'grammar', source: [1, 0], target: [2], note: ' marks the object ' },
    { kind: 'meaning', source: [2], target: [1, 0], note: '' },
    { kind: 'punctuation', source: [3], target: [3], note: '' },
  ],
};

test.each<[string, ComparisonSelection | null, number[], number[], number[], number[]]>([
  ['nothing', null, [], [], [], []],
  ['what is said', null, [2], [2], [2], [0, 1]],
  ['a part, over what is said', { side: 'source', index: 1 }, [2], [1], [0, 1], [2]],
  ['a piece of two links', { side: 'target', index: 2 }, [], [0, 1], [0, 1], [2]],
  ['one link alone', { side: 'link', index: 0 }, [], [0], [0], [2]],
  ['a part without a link', { side: 'source', index: 9 }, [], [], [9], []],
])('lights up %s', (_, selection, active, links, source, target) => {
  const highlight = blockHighlight(block, selection, active);
  const sorted = (indexes: ReadonlySet<number>) => [...indexes].sort();
  expect([highlight.links, highlight.source, highlight.target].map(sorted)).toEqual([links, source, target]);
});

test('lists links in the order of their texts, without punctuation', () => {
  const highlight = blockHighlight(block, { side: 'source', index: 2 });
  expect(correspondenceRows(block, highlight, true)).toEqual([
    { linkIndex: 2, kind: 'meaning', note: '', source: '飲みます', target: 'I drink' },
  ]);
  const rows = correspondenceRows(block, highlight, false);
  expect(rows.map(({ source, note }) => [source, note])).toEqual([
    ['コーヒー', ''],
    ['コーヒーを', 'marks the object'],
    ['飲みます', ''],
  ]);
});

test('a second tap clears the selection, another one replaces it', () => {
  const selection = { side: 'source', index: 1 } as const;
  expect(toggleSelection(selection, { ...selection })).toBeNull();
  expect(toggleSelection(selection, { side: 'target', index: 1 })).toEqual({ side: 'target', index: 1 });
});

test('gives each part the tone of its first link', () => {
  expect([-1, 0, 1, 5, 7].map(toneFor)).toEqual(['brand', 'brand', 'info', 'danger', 'info']);
  expect([linkIndexFor(block, 'source', 0), linkIndexFor(block, 'target', 9)]).toEqual([0, -1]);
});

test('finds the parts that are being said, each once', () => {
  const document = { blocks: [block, { ...block, source: [part('はい', 10)] }] } as ComparisonDocument;
  const active = activeSourcesInRanges(document, [
    { start: 0, end: 2 },
    { start: 3, end: 4 },
    { start: 9, end: 11 },
  ]);
  expect(activeSourcesByBlock(3, active)).toEqual([[0, 3], [0], []]);
});

test.each([
  ['。', true],
  [' — ¥ ', true],
  ['', false],
  ['a.', false],
  ['々', false],
])('%j is punctuation: %s', (text, expected) => expect(isPunctuationText(text)).toBe(expected));
