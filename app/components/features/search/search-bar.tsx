/*
 * Lays out the search field in a row with an optional cancel button. It keeps no text of its own:
 * the query comes in as a prop, and edits go out through onChangeQuery, so the owner has to pass
 * the new text back. The side padding comes from the gutter context, which the screen fills.
 */
import type { Ref } from 'react';
import { type TextInput, View } from 'react-native';
import { SearchField } from '@/components/shared/field/search-field';
import { headerLeadingPadding } from '@/components/shared/layout/content-column';
import { useWindowControlsInset } from '@/components/shared/layout/window-controls';
import { Pressable } from '@/components/shared/press/pressable';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { useSearchGutter } from './search-column';

interface SearchBarProps {
  inputRef: Ref<TextInput>;
  query: string;
  onChangeQuery: (query: string) => void;
  onSubmit: () => void;
  placeholder?: string;
  inputLabel?: string;
  /** For a screen of its own, which opens with the keyboard up. */
  onCancel?: () => void;
}

/**
 * onCancel does two jobs: passing it shows the button and also focuses the field. The placeholder
 * and the label fall back to the translations only when they are missing, so an empty string from
 * the caller is kept.
 */
export function SearchBar({
  inputRef,
  query,
  onChangeQuery,
  onSubmit,
  placeholder,
  inputLabel,
  onCancel,
}: SearchBarProps) {
  const { search } = useT();
  const gutter = useSearchGutter();
  // Only the left padding takes the window controls into account; the right one is the plain
  // gutter.
  const { leading } = useWindowControlsInset();
  return (
    <View
      className="flex-row items-center gap-3 pt-2 pb-3"
      style={{ paddingLeft: headerLeadingPadding(gutter, leading), paddingRight: gutter }}
    >
      <View className="min-w-0 flex-1">
        <SearchField
          inputRef={inputRef}
          value={query}
          onChange={onChangeQuery}
          onSubmit={onSubmit}
          placeholder={placeholder ?? search.placeholder}
          label={inputLabel ?? search.inputLabel}
          autoFocus={onCancel !== undefined}
        />
      </View>
      {onCancel && (
        <Pressable role="button" onPress={onCancel} className="h-11 justify-center active:opacity-70">
          <Text className="font-semibold text-[15px] text-brand-dark dark:text-brand-light">
            {search.cancel}
          </Text>
        </Pressable>
      )}
    </View>
  );
}
