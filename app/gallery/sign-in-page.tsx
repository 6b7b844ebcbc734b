import { AuthDrawerProvider } from '@/components/features/auth/auth-drawer-provider';
import { SignInGate } from '@/components/features/auth/sign-in-gate';
import { useAuthPrompt } from '@/components/features/auth/use-auth-prompt';
import { ChunkyButton } from '@/components/shared/chunky-button';
import { Text } from '@/components/shared/text';
import { AuthStateProvider, useAuthState } from '@/lib/auth-state';
import { MobileQueryProvider } from '@/lib/mobile-query-provider';
import { Specimen } from './specimen';

/** Needs a server: `EXPO_PUBLIC_SITE_ORIGIN` names it. */
export function SignInPage() {
  return (
    <AuthStateProvider>
      <MobileQueryProvider>
        <AuthDrawerProvider>
          <Visitor />
          <Specimen name="SignInGate">
            <SignInGate title="Your words" detail="Sign in to see the words you saved.">
              <Text>The words</Text>
            </SignInGate>
          </Specimen>
        </AuthDrawerProvider>
      </MobileQueryProvider>
    </AuthStateProvider>
  );
}

function Visitor() {
  const { status, user, restoring, unreachable, signOut } = useAuthState();
  const { promptLogin } = useAuthPrompt();
  return (
    <Specimen name="useAuthState">
      <Text className="text-ink dark:text-ink-dark">
        {JSON.stringify({ status, email: user?.email, restoring, unreachable })}
      </Text>
      <ChunkyButton label="Sign out" variant="outline" onPress={() => signOut().catch(() => {})} />
      <ChunkyButton label="Prompt" onPress={() => promptLogin()} />
    </Specimen>
  );
}
