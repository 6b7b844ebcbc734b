import type { ReactNode, Ref } from 'react';
import { ScrollView, View } from 'react-native';
import Animated, { FadeInDown, ZoomIn } from 'react-native-reanimated';
import { ChunkyButton } from '@/components/shared/button/chunky-button';
import { AppIcon, type AppIconName } from '@/components/shared/icon/app-icon';
import { ToneIcon } from '@/components/shared/icon/tone-icon';
import { windowClassForWidth } from '@/components/shared/layout/window-class';
import { LatePressGuard } from '@/components/shared/press/late-press-guard';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import { toneClasses } from '@/components/shared/theme/tone';
import type { Color } from '@/components/shared/theme/use-color';
import { useT } from '@/i18n';
import { useWindowSize } from '@/platform/safe-area';
import type { AchievementBadge } from '../achievements/announce-achievements';
import type { CelebrationContent, CelebrationStat } from './celebration-content';
import { StreakFlame } from './streak-flame';

/** What is celebrated; it arrives piece by piece. */
export function CelebrationBody({ content, aside }: { content: CelebrationContent; aside: ReactNode }) {
  const compact = windowClassForWidth(useWindowSize().width) === 'compact';
  const { icon, tone, title, detail, stats, streak, badges = [] } = content;
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      className={compact ? 'flex-1' : 'shrink'}
      contentContainerClassName={cn(
        'items-center gap-6',
        compact ? 'grow justify-center px-6 py-8' : 'px-7 pb-5 pt-9',
      )}
    >
      <Medal icon={icon} tone={tone} />
      <Animated.View entering={FadeInDown.delay(140).duration(320)} className="gap-2">
        <Text role="heading" className="text-center text-[26px] font-bold text-ink dark:text-ink-dark">
          {title}
        </Text>
        {detail ? (
          <Text className="text-center text-[14px] leading-[21px] text-muted dark:text-muted-dark">
            {detail}
          </Text>
        ) : null}
      </Animated.View>
      {stats.length > 0 && (
        <Animated.View
          entering={FadeInDown.delay(240).duration(320)}
          className="w-full flex-row flex-wrap justify-between gap-y-3"
        >
          {stats.map((stat) => (
            <StatTile key={stat.key} stat={stat} />
          ))}
        </Animated.View>
      )}
      {streak && <StreakRow streak={streak} />}
      {badges.length > 0 && (
        <Animated.View entering={FadeInDown.delay(400).duration(320)} className="w-full gap-3">
          {badges.map((badge) => (
            <BadgeRow key={badge.key} badge={badge} />
          ))}
        </Animated.View>
      )}
      {aside}
    </ScrollView>
  );
}

function Medal({ icon, tone }: Pick<CelebrationContent, 'icon' | 'tone'>) {
  return (
    <Animated.View
      entering={ZoomIn.springify().damping(12)}
      className={cn('size-[112px] items-center justify-center rounded-pill', toneClasses[tone].soft)}
    >
      <AppIcon name={icon} size={52} color={tone} />
      <Star size={18} color="brand" className="left-0 top-1.5" />
      <Star size={13} color="accent" className="right-2 top-1" />
      <Star size={15} color="success" className="bottom-2.5 right-0" />
    </Animated.View>
  );
}

function Star({ size, color, className }: { size: number; color: Color; className: string }) {
  return (
    <View className={cn('absolute', className)}>
      <AppIcon name="star-solid" size={size} color={color} />
    </View>
  );
}

function StatTile({ stat }: { stat: CelebrationStat }) {
  return (
    <View
      accessible
      aria-label={`${stat.label} ${stat.value}`}
      className="w-[48.5%] gap-1 rounded-card bg-elevated p-4 dark:bg-elevated-dark"
    >
      <ToneIcon icon={stat.icon} tone={stat.tone} size="sm" />
      <Text className="mt-1 text-[24px] font-bold leading-[32px] text-ink dark:text-ink-dark">
        {stat.value}
      </Text>
      <Text className="text-[12px] text-muted dark:text-muted-dark">{stat.label}</Text>
    </View>
  );
}

function StreakRow({ streak: { days, increased } }: { streak: NonNullable<CelebrationContent['streak']> }) {
  const text = useT().celebrate;
  const label = [text.streak, text.streakDays(days), increased && text.streakUp].filter(Boolean).join(' ');
  return (
    <Animated.View
      entering={FadeInDown.delay(320).duration(320)}
      accessible
      aria-label={label}
      className="w-full flex-row items-center gap-3 rounded-card bg-elevated p-4 dark:bg-elevated-dark"
    >
      <StreakFlame lit days={days} />
      <Text className="flex-1 text-[14px] text-muted dark:text-muted-dark">{text.streak}</Text>
      {increased && (
        <Animated.View
          entering={FadeInDown.delay(620).springify().damping(10)}
          className="rounded-pill bg-brand px-3 py-1"
        >
          <Text className="text-[13px] font-bold text-on-brand">{text.streakUp}</Text>
        </Animated.View>
      )}
    </Animated.View>
  );
}

function BadgeRow({ badge: { icon, tone, eyebrow, label } }: { badge: AchievementBadge }) {
  return (
    <View
      accessible
      aria-label={`${eyebrow} ${label}`}
      className="flex-row items-center gap-3 rounded-card bg-elevated p-4 dark:bg-elevated-dark"
    >
      <ToneIcon icon={icon} tone={tone} size="sm" circle />
      <View className="min-w-0 flex-1">
        <Text className="text-[12px] text-muted dark:text-muted-dark">{eyebrow}</Text>
        <Text className="font-semibold text-[15px] text-ink dark:text-ink-dark">{label}</Text>
      </View>
    </View>
  );
}

interface FooterProps {
  ref: Ref<View>;
  primary: { label: string; icon: AppIconName; onPress: () => void } | undefined;
  onClose: () => void;
}

export function CelebrationFooter({ ref, primary, onClose }: FooterProps) {
  const text = useT().celebrate;
  return (
    // It comes by itself, over whatever was about to be pressed.
    <LatePressGuard ref={ref} className="gap-2 px-6 pb-5 pt-3">
      {primary ? (
        <>
          <ChunkyButton size="lg" icon={primary.icon} label={primary.label} onPress={primary.onPress} />
          <ChunkyButton variant="outline" label={text.close} onPress={onClose} />
        </>
      ) : (
        <ChunkyButton size="lg" label={text.continue} onPress={onClose} />
      )}
    </LatePressGuard>
  );
}
