/*
 * Draws one tab of the article header, with its label and touch area. Its layout goes to the
 * sliding tab bar and, where the caller asks for it, its width to `onWidth`.
 */
import { Pressable } from '@/components/shared/press/pressable';
import type { ArticlePage } from '@/lib/places/main-tab-model';
import { ArticleTabLabel } from './article-tab-label';
import { TAB_FIT } from './fit-article-tabs';
import { useSlidingTabItem } from './sliding-tab-bar';

interface ArticleLibraryTabProps {
  value: ArticlePage;
  label: string;
  /** The full label, also where a short one shows. */
  accessibilityLabel: string;
  index: number;
  active: boolean;
  /**
   * Has no neighbour to share a gap with, so its touch area reaches a fixed 4 to the right. With a
   * gap of 16, the other tabs reach 8 to each side and meet without overlapping.
   */
  last?: boolean;
  fontSize?: number;
  /** The space to the next tab, half of which takes touches for this one. */
  gap?: number;
  onSelect: (value: ArticlePage) => void;
  onWidth?: (width: number) => void;
}

export function ArticleLibraryTab({
  value,
  label,
  accessibilityLabel,
  index,
  active,
  last = false,
  fontSize = TAB_FIT.fontSize,
  gap = TAB_FIT.gap,
  onSelect,
  onWidth,
}: ArticleLibraryTabProps) {
  const placeLine = useSlidingTabItem(index);
  return (
    <Pressable
      role="tab"
      aria-selected={active}
      aria-label={accessibilityLabel}
      hitSlop={{ top: 8, left: gap / 2, right: last ? 4 : gap / 2 }}
      onLayout={(event) => {
        placeLine(event);
        onWidth?.(event.nativeEvent.layout.width);
      }}
      onPress={() => onSelect(value)}
      className="shrink pb-3"
    >
      <ArticleTabLabel label={label} fontSize={fontSize} active={active} />
    </Pressable>
  );
}
