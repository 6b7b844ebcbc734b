/*
 * Tests the blog's fetching, its memory of posts and the recording of reads against a mocked RPC
 * client. The mocks are reset before each test, but the remembered posts and the recorded slugs
 * live in their modules and carry over from test to test. A new test of reads therefore needs a
 * slug that no earlier one has recorded.
 */
import type { BlogPostSummary } from '@wendle/common/contract';
import { beforeEach, expect, test, vi } from 'vitest';
import { BLOG_POST_MEMORY_LIMIT, knownBlogPost, rememberBlogPost } from './blog-post-memory';
import { hasRecordedBlogRead, recordBlogReadOnce } from './blog-reads';
import { fetchBlogListPage, fetchBlogPage } from './fetch-blog';

/**
 * Vitest moves vi.mock above the imports, so the functions that its factory uses must be made in
 * vi.hoisted.
 */
const { list, page, recordRead } = vi.hoisted(() => ({ list: vi.fn(), page: vi.fn(), recordRead: vi.fn() }));
vi.mock('@/lib/mobile-rpc', () => ({ mobileRpc: { app: { blog: { list, page, recordRead } } } }));

beforeEach(() => {
  vi.resetAllMocks();
});

test.each([
  [{ query: '  ' }, {}],
  [{ query: ' rain ', category: '' }, { query: 'rain' }],
  [{ category: 'travel' }, { category: 'travel' }],
])('the list is asked for with %j', async (filters, sent) => {
  // Two pages of 20 cover 40 posts, so a total of 41 leaves one for a third page. With 40 in the
  // next test, nothing is left.
  list.mockResolvedValue({ entries: [], page: 2, pageSize: 20, total: 41 });
  expect(await fetchBlogListPage(2, { locale: 'fr', ...filters })).toEqual({ items: [], hasMore: true });
  expect(list.mock.calls[0]?.[0]).toEqual({ locale: 'fr', page: 2, ...sent });
});

test('the last page has none after it, and no answer is an empty list', async () => {
  list.mockResolvedValueOnce({ entries: [], page: 2, pageSize: 20, total: 40 }).mockResolvedValueOnce(null);
  expect(await fetchBlogListPage(2, { locale: 'en' })).toEqual({ items: [], hasMore: false });
  expect(await fetchBlogListPage(1, { locale: 'en' })).toEqual({ items: [], hasMore: false });
});

test.each([
  ['fr', ['fr', 'en']],
  ['en', ['en']],
] as const)('a post that has no text in "%s" is looked for in %j', async (locale, asked) => {
  page.mockResolvedValue(null);
  expect(await fetchBlogPage('rain', locale)).toBeNull();
  expect(page.mock.calls.map(([input]) => input.locale)).toEqual(asked);
});

const summary = (slug: string): BlogPostSummary => ({
  slug,
  title: slug,
  description: '',
  draft: false,
  categories: [],
  locale: 'en',
  readingTimeMinutes: 1,
  readCount: 4,
});

test('the newest posts are remembered', () => {
  for (let index = 0; index < BLOG_POST_MEMORY_LIMIT; index++) rememberBlogPost(summary(`post-${index}`));
  // Remembering post-0 again moves it to the newest end. The next post makes 31, one over the
  // limit, and post-1 is now the oldest and drops out.
  rememberBlogPost(summary('post-0'));
  rememberBlogPost(summary('one-more'));
  expect(knownBlogPost('post-0')).not.toBeNull();
  expect(knownBlogPost('post-1')).toBeNull();
});

test('a read is sent once, also where it fails, and its count is remembered', async () => {
  rememberBlogPost(summary('rain'));
  recordRead
    .mockResolvedValueOnce({ recorded: true, readCount: 5 })
    .mockRejectedValueOnce(new Error('offline'));
  // Both calls start before an answer is there. The slug is marked before the request goes out, so
  // the second call sends nothing and the rejection stays queued for "snow".
  const [first, second] = await Promise.all([recordBlogReadOnce(' rain '), recordBlogReadOnce('rain')]);
  expect([first, second]).toEqual([{ recorded: true, readCount: 5 }, null]);
  expect(knownBlogPost('rain')?.readCount).toBe(5);

  expect(await recordBlogReadOnce('snow')).toBeNull();
  expect(await recordBlogReadOnce('snow')).toBeNull();
  expect(hasRecordedBlogRead('snow')).toBe(true);
  expect(recordRead.mock.calls).toEqual([[{ slug: 'rain' }], [{ slug: 'snow' }]]);
});
