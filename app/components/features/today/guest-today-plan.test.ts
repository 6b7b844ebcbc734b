/*
 * Checks the guest's day planning with fixed dates and small made-up lists. The cases cover how a
 * date turns into a pick, when a newcomer is given an easier level, which article counts as
 * gentle, and how read marks land on levels. The builders at the end are constants, which works
 * because test bodies run only after the whole module has been evaluated.
 */
import type { JlptLevel } from '@wendle/common';
import { expect, test } from 'vitest';
import type { ArticleSummary } from '@/lib/articles/article-summary';
import { EMPTY_GUEST_READING, type GuestReading } from '@/state/guest-reading';
import { dateSeed, guestGentlePick, guestPick, guestTodayPlan, withReadMarks } from './guest-today-plan';

/**
 * The two days are neighbours across a month's end, so finding yesterday has to cross from
 * February back into January.
 */
const FIRST_DAY = '2026-01-31';
const DAY_AFTER = '2026-02-01';

// With four articles the pool is min(3, 4) = 3, and the seed modulo 3 is the index: the three
// seeds leave 0, 1 and 2. The fourth article is thus never picked, but it stays in the rest.
test.each([
  ['2026-01-15', 2183670930, 'a'],
  ['2026-01-16', 2166893311, 'b'],
  ['2026-01-17', 2150115692, 'c'],
])('on %s the pick is another one of the first three', (date, seed, picked) => {
  expect(dateSeed(date)).toBe(seed);
  const { today, more } = guestPick(list('a', 'b', 'c', 'd'), date);
  expect(today?.id).toBe(picked);
  expect(more.map(({ id }) => id)).toEqual(['a', 'b', 'c', 'd'].filter((id) => id !== picked));
});

// Here the modulo is taken by 0 and gives NaN, so the lookup finds undefined, which becomes null.
// The gentle pick has no candidates and falls back to the same path.
test('an empty list has no pick', () => {
  const nothing = { today: null, more: [] };
  expect(guestPick([], FIRST_DAY)).toEqual(nothing);
  expect(guestGentlePick([], EMPTY_GUEST_READING, FIRST_DAY)).toEqual(nothing);
});

// Columns: case, chosen level, level opened yesterday, day it was finished, expected level and
// reason. Chosen N3 with N3 left open steps to N4. Finishing it today changes nothing, since only
// earlier dates count. From N5 the step is held at N5, and from N2 it reaches N3, which is not
// below a chosen N4, so no gentle level results.
test.each<[string, JlptLevel | null, JlptLevel, string | null, JlptLevel, string | null]>([
  ['no level', null, 'N3', null, 'N5', 'no_level'],
  ['left unfinished', 'N3', 'N3', null, 'N4', 'step_down'],
  ['finished yesterday', 'N3', 'N3', FIRST_DAY, 'N3', null],
  ['finished only today', 'N3', 'N3', DAY_AFTER, 'N4', 'step_down'],
  ['the easiest left unfinished', 'N3', 'N5', null, 'N5', 'step_down'],
  ['a step down that is still harder', 'N4', 'N2', null, 'N4', null],
])('a newcomer, %s', (_, chosen, opened, readOn, level, why) => {
  const state = reading(opened, readOn);
  const plan = guestTodayPlan({ chosen, state, today: DAY_AFTER });
  expect(plan).toMatchObject({ newcomer: true, articleFirst: true, level });
  expect(plan.gentle?.why ?? null).toBe(why);
  // Three days after the first one the guest is no newcomer, so the unfinished article no longer
  // matters and the chosen level or N5 applies.
  expect(guestTodayPlan({ chosen, state, today: '2026-02-03' })).toEqual({
    newcomer: false,
    articleFirst: false,
    gentle: null,
    level: chosen ?? 'N5',
  });
});

// Published at local midnight counts as today's and is left out, as is the one read the day
// before. Of the rest 300 words beat 900, and a count of 0 ranks as endless.
test('a gentle pick is short, unread and stays through the day', () => {
  const articles = [
    article('today', { wordCount: 10, publishedAt: new Date(`${DAY_AFTER}T00:00:00`).toISOString() }),
    article('read', { wordCount: 20 }),
    article('long', { wordCount: 900 }),
    article('short', { wordCount: 300 }),
    article('uncounted', { wordCount: 0 }),
  ];
  const state = reading('N5', null, { read: FIRST_DAY });
  const { today, more } = guestGentlePick(articles, state, DAY_AFTER);
  expect(today?.id).toBe('short');
  expect(more).toHaveLength(4);

  // Finished today is not finished before today, so the article stays a candidate and the pick
  // holds.
  const finishedToday = { ...state, read: { ...state.read, short: DAY_AFTER } };
  expect(guestGentlePick(articles, finishedToday, DAY_AFTER).today?.id).toBe('short');
});

// Candidates are rotated to start at the seed modulo 4, and a tie keeps the first: the seed
// 2183670930 leaves 2, so January 15 gives 'c'.
test('equally short articles take turns by the day', () => {
  const articles = list('a', 'b', 'c', 'd');
  const days = ['2026-01-15', '2026-01-16', '2026-01-17', '2026-01-18'];
  const picks = days.map((day) => guestGentlePick(articles, EMPTY_GUEST_READING, day).today?.id);
  expect(picks).toEqual(days.map((day) => articles[dateSeed(day) % 4]?.id));
});

// 'before' has a read date but no text, so it is marked whatever its level. 'fox' has a text at
// N3, so only its N3 forms are marked.
test('a text is marked as read where that one was, and where nobody knows which was', () => {
  const state = { ...EMPTY_GUEST_READING, read: { before: FIRST_DAY, fox: DAY_AFTER } };
  const texts = [{ articleId: 'fox', level: 'N3', date: DAY_AFTER } as const];
  const versions = (['N5', 'N3'] as const).map((jlptLevel) => ({
    id: `fox-${jlptLevel}`,
    jlptLevel,
    readCompleted: false,
  }));
  const articles = [
    article('before'),
    article('new'),
    article('fox', { versions }),
    article('fox', { jlptLevel: 'N3' }),
  ];
  const marked = withReadMarks(articles, state, texts);
  expect(marked.map(({ readCompleted }) => readCompleted)).toEqual([true, false, false, true]);
  expect(marked[2]?.versions.map(({ readCompleted }) => readCompleted)).toEqual([false, true]);
});

/**
 * The article 'opened' is always opened on the first day. A null readOn leaves it unfinished.
 */
const reading = (
  opened: JlptLevel,
  readOn: string | null,
  read: GuestReading['read'] = {},
): GuestReading => ({
  firstDay: FIRST_DAY,
  legacy: false,
  read: readOn ? { ...read, opened: readOn } : read,
  opened: [{ date: FIRST_DAY, articleId: 'opened', level: opened }],
});

const list = (...ids: string[]) => ids.map((id) => article(id));

/**
 * Facts are spread last so that they win over the defaults. The shared count of 100 words makes
 * listed articles tie in length.
 */
const article = (id: string, facts: Partial<ArticleSummary> = {}): ArticleSummary => ({
  id,
  title: id,
  titleTranslation: null,
  jlptLevel: 'N5',
  abilityBand: 'beginner',
  publishedAt: '2026-01-01T00:00:00.000Z',
  minutes: 2,
  wordCount: 100,
  readCompleted: false,
  readCount: 0,
  hasVideo: false,
  versions: [],
  coverImageUrl: null,
  ...facts,
});
