import { useT } from '@/i18n';
import { SearchField } from './search-field';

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
    <SearchField
      value={value}
      onChange={onChange}
      label={label ?? library.searchLabel}
      placeholder={placeholder ?? library.searchPlaceholder}
      maxLength={MAX_SEARCH_LENGTH}
    />
  );
}
