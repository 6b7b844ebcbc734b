/*
 * Checks how hits become list rows in the overview, in one section and in the dictionary, and
 * which queries may count as a meaning. Rows are compared as short strings and not as objects, so
 * a case shows the order, the keys and the card edges at a glance.
 */
import type { SearchOverview, SearchVocabularyHit } from '@wendle/common/contract';
import { expect, test } from 'vitest';
import { canSearchByMeaning } from './can-search-by-meaning';
import { buildDictionaryResultRows, trailingGroup } from './dictionary-result-rows';
import { buildOverviewRows, buildSectionRows, type SearchRow } from './search-rows';

/**
 * The id is the written form unless one is given, which makes row keys readable, such as
 * vocabulary-蚊.
 */
const word = (written: string, id = written): SearchVocabularyHit => ({
  id,
  written,
  reading: '',
  definitionEn: '',
  candidate: false,
});

/**
 * Writes a heading as "# heading-kana", with " more" if there is more, and a result as its key and
 * the flags that are true, such as "vocabulary-課 last end".
 */
const draw = (rows: SearchRow[]) =>
  rows.map((row) => {
    if (row.kind === 'heading') return `# ${row.key}${row.more ? ' more' : ''}`;
    const { key, first, last, groupEnd } = row;
    return [key, first && 'first', last && 'last', groupEnd && 'end'].filter(Boolean).join(' ');
  });

test('an overview shows the groups that have results, each as a card', () => {
  // The order names a topic group that is missing and an article group that is empty, and neither
  // may leave a heading. Vocabulary shows 2 of 7 and so has more; kana shows 2 of 2 and has not.
  const overview: SearchOverview = {
    order: ['kana', 'topic', 'vocabulary', 'article'],
    groups: {
      vocabulary: { items: [word('蚊'), word('課')], total: 7 },
      article: { items: [], total: 0 },
      kana: {
        items: [
          { kana: 'か', romaji: 'ka' },
          { kana: 'カ', romaji: 'ka' },
        ],
        total: 2,
      },
    },
    total: 9,
  };
  expect(draw(buildOverviewRows(overview))).toEqual([
    '# heading-kana',
    'kana-kana first last end',
    '# heading-vocabulary more',
    'vocabulary-蚊 first',
    'vocabulary-課 last end',
  ]);
});

test('the pages of a section are one card', () => {
  const page = (number: number, items: SearchVocabularyHit[]) => ({
    page: number,
    totalPages: 2,
    items,
  });
  // 蚊 is on both pages, and only the page number keeps its two keys apart. The card starts on the
  // first page and ends on the second, with no edge between them.
  expect(
    draw(buildSectionRows('vocabulary', [page(1, [word('蚊')]), page(2, [word('蚊'), word('課')])])),
  ).toEqual(['vocabulary-1-蚊 first', 'vocabulary-2-蚊', 'vocabulary-2-課 last']);
});

// Each case gives the words, the meanings, the expected keys and the trailing group. In the first,
// the second 蚊 and the empty text are dropped, and 課 is not shown again among the meanings because
// the words have it.
test.each([
  [
    'both groups',
    [['蚊', '蚊', '', '課'], true],
    [['課', '鳥'], true],
    'heading-words words-蚊 words-課 more-words heading-meaning meaning-鳥',
    'meaning',
  ],
  ['one group has no heading and goes on by scrolling', [[], false], [['鳥'], true], 'meaning-鳥', 'meaning'],
  ['nothing left of the meanings', [['課'], true], [['課'], false], 'words-課', 'words'],
  ['nothing', [[], false], null, '', undefined],
] as const)('dictionary results: %s', (_, words, meaning, keys, trailing) => {
  const group = ([written, hasMore]: readonly [readonly string[], boolean]) => ({
    hits: written.map((text) => word(text)),
    hasMore,
  });
  // A null meaning is passed on as null, which is not the same input as a group without hits.
  const rows = buildDictionaryResultRows(group(words), meaning && group(meaning));
  expect(rows.map(({ key }) => key).join(' ')).toBe(keys);
  expect(trailingGroup(rows)).toBe(trailing);
});

// Latin and Hangul text passes. A single letter, digits alone and text with kana or kanji do not,
// even when mixed as in "taべru".
test.each([
  ['eat', true],
  ['N3', true],
  ['안녕', true],
  [' a ', false],
  ['123', false],
  ['食べる', false],
  ['taべru', false],
])('"%s" may be a meaning: %s', (query, may) => {
  expect(canSearchByMeaning(query)).toBe(may);
});
