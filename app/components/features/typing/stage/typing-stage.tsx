import type { TypingDeckItem, TypingMode } from '@wendle/common/typing-practice';
import { useEffect } from 'react';
import { View } from 'react-native';
import { useKeyCommands } from '@/components/shared/keyboard/key-commands';
import { useScreenFocused } from '@/components/shared/layout/use-screen-focused';
import { useT } from '@/i18n';
import { dismissKeyboard } from '@/platform/keyboard';
import { type TypingInputMode, type TypingPreferences, typingInput } from '@/state/typing-preferences';
import { runResult, type TypingRunResult } from '../engine/run-result';
import { ItemCard } from './item-card';
import { StageHeader } from './stage-header';
import { TypingSummary, type TypingSummaryProps } from './typing-summary';
import { useStage } from './use-stage';
import { type TypingItemReport, useStageReports } from './use-stage-reports';
import { useStageSpeech } from './use-stage-speech';

export interface TypingStageOptions {
  /** In "kana" the answer is the reading, else the written form. */
  mode: TypingMode;
  inputMode?: TypingInputMode;
  strictKanji?: boolean;
  showReading: boolean;
  showMeaning: boolean;
}

export interface TypingStageProps extends Omit<TypingSummaryProps, 'result'> {
  /** In the order in which they are typed. An equal list goes on with the run; another one begins a new run. */
  items: readonly TypingDeckItem[];
  options: TypingStageOptions;
  eyebrow: string;
  title: string;
  /** Asks the screen for other options: the stage keeps none. */
  onOptionsChange: (change: Partial<TypingPreferences>) => void;
  onExit?: () => void;
  onFinish?: (result: TypingRunResult) => void;
  onItemDone?: (report: TypingItemReport) => void;
  onInputFocus?: () => void;
  /** The field takes the focus whenever a word waits; not while something else is asked for. */
  takesFocus?: boolean;
  /** Which items can be heard; all of them without it. */
  canPlay?: (item: TypingDeckItem) => boolean;
  /** The item is heard and not seen. */
  dictation?: boolean;
  /** How to spell a kana shows only after an error. */
  hintsOnDemand?: boolean;
}

/** Runs a deck item by item, from the first to the summary. */
export function TypingStage({
  items,
  options,
  eyebrow,
  title,
  onOptionsChange,
  onExit,
  onFinish,
  onItemDone,
  onInputFocus,
  takesFocus = true,
  canPlay,
  dictation = false,
  hintsOnDemand = false,
  ...summary
}: TypingStageProps) {
  const { typing } = useT();
  const { mode, inputMode = 'tiles' } = options;
  const [stage, dispatch] = useStage(items, mode);
  const { speak, status: audioStatus } = useStageSpeech(stage, { dictation, canPlay });
  useStageReports(stage, { onItemDone, onFinish });
  useEffect(() => {
    if (inputMode === 'tiles') dismissKeyboard();
  }, [inputMode]);

  const finished = stage.session.status === 'finished';
  useKeyCommands(
    [
      ...(onExit ? [{ input: 'escape', title: typing.keyExit, onPress: onExit }] : []),
      ...(speak ? [{ input: 'r', modifiers: ['command'], title: typing.keyReplay, onPress: speak }] : []),
    ],
    { enabled: useScreenFocused() && !finished },
  );

  return (
    <View className="gap-4">
      <StageHeader title={`${eyebrow} · ${title}`} session={stage.session} />
      {finished ? (
        <TypingSummary result={runResult(stage.session, stage.items)} {...summary} />
      ) : (
        <ItemCard
          key={stage.run}
          stage={stage}
          dispatch={dispatch}
          options={{ strictKanji: false, ...options, inputMode }}
          dictation={dictation}
          hintsOnDemand={hintsOnDemand}
          speak={speak}
          audioStatus={audioStatus}
          onChooseInput={(chosen) => {
            if (chosen === 'tiles') dismissKeyboard();
            onOptionsChange(typingInput(chosen));
          }}
          onToggleMeaning={() => onOptionsChange({ showMeaning: !options.showMeaning })}
          onInputFocus={onInputFocus}
          takesFocus={takesFocus}
        />
      )}
    </View>
  );
}
