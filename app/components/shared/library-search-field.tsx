import { View } from 'react-native';
import { useT } from '@/i18n';
import { AppIcon } from './app-icon';
import { TextInput } from './text-input';
import { colors } from './theme';

interface LibrarySearchFieldProps {
  value: string;
  onChange: (text: string) => void;
  placeholder?: string;
  label?: string;
}

/** The server reads no longer search. */
const MAX_SEARCH_LENGTH = 100;

export function LibrarySearchField({ value, onChange, placeholder, label }: LibrarySearchFieldProps) {
  const { library } = useT().widePages;
  return (
    <View className="h-12 flex-row items-center gap-2.5 rounded-control border border-line bg-elevated px-4 dark:border-line-dark dark:bg-elevated-dark">
      <AppIcon name="search-outline" size={18} color={colors.subtle} />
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
        className="h-full min-w-0 flex-1 text-[15px] text-ink dark:text-ink-dark"
      />
    </View>
  );
}
