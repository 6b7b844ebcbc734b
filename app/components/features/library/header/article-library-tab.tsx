import { View } from 'react-native';
import type { ArticlePage } from '@/components/navigation/main-tab-model';
import { Pressable } from '@/components/shared/press/pressable';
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
  /** The space to the next tab, half of which takes touches for this one. */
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
    >
      {/* The room of the active label, so that no tab moves when another becomes active. */}
      <View aria-hidden={!active} className={active ? undefined : 'opacity-0'}>
        <ArticleTabLabel label={label} fontSize={fontSize} active />
      </View>
      {!active && (
        <View className="absolute inset-0">
          <ArticleTabLabel label={label} fontSize={fontSize} active={false} />
        </View>
      )}
    </Pressable>
  );
}
