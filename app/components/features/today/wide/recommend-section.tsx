/*
 * Shows the learner's two reading preferences as switches, with a way to the level beside the
 * first. Values and saving come from useReadingPreferences, while SwitchRow only draws what it is
 * given and reports the value that was asked for. A switch therefore moves when the hook's values
 * change, not at the press.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { PillSwitch } from '@/components/shared/button/pill-switch';
import { SideSection } from '@/components/shared/layout/web-columns';
import { GroupedList } from '@/components/shared/list/grouped-list';
import { Pressable } from '@/components/shared/press/pressable';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { jlptLabel } from '@/lib/articles/jlpt-label';
import { UNKNOWN_FIGURE } from '@/lib/content-format';
import { useReadingPreferences } from './use-reading-preferences';

/** What the library recommends, without a way through its filters. */
export function RecommendSection({ onChooseLevel }: { onChooseLevel: () => void }) {
  const { widePages, articles } = useT();
  const texts = articles.filters.preferences;
  // One pending key locks both rows, so a second save can't start from here before the first has
  // ended. A failed load locks them too, and the level then reads UNKNOWN_FIGURE, as an offer to
  // set one could be wrong for a learner who has it.
  const { values, level, failed, pending, toggle } = useReadingPreferences(true);
  return (
    <SideSection title={widePages.home.recommend}>
      <GroupedList>
        <SwitchRow
          label={texts.recommend}
          on={values.recommendLevel}
          disabled={failed || pending !== null}
          onToggle={(on) => toggle('recommendLevel', on)}
          action={
            <Pressable role="button" hitSlop={8} onPress={onChooseLevel} className="active:opacity-60">
              <Text className="font-semibold text-[13px] text-brand-dark dark:text-brand-light">
                {failed ? UNKNOWN_FIGURE : level ? jlptLabel(level) : widePages.home.setLevel}
              </Text>
            </Pressable>
          }
        />
        <SwitchRow
          label={texts.unread}
          on={values.unreadOnly}
          disabled={failed || pending !== null}
          onToggle={(on) => toggle('unreadOnly', on)}
        />
      </GroupedList>
    </SideSection>
  );
}

interface SwitchRowProps {
  label: string;
  on: boolean;
  disabled: boolean;
  /**
   * Receives the wanted value, not the present one.
   */
  onToggle: (on: boolean) => void;
  /** Stands between the label and the switch. */
  action?: ReactNode;
}

/**
 * Splits the row into two pressables because the action stands between them and needs its own
 * press. The label carries the switch role; the pill is hidden from screen readers and the tab
 * order, so the row is met as one switch.
 */
function SwitchRow({ label, on, disabled, onToggle, action }: SwitchRowProps) {
  // Starts from the prop: with `on` false a press reports true, and the pill stays off until the
  // parent passes true.
  const flip = () => onToggle(!on);
  return (
    <View className="min-h-[52px] flex-row items-center gap-3 px-4">
      <Pressable
        role="switch"
        aria-label={label}
        aria-checked={on}
        aria-disabled={disabled || undefined}
        disabled={disabled}
        onPress={flip}
        className="min-h-[52px] min-w-0 flex-1 justify-center active:opacity-70"
      >
        <Text className="text-[14px] text-ink dark:text-ink-dark">{label}</Text>
      </Pressable>
      {action}
      <Pressable aria-hidden tabIndex={-1} disabled={disabled} onPress={flip}>
        <PillSwitch on={on} disabled={disabled} />
      </Pressable>
    </View>
  );
}
