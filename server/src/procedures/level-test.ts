import { randomUUID } from 'node:crypto';
import {
  buildLevelResultsFromResponses,
  decideNextAnchorLevel,
  estimateAssessedLevel,
  estimateKnownVocabulary,
  findProficiencyCeiling,
  getAbilityBandForJlpt,
  getStartAnchorLevel,
  JLPT_LEVELS,
  JLPT_TEST_MAX_ROUNDS,
  type JlptLevel,
  mergeLevelResults,
  type NextAnchorInput,
} from '@wendle/common';
import type { Entry } from '../dictionary/entry';
import { keepAchievements } from '../learning/achievements';
import { drawBatch } from '../level-test/draw-batch';
import { forUsers } from './implement';

export const jlptTest = {
  status: forUsers.app.jlptTest.status.handler(() => ({})),

  start: forUsers.app.jlptTest.start.handler(async ({ context: { database, dictionary, caller } }) => {
    const { articleReadingLevel, assessedJlptLevel } = await database
      .selectFrom('user')
      .select(['articleReadingLevel', 'assessedJlptLevel'])
      .where('id', '=', caller.id)
      .executeTakeFirstOrThrow();
    const level = articleReadingLevel ?? assessedJlptLevel;
    const anchor = getStartAnchorLevel(level);
    const mode = level ? 'initial-retest' : 'initial-new';
    return toBatch(1, anchor, drawBatch(dictionary, { anchor, mode, shown: new Set(), seed: randomUUID() }));
  }),

  /** Keeps nothing between the batches, so that one sent again has the same answer. */
  submitBatch: forUsers.app.jlptTest.submitBatch.handler(async ({ input, context }) => {
    const { database, dictionary, caller } = context;
    const { round, probeLevel: currentAnchor } = input;
    const shown = new Set(input.excludeVocabularyIds);
    const answers = input.responses.flatMap(({ vocabularyId, known }) => {
      const level = shown.has(vocabularyId) ? null : dictionary.findById(vocabularyId)?.level;
      shown.add(vocabularyId);
      return level ? [{ probeLevel: level, known }] : [];
    });
    const roundResults = buildLevelResultsFromResponses(answers);
    const levelResults = mergeLevelResults(input.levelResults, roundResults);

    if (round < JLPT_TEST_MAX_ROUNDS) {
      const anchor = chooseAnchor({
        roundResults,
        cumulativeResults: levelResults,
        currentAnchor,
        round,
      });
      const seed = [...shown].join(' ');
      const words = drawBatch(dictionary, { anchor, mode: 'adaptive', shown, seed });
      return { status: 'continue' as const, batch: toBatch(round + 1, anchor, words), levelResults };
    }

    await keepAchievements(context, caller.id);
    const assessedLevel = estimateAssessedLevel(levelResults);
    const now = new Date().toISOString();
    await database
      .updateTable('user')
      .set({ assessedJlptLevel: assessedLevel, assessedAt: now, updatedAt: now })
      .where('id', '=', caller.id)
      .execute();
    return {
      status: 'completed' as const,
      assessedLevel,
      abilityBand: getAbilityBandForJlpt(assessedLevel),
      estimatedVocabulary: estimateKnownVocabulary(levelResults, assessedLevel),
    };
  }),
};

/** A test that begins too high for its learner would never learn anything: it comes down by half the way. */
function chooseAnchor(input: NextAnchorInput): JlptLevel {
  const anchor = decideNextAnchorLevel(input);
  const isLost = anchor === input.currentAnchor && findProficiencyCeiling(input.cumulativeResults) < 0;
  return (isLost && JLPT_LEVELS[Math.floor(JLPT_LEVELS.indexOf(anchor) / 2)]) || anchor;
}

function toBatch(round: number, probeLevel: JlptLevel, words: readonly Entry[]) {
  return {
    round,
    totalRounds: JLPT_TEST_MAX_ROUNDS,
    probeLevel,
    words: words.map(({ id, written, readings: [{ reading }], type }) => ({
      vocabularyId: id,
      written,
      reading,
      entryType: type,
      audioUrl: null,
    })),
  } as const;
}
