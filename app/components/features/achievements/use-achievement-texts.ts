import type { AchievementItem } from '@wendle/common/contract';
import { useI18n } from '@/i18n';
import { formatCalendarDate } from '@/lib/local-date';

/** What is told of an achievement. */
export function useAchievementTexts({ id, unlocked, unlockedOn, value, threshold }: AchievementItem) {
  const { messages, localeTag } = useI18n();
  const texts = messages.achievements;
  const date = unlocked && unlockedOn ? formatCalendarDate(unlockedOn, localeTag) : null;
  const progress = texts.progress(value, threshold);
  return {
    ...texts.items[id],
    date,
    progress,
    /** Whether it is unlocked, and since when or how far it is from that. */
    status: date ? texts.unlockedOn(date) : unlocked ? texts.unlocked : `${texts.locked}, ${progress}`,
  };
}
