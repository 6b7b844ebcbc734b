/*
 * Draws the small pills that name a story's JLPT levels, one kind for plain card surfaces and one
 * for covers. Both get their text from jlptLabel and change their colours once readCompleted is
 * set. They take a single version, so the caller makes one badge for each.
 */
import { View } from 'react-native';
import type { ArticleSummary } from '@/lib/articles/article-summary';
import { jlptLabel } from '@/lib/articles/jlpt-label';
import { AppIcon } from '../icon/app-icon';
import { Text } from '../text/text';
import { cn } from '../theme/cn';

/**
 * The element type of an article's versions, taken from there so that the two can't drift apart.
 */
type Version = ArticleSummary['versions'][number];

/** A level in which the story exists, with a tick once the reader has finished it. */
export function LevelBadge({ version: { jlptLevel, readCompleted } }: { version: Version }) {
  // An unread level has a border but no fill, and a finished one adds a soft fill and the tick, so
  // colour isn't the only sign.
  return (
    <View
      className={cn(
        'h-6 flex-row items-center gap-1 rounded-pill border px-2.5',
        readCompleted
          ? 'border-success/40 bg-success-soft dark:border-success-mode-dark/40 dark:bg-success-soft-dark'
          : 'border-line-strong dark:border-line-strong-dark',
      )}
    >
      {readCompleted && <AppIcon name="checkmark" size={11} color="success" />}
      <Text
        maxFontSizeMultiplier={1.25}
        className={cn(
          'font-semibold text-[11px]',
          readCompleted ? 'text-success dark:text-success-mode-dark' : 'text-muted dark:text-muted-dark',
        )}
      >
        {jlptLabel(jlptLevel)}
      </Text>
    </View>
  );
}

/** The same on a picture. */
export function CoverLevelBadge({ version: { jlptLevel, readCompleted } }: { version: Version }) {
  // Always filled, since a bare outline would be lost on a picture. Here a finished level differs
  // by its colours alone, without a tick.
  return (
    <View
      className={cn(
        'h-[18px] justify-center rounded-pill px-1.5',
        readCompleted ? 'bg-brand-soft dark:bg-brand-soft-dark' : 'bg-elevated/90 dark:bg-elevated-dark/90',
      )}
    >
      <Text
        maxFontSizeMultiplier={1.25}
        className={cn(
          'font-semibold text-[10px]',
          readCompleted ? 'text-brand-dark dark:text-brand-light' : 'text-ink dark:text-ink-dark',
        )}
      >
        {jlptLabel(jlptLevel)}
      </Text>
    </View>
  );
}
