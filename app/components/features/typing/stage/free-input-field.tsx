import { useEffect, useRef } from 'react';
import { type TextInput as ToolkitTextInput, View } from 'react-native';
import { ChunkyButton } from '@/components/shared/button/chunky-button';
import { TextInput } from '@/components/shared/field/text-input';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import { useT } from '@/i18n';
import { focusField } from '@/platform/field-focus';
import { useTextComposition } from '@/platform/text-composition';
import type { AnswerInput, FreeInputState } from '../engine/free-input';
import { MONO } from '../target/mono';
import { useAnswerNotice } from './use-answer-notice';

interface FreeInputFieldProps {
  /** The field takes the focus with each new one. */
  itemKey: string;
  takesFocus: boolean;
  input: FreeInputState;
  onAnswer: (answer: Pick<AnswerInput, 'text' | 'kind'>) => void;
  /** Return in an empty field. */
  onReplay?: () => void;
  /** How to spell the next kana; empty where nothing is told. */
  hint: string;
  onFocus?: () => void;
}

/** One field for romaji and for every Japanese keyboard. */
export function FreeInputField({
  itemKey,
  takesFocus,
  input,
  onAnswer,
  onReplay,
  hint,
  onFocus,
}: FreeInputFieldProps) {
  const { typing } = useT();
  const field = useRef<ToolkitTextInput>(null);
  const notice = useAnswerNotice(input.notice);
  const kindOfChange = useTextComposition(field, (text) => onAnswer({ text, kind: 'settle' }));
  // biome-ignore lint/correctness/useExhaustiveDependencies: each item asks for it anew
  useEffect(() => {
    if (takesFocus) focusField(field.current);
  }, [takesFocus, itemKey]);
  const submit = () => {
    if (input.text.trim() !== '') onAnswer({ text: input.text, kind: 'submit' });
    else onReplay?.();
  };

  return (
    <View className="w-full max-w-[440px] gap-2.5 self-center">
      <View className="flex-row gap-2">
        <TextInput
          ref={field}
          lang="ja"
          aria-label={typing.freeInputPlaceholder}
          placeholder={typing.freeInputPlaceholder}
          placeholderTextColor="subtle"
          value={input.text}
          onChangeText={(text) => onAnswer({ text, kind: kindOfChange() })}
          onSubmitEditing={submit}
          onFocus={onFocus}
          blurOnSubmit={false}
          // On a phone held sideways the system's own editor would hide the word.
          disableFullscreenUI
          returnKeyType="done"
          autoCapitalize="none"
          autoComplete="off"
          autoCorrect={false}
          spellCheck={false}
          className={cn(
            'h-14 min-w-0 flex-1 rounded-control border bg-elevated px-4 text-center text-[20px] text-ink dark:bg-elevated-dark dark:text-ink-dark',
            borderOf(input),
          )}
        />
        {input.text !== '' && (
          <ChunkyButton variant="soft" label={typing.checkAnswer} onPress={submit} className="min-h-14" />
        )}
      </View>
      <Text
        className={cn(
          'text-center text-[12px] leading-[18px]',
          notice
            ? 'text-info dark:text-info-mode-dark'
            : input.mismatch
              ? 'text-danger dark:text-danger-mode-dark'
              : 'text-muted dark:text-muted-dark',
        )}
      >
        {notice ?? (input.mismatch ? typing.mismatchNotice : typing.inputKeyboardHint)}
      </Text>
      {hint !== '' && (
        <View className="flex-row items-center gap-1.5 self-center rounded-pill bg-surface px-3 py-1.5 dark:bg-surface-dark">
          <Text className="text-[12px] text-muted dark:text-muted-dark">{`${typing.hintNext}:`}</Text>
          <Text className="font-semibold text-[14px] text-ink dark:text-ink-dark" style={MONO}>
            {hint}
          </Text>
        </View>
      )}
    </View>
  );
}

function borderOf({ mismatch, notice }: FreeInputState): string {
  if (mismatch) return 'border-danger dark:border-danger-mode-dark';
  if (notice) return 'border-info dark:border-info-mode-dark';
  return 'border-line-strong dark:border-line-strong-dark';
}
