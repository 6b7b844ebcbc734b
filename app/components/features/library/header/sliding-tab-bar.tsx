import { createContext, type ReactNode, useCallback, useContext, useEffect, useState } from 'react';
import { type LayoutChangeEvent, View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { cn } from '@/components/shared/cn';
import { colors } from '@/components/shared/theme';

interface TabPlace {
  x: number;
  width: number;
}

type ReportPlace = (index: number, place: TabPlace) => void;

interface SlidingTabBarProps {
  activeIndex: number;
  /** Each attaches the handler of `useSlidingTabItem` to itself. */
  children: ReactNode;
  className?: string;
  indicatorColor?: string;
}

const SlidingTabBarContext = createContext<ReportPlace | null>(null);
const slide = { duration: 240, easing: Easing.out(Easing.cubic) };

/** A row of tabs over a line that slides to the active one. */
export function SlidingTabBar({
  activeIndex,
  children,
  className,
  indicatorColor = colors.brand,
}: SlidingTabBarProps) {
  const [places, setPlaces] = useState<Readonly<Record<number, TabPlace | undefined>>>({});
  const reportPlace = useCallback<ReportPlace>((index, place) => {
    setPlaces((current) => {
      const known = current[index];
      return known?.x === place.x && known.width === place.width ? current : { ...current, [index]: place };
    });
  }, []);

  const active = places[activeIndex];
  const x = useSharedValue(0);
  const width = useSharedValue(0);
  useEffect(() => {
    if (!active) return;
    x.set(withTiming(active.x, slide));
    width.set(withTiming(active.width, slide));
  }, [active, x, width]);
  const lineStyle = useAnimatedStyle(() => ({
    width: width.get(),
    transform: [{ translateX: x.get() }],
  }));

  return (
    <SlidingTabBarContext value={reportPlace}>
      <View role="tablist" className={cn('flex-row', className)}>
        {children}
        <Animated.View
          pointerEvents="none"
          className="absolute bottom-0 left-0 h-[3px] rounded-t-[4px]"
          style={[{ backgroundColor: indicatorColor }, lineStyle]}
        />
      </View>
    </SlidingTabBarContext>
  );
}

/** The layout handler by which a tab tells the bar where it lies. */
export function useSlidingTabItem(index: number): (event: LayoutChangeEvent) => void {
  const reportPlace = useContext(SlidingTabBarContext);
  if (!reportPlace) throw new Error('useSlidingTabItem must be used inside SlidingTabBar');
  return useCallback(
    ({ nativeEvent: { layout } }) => reportPlace(index, { x: layout.x, width: layout.width }),
    [index, reportPlace],
  );
}
