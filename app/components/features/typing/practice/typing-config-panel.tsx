/*
 * Renders the settings card for typing practice: source, mode, input method, display switches and
 * recent runs. The panel keeps no state; each control shows a value from the props and reports a
 * change through a callback, and the new value returns with the next render. Changes of source go
 * through `onSourceChange`, while the other settings go out as partial preferences through
 * `onOptionsChange`. The mode rows depend on the source too, since a text allows a single mode.
 */
import { JLPT_LEVELS, type JlptLevel } from '@wendle/common';
import type { TypingMode, TypingRecentSession, TypingSource } from '@wendle/common/typing-practice';
import { ScrollView, View } from 'react-native';
import { Chip } from '@/components/shared/button/chip';
import { ChunkyButton } from '@/components/shared/button/chunky-button';
import { IconButton } from '@/components/shared/button/icon-button';
import { SegmentedControl } from '@/components/shared/button/segmented-control';
import { SurfaceCard } from '@/components/shared/card/surface-card';
import { useWindowClass } from '@/components/shared/layout/use-window-class';
import { RadioRow } from '@/components/shared/list/radio-row';
import { SwitchRow } from '@/components/shared/list/switch-row';
import { Pressable } from '@/components/shared/press/pressable';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { MOBILE_TYPING_INPUT_MODES, type TypingPreferences, typingInput } from '@/state/typing-preferences';
import { Section } from './config-section';
import { typingLevelLabel } from './practice-heading';
import { groupOf, isAccountSource, typingModeForSource } from './typing-arrival';

export const TYPING_JLPT_LEVELS = JLPT_LEVELS;

interface TypingConfigPanelProps {
  source: TypingSource;
  /**
   * Is 1 until the deck has loaded, which also hides the group stepper meanwhile.
   */
  groupCount: number;
  /**
   * The stored preferences. `mode` is only a wish: the source may call for another one, as
   * `typingModeForSource` decides.
   */
  options: TypingPreferences;
  signedIn: boolean;
  recent: readonly TypingRecentSession[];
  onSourceChange: (source: TypingSource) => void;
  /**
   * Takes just the fields that change.
   */
  onOptionsChange: (change: Partial<TypingPreferences>) => void;
  onRecentSelect: (session: TypingRecentSession) => void;
  onSignIn: () => void;
}

/** What is practised and how, and the runs before this one. */
export function TypingConfigPanel(props: TypingConfigPanelProps) {
  const { typing } = useT();
  const { options, recent, onOptionsChange } = props;
  // Pairs each label with the preference it switches. `as const` keeps the field names literal, so
  // that `options[field]` is typed as a boolean and a misspelt field fails to compile.
  const switches = [
    [typing.showReading, 'showReading'],
    [typing.showMeaning, 'showMeaning'],
    [typing.strictKanji, 'strictKanji'],
    [typing.shuffle, 'shuffle'],
  ] as const;
  // Exactly one section is marked `last`: the display switches when there are no recent runs,
  // otherwise the recent list. A section added at the end has to take over that mark.
  return (
    <SurfaceCard className="px-4">
      <Section label={typing.source}>
        <SourceChoice {...props} />
      </Section>
      <Section label={typing.mode}>
        <ModeChoice {...props} />
      </Section>
      <Section label={typing.inputMethod}>
        <SegmentedControl
          fit="content"
          options={MOBILE_TYPING_INPUT_MODES.map((value) => ({
            value,
            label: value === 'tiles' ? typing.inputTiles : typing.inputKeyboard,
          }))}
          value={options.inputMode}
          onChange={(inputMode) => onOptionsChange(typingInput(inputMode))}
        />
        <Text className="text-[12px] text-muted leading-[17px] dark:text-muted-dark">
          {options.inputMode === 'tiles' ? typing.inputTilesHint : typing.inputKeyboardHint}
        </Text>
      </Section>
      <Section label={typing.display} last={recent.length === 0}>
        <View className="flex-row flex-wrap gap-x-5">
          {switches.map(([label, field]) => (
            <SwitchRow
              key={field}
              label={label}
              checked={options[field]}
              onToggle={(on) => onOptionsChange({ [field]: on })}
              className="min-w-[120px] grow basis-[40%] px-0"
              labelClassName="text-[14px]"
            />
          ))}
        </View>
      </Section>
      {recent.length > 0 && (
        <Section label={typing.recent} last>
          <View>
            {recent.map((session) => (
              <RecentRow key={session.id} session={session} onSelect={props.onRecentSelect} />
            ))}
          </View>
        </Section>
      )}
    </SurfaceCard>
  );
}

/**
 * Offers the three sources that can be picked here, then the controls that fit the current one:
 * level chips for JLPT, a stepper where there are several groups, and a sign-in prompt for
 * bookmarks and mistakes.
 */
function SourceChoice({
  source,
  groupCount,
  options,
  signedIn,
  onSourceChange,
  onSignIn,
}: TypingConfigPanelProps) {
  const { typing } = useT();
  // A sentence, a word list or an article has no segment of its own and is shown under `jlpt`.
  const tab = source.type === 'bookmarks' || source.type === 'mistakes' ? source.type : 'jlpt';
  // What each segment opens. JLPT returns to the stored level and group, say N4 group 3, while
  // bookmarks begin at group 1 and mistakes have no groups.
  const sources = {
    jlpt: { type: 'jlpt', level: options.level, group: options.group },
    bookmarks: { type: 'bookmarks', group: 1 },
    mistakes: { type: 'mistakes' },
  } as const;
  // A level chip starts at group 1, because the group reached in one level means nothing in
  // another. The stepper spreads the current source and replaces only its group, so a JLPT level
  // is kept. The prompt leaves out `sentence`, which also needs an account but cannot be chosen
  // here.
  return (
    <>
      <SegmentedControl
        fit="content"
        options={[
          { value: 'jlpt', label: typing.sourceJlpt },
          { value: 'bookmarks', label: typing.sourceBookmarks },
          { value: 'mistakes', label: typing.sourceMistakes },
        ]}
        value={tab}
        onChange={(chosen) => {
          // Pressing the segment already shown must not reset the group: bookmarks at group 3
          // would otherwise jump back to group 1.
          if (chosen !== tab) onSourceChange(sources[chosen]);
        }}
      />
      {source.type === 'jlpt' && (
        <LevelChips
          label={typing.level}
          selected={source.level}
          onSelect={(level) => onSourceChange({ type: 'jlpt', level, group: 1 })}
        />
      )}
      {'group' in source && groupCount > 1 && (
        <GroupStepper
          group={groupOf(source)}
          groupCount={groupCount}
          onChange={(group) => onSourceChange({ ...source, group })}
        />
      )}
      {!signedIn && isAccountSource(source) && source.type !== 'sentence' && (
        <View className="items-start gap-3 rounded-control bg-surface p-3.5 dark:bg-surface-dark">
          <Text className="text-[13px] text-ink leading-[19px] dark:text-ink-dark">
            {typing.signInPrompt}
          </Text>
          <ChunkyButton size="sm" variant="ink" label={typing.signIn} onPress={onSignIn} />
        </View>
      )}
    </>
  );
}

interface LevelChipsProps {
  label: string;
  selected: JlptLevel;
  onSelect: (level: JlptLevel) => void;
}

/** In one row on phones; a wide window has room below it. */
function LevelChips({ label, selected, onSelect }: LevelChipsProps) {
  // `compact` is the narrow window class, so a small window on a large screen also gets the
  // scrolling row.
  const isPhone = useWindowClass() === 'compact';
  // Built once and shared, so both layouts show the same chips in the same order.
  const chips = TYPING_JLPT_LEVELS.map((level) => (
    <Chip
      key={level}
      label={typingLevelLabel(level)}
      selected={level === selected}
      onPress={() => onSelect(level)}
    />
  ));
  if (!isPhone)
    return (
      <View aria-label={label} className="flex-row flex-wrap gap-2">
        {chips}
      </View>
    );
  // The negative margin cancels the card's side padding and the content padding puts it back
  // inside, so chips scroll to the card's edges while the first one still lines up with the text
  // above.
  return (
    <ScrollView
      horizontal
      aria-label={label}
      showsHorizontalScrollIndicator={false}
      className="-mx-4 grow-0"
      contentContainerClassName="gap-2 px-4"
    >
      {chips}
    </ScrollView>
  );
}

interface GroupStepperProps {
  group: number;
  groupCount: number;
  onChange: (group: number) => void;
}

/**
 * Steps through groups counted from 1. The buttons are disabled at both ends, which keeps the
 * reported group within 1 and `groupCount`: at group 3 of 3 only the back button works, and it
 * reports 2.
 */
function GroupStepper({ group, groupCount, onChange }: GroupStepperProps) {
  const { typing } = useT();
  return (
    <View className="flex-row items-center justify-between gap-3">
      <IconButton
        name="chevron-back"
        size="compact"
        accessibilityLabel={typing.previousGroup}
        disabled={group <= 1}
        onPress={() => onChange(group - 1)}
      />
      <Text className="font-semibold text-[14px] text-ink dark:text-ink-dark">
        {typing.group(group)}
        <Text className="text-[12px] text-muted dark:text-muted-dark">
          {`  ${typing.groupOf(group, groupCount)}`}
        </Text>
      </Text>
      <IconButton
        name="chevron-forward"
        size="compact"
        accessibilityLabel={typing.nextGroup}
        disabled={group >= groupCount}
        onPress={() => onChange(group + 1)}
      />
    </View>
  );
}

/**
 * Lists the modes that the source allows and marks the one in force, which can differ from the
 * stored preference: a preferred `text` shows as `kana` for a word deck.
 */
function ModeChoice({ source, options, onOptionsChange }: TypingConfigPanelProps) {
  const { typing } = useT();
  const current = typingModeForSource(source, options.mode);
  // A text has one mode, so its single row serves as information; the other sources offer three.
  const modes: { mode: TypingMode; label: string; hint: string }[] =
    current === 'text'
      ? [{ mode: 'text', label: typing.modeText, hint: typing.modeTextHint }]
      : [
          { mode: 'kana', label: typing.modeKana, hint: typing.modeKanaHint },
          { mode: 'word', label: typing.modeWord, hint: typing.modeWordHint },
          { mode: 'sentence', label: typing.modeSentence, hint: typing.modeSentenceHint },
        ];
  return (
    <View role="radiogroup" aria-label={typing.mode} className="-mx-4">
      {modes.map(({ mode, label, hint }) => (
        <RadioRow
          key={mode}
          ring
          label={label}
          detail={hint}
          selected={mode === current}
          onPress={() => {
            // The `text` row stores nothing, so the mode preferred for word decks is still there
            // after a sentence has been typed.
            if (mode !== 'text') onOptionsChange({ mode });
          }}
        />
      ))}
    </View>
  );
}

/**
 * One earlier run. The whole session is handed back on a press, and what happens with it is up to
 * the caller.
 */
function RecentRow({
  session,
  onSelect,
}: {
  session: TypingRecentSession;
  onSelect: (session: TypingRecentSession) => void;
}) {
  const { typing } = useT();
  const { title, cpm, accuracy } = session;
  // `accuracy` is a fraction here: 0.956 is shown as 96%.
  return (
    <Pressable
      role="button"
      onPress={() => onSelect(session)}
      className="min-h-11 flex-row items-center gap-3 py-2 active:opacity-70"
    >
      <Text numberOfLines={1} className="min-w-0 flex-1 text-[13px] text-ink dark:text-ink-dark">
        {title}
      </Text>
      <Text className="text-[12px] text-muted dark:text-muted-dark">
        {`${cpm} ${typing.cpm} · ${Math.round(accuracy * 100)}%`}
      </Text>
    </Pressable>
  );
}
