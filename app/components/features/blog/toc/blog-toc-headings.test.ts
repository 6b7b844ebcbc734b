import { normalizeBlogDocument } from '@wendle/common';
import { expect, test } from 'vitest';
import { activeTocIndex, blogTocHeadings } from './blog-toc-headings';

const heading = (text: string, level = 2) => ({
  type: 'heading',
  attrs: { level },
  content: [{ type: 'text', text }],
});

test('headings are numbered among the blocks that show', () => {
  const { content } = normalizeBlogDocument({
    type: 'doc',
    content: [
      { type: 'paragraph' },
      heading('One'),
      heading('One, in short', 3),
      { type: 'blockquote', content: [heading('Quoted')] },
      heading('  '),
      { type: 'paragraph' },
      heading(' Two '),
    ],
  });
  expect(blogTocHeadings(content)).toEqual([
    { index: 0, text: 'One' },
    { index: 4, text: 'Two' },
  ]);
  expect(blogTocHeadings(undefined)).toEqual([]);
});

test.each([
  [0, 3],
  [100, 3],
  [499, 3],
  [500, 7],
  [9000, 7],
])('at %s the active heading is %s', (offset, active) => {
  const positions = [
    { index: 3, y: 100 },
    { index: 7, y: 500 },
  ];
  expect(activeTocIndex(positions, offset)).toBe(active);
  expect(activeTocIndex([], offset)).toBe(-1);
});
