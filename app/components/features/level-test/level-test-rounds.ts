/*
 * Turns the server's answers into the state of a running test and that state into the next
 * submission, without changing what it is given.
 */
import type { ContractAnswers, ContractInputs } from '@wendle/common/contract';

export type JlptTestBatch = ContractAnswers['app']['jlptTest']['start'];

type Submission = ContractInputs['app']['jlptTest']['submitBatch'];
/**
 * Narrowed to the answer that carries another batch; a completed test has no next round.
 */
type Continued = Extract<ContractAnswers['app']['jlptTest']['submitBatch'], { status: 'continue' }>;

/** A round on the screen, with what the server wants back of the earlier ones. */
export type LevelTestRound = Required<Pick<Submission, 'excludeVocabularyIds' | 'levelResults'>> & {
  batch: JlptTestBatch;
};

/** The words marked as known, by their id. */
export type WordChoices = Readonly<Record<string, boolean>>;

export const firstRound = (batch: JlptTestBatch): LevelTestRound => ({
  batch,
  excludeVocabularyIds: [],
  levelResults: [],
});

/**
 * Each word shown is answered for: one without a choice goes out as not known.
 */
export const toSubmission = (
  { batch: { round, probeLevel, words }, ...carried }: LevelTestRound,
  choices: WordChoices,
): Submission => ({
  round,
  probeLevel,
  ...carried,
  responses: words.map(({ vocabularyId }) => ({ vocabularyId, known: choices[vocabularyId] ?? false })),
});

/**
 * Excluded ids pile up, so 犬 and 猫 followed by 山 make three, while the level results are replaced
 * by the latest answer's.
 */
export const nextRound = (
  { batch: { words }, excludeVocabularyIds }: LevelTestRound,
  { batch, levelResults }: Continued,
): LevelTestRound => ({
  batch,
  excludeVocabularyIds: [...excludeVocabularyIds, ...words.map(({ vocabularyId }) => vocabularyId)],
  levelResults,
});
