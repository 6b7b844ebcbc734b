import type { Dispatch } from 'react';
import { View } from 'react-native';
import { ChunkyButton } from '@/components/shared/button/chunky-button';
import { IconButton } from '@/components/shared/button/icon-button';
import { SegmentedControl } from '@/components/shared/button/segmented-control';
import { SurfaceCard } from '@/components/shared/card/surface-card';
import { useWindowClass } from '@/components/shared/layout/use-window-class';
import { AudioButton } from '@/components/shared/sound/audio-button';
import type { AudioStatus } from '@/components/shared/sound/audio-status-icon';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import { useT } from '@/i18n';
import { MOBILE_TYPING_INPUT_MODES, type TypingInputMode } from '@/state/typing-preferences';
import type { StageAction, StageState } from '../engine/stage-state';
import { MONO } from '../target/mono';
import { AnswerArea } from './answer-area';
import { ItemDetails } from './item-details';
import { StageTarget } from './stage-target';
import { SuccessFlash } from './success-flash';
import type { TypingStageOptions } from './typing-stage';
import { useLittleRoom, useLowWindow } from './use-stage-room';

export interface ItemCardProps {
  stage: StageState;
  dispatch: Dispatch<StageAction>;
  options: Required<TypingStageOptions>;
  dictation: boolean;
  hintsOnDemand: boolean;
  /** Null where the item can't be heard. */
  speak: (() => void) | null;
  audioStatus: AudioStatus;
  onChooseInput: (inputMode: TypingInputMode) => void;
  onToggleMeaning: () => void;
  onInputFocus?: () => void;
  takesFocus: boolean;
}

/** The current item: what is asked for, and where it is answered. */
export function ItemCard(props: ItemCardProps) {
  const { stage, dispatch, options, dictation, speak, onToggleMeaning } = props;
  const { typing } = useT();
  const { items, session, input } = stage;
  const beside = useLowWindow();
  const littleRoom = useLittleRoom();
  const item = items[session.index];
  if (!item) return null;
  const goto = (index: number) => dispatch({ type: 'goto', at: Date.now(), index });
  return (
    <SurfaceCard className="gap-4 p-4">
      <CardControls {...props} goto={goto} />
      <SuccessFlash notice={input.flash} onEnd={() => dispatch({ type: 'endFlash' })} />
      <View className={cn('gap-4', beside && 'flex-row')}>
        <View className={cn('items-center gap-4 py-2', beside && 'min-w-0 flex-1 justify-center')}>
          <StageTarget stage={stage} item={item} options={options} dictation={dictation} />
          {dictation && (
            <View className="flex-row flex-wrap justify-center gap-2">
              {speak && (
                <ChunkyButton
                  size="sm"
                  variant="ink"
                  icon="volume-medium-outline"
                  label={typing.replay}
                  onPress={speak}
                />
              )}
              <ChunkyButton
                size="sm"
                variant={options.showMeaning ? 'brand' : 'outline'}
                label={typing.showMeaning}
                accessibilityState={{ selected: options.showMeaning }}
                onPress={onToggleMeaning}
              />
            </View>
          )}
          <ItemDetails
            stageItem={item}
            mode={options.mode}
            showMeaning={options.showMeaning}
            withExample={!dictation && !littleRoom}
          />
          {item.fallback && (
            <Text className="text-center text-[12px] text-muted dark:text-muted-dark">
              {typing.noExample}
            </Text>
          )}
        </View>
        <View className={cn('bg-line dark:bg-line-dark', beside ? 'w-px' : 'h-px')} />
        <View className={cn(beside && 'min-w-0 flex-1')}>
          <AnswerArea {...props} item={item} goto={goto} />
        </View>
      </View>
    </SurfaceCard>
  );
}

function CardControls({
  stage: { items, session },
  options,
  speak,
  audioStatus,
  onChooseInput,
  goto,
}: ItemCardProps & { goto: (index: number) => void }) {
  const { typing } = useT();
  const stacked = useWindowClass() === 'compact';
  const labels: Record<TypingInputMode, string> = {
    tiles: typing.inputTiles,
    keyboard: typing.inputKeyboard,
  };
  const inputSwitch = (
    <SegmentedControl
      options={MOBILE_TYPING_INPUT_MODES.map((value) => ({ value, label: labels[value] }))}
      value={options.inputMode}
      onChange={onChooseInput}
    />
  );
  return (
    <View className="gap-3">
      <View className="flex-row items-center gap-2">
        <Text className="text-[13px] text-muted dark:text-muted-dark" style={MONO}>
          {`${session.index + 1}/${items.length}`}
        </Text>
        <View className="min-w-0 flex-1 items-center">
          {!stacked && <View className="w-full max-w-[360px]">{inputSwitch}</View>}
        </View>
        {speak && (
          <AudioButton size="sm" variant="plain" label={typing.listen} status={audioStatus} onPress={speak} />
        )}
        <IconButton
          name="chevron-back"
          size="compact"
          accessibilityLabel={typing.previous}
          disabled={session.index === 0}
          onPress={() => goto(session.index - 1)}
        />
        <IconButton
          name="chevron-forward"
          size="compact"
          accessibilityLabel={typing.next}
          disabled={session.index === items.length - 1}
          onPress={() => goto(session.index + 1)}
        />
      </View>
      {stacked && inputSwitch}
    </View>
  );
}
