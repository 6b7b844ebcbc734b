/*
 * Checks the schemas that take in a learner's work: reading time, bookmarks, reviews, reading
 * summaries, the day's plan and the level test. Valid sample requests are set up first, and the
 * rows spread them with one or more fields changed, so a refusal can be traced to those fields.
 * `outcome` turns each parse into data or a `Refused`, which is compared with the expected value.
 */
import { expect, test } from 'vitest';
import { outcome, Refused } from '../testing/outcome';
import { listVocabularyBookmarksSchema, toggleVocabularyBookmarkSchema } from './bookmark';
import { recordReadingSchema } from './learning';
import { jlptLevelResultSchema, jlptTestSubmitBatchSchema, jlptTestSubmitResponseSchema } from './level-test';
import { readingSummaryInputSchema } from './reading-summary';
import { submitVocabularyReviewSchema, vocabularyReviewSettingsSchema } from './review';
import { todayNextArticlesInputSchema, todayTrackInputSchema } from './today';

const standard = expect.any(String);
/**
 * 30 February has the right shape and is accepted, which shows that the schema doesn't consult the
 * calendar.
 */
const reading = { articleId: 'a', articleVersionId: 'b', seconds: 10, localDate: '2026-02-30' };
/**
 * Unknown details are empty texts, not missing keys: the row that leaves them out is refused for
 * each one.
 */
const word = { text: '猫', reading: '', definitionEn: '', contextDefinitionEn: '' };
/**
 * `activeSeconds` sits on its upper limit; a row below adds one second and is refused.
 */
const summary = {
  articleId: 'a',
  articleVersionId: 'b',
  localDate: '2026-03-02',
  activeSeconds: 14_400,
  progressRatio: 0.5,
  reachedEnd: false,
  lookupCount: 0,
  distinctLookups: 0,
};
/**
 * `viewed` and `opened` are two kinds of event, each with a surface of its own. Replacing only the
 * event's name in `viewed` with `level_changed` is refused.
 */
const viewed = { event: 'plan_viewed', localDate: '2026-03-02', surface: 'today_tab' };
const opened = { event: 'notification_opened', localDate: '2026-03-02', surface: 'notification' };
/**
 * The two lists that default to empty are left out here, so the row that accepts this batch also
 * proves that they are filled in.
 */
const batch = { round: 1, probeLevel: 'N4', responses: [{ vocabularyId: 'a', known: true }] };

// Numbers are not converted from text: a batch size of `'20'` fails though 30 passes. 25 fails
// too, so lying between accepted sizes is not enough. For the bookmark list, page `'x'` turns into
// 1 while a limit of 51 is refused. A level result with a total of 0 is refused, and a completed
// test must name its ability band.
test.each([
  [recordReadingSchema, reading, reading],
  [
    recordReadingSchema,
    { ...reading, seconds: 16, localDate: '2026-3-2' },
    new Refused({ seconds: [standard], localDate: ['Invalid local date'] }),
  ],
  [recordReadingSchema, { ...reading, seconds: 1.5 }, new Refused({ seconds: [standard] })],
  [toggleVocabularyBookmarkSchema, { ...word, audioUrl: null }, { ...word, audioUrl: null }],
  [
    toggleVocabularyBookmarkSchema,
    { text: '猫', audioUrl: '' },
    new Refused({
      reading: [standard],
      definitionEn: [standard],
      contextDefinitionEn: [standard],
      audioUrl: [standard],
    }),
  ],
  [listVocabularyBookmarksSchema, { page: 'x' }, { page: 1, limit: 20 }],
  [listVocabularyBookmarksSchema, { limit: 51 }, new Refused({ limit: [standard] })],
  [vocabularyReviewSettingsSchema, { batchSize: 30 }, { batchSize: 30 }],
  [vocabularyReviewSettingsSchema, { batchSize: 25 }, new Refused({ batchSize: [standard] })],
  [vocabularyReviewSettingsSchema, { batchSize: '20' }, new Refused({ batchSize: [standard] })],
  [vocabularyReviewSettingsSchema, { mode: 'order' }, new Refused({ batchSize: [standard] })],
  [
    submitVocabularyReviewSchema,
    { sessionId: 'a', questionId: 'b', action: 'skip', mistakes: 101 },
    new Refused({ action: [standard], mistakes: [standard] }),
  ],
  [readingSummaryInputSchema, { ...summary, articleId: ' a ' }, summary],
  [
    readingSummaryInputSchema,
    { ...summary, articleId: '  ', activeSeconds: 14_401, progressRatio: 1.01 },
    new Refused({ articleId: [standard], activeSeconds: [standard], progressRatio: [standard] }),
  ],
  [todayNextArticlesInputSchema, { localDate: '2026-02-30' }, { localDate: '2026-02-30', limit: 10 }],
  [
    todayNextArticlesInputSchema,
    { localDate: '2026-02-03T00:00', timeZone: '  ', cursor: '', limit: 21 },
    new Refused({
      localDate: ['Invalid local date'],
      timeZone: [standard],
      cursor: [standard],
      limit: [standard],
    }),
  ],
  [todayTrackInputSchema, { ...viewed, taskTypes: [] }, { ...viewed, taskTypes: [] }],
  [
    todayTrackInputSchema,
    { ...viewed, taskTypes: Array(6).fill('set_level') },
    new Refused({ taskTypes: [standard] }),
  ],
  [todayTrackInputSchema, { ...opened, kind: 'daily_reminder' }, { ...opened, kind: 'daily_reminder' }],
  [todayTrackInputSchema, { ...opened, kind: 'Daily2' }, new Refused({ kind: [standard] })],
  [todayTrackInputSchema, { ...viewed, event: 'level_changed' }, new Refused({ event: [standard] })],
  [jlptTestSubmitBatchSchema, batch, { ...batch, excludeVocabularyIds: [], levelResults: [] }],
  [
    jlptTestSubmitBatchSchema,
    { ...batch, round: 4, responses: [], excludeVocabularyIds: Array(501).fill('a') },
    new Refused({ round: [standard], responses: [standard], excludeVocabularyIds: [standard] }),
  ],
  [jlptLevelResultSchema, { probeLevel: 'N5', known: 0, total: 0 }, new Refused({ total: [standard] })],
  [
    jlptTestSubmitResponseSchema,
    { status: 'completed', assessedLevel: 'N3', estimatedVocabulary: 2000 },
    new Refused({ abilityBand: [standard] }),
  ],
])("a report of the learner's work is read: %#", (schema, input, expected) => {
  // One assertion serves both kinds of row, because `outcome` hands back a refusal as a value to
  // compare.
  expect(outcome(schema, input)).toEqual(expected);
});
