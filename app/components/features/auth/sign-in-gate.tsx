import { Fragment, type ReactNode } from 'react';
import type { AppIconName } from '@/components/shared/icon/app-icon';
import { StateView } from '@/components/shared/status/state-view';
import { useT } from '@/i18n';
import { useAuthState } from '@/lib/auth-state';
import { useAuthPrompt } from './use-auth-prompt';

interface SignInGateProps {
  title: string;
  detail: string;
  icon?: AppIconName;
  children: ReactNode;
}

/** Shows its content to a signed-in user only, made anew for each, and others the way in. */
export function SignInGate({ title, detail, icon = 'person-outline', children }: SignInGateProps) {
  const { gate } = useT().auth;
  const { status, user } = useAuthState();
  const { promptLogin, signedIn } = useAuthPrompt();
  if (signedIn) return <Fragment key={user?.id}>{children}</Fragment>;
  if (status === 'loading') return null;
  return (
    <StateView
      title={title}
      detail={detail}
      icon={icon}
      actionLabel={gate.action}
      onAction={() => promptLogin(title, detail)}
    />
  );
}
