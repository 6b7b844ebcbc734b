import type { ReactNode } from 'react';
import { View } from 'react-native';
import { AppIcon } from '../icon/app-icon';
import { Pressable } from '../press/pressable';
import { MixedText } from '../text/mixed-text';
import { Text } from '../text/text';
import { cn } from '../theme/cn';
import { GroupedList } from './grouped-list';

/** One choice out of several, in a card of `RadioRow`s. */
export const RadioList = ({ label, children }: { label: string; children: ReactNode }) => (
  <View role="radiogroup" aria-label={label}>
    <GroupedList>{children}</GroupedList>
  </View>
);

interface RadioRowProps {
  label: string;
  detail?: string;
  /** Whether the label names a language in itself. */
  namesLanguage?: boolean;
  selected: boolean;
  /** Shows an empty ring where the chosen row has its mark. */
  ring?: boolean;
  /** Also called for the row that is selected already. */
  onPress: () => void;
}

export function RadioRow({ label, detail, namesLanguage, selected, ring = false, onPress }: RadioRowProps) {
  return (
    <Pressable
      role="radio"
      aria-checked={selected}
      aria-label={detail ? `${label}, ${detail}` : label}
      onPress={onPress}
      className="min-h-[52px] flex-row items-center gap-3 px-4 py-2 rounded-card -outline-offset-2 active:opacity-70"
    >
      <View className="min-w-0 flex-1">
        <MixedText
          namesLanguage={namesLanguage}
          className={cn(
            'font-semibold text-[15px]',
            selected ? 'text-brand-dark dark:text-brand-light' : 'text-ink dark:text-ink-dark',
          )}
        >
          {label}
        </MixedText>
        {detail ? <Text className="mt-0.5 text-[12px] text-muted dark:text-muted-dark">{detail}</Text> : null}
      </View>
      {selected ? (
        <AppIcon name="checkmark-circle" size={ring ? 22 : 20} color="brand" />
      ) : (
        ring && (
          <View className="m-px size-5 rounded-full border-2 border-line-strong dark:border-line-strong-dark" />
        )
      )}
    </Pressable>
  );
}
