/*
 * Shows the medal, the heading and the figures of a level-up as three blocks that enter one after
 * the other. The medal zooms in at once, the heading follows after 120 ms and the figures after
 * 220 ms. The fades last 300 ms each and so overlap: the heading has settled at 420 ms and the
 * figures at 520 ms. It keeps no state and takes all its levels and numbers from the moment it is
 * given.
 */
import { useContext } from 'react';
import { View } from 'react-native';
import Animated, { FadeInDown, ZoomIn } from 'react-native-reanimated';
import { AppIcon, type AppIconName } from '@/components/shared/icon/app-icon';
import { ToneIcon } from '@/components/shared/icon/tone-icon';
import { DrawerTitleIdContext } from '@/components/shared/sheet/use-drawer-presentation';
import { Text } from '@/components/shared/text/text';
import type { Tone } from '@/components/shared/theme/tone';
import { useT } from '@/i18n';
import { percent } from '@/i18n/percent';
import { jlptLabel } from '@/lib/articles/jlpt-label';
import type { LevelUpMoment } from './level-up-sheet';

/** What the learner has reached; it arrives piece by piece. */
export function LevelUpPraise({
  moment: { from, to, articlesRead, averageAccuracy },
}: {
  moment: LevelUpMoment;
}) {
  // The title names the level reached, while the count of articles is labelled with the level left
  // behind. That count is rounded for display, so 4.6 would show as 5. The accuracy is compared
  // with null, not tested for truth, so an average of 0 still gets its tile; without one, the
  // first tile takes the full width.
  const texts = useT().levelGrowth.celebrate;
  // The id comes from the context around this component, not from a prop. The heading takes it as
  // its own id, so that whatever refers to the id finds this text.
  const titleId = useContext(DrawerTitleIdContext);
  return (
    <>
      <Animated.View
        entering={ZoomIn.springify().damping(12)}
        className="size-20 items-center justify-center self-center rounded-pill bg-accent-soft dark:bg-accent-soft-dark"
      >
        <AppIcon name="medal" size={40} color="accent" />
        <View className="absolute top-0 left-0">
          <AppIcon name="star-solid" size={14} color="brand" />
        </View>
        <View className="absolute top-1 right-0">
          <AppIcon name="star-solid" size={11} color="success" />
        </View>
      </Animated.View>
      <Animated.View entering={FadeInDown.delay(120).duration(300)} className="mt-3 items-center">
        <Text className="font-bold text-[12px] text-accent uppercase tracking-wide dark:text-accent-mode-dark">
          {texts.eyebrow}
        </Text>
        <Text
          role="heading"
          id={titleId}
          className="mt-1 text-center font-bold text-[22px] text-ink dark:text-ink-dark"
        >
          {texts.title(jlptLabel(to))}
        </Text>
        <Text className="mt-1.5 text-center text-[13px] text-muted leading-[20px] dark:text-muted-dark">
          {texts.detail(jlptLabel(from), jlptLabel(to))}
        </Text>
      </Animated.View>
      <Animated.View entering={FadeInDown.delay(220).duration(300)} className="mt-4 flex-row gap-3">
        <Stat
          icon="book-outline"
          tone="success"
          label={texts.reads(jlptLabel(from))}
          value={String(Math.round(articlesRead))}
        />
        {averageAccuracy !== null && (
          <Stat
            icon="checkmark-circle"
            tone="brand"
            label={texts.accuracy}
            value={percent(averageAccuracy)}
          />
        )}
      </Animated.View>
    </>
  );
}

/**
 * One tile with a figure above its label. It is a single element for screen readers, which hear
 * the label before the value, the other way round from what is drawn.
 */
function Stat({ icon, tone, label, value }: { icon: AppIconName; tone: Tone; label: string; value: string }) {
  return (
    <View
      accessible
      aria-label={`${label} ${value}`}
      className="flex-1 flex-row items-center gap-3 rounded-control bg-surface p-3 dark:bg-surface-dark"
    >
      <ToneIcon icon={icon} tone={tone} size="sm" />
      <View className="min-w-0 flex-1">
        <Text className="font-bold text-[18px] text-ink dark:text-ink-dark">{value}</Text>
        <Text className="text-[12px] text-muted dark:text-muted-dark">{label}</Text>
      </View>
    </View>
  );
}
