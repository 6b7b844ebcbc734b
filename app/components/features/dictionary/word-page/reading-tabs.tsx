/*
 * Lets the user switch between the readings of a word with a row of tabs that wraps. It holds no
 * state: the parent passes the active reading and gets the pressed tab back, so the selection
 * moves only when the parent passes a new value. With fewer than two readings there is nothing to
 * choose, and it renders nothing.
 */
import { View } from 'react-native';
import { Pressable } from '@/components/shared/press/pressable';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import { useT } from '@/i18n';
import type { ReadingTab } from './use-vocabulary-detail';

interface ReadingTabsProps {
  /**
   * The reading is the React key too, so no two tabs may share one.
   */
  readings: readonly ReadingTab[];
  /** The reading that the page shows. */
  active: string;
  /**
   * Gets the whole tab, so the parent can also tell by isEntry whether the usual reading was
   * pressed.
   */
  onSelect: (tab: ReadingTab) => void;
}

export function ReadingTabs({ readings, active, onSelect }: ReadingTabsProps) {
  const { readings: label } = useT().vocabulary.detail;
  if (readings.length < 2) return null;
  return (
    <View role="tablist" aria-label={label} className="mt-4 flex-row flex-wrap gap-2">
      {readings.map((tab) => {
        // An exact comparison: if active is spelled otherwise than in the list, no tab is
        // selected.
        const selected = tab.reading === active;
        return (
          <Pressable
            key={tab.reading}
            role="tab"
            aria-selected={selected}
            onPress={() => onSelect(tab)}
            className={cn(
              'min-h-9 max-w-full flex-row items-center gap-1.5 rounded-pill border px-3.5 py-1.5 active:opacity-70',
              selected
                ? 'border-brand bg-brand-soft dark:border-brand-mode-dark dark:bg-brand-soft-dark'
                : 'border-line bg-elevated dark:border-line-dark dark:bg-elevated-dark',
            )}
          >
            <Text
              lang="ja"
              className={cn(
                'shrink-0 font-semibold text-[14px]',
                selected ? 'text-brand-dark dark:text-brand-light' : 'text-ink dark:text-ink-dark',
              )}
            >
              {tab.reading}
            </Text>
            {tab.definitionEn !== '' && (
              <Text numberOfLines={1} className="min-w-0 shrink text-[13px] text-muted dark:text-muted-dark">
                {tab.definitionEn}
              </Text>
            )}
          </Pressable>
        );
      })}
    </View>
  );
}
