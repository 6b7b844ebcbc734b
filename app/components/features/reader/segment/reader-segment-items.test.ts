/*
 * Checks that rows built twice through one cache stay the very same objects as long as nothing
 * they show has changed, and how a line's speaker becomes a name, a tone and a side. As in the
 * reader, saved words are first narrowed to the article's key, and rows are then made from that
 * key.
 */
import { expect, test } from 'vitest';
import { analysed, MORPHEMES as m } from '@/components/shared/ruby/testing/analysed';
import { narratedArticle, segment } from '../audio/testing/narrated-article';
import { articleSavedKey, readerSegmentItems } from './reader-segment-items';
import { ReaderSegmentsCache } from './reader-segments-cache';

const line = (id: string, textJa: string, speakerKey: string | null = null) =>
  segment(id, 'a.mp3', 0, { textJa, speakerKey });

const article = () =>
  narratedArticle([
    segment('tokyo', 'a.mp3', 0, { textJa: '東京は', tokens: analysed(m.tokyo, m.topic) }),
    segment('eaten', 'a.mp3', 0, { textJa: '食べた', tokens: analysed(m.eat, m.past) }),
    line('blank', ' \n'),
  ]);

/**
 * Each call gets a cache of its own, which `again` goes on using. Without that shared cache no
 * later row could be identical to one in `first`.
 */
function show(detail = article(), savedWords: string[] = [], cache = new ReaderSegmentsCache()) {
  const items = (shown: typeof detail, words: string[]) =>
    readerSegmentItems(shown, articleSavedKey(shown, new Set(words)), cache);
  return { first: items(detail, savedWords), again: items };
}

test('a saved word changes the rows that hold it, by its dictionary form too, and no other', () => {
  const detail = article();
  const { first, again } = show(detail);
  // 食べる is the dictionary form of 食べた, so only the second row gets a new record.
  const [tokyo, eaten] = again(detail, ['食べる', '犬']);
  expect(tokyo).toBe(first[0]);
  expect(eaten?.tokens.map(({ isBookmarked }) => isBookmarked)).toEqual([true]);
  expect(again(detail, ['食べる', '犬', '猫'])[1]).toBe(eaten);
});

test('an article that was fetched again unchanged keeps its rows', () => {
  const { first, again } = show();
  expect(first.map(({ id }) => id)).toEqual(['tokyo', 'eaten']);
  // The article is put together anew here, so the rows must be recognised by what they hold.
  const refetched = again(article(), []);
  expect(refetched.every((item, index) => item === first[index])).toBe(true);
});

test('speakers take turns: sides and tones by their order, the name when it changes', () => {
  const speakers = ['a', 'b', 'c', 'd', 'e', 'f'].map((key) => ({ key, nameJa: key.toUpperCase() }));
  // F stands at position 5: 5 % 5 gives the first tone again, and an odd position gives the end
  // side.
  const lines = ['a', 'a', 'b', 'f', 'nobody', null].map((key, index) => line(`${index}`, 'はい', key));
  const { first } = show({ ...narratedArticle(lines), dialogue: { speakers } });
  expect(first.map(({ speaker }) => speaker && Object.values(speaker).join(' '))).toEqual([
    'A brand start true',
    'A brand start false',
    'B info end true',
    'F brand end true',
    null,
    null,
  ]);
});
