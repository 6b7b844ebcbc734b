/*
 * Floats over a topic's page and offers what can be done with the words chosen there. It holds no
 * selection of its own: the chosen texts come in as props, each operation gets those it can take,
 * and a press hands that list to one of the page's actions. An operation may therefore run with
 * fewer words than the count at the top says. With none left for it, or too many, it is disabled.
 */
import { isWorksheetText } from '@wendle/common/writing-worksheet';
import { ScrollView, View } from 'react-native';
import { AppIcon, type AppIconName } from '@/components/shared/icon/app-icon';
import { useScreenFocused } from '@/components/shared/layout/use-screen-focused';
import { Pressable } from '@/components/shared/press/pressable';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import { useT } from '@/i18n';
import { useEscapeKey } from '@/platform/escape-key';
import { useSafeAreaInsets } from '@/platform/safe-area';
import { SENTENCE_WORD, TOPIC_SELECTION_LIMITS } from '../topic-words';
import type { TopicActions } from './topic-page-state';

interface TopicSelectionBarProps {
  /** In the order in which they were chosen. */
  selected: readonly string[];
  actions: TopicActions;
  onCancel: () => void;
  /**
   * Offered only while something is chosen; with an empty selection onSelectShown takes its place.
   */
  onClear: () => void;
  onSelectShown: () => void;
}

/** Room that the page keeps below its end while the bar floats over it. */
export const SELECTION_BAR_SPACE = 120;

/**
 * Keeps its distance from the bottom by the larger of the inset and 12: 34 with an inset of 34,
 * and 12 with none.
 */
export function TopicSelectionBar({
  selected,
  actions,
  onCancel,
  onClear,
  onSelectShown,
}: TopicSelectionBarProps) {
  const { vocabularyTopics, topicStudy } = useT();
  const texts = vocabularyTopics.selection;
  const { bottom } = useSafeAreaInsets();
  // Passes on whether the screen has the focus, so that Escape is meant for this bar only while
  // its own screen is in front.
  useEscapeKey(onCancel, useScreenFocused());
  // Neither tool takes a word with Latin letters.
  const plain = selected.filter((text) => SENTENCE_WORD.test(text));
  // Filtering keeps the order of choice, so the actions receive the words as they were picked.
  // Typing and sentence share `plain`, the worksheet applies its own test, and saving and the
  // handout take the whole selection. Saving passes no limit.
  return (
    <View
      className="absolute inset-x-3 max-w-[560px] self-center rounded-card border border-line bg-elevated pt-3 pb-3 shadow-lg dark:border-line-dark dark:bg-elevated-dark"
      style={{ bottom: Math.max(bottom, 12) }}
    >
      <View className="mb-2.5 flex-row flex-wrap items-center gap-x-5 gap-y-2 px-4">
        <Text aria-live="polite" className="grow font-bold text-[15px] text-ink dark:text-ink-dark">
          {texts.selected(selected.length)}
        </Text>
        <View className="flex-row gap-5">
          {selected.length > 0 ? (
            <HeadButton label={texts.clear} onPress={onClear} />
          ) : (
            <HeadButton label={texts.selectAll} onPress={onSelectShown} />
          )}
          <HeadButton label={texts.cancel} onPress={onCancel} />
        </View>
      </View>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={{ gap: 8, paddingHorizontal: 12, flexGrow: 1 }}
      >
        <Operation
          icon="keyboard"
          label={texts.typing}
          words={plain}
          limit={TOPIC_SELECTION_LIMITS.typing}
          onRun={actions.typing}
        />
        <Operation
          icon="pen-2"
          label={texts.sentence}
          words={plain}
          limit={TOPIC_SELECTION_LIMITS.sentence}
          onRun={actions.sentence}
        />
        <Operation
          icon="document-text-outline"
          label={texts.worksheet}
          words={selected.filter(isWorksheetText)}
          limit={TOPIC_SELECTION_LIMITS.worksheet}
          onRun={actions.worksheet}
        />
        <Operation
          icon="bookmark-outline"
          label={topicStudy.selection.save}
          words={selected}
          onRun={actions.save}
        />
        <Operation
          icon="newspaper-outline"
          label={topicStudy.selection.handout}
          words={selected}
          limit={TOPIC_SELECTION_LIMITS.handout}
          onRun={actions.handout}
        />
      </ScrollView>
    </View>
  );
}

/**
 * The text is small, so hitSlop widens the area that takes a touch by 10 on each side.
 */
const HeadButton = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Pressable role="button" hitSlop={10} onPress={onPress} className="active:opacity-70">
    <Text className="font-semibold text-[13px] text-brand-dark dark:text-brand-light">{label}</Text>
  </Pressable>
);

interface OperationProps {
  icon: AppIconName;
  label: string;
  /** Those of the selection that the operation takes. */
  words: readonly string[];
  /**
   * The largest number still allowed. Left out, there is no upper bound.
   */
  limit?: number;
  /**
   * Gets `words` as they were passed in here, not the whole selection.
   */
  onRun: (words: readonly string[]) => void;
}

/**
 * Infinity as the default lets the comparison below do without a case for a missing limit.
 */
function Operation({ icon, label, words, limit = Number.POSITIVE_INFINITY, onRun }: OperationProps) {
  const { limit: limitNote } = useT().vocabularyTopics.selection;
  // Counts what is left after filtering: with a limit of 10, a selection of 12 of which 10 pass
  // can still run. Too many words stop the operation; the list isn't cut short.
  const tooMany = words.length > limit;
  const disabled = words.length === 0 || tooMany;
  // Only an excess is explained, both in sight and as a hint for screen readers. An empty list
  // just dims the button.
  const note = tooMany ? limitNote(limit) : undefined;
  return (
    <Pressable
      role="button"
      aria-label={label}
      accessibilityHint={note}
      aria-disabled={disabled || undefined}
      disabled={disabled}
      onPress={() => onRun(words)}
      className={cn(
        'min-h-[52px] min-w-[76px] flex-1 items-center justify-center gap-1 rounded-control bg-surface px-3 py-2 active:opacity-70 dark:bg-surface-dark',
        disabled && 'opacity-60',
      )}
    >
      <AppIcon name={icon} size={18} color="brandDark" />
      <Text className="font-semibold text-[12px] text-ink dark:text-ink-dark">{label}</Text>
      {note && <Text className="text-[10px] text-muted dark:text-muted-dark">{note}</Text>}
    </Pressable>
  );
}
