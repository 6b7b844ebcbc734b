import type { ArticleListEntry } from '@wendle/common/contract';
import { expect, it } from 'vitest';
import {
  type ArticleFilters,
  articleListParams,
  countArticleFilters,
  defaultArticleFilters,
  toArticleQuery,
  withAbilityBand,
} from './article-filters';
import { articleTitleTranslation, mapRemoteArticle } from './article-summary';

const filters = (change: Partial<ArticleFilters>): ArticleFilters => ({
  ...defaultArticleFilters,
  ...change,
});

function entry(levels: ('N5' | 'N4' | 'N3' | 'N2' | 'N1')[], article = {}): ArticleListEntry {
  return {
    article: { id: 'fox', originalTitle: 'きつね', publishedAt: null, coverImageUrl: null, ...article },
    versions: levels.map((jlptLevel) => ({
      id: jlptLevel,
      slug: `fox-${jlptLevel.toLowerCase()}`,
      jlptLevel,
      titleJa: 'きつね',
      estimatedMinutes: 0,
      wordCount: 10,
      readCompleted: false,
    })),
  };
}

it('writes equal lists as equal texts, the fields in their order', () => {
  expect(JSON.stringify(articleListParams(defaultArticleFilters, null, 'en'))).toBe('{"language":"en"}');
  expect(JSON.stringify(articleListParams(filters({ abilityBand: 'advanced' }), null, 'fr', '猫'))).toBe(
    '{"abilityBand":"advanced","language":"fr","search":"猫"}',
  );
});

it.each<[Partial<ArticleFilters>, 'N5' | 'N3', string | undefined]>([
  [{ recommendLevel: true }, 'N3', 'N3'],
  [{ recommendLevel: true, jlptLevel: 'N4' }, 'N3', 'N4'],
  [{ recommendLevel: true, abilityBand: 'beginner' }, 'N5', 'N5'],
  [{ recommendLevel: true, abilityBand: 'advanced' }, 'N5', undefined],
  [{}, 'N3', undefined],
])('asks with %j and a reader at %s for level %s', (change, readerLevel, level) => {
  expect(toArticleQuery(filters(change), readerLevel).jlptLevel).toBe(level);
});

it('keeps the level where the new band holds it', () => {
  expect(withAbilityBand(filters({ jlptLevel: 'N3' }), 'beginner').jlptLevel).toBe('all');
  expect(withAbilityBand(filters({ jlptLevel: 'N4' }), 'beginner').jlptLevel).toBe('N4');
  expect(
    countArticleFilters({ abilityBand: 'beginner', jlptLevel: 'N4', recommendLevel: true, unreadOnly: true }),
  ).toBe(4);
});

it.each([
  ['the asked level', entry(['N5', 'N3']), 'N3', undefined, 'N3'],
  ['N5 without that level', entry(['N3', 'N5']), 'N4', undefined, 'N5'],
  ["the band's easiest", entry(['N5', 'N2']), undefined, 'advanced', 'N2'],
  ['the first otherwise', entry(['N5', 'N4']), undefined, 'advanced', 'N5'],
] as const)('shows an entry in %s', (_name, article, level, band, expected) => {
  const summary = mapRemoteArticle(article, level, band);
  expect(summary).toMatchObject({ jlptLevel: expected, minutes: 5 });
  expect(summary.versions[0]?.id).toBe('N5');
});

it('survives an entry without versions and with an unreadable date', () => {
  expect(mapRemoteArticle(entry([], { publishedAt: 'soon' }))).toMatchObject({
    title: 'きつね',
    publishedAt: null,
    jlptLevel: 'N5',
    versions: [],
  });
});

it.each([
  [{ titleEn: 'Fox' }, 'fr', null],
  [{ titleEn: 'Fox' }, 'en', 'Fox'],
  [{ titlePrimary: 'Renard', titleEn: 'Fox' }, 'fr', 'Renard'],
  [{ titlePrimary: 'きつね', titleEn: 'Fox' }, 'fr', null],
] as const)('translates the title %j into %s as %s', (version, language, expected) => {
  expect(articleTitleTranslation(version, 'きつね', language)).toBe(expected);
});
