/*
 * Checks the way of a blog document from loose input to normal form, then the nesting of its marks
 * and the values derived from it. The small builders take `unknown` so that malformed nodes can be
 * handed to normalizeBlogDocument. Tests of derived values normalise their input first, while the
 * nesting tests feed typed runs straight to nestBlogInline and compare a short written form of the
 * tree.
 */
import { describe, expect, test } from 'vitest';
import {
  getArticleVersionSlugFromHref,
  getBlogArticleSlugs,
  getBlogHeadings,
  getBlogReadingMetrics,
  getBlogTranslationDerivedFields,
} from './blog-derived';
import type { BlogDoc, BlogInlineNode, BlogMark } from './blog-document';
import { nestBlogInline } from './blog-inline';
import { emptyBlogDocument, normalizeBlogDocument } from './normalize-blog-document';

const bold: BlogMark = { type: 'bold' };
const italic: BlogMark = { type: 'italic' };
const code: BlogMark = { type: 'code' };
const link = (href: string): BlogMark => ({ type: 'link', attrs: { href } });
/**
 * Plain text gets an empty `marks` list, which the normal form leaves out again.
 */
const text = (text: string, ...marks: unknown[]) => ({ type: 'text', text, marks });
const paragraph = (...content: unknown[]) => ({ type: 'paragraph', content });
const doc = (...content: unknown[]) => ({ type: 'doc', content });
/**
 * Wraps one block in a doc and hands back only the first block of the result.
 */
const normalOf = (block: unknown) => normalizeBlogDocument(doc(block)).content[0];

describe('a document comes into its normal form', () => {
  // In the first row the doubled bold shrinks to one before the runs are compared, which is why
  // they join. In the third the blank address removes the link, so 'b' has the same marks as 'a'.
  test.each([
    [
      'equal neighbours join',
      paragraph(text('a', bold), text('b', bold, bold)),
      [{ type: 'text', text: 'ab', marks: [bold] }],
    ],
    [
      'marks are sorted',
      paragraph(text('a', italic, link(' /b '))),
      [{ type: 'text', text: 'a', marks: [link('/b'), italic] }],
    ],
    ['an empty link is dropped', paragraph(text('a'), text('b', link(' '))), [{ type: 'text', text: 'ab' }]],
    [
      'a break holds texts apart',
      paragraph(text('a'), { type: 'hardBreak', x: 1 }, text(''), text('b')),
      [{ type: 'text', text: 'a' }, { type: 'hardBreak' }, { type: 'text', text: 'b' }],
    ],
  ])('%s', (_, block, content) => {
    expect(normalOf(block)).toEqual({ type: 'paragraph', content });
  });

  // Unfit values fall back or are rounded: level 4 becomes 2, a start of 2.9 becomes 2, the string
  // '3' is no number and gives 1, and 2.5 ms become 3.
  test.each([
    [
      { type: 'heading', attrs: { level: 4 } },
      { type: 'heading', attrs: { level: 2 } },
    ],
    [
      { type: 'orderedList', attrs: { start: 2.9 } },
      { type: 'orderedList', attrs: { start: 2 }, content: [] },
    ],
    [
      { type: 'orderedList', attrs: { start: '3' } },
      { type: 'orderedList', attrs: { start: 1 }, content: [] },
    ],
    [
      { type: 'bulletList', content: [{ type: 'listItem' }] },
      { type: 'bulletList', content: [{ type: 'listItem', content: [{ type: 'paragraph' }] }] },
    ],
    [
      { type: 'video', attrs: { src: 'a', durationMs: 2.5 } },
      { type: 'video', attrs: { src: 'a', poster: '', title: '', caption: '', durationMs: 3 } },
    ],
  ])('%j', (block, normal) => {
    expect(normalOf(block)).toEqual(normal);
    // Normalising a normal form must change nothing, or a document would shift each time it passes
    // through.
    expect(normalOf(normal)).toEqual(normal);
  });

  test('an example keeps only tokens that tile it', () => {
    const token = { surface: '猫', start: 0, reading: 'ねこ', pos: '名詞' };
    const tokensOf = (sentence: string) =>
      normalOf({
        type: 'exampleSentence',
        attrs: { text: sentence, tokens: [token], highlightTerms: ['猫', ' ', 1] },
      });
    // The blank term and the number 1 are both dropped from the highlight terms.
    expect(tokensOf('猫')).toMatchObject({ attrs: { tokens: [token], highlightTerms: ['猫'] } });
    // The only token covers 猫 and leaves だ without one, so the whole token list is given up, not
    // just a part.
    expect(tokensOf('猫だ')).toMatchObject({ attrs: { tokens: null } });
  });

  test('nothing gives one empty paragraph', () => {
    // Content that isn't a list counts as empty instead of being refused.
    expect(normalizeBlogDocument({ type: 'doc', content: 'x' })).toEqual(emptyBlogDocument());
  });

  // A heading is a valid block in itself, so the table row shows the stricter rule of cells.
  // toThrow with a string looks for it within the message.
  test.each([
    [undefined, 'A blog document must be a doc node'],
    [doc({ type: 'listItem' }), 'Unsupported block node in doc: listItem'],
    [doc({ type: 'bulletList', content: [paragraph()] }), 'Expected listItem, got paragraph'],
    [
      doc({
        type: 'table',
        content: [{ type: 'tableRow', content: [{ type: 'tableCell', content: [{ type: 'heading' }] }] }],
      }),
      'Table cells can only hold paragraphs, got heading',
    ],
    [doc(paragraph({ type: 'image' })), 'Unsupported inline node: image'],
    [doc(paragraph(text('a', { type: 'underline' }))), 'Unsupported mark: underline'],
  ])('%j is refused', (value, message) => {
    expect(() => normalizeBlogDocument(value)).toThrow(message);
  });
});

describe('marks nest by how far they reach', () => {
  /** "bold(a italic(b))" */
  const show = (nodes: BlogInlineNode[]): string => draw(nestBlogInline(nodes));
  // Siblings are parted by a blank, code stands in backticks and a break shows as a slash.
  const draw = (trees: ReturnType<typeof nestBlogInline>): string =>
    trees
      .map((tree) => {
        if (tree.type === 'mark') return `${tree.mark.type}(${draw(tree.children)})`;
        return tree.type === 'text' ? (tree.code ? `\`${tree.text}\`` : tree.text) : '/';
      })
      .join(' ');
  // Skips normalisation, so marks keep the order given, even italic before bold.
  const run = (text: string, ...marks: BlogMark[]): BlogInlineNode => ({ type: 'text', text, marks });

  // In the first row bold reaches over a and b and so encloses them; the italic of b is closed
  // with it and opens anew for c. In the second both marks reach equally far, and BLOG_MARK_ORDER
  // puts bold outside. The two links in the fourth row differ in address and stay apart.
  test.each([
    [[run('a', bold), run('b', bold, italic), run('c', italic)], 'bold(a italic(b)) italic(c)'],
    [[run('x', italic, bold)], 'bold(italic(x))'],
    [[run('x', link('L'), bold), run('y', link('L'))], 'link(bold(x) y)'],
    [[run('x', link('L')), run('y', link('M'))], 'link(x) link(y)'],
    [[run('x', bold, code), run('y', bold)], 'bold(`x` y)'],
  ])('%j → %s', (nodes, shown) => {
    expect(show(nodes)).toBe(shown);
  });
});

describe('what is derived from a document', () => {
  const heading = (title: string, level = 2) => ({
    type: 'heading',
    attrs: { level },
    content: [text(title)],
  });
  const normal = (...blocks: unknown[]): BlogDoc => normalizeBlogDocument(doc(...blocks));

  test('headings have ids of their own', () => {
    // The level 3 heading gets no entry, and the two titles made of punctuation share the fallback
    // id.
    const document = normal(
      heading('Ｔｅａ & Sweets'),
      heading('…'),
      heading('x', 3),
      heading('!'),
      heading('お茶'),
    );
    expect(getBlogHeadings(document).map(({ id }) => id)).toEqual([
      'tea-sweets',
      'section',
      'section-2',
      'お茶',
    ]);
  });

  // 150 characters are the most that still fit one minute.
  test.each([
    ['日本語を勉強します。Let’s go!', 9, 1],
    ['', 0, 1],
    ['猫'.repeat(150), 150, 1],
    ['猫'.repeat(301), 301, 3],
  ])('%s', (body, wordCount, readingTimeMinutes) => {
    expect(getBlogReadingMetrics(normal(paragraph(text(body))))).toEqual({ wordCount, readingTimeMinutes });
  });

  // The refused addresses have, in turn, another host, the story hub's segment, a capital letter,
  // a further path segment and no leading slash.
  test.each([
    ['/article/red-umbrella/n5', 'red-umbrella-n5'],
    [' https://www.wendle.example/zh/article/red-umbrella/n5/?a#b ', 'red-umbrella-n5'],
    ['https://other.example/article/red-umbrella/n5', null],
    ['/article/stories/n5', null],
    ['/article/Red/n5', null],
    ['/article/red/n5/quiz', null],
    ['article/red/n5', null],
  ])('%s → %s', (href, slug) => {
    expect(getArticleVersionSlugFromHref(href)).toBe(slug);
  });

  test('an article linked in two ways counts once, and the search text holds everything that is read', () => {
    // The two runs stand side by side in one paragraph, so their texts meet without a blank as
    // 'onetwo'. The caption is a block of its own and is set apart, with its double blank reduced
    // to one.
    const document = normal(
      paragraph(
        text('One', { type: 'articleLink', attrs: { slug: 'a-n5' } }),
        text('Two', link('/article/a/n5')),
      ),
      { type: 'blockquote', content: [{ type: 'figure', attrs: { caption: 'A  CAT' } }] },
    );
    expect(getBlogArticleSlugs(document)).toEqual(['a-n5']);
    const questions = [{ question: 'Why?', answer: 'So.' }];
    expect(
      getBlogTranslationDerivedFields(document, { title: 'T', description: 'D', questions }),
    ).toMatchObject({
      searchText: 't d why? so. onetwo a cat',
    });
  });
});
