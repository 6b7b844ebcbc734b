/*
 * Draws a controlled search box: the text lives with the parent, which gets each edit through
 * `onChange` and hands it back as `value`. The icon is laid over the field's left padding and lets
 * touches through, so a tap on it still reaches the input.
 */
import { View } from 'react-native';
import { useT } from '@/i18n';
import { AppIcon } from './app-icon';
import { TextInput } from './text-input';
import { colors } from './theme';

interface LibrarySearchFieldProps {
  value: string;
  onChange: (text: string) => void;
  /**
   * Null or undefined falls back to the library's text, while an empty string is kept as given.
   */
  placeholder?: string;
  label?: string;
}

/** The server reads no longer search. */
const MAX_SEARCH_LENGTH = 100;

export function LibrarySearchField({ value, onChange, placeholder, label }: LibrarySearchFieldProps) {
  const { library } = useT().widePages;
  return (
    <View className="justify-center">
      <TextInput
        role="searchbox"
        aria-label={label ?? library.searchLabel}
        placeholder={placeholder ?? library.searchPlaceholder}
        placeholderTextColor={colors.subtle}
        value={value}
        onChangeText={onChange}
        maxLength={MAX_SEARCH_LENGTH}
        autoCapitalize="none"
        autoCorrect={false}
        returnKeyType="search"
        clearButtonMode="while-editing"
        className="h-12 rounded-control border border-line bg-elevated pr-4 pl-11 text-[15px] text-ink dark:border-line-dark dark:bg-elevated-dark dark:text-ink-dark"
      />
      <View pointerEvents="none" className="absolute left-4">
        <AppIcon name="search-outline" size={18} color={colors.subtle} />
      </View>
    </View>
  );
}
