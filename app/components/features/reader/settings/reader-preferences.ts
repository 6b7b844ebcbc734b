/*
 * Keeps the reading preferences in one store at module level, saved under a single key. Components
 * subscribe through useReaderPreferences, other code reads the current value directly, and the
 * operations send partial records to store.set. What comes back from storage passes through
 * parseReaderPreferences, which makes a complete record out of whatever it finds.
 */
import {
  DEFAULT_FURIGANA_MODE,
  type FuriganaMode,
  isFuriganaMode,
} from '@/components/shared/ruby/furigana-mode';
import {
  preferenceStore,
  type StoredRecord,
  usePreferences,
  usePreferencesLoaded,
} from '@/lib/preference-store';
import type { LineSpacing } from '../text/reader-line-metrics';

/** How the learner likes to read. It belongs to the device, whoever is signed in. */
export interface ReaderPreferences {
  readonly fontSize: number;
  readonly fontFamily: 'sans' | 'serif';
  readonly lineSpacing: LineSpacing;
  readonly furigana: FuriganaMode;
  /** What furigana returns to when it is switched on again. */
  readonly furiganaOn: Exclude<FuriganaMode, 'off'>;
  readonly showRomaji: boolean;
  readonly showTranslation: boolean;
  readonly showQuizTranslation: boolean;
  readonly showComparison: boolean;
  readonly highlightSaved: boolean;
  readonly followAudio: boolean;
  readonly dialogueBubbles: boolean;
}

/**
 * Maps each boolean field to its own name and the others to never, then takes the union.
 * toggle('showRomaji') compiles, toggle('fontSize') does not.
 */
export type ReaderFlag = {
  [Field in keyof ReaderPreferences]: ReaderPreferences[Field] extends boolean ? Field : never;
}[keyof ReaderPreferences];

/**
 * The type parameter ties the value to the field: 'fontFamily' accepts 'sans' or 'serif', but no
 * number.
 */
export type UpdateReaderPreference = <Field extends keyof ReaderPreferences>(
  field: Field,
  value: ReaderPreferences[Field],
) => void;

/** In points, smallest first. */
export const READER_FONT_SIZES: readonly number[] = [18, 20, 22, 24, 26, 28];

/**
 * The parser falls back on these without checking them, so fontSize has to stay one of
 * READER_FONT_SIZES. For fontFamily and lineSpacing the parser names 'sans' and 'relaxed' itself;
 * a new default for either must be changed there too.
 */
const DEFAULTS: ReaderPreferences = {
  fontSize: 22,
  fontFamily: 'sans',
  lineSpacing: 'relaxed',
  furigana: DEFAULT_FURIGANA_MODE,
  furiganaOn: 'all',
  showRomaji: false,
  showTranslation: false,
  showQuizTranslation: false,
  showComparison: false,
  highlightSaved: true,
  followAudio: true,
  dialogueBubbles: false,
};

const store = preferenceStore<ReaderPreferences>({
  key: 'wendle.mobile.reader-preferences.v1',
  defaults: DEFAULTS,
  parse: parseReaderPreferences,
});

export const loadReaderPreferences = store.load;

/** No text shows before: it would jump to the learner's own letters. */
export const useReaderPreferencesLoaded = (): boolean => usePreferencesLoaded(store);

/** For what happens outside of any screen. */
export const currentReaderPreferences = (): ReaderPreferences => store.get();

/**
 * Defined outside the hook, so the functions keep their identity from render to render.
 */
const operations = {
  update: ((field, value) => store.set({ [field]: value })) as UpdateReaderPreference,

  // Reads the value at the time of the call, not the one a component last rendered with.
  toggle: (field: ReaderFlag) => store.set({ [field]: !store.get()[field] }),

  // 'off' leaves furiganaOn alone, and that is how the earlier mode is remembered: after
  // 'above-level' and then 'off', furiganaOn is still 'above-level', and the next toggle brings it
  // back.
  setFurigana: (mode: FuriganaMode) =>
    store.set(mode === 'off' ? { furigana: mode } : { furigana: mode, furiganaOn: mode }),

  toggleFurigana() {
    const { furigana, furiganaOn } = store.get();
    operations.setFurigana(furigana === 'off' ? furiganaOn : 'off');
  },
};

/** The preferences and the ways to change them, the same for every reader and sheet. */
export function useReaderPreferences() {
  const preferences = usePreferences(store);
  return { preferences, ...operations };
}

/**
 * Fields are judged one by one, so a bad or missing value costs only itself. The size is compared
 * strictly: 24 is kept, while 21 or the text '24' gives 22.
 */
export function parseReaderPreferences(stored: StoredRecord): ReaderPreferences {
  // Tests the type and not the truth of the value, so a stored false overrides a default of true,
  // while 'yes' or a missing field gives the default.
  const flag = (field: ReaderFlag) => {
    const value = stored[field];
    return typeof value === 'boolean' ? value : DEFAULTS[field];
  };
  const { fontSize, fontFamily, lineSpacing, furigana, furiganaOn } = stored;
  return {
    fontSize: READER_FONT_SIZES.find((size) => size === fontSize) ?? DEFAULTS.fontSize,
    fontFamily: fontFamily === 'serif' ? fontFamily : 'sans',
    lineSpacing: lineSpacing === 'compact' ? lineSpacing : 'relaxed',
    furigana: isFuriganaMode(furigana) ? furigana : DEFAULTS.furigana,
    furiganaOn: isFuriganaMode(furiganaOn) && furiganaOn !== 'off' ? furiganaOn : DEFAULTS.furiganaOn,
    showRomaji: flag('showRomaji'),
    showTranslation: flag('showTranslation'),
    showQuizTranslation: flag('showQuizTranslation'),
    showComparison: flag('showComparison'),
    highlightSaved: flag('highlightSaved'),
    followAudio: flag('followAudio'),
    dialogueBubbles: flag('dialogueBubbles'),
  };
}
