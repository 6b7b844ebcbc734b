import type { Ref } from 'react';
import { type TextInput as ToolkitTextInput, View } from 'react-native';
import { useT } from '@/i18n';
import { AppIcon } from '../icon/app-icon';
import { Pressable } from '../press/pressable';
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
  return (
    <View className="justify-center">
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
        className={`h-12 rounded-control border border-line bg-elevated pl-11 text-[15px] text-ink web:text-ellipsis dark:border-line-dark dark:bg-elevated-dark dark:text-ink-dark ${value === '' ? 'pr-4' : 'pr-11'}`}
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
