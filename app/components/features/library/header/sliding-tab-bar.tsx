import { createContext, type ReactNode, useCallback, useContext, useState } from 'react';
import { type LayoutChangeEvent, View } from 'react-native';
import { cn } from '@/components/shared/theme/cn';
import { type Color, useColor } from '@/components/shared/theme/use-color';
import { EASE_OUT_CUBIC } from '@/platform/ease-curves';
import { EasedView } from '@/platform/eased-view';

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
const SLIDE_MS = 240;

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
  const activeX = Array.from({ length: activeIndex }, (_, index) => (widths[index] ?? 0) + gap).reduce(
    (total, step) => total + step,
    0,
  );

  return (
    <SlidingTabBarContext value={reportWidth}>
      <View role="tablist" className={cn('flex-row', className)} style={{ gap }}>
        {children}
        <EasedView
          width={widths[activeIndex] ?? 0}
          translateX={activeX}
          duration={SLIDE_MS}
          curve={EASE_OUT_CUBIC}
          pointerEvents="none"
          className="absolute bottom-0 left-0 h-[3px] rounded-t-[4px]"
          style={{ backgroundColor }}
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
