/*
 * Draws the titled blocks of a search screen before anything is typed, among them the one with the
 * recent searches. SearchHomeSection is the frame, with a heading, an optional action beside it,
 * an optional detail and any children. RecentSearches fills that frame with chips and passes the
 * clearing of the list as its action; a tap on a chip hands its text back to the caller.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Chip } from '@/components/shared/button/chip';
import { Pressable } from '@/components/shared/press/pressable';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';

interface SearchHomeSectionProps {
  title: string;
  detail?: string;
  /**
   * Label and handler come as one object, so the button cannot have one without the other.
   */
  action?: { label: string; onPress: () => void };
  children: ReactNode;
}

/** A titled part of what a search screen shows before anything is typed. */
export function SearchHomeSection({ title, detail, action, children }: SearchHomeSectionProps) {
  return (
    <View>
      <View className="mb-3 flex-row items-center justify-between gap-3">
        <Text role="heading" className="shrink font-bold text-[17px] text-ink dark:text-ink-dark">
          {title}
        </Text>
        {action && (
          <Pressable role="button" hitSlop={12} onPress={action.onPress} className="active:opacity-70">
            <Text className="font-semibold text-[13px] text-brand-dark dark:text-brand-light">
              {action.label}
            </Text>
          </Pressable>
        )}
      </View>
      {detail && (
        <Text className="-mt-2 mb-3 text-[13px] text-muted leading-[19px] dark:text-muted-dark">
          {detail}
        </Text>
      )}
      {children}
    </View>
  );
}

export interface RecentSearchesProps {
  /**
   * Each text is also the React key of its chip, so the list must not repeat one.
   */
  recent: readonly string[];
  onPick: (text: string) => void;
  onClearRecent: () => void;
}

export function RecentSearches({ recent, onPick, onClearRecent }: RecentSearchesProps) {
  const { search } = useT();
  // Without entries the whole section goes, title and clear button included. The hook has to run
  // before this return, as hooks must be called in the same order on each render.
  if (recent.length === 0) return null;
  return (
    <SearchHomeSection title={search.recent} action={{ label: search.clearRecent, onPress: onClearRecent }}>
      <View className="flex-row flex-wrap gap-2">
        {recent.map((text) => (
          <Chip key={text} label={text} icon="time-outline" numberOfLines={1} onPress={() => onPick(text)} />
        ))}
      </View>
    </SearchHomeSection>
  );
}
