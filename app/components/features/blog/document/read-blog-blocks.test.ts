/*
 * Checks that malformed content is read without losing what stands beside it, and that a
 * normalized document comes through unchanged. A silent spy takes the place of console.warn, and
 * its calls tell whether a node was reported.
 */
import { normalizeBlogDocument } from '@wendle/common';
import { beforeEach, expect, test, vi } from 'vitest';
import { readBlogBlocks } from './read-blog-blocks';
import { resetBlogNodeReports } from './unknown-blog-nodes';

const text = { type: 'text', text: 'a' };
/**
 * The same text once read: its missing marks are filled in as an empty list.
 */
const readText = { ...text, marks: [] };
const cellOf = (...content: unknown[]) => ({ type: 'tableCell', content });
const rowOf = (...content: unknown[]) => ({ type: 'tableRow', content });

let warn = vi.spyOn(console, 'warn');
beforeEach(() => {
  // Forgets what earlier tests reported, so that the counts don't depend on their order.
  resetBlogNodeReports();
  warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  // Spying on a method that is already spied on can return the same spy, with the calls of the
  // test before.
  warn.mockClear();
});

// A paragraph that is null becomes an empty one without a warning. A null cell is reported once
// and still keeps its column.
test.each([
  ['a paragraph in a cell that is nothing', rowOf(cellOf(null)), rowOf(cellOf({ type: 'paragraph' })), 0],
  ['a cell that is nothing', rowOf(null, cellOf()), rowOf(cellOf(), cellOf()), 1],
])('a table survives %s', (_, row, drawn, warnings) => {
  expect(readBlogBlocks([{ type: 'table', content: [row] }])).toEqual([{ type: 'table', content: [drawn] }]);
  expect(warn).toHaveBeenCalledTimes(warnings);
});

// Values of the wrong type turn into empty ones: 'x' as content gives no items, a caption of 7
// gives '', and a list without attrs starts at 1.
test.each([
  ['a list', { type: 'bulletList', content: 'x' }, { type: 'bulletList', content: [] }],
  [
    'a list with a foreign item, which keeps its number',
    { type: 'orderedList', attrs: null, content: [null, { type: 'listItem', content: {} }] },
    {
      type: 'orderedList',
      attrs: { start: 1 },
      content: [
        { type: 'listItem', content: [] },
        { type: 'listItem', content: [] },
      ],
    },
  ],
  [
    'a figure',
    { type: 'figure', attrs: { src: { url: 'a' }, caption: 7 } },
    { type: 'figure', attrs: { src: '', alt: '', caption: '' } },
  ],
  [
    'an example',
    { type: 'exampleSentence', attrs: { text: '猫', tokens: 'x', highlightTerms: ['猫', null] } },
    { type: 'exampleSentence', attrs: { text: '猫', tokens: null, translation: '', highlightTerms: ['猫'] } },
  ],
])('%s that is malformed takes nothing else away', (_, malformed, drawn) => {
  // Stands last, to show that reading goes on after the broken nodes. The null and the callout
  // before it leave nothing behind.
  const paragraph = { type: 'paragraph', content: [text] };
  expect(readBlogBlocks([null, malformed, { type: 'callout' }, paragraph])).toEqual([
    drawn,
    { type: 'paragraph', content: [readText] },
  ]);
});

test('a sound document stays as it is', () => {
  // Normalizing fills in the defaults first, so equality also shows that reading uses the same
  // ones, such as leaving out the content of an empty heading.
  const { content } = normalizeBlogDocument({
    type: 'doc',
    content: [
      { type: 'heading', attrs: { level: 3 } },
      { type: 'orderedList', attrs: { start: 3 }, content: [{ type: 'listItem' }] },
      { type: 'blockquote', content: [{ type: 'horizontalRule' }] },
      { type: 'video', attrs: { src: 'a', durationMs: 2000 } },
      { type: 'youtube', attrs: { id: 'a' } },
      { type: 'table', content: [rowOf({ type: 'tableHeader' })] },
    ],
  });
  expect(readBlogBlocks(content)).toEqual(content);
  expect(warn).not.toHaveBeenCalled();
});
