import { randomUUID } from 'node:crypto';
import type {
  PrimaryLanguageCode,
  VocabularyReviewMode,
  VocabularySessionCount,
  VocabularySessionKind,
  VocabularySource,
} from '@wendle/common';
import type { ReviewStart } from '@wendle/common/contract';
import type { LearnerClock } from '../learning/learner-clock';
import type { Services } from '../services';
import { collectWords, isDueIn, isNew } from '../words/collections';
import { readWords, type WordToSave } from '../words/learner-words';
import { toStudyWord } from '../words/study-word';
import { byUrgency, type Word } from '../words/word';
import type { ListedWord } from '../words/word-lists';
import { countReviews } from './count-reviews';
import { type MadeQuestion, makeQuestion } from './make-question';
import { dropOldRounds } from './rounds';

export interface RoundOrder {
  kind: VocabularySessionKind;
  source: VocabularySource;
  count: VocabularySessionCount;
  mode: VocabularyReviewMode;
  language: PrimaryLanguageCode;
}

export async function startRound(
  services: Services,
  userId: string,
  order: RoundOrder,
  clock: LearnerClock,
): Promise<ReviewStart> {
  const words = await readWords(services, userId);
  const questions: (MadeQuestion & { word: WordToSave })[] = [];
  for (const listed of await pickWords(services, words, order, clock)) {
    if (questions.length === order.count) break;
    const word = await toStudyWord(services, listed, order.language);
    if (!word?.meaning) continue;
    questions.push({
      ...makeQuestion(services, word, questions.length + 1, order.language),
      word: { ...listed, reading: word.reading, vocabularyId: word.entry?.id },
    });
  }
  const [first] = questions;
  if (!first) return { status: 'empty', ...countReviews(words, clock) };

  const sessionId = randomUUID();
  await services.database.transaction().execute(async (transaction) => {
    await dropOldRounds(transaction, userId);
    await transaction
      .insertInto('reviewRound')
      .values({ id: sessionId, userId, kind: order.kind, startedAt: clock.now, finishedAt: null })
      .execute();
    await transaction
      .insertInto('reviewQuestion')
      .values(
        questions.map(({ question, correctOptionId, word }) => ({
          id: question.id,
          roundId: sessionId,
          position: question.position,
          word: JSON.stringify(word),
          question: JSON.stringify(question),
          correctOptionId,
          outcome: null,
        })),
      )
      .execute();
  });
  return {
    status: 'started',
    sessionId,
    total: questions.length,
    mode: order.mode,
    question: first.question,
  };
}

/** New words in the order of their list; known ones that are due, the most urgent first. */
async function pickWords(
  services: Services,
  words: readonly Word[],
  { kind, source, language }: RoundOrder,
  clock: LearnerClock,
): Promise<ListedWord[]> {
  const collected = await collectWords(services, words, source, language);
  if (kind === 'learn') return collected.filter(isNew).map(({ listed }) => listed);
  return collected
    .filter((word) => isDueIn(word, clock))
    .flatMap(({ listed, own }) => (own ? { listed, own } : []))
    .sort((a, b) => byUrgency(a.own, b.own))
    .map(({ listed }) => listed);
}
