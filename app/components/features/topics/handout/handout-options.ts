/*
 * Turns the choices made in the handout sheet into the request for the server, and into a key that
 * tells whether two requests mean the same handout. The key is built from the finished input, so
 * choices that have no effect there don't change it. Defaults for paper and language and the
 * sorting of errors sit here too, free of React.
 */
import {
  type PrimaryLanguageCode,
  type TopicBand,
  type TopicContentLocale,
  VOCABULARY_TOPIC_CONTENT_LOCALES,
  VOCABULARY_TOPIC_LIMITS,
} from '@wendle/common';
import type { ContractInputs } from '@wendle/common/contract';
import { rpcErrorInfo } from '@/lib/rpc-error-info';

export type TopicHandoutVersion = 'bilingual' | 'student';
export type TopicHandoutPaper = 'a4' | 'letter';
export type TopicHandoutInput = ContractInputs['app']['mobile']['topicHandout']['render'];

/** What the learner chose in the sheet. */
export interface TopicHandoutOptions {
  version: TopicHandoutVersion;
  /** Counts while no words are chosen. */
  band: TopicBand | 'all';
  words: readonly string[];
  secondLanguage: TopicContentLocale | null;
  pictures: boolean;
  exercises: boolean;
  answerKey: boolean;
  paper: TopicHandoutPaper;
}

const LETTER_REGIONS = ['US', 'CA', 'MX', 'PH', 'CL', 'CO', 'VE', 'GT', 'PR'];

/**
 * The case of the region doesn't matter: "ca" gives letter. A missing region matches nothing and
 * gives a4.
 */
export const defaultTopicHandoutPaper = (region?: string | null): TopicHandoutPaper =>
  LETTER_REGIONS.includes(region?.toUpperCase() ?? '') ? 'letter' : 'a4';

/**
 * A learning language without topic content falls back to English.
 */
export const topicHandoutLanguage = (learningLanguage: PrimaryLanguageCode): TopicContentLocale =>
  VOCABULARY_TOPIC_CONTENT_LOCALES.find((locale) => locale === learningLanguage) ?? 'en';

export const topicHandoutSecondLanguages = (first: TopicContentLocale): TopicContentLocale[] =>
  VOCABULARY_TOPIC_CONTENT_LOCALES.filter((locale) => locale !== first);

export function topicHandoutInput(
  slug: string,
  language: TopicContentLocale,
  { version, band, words, secondLanguage, pictures, exercises, answerKey, paper }: TopicHandoutOptions,
): TopicHandoutInput {
  // Settles choices that exclude each other: chosen words set the band to "all", a second language
  // equal to the first is left out, and an answer key needs exercises. Words beyond the limit are
  // cut from the end.
  return {
    slug,
    language,
    ...(secondLanguage && secondLanguage !== language && { secondLanguage }),
    band: words.length > 0 ? 'all' : band,
    words: words.slice(0, VOCABULARY_TOPIC_LIMITS.maxHandoutWords),
    version,
    pictures,
    exercises,
    answerKey: exercises && answerKey,
    paper,
  };
}

/** The same for the same handout: the order in which words were chosen doesn't matter. */
export const topicHandoutKey = (input: TopicHandoutInput): string =>
  JSON.stringify([
    input.slug,
    input.language,
    input.secondLanguage ?? '',
    input.band,
    [...(input.words ?? [])].sort(),
    input.version,
    input.pictures,
    input.exercises,
    input.answerKey,
    input.paper,
  ]);

/**
 * The daily limit is known either by status 429 or by its message; everything else counts as
 * failed.
 */
export function topicHandoutError(failure: unknown): 'limit' | 'failed' {
  const isRefused =
    typeof failure === 'object' && failure !== null && 'status' in failure && failure.status === 429;
  return isRefused || rpcErrorInfo(failure).message === 'TOPIC_HANDOUT_DAILY_LIMIT' ? 'limit' : 'failed';
}
