/*
 * Checks the texts of tasks and level suggestions, and the rules for where a task leads, which
 * tasks are shown and how far the goal is reached. The functions are plain, so the tests call them
 * directly with the real messages and render nothing.
 */
import type { LevelSuggestion, TodayTask } from '@wendle/common/contract';
import { expect, test } from 'vitest';
import { getMessages } from '@/i18n';
import { item, todayArticle } from './testing/plan';
import { levelSuggestionCopy, taskCopy } from './today-copy';
import { goalRatio, taskDestination, visibleTodayTasks } from './today-tasks';

/**
 * No language is passed, and the sentences expected below are the English ones.
 */
const { today, levelGrowth } = getMessages();
const setLevel: TodayTask = { id: 'l', type: 'set_level', status: 'open', estimatedMinutes: 3, params: {} };
/**
 * Done, so the card tells of the one word reviewed and leaves out the count of 20 and the backlog.
 */
const reviews: TodayTask = {
  id: 'r',
  type: 'review_due',
  status: 'done',
  estimatedMinutes: 2,
  target: { kind: 'review', count: 20 },
  params: { count: 20, backlog: 1, reviewedToday: 1 },
};
/**
 * Has no dueCount, which counts as zero and brings the invitation to learn; the row with a
 * dueCount of 4 loses it.
 */
const newWords: TodayTask = {
  id: 'w',
  type: 'learn_new_words',
  status: 'open',
  estimatedMinutes: 4,
  target: { kind: 'learn', count: 10, source: { type: 'jlpt', level: 'N3' } },
  params: { level: 'N3', count: 10 },
};
/**
 * Both titles are the same here, so the title may be spoken just once.
 */
const unfinished: TodayTask = {
  id: 'c',
  type: 'continue_reading',
  status: 'open',
  estimatedMinutes: 2,
  target: item('fox', { titlePrimary: 'きつね' }),
  params: { remaining: ['audio', 'quiz'] },
};

// An open task ends with its minutes, a done one with the word for it. Parts that a task lacks
// must not leave a stray comma.
test.each([
  [setLevel, 'Get started, Set your level, A 3-minute test, or pick a level yourself, 3 min'],
  [reviews, "Review, Reviewed 1 word, Today's reviews are cleared, done"],
  [newWords, 'New words, Learn 10 new N3 words, No reviews due today: a good time for new words, 4 min'],
  [{ ...newWords, params: { ...newWords.params, dueCount: 4 } }, 'New words, Learn 10 new N3 words, 4 min'],
  [unfinished, 'Continue reading, きつね, Still to do: listen · quiz, 2 min'],
  [
    todayArticle({ reasonCode: 'level_up', params: { level: 'N4', fromLevel: 'N5' } }),
    "Today's article, きつね, The Fox, A step up from N5: you're ready for N4, 2 min",
  ],
])('a screen reader tells a task in one sentence', (task, spoken) => {
  expect(taskCopy(task, today)?.accessibilityLabel).toBe(spoken);
});

// Zero is falsy, so a check for truth would pick the text without a quiz.
test('a quiz without a right answer still counts as a quiz', () => {
  const suggestion: LevelSuggestion = {
    kind: 'suggest_up',
    to: 'N4',
    dismissKey: 'k',
    basis: { quizCount: 1, averageAccuracy: 0, articlesRead: 1, challenge: { accuracy: 0 } },
  };
  expect(levelSuggestionCopy(suggestion, levelGrowth)?.detail).toContain('scored 0%');
});

test('word tasks open the review screen with their words', () => {
  // The count becomes a string, as it travels in the params of a route.
  expect(taskDestination(newWords)).toEqual({
    kind: 'review',
    params: { kind: 'learn', level: 'N3', count: '10' },
  });
  expect(taskDestination(reviews)).toEqual({
    kind: 'review',
    params: { kind: 'review', source: 'all', count: '20' },
  });
});

test('an inferred level that waits for its confirmation replaces the task of setting one', () => {
  // Just the inferred level hides the task; another kind of suggestion, as in the next line,
  // leaves both in place.
  expect(visibleTodayTasks([setLevel, newWords], { kind: 'confirm_inferred' })).toEqual([newWords]);
  expect(visibleTodayTasks([setLevel, newWords], { kind: 'suggest_up' })).toHaveLength(2);
});

// Two of three gives two thirds, five of three is capped at 1, and a goal that is met gives 1 even
// with no article done.
test.each([
  [3, 2, false, 2 / 3],
  [3, 5, false, 1],
  [3, 0, true, 1],
])('a goal of %i with %i done, met: %s', (articles, articlesCompleted, met, ratio) => {
  expect(goalRatio({ articles, clearReviews: true }, { met, articlesCompleted })).toBe(ratio);
});
