import { useAuthState } from '@/lib/auth-state';
import { useAuthPrompt } from './use-auth-prompt';

/** Why a sign-in is asked for. */
export interface SignInCopy {
  title: string;
  detail: string;
}

interface GateOptions {
  /** Closes the sheet that the user is in, and tells when it has gone: only then the drawer opens. */
  closeFirst?: () => Promise<unknown>;
}

type Gate = (copy: SignInCopy, action?: () => void, options?: GateOptions) => boolean;

export interface FeatureGate {
  signedIn: boolean;
  /** Runs the action for a signed-in user and answers true; else asks to sign in, and the action is dropped. */
  requireSignIn: Gate;
  /** The same, and lets a guest with an account on the server pass. */
  requireMember: Gate;
}

export function useFeatureGate(): FeatureGate {
  const { promptLogin, signedIn } = useAuthPrompt();
  const { guestUserId } = useAuthState();

  const gate =
    (open: boolean): Gate =>
    ({ title, detail }, action, { closeFirst } = {}) => {
      if (open) {
        action?.();
      } else if (closeFirst) {
        closeFirst().then(() => promptLogin(title, detail));
      } else {
        promptLogin(title, detail);
      }
      return open;
    };

  return {
    signedIn,
    requireSignIn: gate(signedIn),
    requireMember: gate(signedIn || typeof guestUserId === 'string'),
  };
}
