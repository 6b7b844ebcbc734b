/*
 * Turns the typed text, the chosen voice and the account's access into all the audio screen shows
 * and allows. It is a plain function of its input, apart from the current messages, so it can be
 * tested without rendering.
 */
import { audioCharacterCount, normalizeAudioText } from '@wendle/common';
import type {
  AudioGeneratorAccess,
  AudioHistoryEntry,
  AudioJob,
  AudioVoiceChoice,
} from '@wendle/common/contract';
import { getMessages } from '@/i18n';
import { formatClock } from '@/lib/format-clock';
import { formatDateTime } from '@/lib/format-date-time';
import { toolAllowance } from '../frame/tool-allowance';
import type { ToolHistoryItem } from '../frame/tool-history-row';

/** Until the server tells its own. */
const FIRST_MAX_CHARACTERS = 100;

interface AudioComposerInput {
  access: AudioGeneratorAccess | undefined;
  text: string;
  busy: boolean;
  /** Missing where the chosen one isn't offered. */
  voice: AudioVoiceChoice | undefined;
  voiceId: string;
  result: AudioJob | null;
}

/** What the screen says and allows, from what is typed and what the account may do. */
export function audioComposer({ access, text, busy, voice, voiceId, result }: AudioComposerInput) {
  const { common, audio } = getMessages().toolScreens;
  const normalized = normalizeAudioText(text);
  const count = audioCharacterCount(text);
  const max = access?.maxCharacters ?? FIRST_MAX_CHARACTERS;
  const tooLong = count > max;
  // Supplies the shared tool rules; its blocked label, when there is one, takes the place of the
  // generate label.
  const { hasQuota, blockedLabel, quotaSummary } = toolAllowance(access, busy, common.perRequest(max));
  return {
    normalized,
    count,
    max,
    tooLong,
    canGenerate:
      !busy &&
      access?.enabled === true &&
      hasQuota &&
      voice !== undefined &&
      !tooLong &&
      /[\p{L}\p{N}]/u.test(normalized),
    changed:
      result?.status === 'succeeded' &&
      normalized !== '' &&
      (normalized !== result.input.text || voiceId !== result.input.voiceId),
    label: blockedLabel ?? audio.generate,
    tooLongNote: tooLong ? audio.tooLong(count - max) : null,
    quotaSummary,
  };
}

/**
 * Shapes a history record for the shared row. Empty parts are filtered out before joining, so no
 * stray dots remain.
 */
export function audioHistoryItem({
  id,
  text,
  voiceName,
  createdAt,
  durationMs,
}: AudioHistoryEntry): ToolHistoryItem {
  // The clock takes seconds. A missing or zero duration gives an empty string and so no length.
  const length = durationMs ? formatClock(durationMs / 1000) : '';
  return {
    id,
    title: text || getMessages().toolScreens.common.noText,
    meta: [voiceName, formatDateTime(createdAt), length].filter(Boolean).join(' · '),
  };
}
