import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { usePageWidth } from '@/platform/page-width';
import { useWindowSize } from '@/platform/safe-area';
import { Text } from '../text/text';
import { cn } from '../theme/cn';
import { WEB_LAYOUT, type WebLayoutMetrics, webLayoutFor } from './web-layout';

const STACKED_GAP = 24;

export function useWebLayout({ withNav }: { withNav?: boolean } = {}): WebLayoutMetrics {
  return webLayoutFor(useWindowSize().width, { withNav, pageWidth: usePageWidth() });
}

interface WebContainerProps {
  children?: ReactNode;
  className?: string;
  style?: StyleProp<ViewStyle>;
  withNav?: boolean;
}

/** The centred frame of a wide page. */
export function WebContainer({ children, className, style, withNav = true }: WebContainerProps) {
  const { gutter } = useWebLayout({ withNav });
  return (
    <View
      className={cn('w-full self-center', className)}
      style={[{ maxWidth: WEB_LAYOUT.container + 2 * gutter, paddingHorizontal: gutter }, style]}
    >
      {children}
    </View>
  );
}

interface WebColumnsProps {
  main: ReactNode;
  side: ReactNode;
  railWidth?: number;
  /** Where the two are stacked, the side stands above the main column. */
  sideFirst?: boolean;
  /** In a browser, the side then stays in sight while the main column scrolls by. */
  sideStays?: boolean;
  gap?: number;
  withNav?: boolean;
}

/** A main column beside a side rail, or the two stacked where the window is too narrow. */
export function WebColumns({
  main,
  side,
  railWidth,
  sideFirst = false,
  sideStays = false,
  gap,
  withNav = true,
}: WebColumnsProps) {
  const { twoColumns, ...layout } = useWebLayout({ withNav });
  const columns = [
    <View key="main" className={twoColumns ? 'min-w-0 flex-1' : undefined}>
      {main}
    </View>,
    <View
      key="side"
      className={twoColumns && sideStays ? stayingClass : undefined}
      style={twoColumns && { width: railWidth ?? layout.rail }}
    >
      {side}
    </View>,
  ];
  return (
    <View
      className={twoColumns ? 'flex-row items-start' : undefined}
      style={{ gap: gap ?? (twoColumns ? layout.gap : STACKED_GAP) }}
    >
      {sideFirst && !twoColumns ? columns.reverse() : columns}
    </View>
  );
}

/** One that is higher than the page scrolls by itself, with room at its sides for the ring of the focus. */
const stayingClass =
  'web:sticky web:top-0 web:max-h-[calc(100dvh-80px)] web:overflow-y-auto web:box-content web:-mx-1 web:px-1';

interface SideSectionProps {
  title: string;
  children?: ReactNode;
  right?: ReactNode;
  className?: string;
}

/** A titled section of a side rail. */
export function SideSection({ title, children, right, className }: SideSectionProps) {
  return (
    <View className={cn('mb-5', className)}>
      <View className="mb-2.5 flex-row items-center">
        <Text
          role="heading"
          numberOfLines={1}
          maxFontSizeMultiplier={1.3}
          className="min-w-0 flex-1 font-semibold text-[11px] text-subtle uppercase tracking-[1.8px] dark:text-subtle-dark"
        >
          {title}
        </Text>
        {right}
      </View>
      {children}
    </View>
  );
}
