import type { ReactNode } from 'react';
import { View } from 'react-native';
import { type CardGridLayout, contentGrid } from '../list/card-grid-layout';
import { Text } from '../text/text';
import { SideRail } from './side-rail';
import { useWebLayout, WebContainer } from './web-columns';
import { WEB_LAYOUT } from './web-layout';

interface WideListPageProps {
  /** Stands beside the list where there is room. */
  rail: ReactNode;
  /** Stands above the list where there is none. */
  controls: ReactNode;
  /** The list, laid out by `useWideListGrid`. */
  children: ReactNode;
}

/** A page of wide windows around one list of cards and the ways to narrow it. */
export function WideListPage({ rail, controls, children }: WideListPageProps) {
  const { twoColumns, gap, gutter } = useWebLayout();
  if (!twoColumns) {
    return (
      <View className="flex-1 bg-app dark:bg-app-dark">
        <View className="gap-3 pt-4 pb-1" style={{ paddingHorizontal: gutter }}>
          {controls}
        </View>
        {children}
      </View>
    );
  }
  return (
    <View className="flex-1 bg-app dark:bg-app-dark">
      <WebContainer className="flex-1 flex-row" style={{ gap }}>
        <SideRail width={WEB_LAYOUT.listRail} paddingBottom={40}>
          {rail}
        </SideRail>
        <View className="min-w-0 flex-1">{children}</View>
      </WebContainer>
    </View>
  );
}

/** The card grid of the page's list. */
export function useWideListGrid(
  options: { maxColumns?: number; minColumnWidth?: number } = {},
): CardGridLayout {
  const { twoColumns, contentWidth, gutter, gap } = useWebLayout();
  const pageWidth = Math.min(contentWidth - 2 * gutter, WEB_LAYOUT.container);
  const listWidth = twoColumns ? pageWidth - WEB_LAYOUT.listRail - gap : pageWidth;
  return { ...contentGrid(listWidth, options), gutter: twoColumns ? 0 : gutter };
}

/** The head of the list, which scrolls with it. */
export function WideListTitle({
  eyebrow,
  title,
  description,
}: {
  eyebrow: string;
  title: string;
  description: string;
}) {
  return (
    <View className="mb-5 border-line border-b pt-1.5 pb-5 dark:border-line-dark">
      <Text className="font-semibold text-[11px] text-brand-dark uppercase tracking-[1.8px] dark:text-brand-light">
        {eyebrow}
      </Text>
      <Text
        role="heading"
        className="mt-2 font-bold text-[30px] text-ink leading-[38px] tracking-[-0.5px] dark:text-ink-dark"
      >
        {title}
      </Text>
      <Text className="mt-2 max-w-[620px] text-[14px] text-muted leading-[22px] dark:text-muted-dark">
        {description}
      </Text>
    </View>
  );
}
