import type { ArticlePage } from '@/components/navigation/main-tab-model';
import { Pressable } from '@/components/shared/pressable';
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
  last?: boolean;
  fontSize?: number;
  gap?: number;
  onSelect: (value: ArticlePage) => void;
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
}: ArticleLibraryTabProps) {
  const onLayout = useSlidingTabItem(index);
  return (
    <Pressable
      role="tab"
      aria-selected={active}
      aria-label={accessibilityLabel}
      hitSlop={{ top: 8, left: gap / 2, right: last ? 4 : gap / 2 }}
      onLayout={onLayout}
      onPress={() => onSelect(value)}
      className="shrink pb-3"
      style={{ marginRight: last ? 0 : gap }}
    >
      <ArticleTabLabel label={label} fontSize={fontSize} active={active} />
    </Pressable>
  );
}
