import { View } from 'react-native';
import { ChunkyButton } from '@/components/shared/button/chunky-button';
import { useT } from '@/i18n';
import { CodeSentNote } from './code-sent-note';
import type { AuthForm } from './use-auth-form';

interface SendCodeButtonProps {
  form: Pick<AuthForm, 'resendSeconds' | 'pendingAction' | 'codeSentTo'>;
  sent: boolean;
  onPress: () => void;
}

/** Once a code was sent it steps aside, so that the way on stays in sight. */
export function SendCodeButton({ form, sent, onPress }: SendCodeButtonProps) {
  const { fields } = useT().auth;
  const waiting = form.resendSeconds > 0;
  const label = sent ? fields.resendCode : fields.sendCode;
  const button = (
    <ChunkyButton
      variant="outline"
      size={sent ? 'sm' : 'md'}
      label={waiting ? fields.resendIn(form.resendSeconds) : label}
      disabled={waiting}
      loading={form.pendingAction === 'send-code'}
      onPress={onPress}
    />
  );
  if (!sent) return button;
  return (
    <View className="flex-row items-center gap-3">
      <View className="min-w-0 flex-1">
        <CodeSentNote address={form.codeSentTo} />
      </View>
      {button}
    </View>
  );
}
