/*
 * Tries signing in and out against a running server and shows what the app knows about the
 * visitor. The providers wrap both parts, so the visitor's facts, the sign-in prompt and the gated
 * profile work from the same auth state, and a change made by one button shows in the other part
 * too.
 */
import { View } from 'react-native';
import { AuthDrawerProvider } from '@/components/features/auth/auth-drawer-provider';
import { SignInGate } from '@/components/features/auth/sign-in-gate';
import { useAuthPrompt } from '@/components/features/auth/use-auth-prompt';
import { ChunkyButton } from '@/components/shared/chunky-button';
import { Text } from '@/components/shared/text';
import { AuthStateProvider, useAuthState } from '@/lib/auth-state';
import { MobileQueryProvider } from '@/lib/mobile-query-provider';
import { useProfile } from '@/lib/use-profile';
import { Specimen } from './specimen';

/** Signing in and out for real. It needs the page's own server or one that `EXPO_PUBLIC_SITE_ORIGIN` names. */
export function SignInPage() {
  // The components that call the hooks are children of the providers and not part of this
  // function, since a hook called here would run above them.
  return (
    <AuthStateProvider>
      <MobileQueryProvider>
        <AuthDrawerProvider>
          <Visitor />
          <Specimen name="SignInGate">
            <SignInGate title="Your profile" detail="Sign in to see who you are to the server.">
              <Profile />
            </SignInGate>
          </Specimen>
        </AuthDrawerProvider>
      </MobileQueryProvider>
    </AuthStateProvider>
  );
}

function Visitor() {
  const { status, user, restoring, unreachable, error, signOut } = useAuthState();
  const { promptLogin } = useAuthPrompt();
  // Falsy facts drop out before joining, so a flag shows as a word only while it is true. With no
  // user and no error, a restoring visitor reads as the status followed by "restoring".
  const facts = [status, user?.email, restoring && 'restoring', unreachable && 'unreachable', error];
  // The empty `catch` keeps a failed sign-out from becoming an unhandled rejection. The arrow
  // around `promptLogin` keeps the button from passing it an argument.
  return (
    <Specimen name="useAuthState">
      <Text role="status" className="text-ink dark:text-ink-dark">
        {facts.filter(Boolean).join(', ')}
      </Text>
      <ChunkyButton label="Ask to sign in" onPress={() => promptLogin()} />
      <ChunkyButton label="Sign out" variant="outline" onPress={() => signOut().catch(() => {})} />
    </Specimen>
  );
}

/**
 * Rendered as the gate's child, so the gate decides when it appears.
 */
function Profile() {
  const { profile, failed, retry } = useProfile();
  // A failure is looked at first, so "No profile" also hides a profile that was loaded earlier.
  return (
    <View className="gap-3">
      <Text className="text-ink dark:text-ink-dark">
        {failed ? 'No profile' : (profile?.email ?? 'Loading the profile')}
      </Text>
      <ChunkyButton label="Ask again" variant="outline" onPress={retry} />
    </View>
  );
}
