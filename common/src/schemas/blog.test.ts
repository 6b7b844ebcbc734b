/*
 * Checks how requests about the blog are read: defaults filled in, locales limited, slugs trimmed.
 * The rows also show the two slug rules apart, since `first_kana` is refused as a post's slug
 * while `First_kana!` passes when a page is looked up.
 */
import { expect, test } from 'vitest';
import { outcome, Refused } from '../testing/outcome';
import { blogBySlugsInputSchema, blogListInputSchema, blogPageInputSchema, blogSlugSchema } from './blog';

const standard = expect.any(String);

test.each([
  [blogListInputSchema, { locale: 'fr' }, { locale: 'fr', page: 1, query: '', category: '' }],
  [blogListInputSchema, { locale: 'ja' }, new Refused({ locale: [standard] })],
  [blogSlugSchema, ' first-kana ', 'first-kana'],
  [
    blogSlugSchema,
    'first_kana',
    new Refused({ '': ['Slug must be lowercase letters and digits joined by hyphens'] }),
  ],
  [blogPageInputSchema, { locale: 'en', slug: ' First_kana! ' }, { locale: 'en', slug: 'First_kana!' }],
  [blogBySlugsInputSchema, { locale: 'en', slugs: [] }, new Refused({ slugs: [standard] })],
])('a request about the blog is read: %#', (schema, input, expected) => {
  expect(outcome(schema, input)).toEqual(expected);
});
