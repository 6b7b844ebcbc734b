/*
 * Draws two scrolling columns, hours and minutes, that together edit one "HH:MM" string. Each
 * option carries the complete time it would lead to, so a column needs no knowledge of the other
 * and simply reports the time that was pressed. The value stays with the parent, and the pressed
 * time shows as selected once it comes back as the new value.
 */
import { useRef } from 'react';
import { ScrollView, View } from 'react-native';
import { Pressable } from '@/components/shared/press/pressable';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import { useI18n } from '@/i18n';
import { formatReminderHour, formatReminderTime } from '@/lib/notifications/reminder-time';

interface ReminderTimePickerProps {
  /** As "HH:MM". */
  value: string;
  onChange: (time: string) => void;
}

/**
 * Used both for the rows' height and for the scroll offset, which have to agree or the selected
 * row would land off centre.
 */
const ROW_HEIGHT = 44;
/**
 * An odd number, so there is a middle row with two others on each side; the column is 5 × 44 = 220
 * high.
 */
const ROWS_SHOWN = 5;

const hours = twoDigitsUpTo(24);
const minutes = twoDigitsUpTo(60);

/** The hour and the minute side by side: the system's own picker can't stand inside a drawer on Android. */
export function ReminderTimePicker({ value, onChange }: ReminderTimePickerProps) {
  const { messages, localeTag } = useI18n();
  const label = messages.notifications.settings.timeTitle;
  // A missing part falls back to '00'. The hour options keep the current minute and the other way
  // round: at "07:30", pressing 09 gives "09:30" and pressing 15 gives "07:15".
  const [hour = '00', minute = '00'] = value.split(':');
  return (
    <View className="flex-row gap-3">
      <TimeColumn
        label={label}
        options={hours.map((option) => ({
          time: `${option}:${minute}`,
          text: formatReminderHour(`${option}:00`, localeTag),
        }))}
        value={value}
        localeTag={localeTag}
        onChange={onChange}
      />
      <TimeColumn
        label={label}
        options={minutes.map((option) => ({ time: `${hour}:${option}`, text: option }))}
        value={value}
        localeTag={localeTag}
        onChange={onChange}
      />
    </View>
  );
}

interface TimeColumnProps extends ReminderTimePickerProps {
  label: string;
  /** The time that each leads to, and what it shows of it. */
  options: readonly { time: string; text: string }[];
  localeTag: string;
}

function TimeColumn({ label, options, value, localeTag, onChange }: TimeColumnProps) {
  const list = useRef<ScrollView>(null);
  const showSelected = () => {
    // Leaves two rows above the selected one. For hour 07 the index is 7, so 5 rows are scrolled
    // past and y is 220. For hour 01 the result is -1, which the next line raises to 0, as it does
    // when no option matches the value.
    const above = options.findIndex(({ time }) => time === value) - Math.floor(ROWS_SHOWN / 2);
    list.current?.scrollTo({ y: Math.max(0, above) * ROW_HEIGHT, animated: false });
  };
  // The scroll position is set on layout, not on a new value, so the list doesn't jump under the
  // finger after a press.
  return (
    <View className="min-w-0 flex-1 overflow-hidden rounded-control border border-line dark:border-line-dark">
      <ScrollView
        ref={list}
        nestedScrollEnabled
        showsVerticalScrollIndicator={false}
        style={{ height: ROWS_SHOWN * ROW_HEIGHT }}
        onLayout={showSelected}
      >
        <View role="radiogroup" aria-label={label}>
          {options.map(({ time, text }) => (
            <TimeOption
              key={text}
              text={text}
              label={formatReminderTime(time, localeTag)}
              selected={time === value}
              onPress={() => onChange(time)}
            />
          ))}
        </View>
      </ScrollView>
    </View>
  );
}

interface TimeOptionProps {
  text: string;
  /**
   * The complete time for screen readers, as the visible text shows just one half of it.
   */
  label: string;
  selected: boolean;
  onPress: () => void;
}

/**
 * The row's height is fixed, so the text's scaling is capped: 17 × 1.3 is about 22, which fits in
 * 44.
 */
function TimeOption({ text, label, selected, onPress }: TimeOptionProps) {
  return (
    <Pressable
      role="radio"
      aria-checked={selected}
      aria-label={label}
      onPress={onPress}
      className={cn(
        '-outline-offset-2 items-center justify-center active:opacity-60',
        selected && 'bg-brand-soft dark:bg-brand-soft-dark',
      )}
      style={{ height: ROW_HEIGHT }}
    >
      <Text
        maxFontSizeMultiplier={1.3}
        className={cn(
          'text-[17px]',
          selected ? 'font-bold text-brand-dark dark:text-brand-light' : 'text-muted dark:text-muted-dark',
        )}
      >
        {text}
      </Text>
    </Pressable>
  );
}

/**
 * The end is left out: 24 gives '00' to '23'. The padding matters, because options are matched to
 * the value as strings and '7:30' would not equal '07:30'.
 */
function twoDigitsUpTo(end: number): string[] {
  return Array.from({ length: end }, (_, value) => String(value).padStart(2, '0'));
}
