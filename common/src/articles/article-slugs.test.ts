import { describe, expect, it } from 'vitest';
import {
  articleVersionParams,
  articleVersionPath,
  jlptLevelFromSegment,
  parseArticleVersionSlug,
} from './article-versions';
import { getStorySlugIssue } from './story-slugs';

describe('story slugs', () => {
  const pattern = 'Use lowercase letters, digits and single hyphens in the story slug.';
  it.each([
    ['the-lost-key', null],
    ['a'.repeat(60), null],
    ['a'.repeat(61), 'Keep the story slug under 61 characters.'],
    ['', 'Add a story slug.'],
    ['Key', pattern],
    ['a--b', pattern],
    ['key-', pattern],
    ['key\n', pattern],
    ['stories', '"stories" is reserved.'],
    ['the-lost-key-n3', "Don't end the story slug with a JLPT level."],
  ])('%j: %s', (slug, issue) => {
    expect(getStorySlugIssue(slug)).toBe(issue);
  });
});

describe('version slugs', () => {
  it('count only a final lower-case level', () => {
    expect(parseArticleVersionSlug('a-n2-b-n4')).toEqual({
      storySlug: 'a-n2-b',
      level: 'n4',
      jlptLevel: 'N4',
    });
    expect(articleVersionPath('鍵-n1')).toBe('/article/%E9%8D%B5/n1');
    for (const text of ['key-N3', 'key-n6', '-n3', 'n3']) {
      expect(articleVersionPath(text)).toBe(`/article/${text}`);
      expect(articleVersionParams(text)).toEqual({ story: text, level: 'n5' });
    }
    expect(['n2', 'N2', 'n6', ' n2', ''].map(jlptLevelFromSegment)).toEqual(['N2', null, null, null, null]);
  });
});
