import type { ReviewQuestion } from '@wendle/common/contract';
import { type SpeechRequest, speechRequestForText } from '@wendle/common/speech-client';
import { type AppReviewMode, isOrderQuestion } from '../review-modes';

/** What a question lets be heard. */
export interface ReviewClip {
  id: string;
  request: SpeechRequest;
  audioUrl: string | null;
}

/** So many questions ahead, the words are at hand. */
const WORDS_AHEAD = 2;

export const wordClip = ({ id, wordText, reading, audioUrl }: ReviewQuestion): ReviewClip => ({
  id: `review-word-${id}`,
  request: speechRequestForText(wordText, reading),
  audioUrl,
});

export function exampleClip(
  questionId: string,
  { id, textJa, audioRevision }: NonNullable<ReviewQuestion['example']>,
): ReviewClip {
  const request: SpeechRequest = id
    ? { kind: 'example', exampleId: id, ...(audioRevision != null && { audioRevision }) }
    : { kind: 'text', text: textJa };
  return { id: `review-sentence-${questionId}`, request, audioUrl: null };
}

export const upcomingQuestions = (
  questions: readonly ReviewQuestion[] | undefined,
  current: ReviewQuestion,
  count = WORDS_AHEAD,
): ReviewQuestion[] =>
  (questions ?? [])
    .filter(({ id, position }) => id !== current.id && position > current.position)
    .sort((one, other) => one.position - other.position)
    .slice(0, count);

/** The current question's clips first, then those of the questions to come. */
export function clipsToWarm(
  mode: AppReviewMode,
  current: ReviewQuestion,
  upcoming: readonly ReviewQuestion[],
): ReviewClip[] {
  const sentenceOf = (question: ReviewQuestion | undefined) =>
    question?.example && isOrderQuestion(mode, question) ? [exampleClip(question.id, question.example)] : [];
  return [
    wordClip(current),
    ...sentenceOf(current),
    ...upcoming.slice(0, WORDS_AHEAD).map(wordClip),
    ...sentenceOf(upcoming[0]),
  ];
}
