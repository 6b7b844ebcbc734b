import { TextField } from '@/components/shared/field/text-field';
import { useT } from '@/i18n';
import { MIN_PASSWORD_LENGTH } from './auth-input';
import { CodeField } from './code-field';
import { FieldsNote } from './fields-note';
import { SendCodeButton } from './send-code-button';
import type { AuthForm } from './use-auth-form';

export function ResetFields({ form }: { form: AuthForm }) {
  const t = useT().auth;
  return (
    <>
      {form.resetCodeSent ? (
        <>
          <CodeField value={form.otp} onChange={form.setOtp} autofill />
          <TextField
            label={t.fields.newPassword}
            value={form.password}
            onChangeText={form.setPassword}
            placeholder={t.fields.minPassword(MIN_PASSWORD_LENGTH)}
            secureTextEntry
            autoCapitalize="none"
            autoCorrect={false}
            autoComplete="new-password"
            textContentType="newPassword"
            returnKeyType="go"
            blurOnSubmit={false}
            onSubmitEditing={() => form.submit('reset')}
          />
        </>
      ) : (
        <FieldsNote>{t.resetNote}</FieldsNote>
      )}
      <SendCodeButton form={form} sent={form.resetCodeSent} onPress={form.sendResetCode} />
    </>
  );
}
