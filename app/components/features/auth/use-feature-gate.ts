import { useAuthState } from '@/lib/auth-state';
import { useAuthPrompt } from './use-auth-prompt';

/** Why a sign-in is asked for. */
export interface SignInCopy {
  title: string;
  detail: string;
}

interface GateOptions {
  /** Closes the sheet that the user is in, so that the drawer does not open over it. */
  closeFirst?: () => void;
}

type Gate = (copy: SignInCopy, action?: () => void, options?: GateOptions) => boolean;

export interface FeatureGate {
  signedIn: boolean;
  /** Runs the action for a signed-in user and answers true; else asks to sign in, and the action is dropped. */
  requireSignIn: Gate;
  /** The same, and lets a guest with an account on the server pass. */
  requireMember: Gate;
}

const SHEET_CLOSE_MS = 420;

export function useFeatureGate(): FeatureGate {
  const { promptLogin, signedIn } = useAuthPrompt();
  const { guestUserId } = useAuthState();

  const gate =
    (open: boolean): Gate =>
    ({ title, detail }, action, { closeFirst } = {}) => {
      if (open) {
        action?.();
      } else if (closeFirst) {
        closeFirst();
        setTimeout(() => promptLogin(title, detail), SHEET_CLOSE_MS);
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
