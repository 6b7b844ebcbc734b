/*
 * Draws the row that opens and closes the typing options, with a one-line summary of what is
 * practised. It holds no state of its own: `expanded` comes from the caller, sets the chevron and
 * the accessibility state, and changes only through `onToggle`.
 */
import { AppIcon } from '@/components/shared/icon/app-icon';
import { Pressable } from '@/components/shared/press/pressable';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { dismissKeyboard } from '@/platform/keyboard';

interface OptionsToggleProps {
  expanded: boolean;
  /** What is practised now. */
  summary: string;
  onToggle: () => void;
}

/** Opens the options where they have no room beside the stage. */
export const OptionsToggle = ({ expanded, summary, onToggle }: OptionsToggleProps) => (
  <Pressable
    role="button"
    aria-expanded={expanded}
    testID="typing-options-toggle"
    onPress={() => {
      // The keyboard is told to go first, so that the options don't open behind it.
      dismissKeyboard();
      onToggle();
    }}
    className="min-h-12 flex-row items-center gap-2.5 rounded-control border border-line bg-elevated px-4 active:opacity-70 dark:border-line-dark dark:bg-elevated-dark"
  >
    <AppIcon name="tuning" size={16} color="muted" />
    <Text className="font-semibold text-[13px] text-ink dark:text-ink-dark">{useT().typing.options}</Text>
    <Text numberOfLines={1} className="min-w-0 flex-1 text-right text-[12px] text-muted dark:text-muted-dark">
      {summary}
    </Text>
    <AppIcon name={expanded ? 'chevron-up' : 'chevron-down'} size={16} color="muted" />
  </Pressable>
);
