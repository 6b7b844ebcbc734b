/**
 * Fetches page 1 to learn the page count, then the rest in parallel, joined in page order: 9 pages
 * with maxPages 4 load pages 1 to 4. One failed page rejects the whole.
 */
interface BookmarkPage<Item> {
  items: Item[];
  totalPages: number;
}

/** A paged list whole, up to so many pages. */
export async function loadBookmarkPages<Item>(
  fetchPage: (page: number) => Promise<BookmarkPage<Item>>,
  maxPages: number,
): Promise<Item[]> {
  const first = await fetchPage(1);
  const count = Math.min(first.totalPages, maxPages);
  const rest = await Promise.all(
    Array.from({ length: Math.max(0, count - 1) }, (_, index) => fetchPage(index + 2)),
  );
  return [first, ...rest].flatMap(({ items }) => items);
}
