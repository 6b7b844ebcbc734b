/*
 * Checks the assembled trees against the real catalogues: that no text is broken, that trees are
 * cached and ordered, which source wins when several word the same leaf, and how coverage is
 * counted. The last table calls message functions at the values where their wording changes. Those
 * calls run while the table is being built, so one that throws stops the whole file from loading,
 * not a single case.
 */
import { expect, test } from 'vitest';
import { APP_LOCALES } from './app-locales';
import { MESSAGE_PACKS, MESSAGES, messagesFor, packCoverage } from './messages';
import { leafTexts } from './testing/leaf-texts';

test.each(APP_LOCALES)('every text of "%s" is whole', (locale) => {
  // A text is broken if it has nothing but white space, or if it shows traces of a value that was
  // never filled in, such as `[object` or the `=>` of a function's source. `null` must stand as a
  // whole word, so a longer word containing those letters passes.
  const broken = leafTexts(MESSAGES[locale]).filter(
    ([, text]) => !/\S/.test(text) || /undefined|\bnull\b|NaN|\[object|=>/.test(text),
  );
  expect(broken).toEqual([]);
});

test('a tree is built once, and the trees stand in the order of the locales', () => {
  // The getter on `MESSAGES` calls `messagesFor` at each read; the objects are the same only
  // because that function keeps what it built in a map.
  expect(MESSAGES.fr).toBe(MESSAGES.fr);
  // `Object.values` sees the getters only because they are defined as enumerable.
  expect(Object.values(MESSAGES)).toEqual(APP_LOCALES.map(messagesFor));
});

test('Android wording stands above a locale’s own, and its own above English', () => {
  expect(MESSAGE_PACKS.en.update?.action).toBe('Update in the App Store');
  // The pack's own text, read one line above, loses because `messagesFor` merges the overrides
  // last.
  expect(MESSAGES.en.update.action).toBe('Download the update');
  expect(MESSAGES.fr.update.action).toBe('Télécharger la mise à jour');
  expect(MESSAGES.fr.wideNav.review).toBe('Révision');
  expect(MESSAGES.en.settings.appLanguage.systemValue('Français')).toBe('Same as device (Français)');
});

test('coverage counts the leaves of a pack, those of a list one by one', () => {
  const english = packCoverage('en');
  // `total` is compared with itself here; what is tested is that `translated` equals it and
  // nothing is missing.
  expect(english).toEqual({ total: english.total, translated: english.total, missing: [] });
  const french = packCoverage('fr');
  expect(french.missing).not.toContain('wideNav.review');
  // The sum holds only while the French pack has no path that English lacks: such a path, say from
  // a longer list, would raise `translated` without shortening `missing`.
  expect(french.translated + french.missing.length).toBe(english.total);
});

// The rows sit on the edges: 0 is a real value and prints `0%` where null prints no figure,
// progress of 12 out of 10 is capped at 10, and 90 seconds round up to 2 minutes. Zero is plural
// in English but singular in French.
test.each([
  [MESSAGES.en.update.downloading(null), 'Downloading…'],
  [MESSAGES.en.update.downloading(0), 'Downloading… 0%'],
  [MESSAGES.en.articles.header.filterActive(1), 'Filter articles, 1 filter on'],
  [MESSAGES.en.articles.header.filterActive(0), 'Filter articles, 0 filters on'],
  [MESSAGES.en.blog.card.label('Sushi', '', 4), 'Sushi, 4 min read'],
  [MESSAGES.en.widePages.keys.hintLabel(0), 'Keyboard shortcuts: Return goes on, Space plays the word'],
  [
    MESSAGES.en.widePages.keys.hintLabel(4),
    'Keyboard shortcuts: 1 to 4 choose an answer, Return goes on, Space plays the word',
  ],
  [MESSAGES.en.wideNav.streakDays(0), '0-day streak'],
  [MESSAGES.en.wideNav.streakDays(1), '1-day streak'],
  [MESSAGES.fr.wideNav.streakDays(0), '0 jour de suite'],
  [MESSAGES.es.wideNav.streakDays(2), '2 días seguidos'],
  [MESSAGES.en.profile.streak.goalArticles(2, 1), '2 of 1 article'],
  [MESSAGES.en.profile.weekly.versusLastWeek(-3), '-3 vs last week'],
  [MESSAGES.en.achievements.progress(12, 10), '10 / 10'],
  [
    MESSAGES.en.today.levelEvent.downDetail(3, 'N4', 0.125),
    'Your last 3 N4 quizzes averaged 13%. Easier reading keeps it fun.',
  ],
  [MESSAGES.en.celebrate.duration(59), '<1 min'],
  [MESSAGES.en.celebrate.duration(90), '2 min'],
  [MESSAGES.en.widgets.weekday(-8), 'M'],
  [MESSAGES.en.widgets.weekday(Number.NaN), 'S'],
  [MESSAGES.en.toolScreens.common.quotaLine(null, 5), '– of 5 left today'],
  [MESSAGES.en.toolScreens.common.dateTime(new Date(2026, 0, 2, 0, 5).getTime(), 'en-US'), 'Jan 2, 00:05'],
  [MESSAGES.en.sentenceBuilder.paragraphOnly(0), 'More than 0 words always make a short paragraph.'],
  [MESSAGES.es.sentenceBuilder.paragraphOnly(0), 'Más de 0 palabra siempre generan un párrafo corto.'],
])('"%s" chooses its form by the values', (text, expected) => {
  expect(text).toBe(expected);
});
