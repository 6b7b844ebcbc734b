import { expect, test } from 'vitest';
import { panelBlogPostFieldsSchema, panelBlogSaveSchema } from '../for-other-programs/schemas/panel-blog';
import { outcome, Refused } from '../testing/outcome';
import { blogBySlugsInputSchema, blogListInputSchema, blogPageInputSchema, blogSlugSchema } from './blog';

const standard = expect.any(String);
const post = {
  slug: 'kana',
  coverImageUrl: null,
  categories: [],
  relatedVocabulary: [],
  publishedAt: '2028-02-29',
  updatedAt: null,
};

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
  [panelBlogPostFieldsSchema, post, { ...post, isPinned: false }],
  [
    panelBlogPostFieldsSchema,
    { ...post, coverImageUrl: undefined, publishedAt: '2026-02-29', updatedAt: '2026-04-31' },
    new Refused({
      coverImageUrl: [standard],
      publishedAt: ['Not a valid date'],
      updatedAt: ['Not a valid date'],
    }),
  ],
  [
    panelBlogSaveSchema,
    { id: 'a', expectedUpdatedAt: 1.5, post, translations: Array(9).fill({}) },
    new Refused(expect.objectContaining({ expectedUpdatedAt: [standard] })),
  ],
])('a request about the blog is read: %#', (schema, input, expected) => {
  expect(outcome(schema, input)).toEqual(expected);
});
