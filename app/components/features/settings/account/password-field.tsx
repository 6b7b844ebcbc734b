/*
 * Wraps the shared text field for secret input, without capitalization or correction.
 */
import { TextField } from '@/components/shared/field/text-field';

interface PasswordFieldProps {
  label: string;
  placeholder: string;
  value: string;
  onChange: (text: string) => void;
  /**
   * Selects the autofill hints, so that password managers offer a saved password or suggest a new
   * one.
   */
  kind: 'current' | 'new';
  /**
   * When given, the return key reads go; otherwise it reads done.
   */
  onSubmit?: () => void;
}

export const PasswordField = ({
  label,
  placeholder,
  value,
  onChange,
  kind,
  onSubmit,
}: PasswordFieldProps) => (
  <TextField
    label={label}
    placeholder={placeholder}
    value={value}
    onChangeText={onChange}
    secureTextEntry
    autoCapitalize="none"
    autoCorrect={false}
    autoComplete={kind === 'new' ? 'new-password' : 'current-password'}
    textContentType={kind === 'new' ? 'newPassword' : 'password'}
    returnKeyType={onSubmit ? 'go' : 'done'}
    blurOnSubmit={false}
    onSubmitEditing={onSubmit}
  />
);
