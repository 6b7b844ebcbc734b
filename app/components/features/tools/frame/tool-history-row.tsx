import { memo } from 'react';
import { View } from 'react-native';
import { IconButton } from '@/components/shared/button/icon-button';
import { Pressable } from '@/components/shared/press/pressable';
import { LoadingIndicator } from '@/components/shared/status/loading-indicator';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import { type Tone, toneClasses } from '@/components/shared/theme/tone';
import { useT } from '@/i18n';

/** Something that a tool once made. */
export interface ToolHistoryItem {
  id: string;
  title: string;
  meta: string;
  badge?: { label: string; tone: Tone };
}

interface ToolHistoryRowProps {
  item: ToolHistoryItem;
  first: boolean;
  last: boolean;
  selected: boolean;
  deleting: boolean;
  onSelect: (id: string) => void;
  onDelete: (id: string) => void;
}

export const ToolHistoryRow = memo(function ToolHistoryRow({
  item: { id, title, meta, badge },
  first,
  last,
  selected,
  deleting,
  onSelect,
  onDelete,
}: ToolHistoryRowProps) {
  const texts = useT().toolScreens.history;
  return (
    <View
      className={cn(
        'flex-row items-center gap-1 border-line border-x border-t bg-elevated pr-1.5 dark:border-line-dark dark:bg-elevated-dark',
        first && 'rounded-t-card',
        last && 'rounded-b-card border-b',
        selected && 'bg-brand-soft dark:bg-brand-soft-dark',
      )}
    >
      <Pressable
        role="button"
        aria-label={texts.open(title)}
        aria-selected={selected}
        onPress={() => onSelect(id)}
        className="min-h-14 min-w-0 flex-1 justify-center gap-1 py-3 pl-4 active:opacity-70"
      >
        <Text lang="ja" numberOfLines={2} className="text-[15px] font-bold text-ink dark:text-ink-dark">
          {title}
        </Text>
        <View className="flex-row flex-wrap gap-x-2">
          {badge && (
            <Text className={cn('text-[12px] font-semibold', toneClasses[badge.tone].text)}>
              {badge.label}
            </Text>
          )}
          {meta !== '' && <Text className="text-[12px] text-muted dark:text-muted-dark">{meta}</Text>}
        </View>
      </Pressable>
      {deleting ? (
        <View className="size-11 items-center justify-center">
          <LoadingIndicator color="muted" />
        </View>
      ) : (
        <IconButton
          size="small"
          variant="surface"
          name="trash"
          iconColor="danger"
          accessibilityLabel={texts.delete(title)}
          onPress={() => onDelete(id)}
        />
      )}
    </View>
  );
});
