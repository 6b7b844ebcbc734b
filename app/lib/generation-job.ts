import { getMessages, type Messages } from '@/i18n';
import { rpcErrorInfo } from './rpc-error-info';

type ErrorKey = keyof Messages['toolScreens']['errors'];

/** What a tool says about a refused request, by the code word that stands as the refusal's message. */
export const GENERATION_ERROR_KEYS: Readonly<Record<string, ErrorKey>> = {
  VOICE_UNAVAILABLE: 'voiceUnavailable',
  TEXT_LIMIT: 'textLimit',
  AUDIO_GENERATOR_RATE_LIMITED: 'rateLimited',
  DAILY_QUOTA_EXHAUSTED: 'dailyQuota',
  GENERATION_ACTIVE: 'generationActive',
  GENERATION_DISABLED: 'generationDisabled',
  REQUEST_CONFLICT: 'requestConflict',
  AUDIO_TIMELINE_REQUIRED: 'timelineRequired',
};

const KEYS_BY_ERROR_CODE: Readonly<Record<string, ErrorKey>> = {
  TOO_MANY_REQUESTS: 'rateLimited',
  SERVICE_UNAVAILABLE: 'generationDisabled',
  UNAUTHORIZED: 'signedOut',
  BAD_REQUEST: 'badRequest',
};

export function generationErrorMessage(error: unknown): string {
  const { code, message } = rpcErrorInfo(error);
  const key = keyIn(GENERATION_ERROR_KEYS, message) ?? keyIn(KEYS_BY_ERROR_CODE, code) ?? 'generic';
  return getMessages().toolScreens.errors[key];
}

/** Any other status means that the job is still at work. */
export const isFinishedStatus = (status: string): boolean => status === 'succeeded' || status === 'failed';

const keyIn = (keys: Readonly<Record<string, ErrorKey>>, name: string): ErrorKey | undefined =>
  Object.hasOwn(keys, name) ? keys[name] : undefined;
