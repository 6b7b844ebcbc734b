/*
 * Holds the explanation language for the components below it and passes changes to a single save
 * queue. That queue outlives renders, so it reads the present user and settings through a ref that
 * is refreshed after each commit. While a choice is under way the profile shows it, and a failure
 * is reported in a toast. Consumers reach all this through the context hook, which needs the
 * provider above it.
 */
import { useQueryClient } from '@tanstack/react-query';
import type { PrimaryLanguageCode } from '@wendle/common';
import { createContext, type ReactNode, useContext, useLayoutEffect, useMemo, useRef, useState } from 'react';
import { appToast } from '@/components/shared/toast/app-toast';
import { MESSAGES, messageLocale, requestedLocale, useI18n } from '@/i18n';
import { useAuthState } from '@/lib/auth-state';
import { saveProfile, showInProfile } from '@/lib/profile-changes';
import { useLearningLanguage } from '@/lib/use-learning-language';
import { createLanguageSaves, type LanguageOwner, type LanguageSituation } from './language-saves';

export interface TargetLanguageSelection {
  /** The language in which the learner gets explanations. */
  language: PrimaryLanguageCode;
  /** What depends on the language waits: the server may still have the old one. */
  saving: boolean;
  /** Answers true once the choice is kept and still the latest; never rejects. */
  selectLanguage: (language: PrimaryLanguageCode) => Promise<boolean>;
  /** Resolves when no choice is on its way; rejects when the user changes meanwhile. */
  waitForSave: () => Promise<void>;
}

/**
 * Null marks a missing provider, which the hook turns into an error instead of a silent default.
 */
const TargetLanguageContext = createContext<TargetLanguageSelection | null>(null);

export function useTargetLanguageSelection(): TargetLanguageSelection {
  const selection = useContext(TargetLanguageContext);
  if (!selection) throw new Error('useTargetLanguageSelection requires TargetLanguageProvider');
  return selection;
}

/** The one way in which the explanation language changes. */
export function TargetLanguageProvider({ children }: { children: ReactNode }) {
  const { status, user } = useAuthState();
  const { preference, systemLocale, setPreference, setGuestLanguage } = useI18n();
  const language = useLearningLanguage();
  // While the status is anything but 'authenticated' there is no user id, even if a user object is
  // present.
  const userId = status === 'authenticated' ? (user?.id ?? null) : null;
  // The object's identity stands for one stretch of one user: it is compared by reference below,
  // so a new id must bring a new object and an equal id must not.
  const owner = useMemo(() => ({ userId }), [userId]);
  const [savingFor, setSavingFor] = useState<LanguageOwner | null>(null);
  const profile = useProfileLanguage();

  const current = { owner, language, preference, systemLocale, setPreference, setGuestLanguage };
  const situation = useRef<LanguageSituation & Pick<typeof current, 'systemLocale'>>(current);
  // Without a dependency list this runs after every commit. As a layout effect it is done before
  // the screen is painted, so a press doesn't meet the former situation.
  useLayoutEffect(() => {
    situation.current = current;
  });
  useLayoutEffect(
    () => () => {
      // Nobody is left to hear of a save that is still on its way.
      situation.current = { ...situation.current, owner: { userId: null } };
    },
    [],
  );

  const saves = useMemo(
    () =>
      createLanguageSaves({
        // A getter rather than a value, since a save can end many renders after it began.
        getSituation: () => situation.current,
        profile,
        onSavingChange: setSavingFor,
        // The message locale is worked out from the preference and language handed in with the
        // failure; the device locale alone is read from the ref.
        onFailure: ({ preference, language }) => {
          const locale = requestedLocale(preference, situation.current.systemLocale, language);
          const { settings, common } = MESSAGES[messageLocale(locale)];
          appToast.error(settings.translationLanguage.saveFailed, { description: common.retryLater });
        },
      }),
    [profile],
  );

  // A save begun for the former user doesn't count as saving for the present one, as the owner
  // objects differ.
  const saving = savingFor === owner;
  const selection = useMemo<TargetLanguageSelection>(
    () => ({
      language,
      saving,
      // Until the sign-in status is known the answer is false and nothing is started, because the
      // choice could not yet be given to a guest or a user.
      selectLanguage: async (code) => status !== 'loading' && saves.select(code),
      waitForSave: saves.waitForSave,
    }),
    [language, saving, status, saves],
  );
  return <TargetLanguageContext value={selection}>{children}</TargetLanguageContext>;
}

function useProfileLanguage() {
  const client = useQueryClient();
  // One object per query client: a new one would make the provider build a new queue and lose
  // track of choices under way.
  return useMemo(() => {
    // For a user id, the function that takes back what is shown in the profile at present.
    const shown = new Map<string, () => void>();
    return {
      // The new value is laid on before the former is taken back, so the old language doesn't
      // flash up in between.
      show(userId: string, primaryLanguage: PrimaryLanguageCode) {
        const hideFormer = shown.get(userId);
        shown.set(userId, showInProfile(userId, { primaryLanguage }));
        hideFormer?.();
      },
      // Does nothing for a user without a shown value, so settling twice does no harm.
      settle(userId: string) {
        shown.get(userId)?.();
        shown.delete(userId);
      },
      // An answer without the requested language counts as a failure, as does no answer, so the
      // caller can rely on a normal return.
      async save(userId: string, primaryLanguage: PrimaryLanguageCode) {
        const answer = await saveProfile(client, userId, { primaryLanguage });
        if (answer?.primaryLanguage !== primaryLanguage) throw new Error('Language preference was not saved');
      },
    };
  }, [client]);
}
