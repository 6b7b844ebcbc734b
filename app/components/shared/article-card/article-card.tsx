/*
 * Puts cover and text together into one pressable card, and composes a single label that a screen
 * reader says for all of it. The compact flag chooses the width, the text component and how much
 * the label tells.
 */
import { memo } from 'react';
import { useI18n } from '@/i18n';
import type { ArticleSummary } from '@/lib/articles/article-summary';
import { jlptLabel } from '@/lib/articles/jlpt-label';
import { PressableScale } from '../press/pressable-scale';
import { cardShadow } from '../theme/card-shadow';
import { cn } from '../theme/cn';
import { ArticleCardCover } from './article-card-cover';
import { ArticleCardText, CompactArticleCardText } from './article-card-text';

interface ArticleCardProps {
  article: ArticleSummary;
  /** A small card for a row that scrolls sideways. */
  compact?: boolean;
  /** As high as the highest card of its row. */
  fill?: boolean;
  /**
   * Gets the article back, so one stable function can serve a whole list; a new function at each
   * render would defeat the memo.
   */
  onPress: (article: ArticleSummary) => void;
}

export const ArticleCard = memo(function ArticleCard({
  article,
  compact = false,
  fill = false,
  onPress,
}: ArticleCardProps) {
  const { card } = useI18n().messages.articles;
  const { title, titleTranslation, versions, minutes } = article;
  // One entry per version, so a story in two levels with one finished gives a plain label and a
  // levelRead text.
  const levels = versions.map(({ jlptLevel, readCompleted }) =>
    readCompleted ? card.levelRead(jlptLabel(jlptLevel)) : jlptLabel(jlptLevel),
  );
  // A missing translation is dropped by the filter below, so no empty part or doubled comma is
  // read.
  const label = compact ? [title, ...levels] : [title, titleTranslation, ...levels, card.minutes(minutes)];

  return (
    <PressableScale
      role="button"
      aria-label={label.filter(Boolean).join(', ')}
      fill={fill}
      onPress={() => onPress(article)}
      className={cn(
        'rounded-card border border-line/60 bg-elevated p-1.5 dark:border-line-dark/60 dark:bg-elevated-dark',
        compact ? 'w-56' : 'w-full',
      )}
      surfaceStyle={cardShadow}
    >
      <ArticleCardCover article={article} compact={compact} />
      {compact ? (
        <CompactArticleCardText article={article} />
      ) : (
        <ArticleCardText article={article} fill={fill} />
      )}
    </PressableScale>
  );
});
