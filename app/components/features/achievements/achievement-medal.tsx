/*
 * Draws the round mark of one achievement: a circle that holds the level if there is one, else the
 * icon of the family. Unlocked, it wears the family's tone; locked, it turns to a dashed neutral
 * outline with a small lock at the bottom right. It is hidden from screen readers, so whatever
 * shows it has to put name and state into words.
 */
import type { AchievementItem } from '@wendle/common/contract';
import { memo } from 'react';
import { View } from 'react-native';
import { AppIcon } from '@/components/shared/icon/app-icon';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import { toneClasses } from '@/components/shared/theme/tone';
import { ACHIEVEMENT_LOOK } from './achievement-look';

/**
 * The numbers go to `style` and to the icons, `text` is a class for the level. At `md` an icon of
 * 22 in a circle of 48 leaves 13 on each side.
 */
const sizes = {
  md: { circle: 48, icon: 22, badge: 20, lock: 11, text: 'text-[13px]' },
  lg: { circle: 64, icon: 28, badge: 24, lock: 12, text: 'text-[16px]' },
};

interface AchievementMedalProps {
  item: AchievementItem;
  size?: keyof typeof sizes;
}

export const AchievementMedal = memo(function AchievementMedal({ item, size = 'md' }: AchievementMedalProps) {
  // `level` is tested for truth below, so null and 0 both fall back to the icon.
  const { family, level, unlocked } = item;
  const { icon, tone } = ACHIEVEMENT_LOOK[family];
  const { soft, text } = toneClasses[tone];
  const measures = sizes[size];
  return (
    <View
      aria-hidden
      className={cn(
        'items-center justify-center rounded-pill',
        unlocked
          ? soft
          : 'border border-line-strong border-dashed bg-surface dark:border-line-strong-dark dark:bg-surface-dark',
      )}
      style={{ width: measures.circle, height: measures.circle }}
    >
      {level ? (
        <Text
          maxFontSizeMultiplier={1.25}
          className={cn('font-bold', measures.text, unlocked ? text : 'text-subtle dark:text-subtle-dark')}
        >
          {level}
        </Text>
      ) : (
        <AppIcon name={icon} size={measures.icon} color={unlocked ? tone : 'subtle'} />
      )}
      {!unlocked && (
        <View
          className="absolute -right-0.5 -bottom-0.5 items-center justify-center rounded-pill border-2 border-app bg-line-strong dark:border-app-dark dark:bg-line-strong-dark"
          style={{ width: measures.badge, height: measures.badge }}
        >
          <AppIcon name="lock-closed-outline" size={measures.lock} color="elevated" />
        </View>
      )}
    </View>
  );
});
