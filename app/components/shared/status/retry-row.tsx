/*
 * Shows what failed and the word for retrying side by side, as one button. The whole row takes the
 * press, so either text works as the target. In a narrow place the retry word wraps below the
 * message.
 */
import { AppIcon } from '../icon/app-icon';
import { Pressable } from '../press/pressable';
import { Text } from '../text/text';

export interface RetryTexts {
  loadFailed: string;
  retry: string;
}

interface RetryRowProps {
  texts: RetryTexts;
  /**
   * Gets no arguments: the row keeps the press event to itself, so a function with optional
   * parameters can be passed as it is.
   */
  onRetry: () => void;
}

/** In one line, for a section that couldn't load among others that could: a press tries again. */
export const RetryRow = ({ texts: { loadFailed, retry }, onRetry }: RetryRowProps) => (
  <Pressable
    role="button"
    onPress={() => onRetry()}
    className="min-h-12 flex-row flex-wrap items-center gap-x-2 self-start rounded-control border border-line bg-elevated px-4 py-2 active:opacity-70 dark:border-line-dark dark:bg-elevated-dark"
  >
    <AppIcon name="close-circle" size={18} color="danger" />
    <Text className="shrink text-[14px] text-ink dark:text-ink-dark">{loadFailed}</Text>
    <Text className="font-semibold text-[14px] text-brand-dark dark:text-brand-light">{retry}</Text>
  </Pressable>
);
