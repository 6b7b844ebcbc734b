/*
 * Stacks a label over a text input and ties the two together for screen readers. Props from the
 * caller are spread after the default placeholder colour, so they can replace it, but before
 * `multiline` and the merged classes. The dark classes come last in the merge, after
 * `inputClassName`.
 */
import { useId } from 'react';
import { View } from 'react-native';
import { Text } from '../text/text';
import { cn } from '../theme/cn';
import { TextInput, type TextInputProps } from './text-input';

interface TextFieldProps extends Omit<TextInputProps, 'className'> {
  label: string;
  containerClassName?: string;
  inputClassName?: string;
}

/** A text input under its label. */
export function TextField({
  label,
  containerClassName,
  inputClassName,
  multiline = false,
  ...input
}: TextFieldProps) {
  // Unique per mounted field, so two fields with the same label text still point at their own
  // label.
  const labelId = useId();
  return (
    <View className={containerClassName}>
      <Text id={labelId} className="mb-2 text-[13px] font-semibold text-ink dark:text-ink-dark">
        {label}
      </Text>
      <TextInput
        aria-labelledby={labelId}
        placeholderTextColor="subtle"
        {...input}
        multiline={multiline}
        className={cn(
          'rounded-control border border-line bg-elevated text-[15px] text-ink',
          multiline ? 'min-h-[120px] px-4 py-3' : 'h-14 px-4',
          inputClassName,
          'dark:border-line-dark dark:bg-surface-dark dark:text-ink-dark',
        )}
      />
    </View>
  );
}
