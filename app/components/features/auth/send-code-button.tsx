import { ChunkyButton } from '@/components/shared/button/chunky-button';
import { useT } from '@/i18n';
import type { AuthForm } from './use-auth-form';

interface SendCodeButtonProps {
  form: Pick<AuthForm, 'resendSeconds' | 'pendingAction'>;
  sent: boolean;
  onPress: () => void;
}

export function SendCodeButton({ form, sent, onPress }: SendCodeButtonProps) {
  const { fields } = useT().auth;
  const waiting = form.resendSeconds > 0;
  const label = sent ? fields.resendCode : fields.sendCode;
  return (
    <ChunkyButton
      variant="outline"
      label={waiting ? fields.resendIn(form.resendSeconds) : label}
      disabled={waiting}
      loading={form.pendingAction === 'send-code'}
      onPress={onPress}
    />
  );
}
