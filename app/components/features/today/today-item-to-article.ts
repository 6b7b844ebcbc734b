import type { PrimaryLanguageCode } from '@wendle/common';
import type { TodayQueueItem } from '@wendle/common/contract';
import { type ArticleSummary, articleTitleTranslation } from '@/lib/articles/article-summary';

/** An article of the day's plan for the cards of the library. The plan tells neither band nor reads. */
export function todayItemToArticle(
  item: TodayQueueItem,
  language: PrimaryLanguageCode = 'en',
): ArticleSummary {
  const { articleId, versionId, titleJa, jlptLevel, estimatedMinutes } = item;
  const readCompleted = item.progress.read;
  return {
    id: articleId,
    slug: item.slug,
    versionId,
    title: titleJa,
    titleTranslation: articleTitleTranslation(item, titleJa, language),
    jlptLevel,
    abilityBand: 'beginner',
    publishedAt: item.publishedAt,
    minutes: estimatedMinutes,
    wordCount: item.wordCount,
    readCompleted,
    readCount: 0,
    hasVideo: false,
    versions: [{ id: versionId, jlptLevel, readCompleted }],
    coverImageUrl: item.coverImageUrl,
  };
}
