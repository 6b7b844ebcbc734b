import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { AppIconName } from '@/components/shared/icon/app-icon';
import { useStackScreenLayout } from '@/components/shared/layout/stack-screen-layout';
import { SignInGate } from '../../auth/sign-in-gate';
import { useAuthPrompt } from '../../auth/use-auth-prompt';

interface OwnListGateProps {
  texts: { title: string; detail: string };
  icon: AppIconName;
  children: ReactNode;
}

/** For a list that has margins of its own: whoever isn't signed in sees the way in within the column. */
export function OwnListGate({ texts, icon, children }: OwnListGateProps) {
  const { gutter } = useStackScreenLayout();
  const { signedIn } = useAuthPrompt();
  return (
    <View className="flex-1" style={{ paddingHorizontal: signedIn ? 0 : gutter }}>
      <SignInGate {...texts} icon={icon}>
        {children}
      </SignInGate>
    </View>
  );
}
