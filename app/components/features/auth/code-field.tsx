import { TextField } from '@/components/shared/field/text-field';
import { useT } from '@/i18n';

interface CodeFieldProps {
  value: string;
  /** Gets the text as typed or pasted, which may hold more than the code. */
  onChange: (text: string) => void;
  onSubmit?: () => void;
  autofill?: boolean;
}

export function CodeField({ value, onChange, onSubmit, autofill = false }: CodeFieldProps) {
  const { fields } = useT().auth;
  return (
    <TextField
      label={fields.code}
      value={value}
      onChangeText={onChange}
      placeholder={fields.codePlaceholder}
      keyboardType="number-pad"
      autoCapitalize="none"
      autoCorrect={false}
      autoComplete={autofill ? 'one-time-code' : 'off'}
      textContentType={autofill ? 'oneTimeCode' : 'none'}
      blurOnSubmit={false}
      onSubmitEditing={onSubmit}
      inputClassName={value ? 'tracking-[8px]' : undefined}
    />
  );
}
