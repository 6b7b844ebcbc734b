import { StackScreen } from '@/components/shared/layout/stack-screen';
import { useT } from '@/i18n';
import { SignInGate } from '../auth/sign-in-gate';
import { FeedbackForm } from './feedback-form';

export function FeedbackScreen() {
  const { form, signIn } = useT().feedback;
  return (
    <StackScreen title={form.title} subtitle={form.subtitle} scroll={false}>
      <SignInGate {...signIn} icon="chatbubble-ellipses-outline">
        <FeedbackForm />
      </SignInGate>
    </StackScreen>
  );
}
