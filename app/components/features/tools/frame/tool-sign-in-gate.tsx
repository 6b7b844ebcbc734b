import { Fragment, type ReactNode } from 'react';
import type { AppIconName } from '@/components/shared/icon/app-icon';
import { StackScreen } from '@/components/shared/layout/stack-screen';
import { useAuthState } from '@/lib/auth-state';
import { SignInGate } from '../../auth/sign-in-gate';

interface ToolSignInGateProps {
  screenTitle: string;
  title: string;
  detail: string;
  icon: AppIconName;
  /** Made anew for each account. */
  children: (userId: string) => ReactNode;
}

/** A tool that works for signed-in learners only. */
export function ToolSignInGate({ screenTitle, title, detail, icon, children }: ToolSignInGateProps) {
  const { status, user } = useAuthState();
  if (status === 'authenticated' && user) return <Fragment key={user.id}>{children(user.id)}</Fragment>;
  return (
    <StackScreen title={screenTitle}>
      <SignInGate title={title} detail={detail} icon={icon}>
        {null}
      </SignInGate>
    </StackScreen>
  );
}
