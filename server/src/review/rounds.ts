import { ORPCError } from '@orpc/server';
import { firstTryAccuracyPercent } from '@wendle/common';
import type {
  ReviewOutcome,
  ReviewQuestion,
  ReviewResolution,
  ReviewRoundResult,
  ReviewStep,
} from '@wendle/common/contract';
import type { Selectable } from 'kysely';
import type { Database } from '../database/open-database';
import type { ReviewQuestionTable } from '../database/tables';
import type { LearnerClock } from '../learning/learner-clock';
import { noteAnswer } from '../words/learner-words';
import { judgeAnswer, type SubmittedAnswer } from './judge-answer';

const ROUND_LIFE_MS = 24 * 60 * 60 * 1000;

type StoredQuestion = Selectable<ReviewQuestionTable>;

export async function readQuestions(
  database: Database,
  userId: string,
  sessionId: string,
): Promise<ReviewQuestion[]> {
  const { questions } = await readRound(database, userId, sessionId);
  return questions.map(({ question }) => JSON.parse(question));
}

/** A question that is resolved keeps its outcome, so that an answer may come again, late or in any order. */
export function submitAnswer(
  database: Database,
  userId: string,
  answer: SubmittedAnswer,
  clock: LearnerClock,
): Promise<ReviewResolution> {
  return database.transaction().execute(async (transaction) => {
    const { kind, questions } = await readRound(transaction, userId, answer.sessionId);
    const stored = questions.find(({ id }) => id === answer.questionId);
    const question: ReviewQuestion | undefined = stored && JSON.parse(stored.question);
    const { action, selectedOptionId = '' } = answer;
    const hasOption = question?.options.some(({ id }) => id === selectedOptionId);
    // The app takes other refusals to mean that the round is over.
    if (!stored || !question || (action === 'answer' && !hasOption))
      throw new ORPCError('UNPROCESSABLE_CONTENT');

    const { correctOptionId } = stored;
    const wrongOptionIds = new Set<string>(JSON.parse(stored.wrongOptionIds));
    if (action === 'answer' && selectedOptionId !== correctOptionId) wrongOptionIds.add(selectedOptionId);
    const outcome =
      stored.outcome ?? judgeAnswer(answer, correctOptionId, [...wrongOptionIds], question.reading);
    if (!stored.outcome) {
      await transaction
        .updateTable('reviewQuestion')
        .set({ outcome, wrongOptionIds: JSON.stringify([...wrongOptionIds]) })
        .where('id', '=', stored.id)
        .execute();
      if (outcome) await noteAnswer(transaction, userId, JSON.parse(stored.word), { kind, outcome }, clock);
      if (outcome && questions.every((other) => other.id === stored.id || other.outcome !== null)) {
        await transaction
          .updateTable('reviewRound')
          .set({ finishedAt: clock.now })
          .where('id', '=', answer.sessionId)
          .execute();
      }
    }
    if (!outcome) return { status: 'wrong', disabledOptionIds: [...wrongOptionIds] };
    const { definition } = question;
    return { status: 'resolved', outcome, correctOptionId, correctDefinition: definition };
  });
}

/** The first open question, or what became of the round. */
export async function readNextStep(
  database: Database,
  userId: string,
  sessionId: string,
): Promise<ReviewStep> {
  const { questions } = await readRound(database, userId, sessionId);
  const open = questions.find(({ outcome }) => outcome === null);
  return open
    ? { status: 'question', total: questions.length, question: JSON.parse(open.question) }
    : { status: 'completed', result: sumUp(questions) };
}

/** Of a round that was finished, only its questions go: that it was counts for ever. */
export async function dropOldRounds(database: Database, userId: string): Promise<void> {
  const oldRounds = database
    .selectFrom('reviewRound')
    .select('id')
    .where('userId', '=', userId)
    .where('startedAt', '<=', endOfLife());
  await database.deleteFrom('reviewQuestion').where('roundId', 'in', oldRounds).execute();
  await database
    .deleteFrom('reviewRound')
    .where('id', 'in', oldRounds)
    .where('finishedAt', 'is', null)
    .execute();
}

/** A round that is another learner's, or too old, is gone like one that never was. */
async function readRound(database: Database, userId: string, sessionId: string) {
  const round = await database
    .selectFrom('reviewRound')
    .select('kind')
    .where('id', '=', sessionId)
    .where('userId', '=', userId)
    .where('startedAt', '>', endOfLife())
    .executeTakeFirst();
  if (!round) throw new ORPCError('NOT_FOUND');
  const questions = await database
    .selectFrom('reviewQuestion')
    .selectAll()
    .where('roundId', '=', sessionId)
    .orderBy('position')
    .execute();
  return { kind: round.kind, questions };
}

const endOfLife = (): string => new Date(Date.now() - ROUND_LIFE_MS).toISOString();

function sumUp(questions: readonly StoredQuestion[]): ReviewRoundResult {
  const count = (...outcomes: ReviewOutcome[]) =>
    questions.filter(({ outcome }) => outcome && outcomes.includes(outcome)).length;
  const counts = {
    total: questions.length,
    firstTryCorrect: count('correct'),
    retryCorrect: count('correct_after_retry'),
    forgot: count('forgot', 'revealed_after_two_mistakes'),
    mastered: count('mastered'),
  };
  return { ...counts, accuracy: firstTryAccuracyPercent(counts) };
}
