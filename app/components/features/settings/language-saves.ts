import type { PrimaryLanguageCode } from '@wendle/common';
import { type AppLanguagePreference, bringLanguage, isLanguageHere } from '@/i18n';

/** One stay of one user: whoever signs out and in again is another one. */
export interface LanguageOwner {
  /** Null for a guest. */
  readonly userId: string | null;
}

/** What is in force when it is asked for. */
export interface LanguageSituation {
  owner: LanguageOwner;
  language: PrimaryLanguageCode;
  preference: AppLanguagePreference;
  setPreference: (preference: AppLanguagePreference) => Promise<void>;
  setGuestLanguage: (language: PrimaryLanguageCode) => Promise<void>;
}

interface Options {
  getSituation: () => LanguageSituation;
  profile: {
    /** Shows a language ahead of the server's word. */
    show(userId: string, language: PrimaryLanguageCode): void;
    /** No choice is on its way any more: what the profile says holds. */
    settle(userId: string): void;
    /** Rejects unless the server now has this language. */
    save(userId: string, language: PrimaryLanguageCode): Promise<void>;
  };
  onSavingChange: (owner: LanguageOwner | null) => void;
  /** Hears what stays, which the screen may not show yet. */
  onFailure: (stays: Pick<LanguageSituation, 'language' | 'preference'>) => void;
}

/** The choices of one user that are on their way. */
interface LanguageSaveEntry {
  /** Settles with the last save so far; never rejects. */
  queue: Promise<unknown>;
  pending: number;
  /** What a failed save goes back to: the last choice that is known to be kept, of a user in the profile. */
  language: PrimaryLanguageCode;
  preference: AppLanguagePreference;
}

export type LanguageSaves = ReturnType<typeof createLanguageSaves>;

/** Changes the explanation language: at once on screen, and in the order of the choices where it is kept. */
export function createLanguageSaves({ getSituation, profile, onSavingChange, onFailure }: Options) {
  const savesByUser = new Map<string | null, LanguageSaveEntry>();
  let newestChoice: object | null = null;

  const savesOf = ({ owner, language, preference }: LanguageSituation): LanguageSaveEntry => {
    const current = savesByUser.get(owner.userId);
    if (current && current.pending > 0) return current;
    const fresh = { queue: Promise.resolve(), pending: 0, language, preference };
    savesByUser.set(owner.userId, fresh);
    return fresh;
  };

  const select = (language: PrimaryLanguageCode): Promise<boolean> => {
    const situation = getSituation();
    const { owner, setGuestLanguage, setPreference } = situation;
    const { userId } = owner;
    const saves = savesOf(situation);
    const choice = {};
    newestChoice = choice;
    saves.pending += 1;
    onSavingChange(owner);
    const isSameOwner = () => getSituation().owner === owner;
    const isCurrent = () => isSameOwner() && newestChoice === choice;

    /** Shows the choice and keeps it on this device. */
    const keep = async (): Promise<boolean> => {
      // The interface is to speak the language too.
      if (!isLanguageHere(language)) {
        await bringLanguage(language, async () => {
          if (userId !== null) return profile.save(userId, language);
          setGuestLanguage(language).catch(() => {});
        });
        if (!isCurrent()) return false;
      }
      if (userId !== null) profile.show(userId, language);
      const writes = await Promise.allSettled([
        userId === null ? setGuestLanguage(language) : null,
        setPreference('target'),
      ]);
      return writes.every(({ status }) => status === 'fulfilled');
    };
    const kept = keep().catch(() => false);

    const save = async (): Promise<boolean> => {
      if (!(await kept)) return takeBack();
      if (!isSameOwner()) return false;
      if (userId !== null) {
        try {
          await profile.save(userId, language);
        } catch {
          return takeBack();
        }
      }
      saves.language = language;
      saves.preference = 'target';
      return isCurrent();
    };

    const takeBack = async (): Promise<false> => {
      if (!isCurrent()) return false;
      if (userId === null) await setGuestLanguage(saves.language).catch(() => {});
      let { preference } = getSituation();
      if (isCurrent() && preference === 'target') {
        preference = saves.preference;
        await setPreference(preference).catch(() => {});
      }
      if (isCurrent()) onFailure({ language: saves.language, preference });
      return false;
    };

    const finish = () => {
      saves.pending -= 1;
      if (saves.pending === 0 && userId !== null) profile.settle(userId);
      if (!isCurrent()) return;
      newestChoice = null;
      onSavingChange(null);
    };

    const saved = saves.queue.then(save).finally(finish);
    saves.queue = saved;
    return saved;
  };

  /** Rejects when the user changes meanwhile. */
  const waitForSave = async (): Promise<void> => {
    const { owner } = getSituation();
    for (;;) {
      if (getSituation().owner !== owner) throw new Error('Account changed while saving language');
      const saves = savesByUser.get(owner.userId);
      if (!saves || saves.pending === 0) return;
      await saves.queue;
    }
  };

  return { select, waitForSave };
}
