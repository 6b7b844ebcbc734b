/*
 * Tells the learner that the day is done, with a trophy that springs in beside the text.
 */
import { View } from 'react-native';
import Animated, { ZoomIn } from 'react-native-reanimated';
import { SurfaceCard } from '@/components/shared/card/surface-card';
import { AppIcon } from '@/components/shared/icon/app-icon';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';

/**
 * The count goes into the detail text. A new count changes that text without playing the trophy's
 * entrance again, as it runs when the view mounts. Title and detail form one element for screen
 * readers, so they are read together.
 */
export function TodayDoneBanner({ articles }: { articles: number }) {
  const { title, detail } = useT().today.allDone;
  return (
    <SurfaceCard>
      <View accessible accessibilityRole="summary" className="flex-row items-center gap-3 p-4">
        <Animated.View
          entering={ZoomIn.springify().damping(11)}
          className="size-11 items-center justify-center rounded-full bg-success-soft dark:bg-success-soft-dark"
        >
          <AppIcon name="trophy" size={22} color="success" />
        </Animated.View>
        <View className="min-w-0 flex-1">
          <Text className="font-bold text-[16px] text-ink dark:text-ink-dark">{title}</Text>
          <Text className="mt-0.5 text-[13px] text-muted leading-[19px] dark:text-muted-dark">
            {detail(articles)}
          </Text>
        </View>
      </View>
    </SurfaceCard>
  );
}
