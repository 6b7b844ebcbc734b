import {
  type AbilityBand,
  chooseArticleVersion,
  JLPT_LEVELS,
  type JlptLevel,
  type PrimaryLanguageCode,
} from '@wendle/common';
import type { ArticleListEntry } from '@wendle/common/contract';
import type { ArticleFilters } from './article-filters';

/** An article as every list and card shows it. */
export interface ArticleSummary {
  id: string;
  slug?: string;
  versionId?: string;
  title: string;
  titleTranslation: string | null;
  jlptLevel: JlptLevel;
  abilityBand: AbilityBand;
  publishedAt: string | null;
  minutes: number;
  wordCount: number;
  readCompleted: boolean;
  readCount: number;
  hasVideo: boolean;
  /** From N5 to N1. */
  versions: { id: string; jlptLevel: JlptLevel; readCompleted: boolean }[];
  coverImageUrl: string | null;
}

const DEFAULT_MINUTES = 5;

export function mapRemoteArticle(
  { article, versions }: ArticleListEntry,
  level?: JlptLevel,
  band?: AbilityBand,
  language: PrimaryLanguageCode = 'en',
): ArticleSummary {
  const version = chooseArticleVersion(versions, level, band);
  const title = version?.titleJa || article.originalTitle;
  return {
    id: article.id,
    ...(version ? { slug: version.slug, versionId: version.id } : {}),
    title,
    titleTranslation: articleTitleTranslation(version, title, language),
    jlptLevel: version?.jlptLevel ?? 'N5',
    abilityBand: band ?? article.abilityBand ?? 'beginner',
    publishedAt: toIsoText(article.publishedAt),
    minutes: version?.estimatedMinutes || DEFAULT_MINUTES,
    wordCount: version?.wordCount ?? 0,
    readCompleted: version?.readCompleted ?? false,
    readCount: article.readCount ?? 0,
    hasVideo: Boolean(version?.articleVideoUrl),
    versions: versions
      .map(({ id, jlptLevel, readCompleted }) => ({ id, jlptLevel, readCompleted }))
      .sort((one, other) => JLPT_LEVELS.indexOf(one.jlptLevel) - JLPT_LEVELS.indexOf(other.jlptLevel)),
    coverImageUrl: article.coverImageUrl,
  };
}

/** Null rather than the English title for a learner of another language. */
export function articleTitleTranslation(
  version: { titlePrimary?: string | null; titleEn?: string | null } | null | undefined,
  japaneseTitle: string,
  language: PrimaryLanguageCode = 'en',
): string | null {
  const candidate = version?.titlePrimary || version?.titleEn;
  if (!candidate || candidate === japaneseTitle) return null;
  return language === 'en' || candidate !== version?.titleEn ? candidate : null;
}

export function filterArticles(
  summaries: ArticleSummary[],
  { abilityBand, jlptLevel }: Pick<ArticleFilters, 'abilityBand' | 'jlptLevel'>,
): ArticleSummary[] {
  if (abilityBand === 'all' && jlptLevel === 'all') return summaries;
  return summaries.filter(
    (summary) =>
      (abilityBand === 'all' || summary.abilityBand === abilityBand) &&
      (jlptLevel === 'all' || summary.jlptLevel === jlptLevel),
  );
}

/** Null for a date that can't be read: one bad entry must not cost the whole page. */
function toIsoText(value: string | null): string | null {
  const moment = value === null ? Number.NaN : Date.parse(value);
  return Number.isNaN(moment) ? null : new Date(moment).toISOString();
}
