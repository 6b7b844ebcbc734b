import {
  getJlptLevelSlug,
  type JlptLevel,
  type JlptLevelSlug,
  parseJlptLevelSlug,
} from '../levels/jlpt-levels';
import { ARTICLE_STORY_HUB_SEGMENT } from './story-slugs';

export const MAX_ARTICLE_STORY_VERSIONS = 2;

/** The slug of one level's version of a story. */
export type ArticleVersionSlug = `${string}-${JlptLevelSlug}`;

export function articleVersionSlug(storySlug: string, level: JlptLevel): ArticleVersionSlug {
  return `${storySlug}-${articleLevelSegment(level)}`;
}

export function parseArticleVersionSlug(
  text: string,
): { storySlug: string; level: JlptLevelSlug; jlptLevel: JlptLevel } | null {
  const [, storySlug, segment] = /^(.+)-([^-]+)$/s.exec(text) ?? [];
  const jlptLevel = jlptLevelFromSegment(segment ?? '');
  return storySlug && jlptLevel ? { storySlug, level: articleLevelSegment(jlptLevel), jlptLevel } : null;
}

/** The route parameters of an article. A slug without a level keeps the whole text as its story. */
export function articleVersionParams(text: string): { story: string; level: JlptLevelSlug } {
  const version = parseArticleVersionSlug(text);
  return version ? { story: version.storySlug, level: version.level } : { story: text, level: 'n5' };
}

export function articleVersionPath(text: string): string {
  const version = parseArticleVersionSlug(text);
  return version
    ? `/article/${encodeURIComponent(version.storySlug)}/${version.level}`
    : `/article/${encodeURIComponent(text)}`;
}

export function articleStoryPath(storySlug: string): string {
  return `/article/${ARTICLE_STORY_HUB_SEGMENT}/${encodeURIComponent(storySlug)}`;
}

export function articleLevelSegment(level: JlptLevel): JlptLevelSlug {
  return getJlptLevelSlug(level);
}

/** Only the exact lower-case segments count: "/article/<story>/N3" is no version's address. */
export function jlptLevelFromSegment(segment: string): JlptLevel | null {
  return /^n[1-5]$/.test(segment) ? parseJlptLevelSlug(segment) : null;
}
