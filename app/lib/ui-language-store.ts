/*
 * Keeps the interface language and the guest's learning language in one stored entry. `load` reads
 * it; when there is none, it decides by whether the app ran here before and by the device's
 * languages, then saves the decision. Reading never fails: whatever goes wrong gives the default
 * record. Writes go through one queue, and `guestLanguage` waits for that queue before it loads.
 */
import type { PrimaryLanguageCode } from '@wendle/common';
import {
  type AppLanguagePreference,
  DEFAULT_APP_LOCALE,
  firstLaunchLanguages,
  normalizeAppLanguagePreference,
  normalizeTargetLanguage,
} from '@/i18n/app-locales';
import { getLocales } from '@/platform/localization';
import { type SecureKeyValueStore, secureStore } from '@/platform/secure-store';

export interface UiLanguageRecord {
  version: 2;
  ui: AppLanguagePreference;
  /** The learning language of a user who isn't signed in. */
  guest: PrimaryLanguageCode;
}

export type UiLanguageStore = ReturnType<typeof createUiLanguageStore>;

/** Entries of other stores: one of them tells that the app has run on this device before. */
export const PRIOR_LAUNCH_KEYS = [
  'wendle.mobile.learning-state.v2',
  'wendle.mobile.session-token.v2',
  'wendle.mobile.session-token',
  'wendle.mobile.guest-account.v1',
  'wendle.mobile.guest-level',
  'wendle.mobile.reader-preferences.v1',
  'wendle.mobile.notifications',
  'wendle.mobile.ai-consent',
  'wendle.mobile.feedback-settings',
  'wendle.mobile.widget-promo',
  'wendle.mobile.review-preferences.v1',
  'wendle.mobile.typing-preferences.v1',
  'wendle.mobile.dictionary-tools.v1',
  'wendle.mobile.dictionary-recent-searches.v1',
  'wendle.mobile.recent-searches.v1',
] as const;

/**
 * Built before `STORAGE_KEY` and `defaultRecord` further down have their values. That works
 * because creating a store only defines functions; reading either constant during creation would
 * throw.
 */
export const uiLanguageStore = createUiLanguageStore(secureStore, () =>
  getLocales().map(({ languageTag }) => languageTag),
);

export function createUiLanguageStore(
  storage: Pick<SecureKeyValueStore, 'getItem' | 'setItem'>,
  deviceLanguageTags: () => string[],
) {
  // The end of the write queue. The next save hangs itself on it, whether this one succeeds or
  // fails.
  let latestSave: Promise<void> = Promise.resolve();
  // Set only while a decision is running, so that loads at the same moment share it.
  let firstLaunchDecision: Promise<UiLanguageRecord> | null = null;

  async function load(): Promise<UiLanguageRecord> {
    try {
      const entry = await storage.getItem(STORAGE_KEY);
      if (entry === null) return { ...(await decideFirstLaunchOnce()) };
      const stored = parseEntry(entry);
      // An entry of another version gives the default and is not overwritten.
      if (!stored) return defaultRecord();
      const record: UiLanguageRecord = {
        version: 2,
        ui: normalizeAppLanguagePreference(stored.ui),
        guest: normalizeTargetLanguage(stored.guest),
      };
      // Writes back only what normalizing has changed, without waiting. If the write fails, the
      // caller still has the right record and the next load tries again.
      if (record.ui !== stored.ui || record.guest !== stored.guest) save(record).catch(() => {});
      return record;
    } catch {
      return defaultRecord();
    }
  }

  /** Writes never overlap, and land in the order of the calls. */
  function save({ version, ui, guest }: UiLanguageRecord): Promise<void> {
    const write = () => storage.setItem(STORAGE_KEY, JSON.stringify({ version, ui, guest }));
    // `write` stands in both places so that a failed save doesn't block those after it. The
    // failure reaches only the caller whose write it was.
    latestSave = latestSave.then(write, write);
    return latestSave;
  }

  /** Reads back a guest language that was saved a moment ago. */
  async function guestLanguage(): Promise<PrimaryLanguageCode> {
    await latestSave.catch(() => {});
    return (await load()).guest;
  }

  function decideFirstLaunchOnce(): Promise<UiLanguageRecord> {
    // Cleared on failure as well; otherwise one failed read would be handed to every later load.
    firstLaunchDecision ??= decideFirstLaunch().finally(() => {
      firstLaunchDecision = null;
    });
    return firstLaunchDecision;
  }

  async function decideFirstLaunch(): Promise<UiLanguageRecord> {
    const priorEntries = await Promise.all(PRIOR_LAUNCH_KEYS.map((key) => storage.getItem(key)));
    // Compares with null because an empty string is an entry too: `''` under a session key means
    // that the app ran before.
    const ranBefore = priorEntries.some((entry) => entry !== null);
    const record: UiLanguageRecord = ranBefore
      ? defaultRecord()
      : { version: 2, ...firstLaunchLanguages(readLanguageTags()) };
    // A refused write doesn't spoil the decision: the record is still used, and the next load
    // finds no entry and decides anew.
    await save(record).catch(() => {});
    return record;
  }

  function readLanguageTags(): string[] {
    try {
      return deviceLanguageTags();
    } catch {
      return [];
    }
  }

  return { load, save, guestLanguage, get: async () => (await load()).ui };
}

const STORAGE_KEY = 'wendle.mobile.language.v2';

const defaultRecord = (): UiLanguageRecord => ({ version: 2, ui: 'target', guest: DEFAULT_APP_LOCALE });

/**
 * Throws on broken JSON, which `load` turns into the default. The text `null` parses well and has
 * the type `object`, hence the separate check for null.
 */
function parseEntry(entry: string): { version: unknown; ui?: unknown; guest?: unknown } | null {
  const value: unknown = JSON.parse(entry);
  return typeof value === 'object' && value !== null && 'version' in value && value.version === 2
    ? value
    : null;
}
