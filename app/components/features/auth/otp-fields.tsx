import { useT } from '@/i18n';
import { CodeField } from './code-field';
import { FieldsNote } from './fields-note';
import { SendCodeButton } from './send-code-button';
import type { AuthForm } from './use-auth-form';

export function OtpFields({ form }: { form: AuthForm }) {
  const t = useT().auth;
  return (
    <>
      <FieldsNote>{t.otpNote}</FieldsNote>
      {form.otpSent && (
        <CodeField value={form.otp} onChange={form.setOtp} onSubmit={() => form.submit('otp')} />
      )}
      <SendCodeButton form={form} sent={form.otpSent} onPress={form.sendCode} />
    </>
  );
}
