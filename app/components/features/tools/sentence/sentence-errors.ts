import { SENTENCE_BUILDER_ERROR_CODES, type SentenceBuilderErrorCode } from '@wendle/common';
import { getMessages, type Messages } from '@/i18n';
import { generationErrorMessage } from '@/lib/generation-job';
import { rpcErrorInfo } from '@/lib/rpc-error-info';

type ErrorName = Exclude<keyof Messages['sentenceBuilder']['errors'], 'wordsNotFound'>;

const ERROR_NAMES: Readonly<Record<SentenceBuilderErrorCode, ErrorName>> = {
  SENTENCE_WORD_NOT_FOUND: 'wordNotFound',
  SENTENCE_TOO_MANY_WORDS: 'tooManyWords',
  SENTENCE_UNSUITABLE_COMBINATION: 'unsuitableCombination',
  SENTENCE_UNSUITABLE: 'unsuitable',
  SENTENCE_GENERATION_FAILED: 'failed',
  SENTENCE_TIMED_OUT: 'failed',
};

/** Why a text wasn't built, where the code tells. */
export function sentenceErrorText(code: string | null | undefined): string | undefined {
  const known = SENTENCE_BUILDER_ERROR_CODES.find((candidate) => candidate === code);
  return known && getMessages().sentenceBuilder.errors[ERROR_NAMES[known]];
}

/** Why a request was refused; unknown words are named. */
export function sentenceRequestError(error: unknown): string {
  const { message } = rpcErrorInfo(error);
  const missing = message === 'SENTENCE_WORD_NOT_FOUND' ? missingWords(error) : [];
  if (missing.length > 0) return getMessages().sentenceBuilder.errors.wordsNotFound(missing.join('、'));
  return sentenceErrorText(message) ?? generationErrorMessage(error);
}

function missingWords(error: unknown): string[] {
  const { data }: { data?: unknown } = typeof error === 'object' && error !== null ? error : {};
  const { words }: { words?: unknown } = typeof data === 'object' && data !== null ? data : {};
  return Array.isArray(words) ? words.filter((word) => typeof word === 'string' && word !== '') : [];
}
