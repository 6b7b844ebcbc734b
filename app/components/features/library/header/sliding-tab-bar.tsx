import { createContext, type ReactNode, useCallback, useContext, useEffect, useState } from 'react';
import { type LayoutChangeEvent, View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { cn } from '@/components/shared/theme/cn';
import { type Color, useColor } from '@/components/shared/theme/use-color';

type ReportWidth = (index: number, width: number) => void;

interface SlidingTabBarProps {
  activeIndex: number;
  /** Each attaches the handler of `useSlidingTabItem` to itself. */
  children: ReactNode;
  /** The space between two tabs. */
  gap?: number;
  className?: string;
  indicatorColor?: Color;
}

const SlidingTabBarContext = createContext<ReportWidth | null>(null);
const slide = { duration: 240, easing: Easing.out(Easing.cubic) };

/** A row of tabs over a line that slides to the active one. */
export function SlidingTabBar({
  activeIndex,
  children,
  gap = 0,
  className,
  indicatorColor = 'brand',
}: SlidingTabBarProps) {
  const backgroundColor = useColor(indicatorColor);
  const [widths, setWidths] = useState<Readonly<Record<number, number | undefined>>>({});
  const reportWidth = useCallback<ReportWidth>((index, width) => {
    setWidths((current) => (current[index] === width ? current : { ...current, [index]: width }));
  }, []);

  // A browser tells only of new sizes, so a tab's place follows from the widths before it.
  const activeWidth = widths[activeIndex];
  const activeX = Array.from({ length: activeIndex }, (_, index) => (widths[index] ?? 0) + gap).reduce(
    (total, step) => total + step,
    0,
  );
  const x = useSharedValue(0);
  const width = useSharedValue(0);
  useEffect(() => {
    if (activeWidth === undefined) return;
    x.set(withTiming(activeX, slide));
    width.set(withTiming(activeWidth, slide));
  }, [activeX, activeWidth, x, width]);
  const lineStyle = useAnimatedStyle(() => ({
    width: width.get(),
    transform: [{ translateX: x.get() }],
  }));

  return (
    <SlidingTabBarContext value={reportWidth}>
      <View role="tablist" className={cn('flex-row', className)} style={{ gap }}>
        {children}
        <Animated.View
          pointerEvents="none"
          className="absolute bottom-0 left-0 h-[3px] rounded-t-[4px]"
          style={[{ backgroundColor }, lineStyle]}
        />
      </View>
    </SlidingTabBarContext>
  );
}

/** The layout handler by which a tab tells the bar how wide it is. */
export function useSlidingTabItem(index: number): (event: LayoutChangeEvent) => void {
  const reportWidth = useContext(SlidingTabBarContext);
  if (!reportWidth) throw new Error('useSlidingTabItem must be used inside SlidingTabBar');
  return useCallback(({ nativeEvent }) => reportWidth(index, nativeEvent.layout.width), [index, reportWidth]);
}
