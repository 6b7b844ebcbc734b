import { fastPreferenceStore } from '@/lib/fast-preference-store';

/** The last offer of an update that was put aside. */
export interface UpdatePromptDismissal {
  /** Names the release; null before any offer was put aside. */
  target: string | null;
  /** In ms. */
  dismissedAt: number;
}

export const UPDATE_PROMPT_SNOOZE_MS = 3 * 24 * 60 * 60_000;

const store = fastPreferenceStore<UpdatePromptDismissal>({
  key: 'wendle.app-update.prompt.v1',
  defaults: { target: null, dismissedAt: 0 },
  parse: ({ target, dismissedAt }) =>
    typeof target === 'string' && typeof dismissedAt === 'number'
      ? { target, dismissedAt }
      : { target: null, dismissedAt: 0 },
});

export const installUpdatePromptStorage = store.install;

export const readUpdatePromptDismissal = store.get;

export const dismissUpdatePrompt = (target: string, dismissedAt = Date.now()): void =>
  store.set({ target, dismissedAt });

/** An offer that was put aside rests for three days; another release has an offer of its own. */
export const shouldShowUpdatePrompt = (
  target: string,
  dismissal: UpdatePromptDismissal,
  now: number,
): boolean =>
  dismissal.target !== target ||
  now < dismissal.dismissedAt ||
  now - dismissal.dismissedAt >= UPDATE_PROMPT_SNOOZE_MS;
