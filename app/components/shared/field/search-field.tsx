import type { Ref } from 'react';
import { type TextInput as ToolkitTextInput, View } from 'react-native';
import { useT } from '@/i18n';
import { AppIcon } from '../icon/app-icon';
import { useContainerWidth } from '../layout/use-container-width';
import { Pressable } from '../press/pressable';
import { readingTextWidth, sentenceTextWidth } from '../ruby/glyph-widths';
import { TextInput } from './text-input';

interface SearchFieldProps {
  value: string;
  onChange: (text: string) => void;
  placeholder: string;
  label: string;
  inputRef?: Ref<ToolkitTextInput>;
  onSubmit?: () => void;
  autoFocus?: boolean;
  maxLength?: number;
}

const TEXT_SIZE = 15;
const SMALLEST_HINT = 11;
/** What the icon and the frame take of the field's width. */
const INSETS = 60;

/** Every field that searches. */
export function SearchField({
  value,
  onChange,
  placeholder,
  label,
  inputRef,
  onSubmit,
  autoFocus,
  maxLength,
}: SearchFieldProps) {
  const { clear } = useT().search;
  const { width, onLayout } = useContainerWidth();
  return (
    <View onLayout={onLayout} className="justify-center">
      <TextInput
        ref={inputRef}
        role="searchbox"
        aria-label={label}
        placeholder={placeholder}
        placeholderTextColor="subtle"
        value={value}
        onChangeText={onChange}
        onSubmitEditing={onSubmit}
        maxLength={maxLength}
        autoFocus={autoFocus}
        autoCapitalize="none"
        autoCorrect={false}
        returnKeyType="search"
        className={`h-12 rounded-control border border-line bg-elevated pl-11 text-ink web:text-ellipsis dark:border-line-dark dark:bg-elevated-dark dark:text-ink-dark ${value === '' ? 'pr-3' : 'pr-11'}`}
        style={{ fontSize: value === '' ? hintSize(placeholder, width - INSETS) : TEXT_SIZE }}
      />
      <View pointerEvents="none" className="absolute left-4">
        <AppIcon name="search-outline" size={18} color="subtle" />
      </View>
      {value !== '' && (
        <Pressable
          role="button"
          aria-label={clear}
          hitSlop={10}
          onPress={() => onChange('')}
          className="absolute right-4 active:opacity-70"
        >
          <AppIcon name="close-circle" size={18} color="subtle" />
        </Pressable>
      )}
    </View>
  );
}

/** A long hint takes smaller letters, so that it can be read to its end. */
function hintSize(hint: string, room: number): number {
  const widthPerPoint = Math.max(readingTextWidth(hint, 1), sentenceTextWidth(hint, 1));
  const fitting = Math.floor((2 * room) / widthPerPoint) / 2;
  return Math.min(TEXT_SIZE, Math.max(SMALLEST_HINT, fitting));
}
