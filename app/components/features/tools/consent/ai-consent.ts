/*
 * Keeps which tools the learner has agreed to, as one time per tool in a preference store. What is
 * read from storage passes through parseAiConsent, which keeps valid entries and drops the rest,
 * so a tool without a valid time counts as not agreed to. The gate reads and writes through
 * hasAiConsent and acceptAi, and the sheet takes its providers and tool names from here.
 */
import type { Messages } from '@/i18n';
import { preferenceStore, type StoredRecord } from '@/lib/preference-store';

/** The tools that pass on what a learner enters. */
export const AI_TOOLS = ['translation', 'audio', 'furiganaTranslate', 'sentenceBuilder'] as const;
export type AiTool = (typeof AI_TOOLS)[number];

export const AI_PROVIDERS = ['deepseek', 'doubao'] as const;
export type AiProvider = (typeof AI_PROVIDERS)[number];

export const AI_TOOL_PROVIDERS: Readonly<Record<AiTool, readonly AiProvider[]>> = {
  translation: ['deepseek', 'doubao'],
  audio: ['doubao'],
  furiganaTranslate: ['deepseek'],
  sentenceBuilder: ['deepseek', 'doubao'],
};

/**
 * Raising this empties records stored under the old number, so the learner is asked again for each
 * tool.
 */
export const AI_CONSENT_VERSION = 1;

export interface AiConsentRecord {
  readonly version: typeof AI_CONSENT_VERSION;
  /** When each tool was agreed to, in milliseconds. */
  readonly accepted: Readonly<Partial<Record<AiTool, number>>>;
}

/** What the learner agreed to on this device, whoever is signed in. */
export const aiConsent = preferenceStore<AiConsentRecord>({
  key: 'wendle.mobile.ai-consent',
  defaults: { version: AI_CONSENT_VERSION, accepted: {} },
  parse: parseAiConsent,
  earlyChange: 'joins-stored',
});

/**
 * Before the store has loaded, false may just mean not known yet, which is why the gate awaits
 * load and asks a second time.
 */
export const hasAiConsent = (tool: AiTool): boolean => aiConsent.get().accepted[tool] !== undefined;

export function acceptAi(tool: AiTool, at = Date.now()): void {
  aiConsent.update((record) => ({ ...record, accepted: { ...record.accepted, [tool]: at } }));
}

/** A record of another version asks anew. */
export function parseAiConsent({ version, accepted }: StoredRecord): AiConsentRecord {
  // The null check is needed because typeof null is 'object' too.
  const stored: Partial<Record<AiTool, unknown>> =
    version === AI_CONSENT_VERSION && typeof accepted === 'object' && accepted !== null ? accepted : {};
  // Walking AI_TOOLS instead of the stored keys drops unknown names. From audio 0, translation
  // '7', sentenceBuilder 7 and other 7, just sentenceBuilder is left.
  const times = AI_TOOLS.flatMap((tool) => {
    const at = stored[tool];
    return typeof at === 'number' && Number.isFinite(at) && at > 0 ? [[tool, at] as const] : [];
  });
  return { version: AI_CONSENT_VERSION, accepted: Object.fromEntries(times) };
}

export function aiToolName({ dictionary, sentenceBuilder }: Messages, tool: AiTool): string {
  const names: Record<AiTool, string> = {
    translation: dictionary.tools.translation.title,
    audio: dictionary.tools.textAudio.title,
    furiganaTranslate: dictionary.tools.furiganaConverter.title,
    sentenceBuilder: sentenceBuilder.title,
  };
  return names[tool];
}
