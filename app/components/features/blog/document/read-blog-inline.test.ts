/*
 * Checks that readBlogInline keeps only the nodes and marks that can be drawn, and that each
 * distinct skip is logged a single time however often it recurs.
 */
import { expect, test, vi } from 'vitest';
import { readBlogInline } from './read-blog-inline';
import { reportUnknownBlogNode, resetBlogNodeReports } from './unknown-blog-nodes';

test('what can not be drawn is left out, and told once', () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  // The set of reported messages outlives a test, so one that was already told would not be logged
  // again here.
  resetBlogNodeReports();
  const bold = { type: 'bold', attrs: null };
  // The marks of 'a' shrink to bold: null and the link with an empty href vanish without a log
  // line, while glow is reported.
  const nodes = [
    null,
    { type: 'mention', id: 1 },
    { type: 'mention', id: 2 },
    { type: 'text', text: 7 },
    { type: 'text', text: 'a', marks: [bold, null, { type: 'glow' }, { type: 'link', attrs: { href: '' } }] },
    { type: 'hardBreak' },
  ];
  expect(readBlogInline(nodes)).toEqual([
    { type: 'text', text: 'a', marks: [{ type: 'bold' }] },
    { type: 'hardBreak' },
  ]);
  expect(readBlogInline('text')).toEqual([]);
  reportUnknownBlogNode('block', 'callout');
  expect(warn.mock.calls.flat()).toEqual([
    '[blog] Skipped an unsupported inline: undefined',
    '[blog] Skipped an unsupported inline: mention',
    '[blog] Skipped an unsupported inline: text',
    '[blog] Skipped an unsupported mark: glow',
    '[blog] Skipped an unsupported block: callout',
  ]);
});
