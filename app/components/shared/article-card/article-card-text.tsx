/*
 * Lays out the words below a card's cover, in a short form for compact cards and a longer one for
 * full cards. Both mark the title as Japanese through lang. The full form adds the level badges
 * and a row of details, which the compact form leaves to its cover or drops.
 */
import { View } from 'react-native';
import { useI18n, useT } from '@/i18n';
import type { ArticleSummary } from '@/lib/articles/article-summary';
import { formatContentDate, formatCount } from '@/lib/content-format';
import { IconText } from '../text/icon-text';
import { Text } from '../text/text';
import { cn } from '../theme/cn';
import { LevelBadge } from './level-badge';

/**
 * The second line is the translation, or the reading minutes when the translation is null or
 * undefined. Both lines are held to one row, so compact cards keep an even height.
 */
export function CompactArticleCardText({
  article: { title, titleTranslation, minutes },
}: {
  article: ArticleSummary;
}) {
  const { card } = useT().articles;
  return (
    <View className="px-1.5 pt-2 pb-1.5">
      <Text
        lang="ja"
        numberOfLines={1}
        className="font-bold text-[15px] text-ink leading-[20px] dark:text-ink-dark"
      >
        {title}
      </Text>
      <Text numberOfLines={1} className="mt-0.5 text-[12px] text-muted dark:text-muted-dark">
        {titleTranslation ?? card.minutes(minutes)}
      </Text>
    </View>
  );
}

/**
 * With fill the text takes the height left in the card, and the auto margin pushes the last row
 * down to its foot. Cards of unequal text in one row then have their badges and details at the
 * same level.
 */
export function ArticleCardText({ article, fill }: { article: ArticleSummary; fill: boolean }) {
  const { title, titleTranslation, versions } = article;
  return (
    <View className={cn('px-2 pt-3 pb-2', fill && 'flex-1')}>
      <Text
        lang="ja"
        numberOfLines={2}
        className="font-bold text-[18px] text-ink leading-[24px] tracking-[-0.3px] dark:text-ink-dark"
      >
        {title}
      </Text>
      {titleTranslation ? (
        <Text numberOfLines={2} className="mt-1 text-[14px] text-muted dark:text-muted-dark">
          {titleTranslation}
        </Text>
      ) : null}
      <View
        className={cn(
          'flex-row flex-wrap items-center justify-between gap-x-3 gap-y-2 pt-3',
          fill && 'mt-auto',
        )}
      >
        <View className="shrink flex-row flex-wrap gap-1.5">
          {versions.map((version) => (
            <LevelBadge key={version.id} version={version} />
          ))}
        </View>
        <ArticleDetails article={article} />
      </View>
    </View>
  );
}

/**
 * Hidden from screen readers, as the card's own label already says the minutes.
 */
function ArticleDetails({ article: { publishedAt, minutes, readCount } }: { article: ArticleSummary }) {
  const { messages, localeTag } = useI18n();
  // An empty result leaves the date out along with its icon. A readCount of 0 is left out as well,
  // so the minutes may stand alone.
  const published = formatContentDate(publishedAt, localeTag);
  return (
    <View aria-hidden className="flex-row items-center gap-2.5">
      {published !== '' && <IconText icon="calendar-outline" text={published} />}
      <IconText icon="time-outline" text={messages.articles.card.minutes(minutes)} />
      {readCount > 0 && <IconText icon="eye-outline" text={formatCount(readCount, localeTag)} />}
    </View>
  );
}
