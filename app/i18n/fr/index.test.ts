/*
 * Checks the assembled French texts by calling them with chosen values and comparing whole
 * sentences. The first table covers the singular, the second the order of values and which of them
 * the noun follows, and the last test covers punctuation next to a shortened date. Everything is
 * reached through `fr`, so the paths also prove that each branch is joined in under the expected
 * key.
 */
import { expect, test } from 'vitest';
import { fr } from '.';

// The texts are built while this table is read, before any test runs, so an entry that throws
// stops the whole file and not one row. Zero and 2 stand beside 1 to show both sides of the limit,
// and rows such as '1 204' and '—' cover counts that arrive as text.
test.each([
  [fr.profile.streak.label(0), '0 jour de suite'],
  [fr.profile.streak.label(2), '2 jours de suite'],
  [fr.today.header.streak(0), 'Pas encore de série'],
  [fr.today.header.streak(1), '1 jour de suite'],
  [fr.profile.shortcuts.historyDetail(1), '1 article lu'],
  [fr.widgets.streak.label(1), '1 jour de suite'],
  [fr.widgets.plan.newDayHeadline(0), 'Nouveau jour'],
  [fr.sentenceBuilder.paragraphOnly(1), 'Plus de 1 mot donnent toujours un court paragraphe.'],
  [fr.strokesScreen.practice.success(1), 'Bravo ! Le trait est bien tracé'],
  [fr.strokesScreen.practice.success(2), "Bravo ! Les 2 traits sont dans l'ordre"],
  [fr.blog.post.views('1'), '1 lecture'],
  [fr.blog.post.views('1 204'), '1 204 lectures'],
  [fr.articles.header.filterActive(1), 'Filtrer les articles, 1 filtre actif'],
  [fr.articles.header.streak('1'), "Série de 1 jour, ouvrir l'historique"],
  [fr.articles.header.read(1), "1 article lu, ouvrir l'historique"],
  [fr.articles.header.read('—'), "— articles lus, ouvrir l'historique"],
  [fr.topicStudy.save.saved(1), '1 mot enregistré dans Mes mots'],
  [fr.levelTest.known(1), 'Touchez les mots connus · 1 sélectionné'],
])('"%s" is singular up to 1', (text, expected) => {
  // An exact match, so a changed space, apostrophe or accent in a text fails its row.
  expect(text).toBe(expected);
});

// The rows use two different numbers where a swap or a noun tied to the wrong one would show: 2
// and 1 must give "2 sur 1 article", with the noun following the goal. Others cover a capped count
// (5 of 3 reads "3/3"), a null limit shown as a dash, and a share of 0.285 shown as 28 %.
test.each([
  [fr.profile.streak.goalArticles(2, 1), '2 sur 1 article'],
  [fr.today.header.articles(0, 2), '0 sur 2 articles'],
  [fr.widgets.streak.goal(5, 3), "3/3 articles aujourd'hui"],
  [fr.quiz.progress(2, 5, 1), '2 sur 5 répondues · 1 juste'],
  [fr.quiz.allDone(1, 5), 'Terminé · 1 sur 5 justes'],
  [fr.readerScreen.keyWords.summary(2, 0), '2 mots · 0 enregistré'],
  [fr.readerScreen.keyWords.summary(1, 2), '1 mot · 2 enregistrés'],
  [
    fr.review.intro.summary(1, 10),
    "1 mot enregistré · 10 dans cette série, les plus faciles à oublier d'abord",
  ],
  [fr.toolScreens.furigana.stats(1, 2), '1 caractère · 2 kanji'],
  [fr.toolScreens.common.quotaLine(1, null), "1 sur – restants aujourd'hui"],
  [fr.dailyGoal.value(1, true), '1 article + révisions'],
  [fr.widePages.vocab.progress(1, 3, 2), '1 / 3 appris · 2 maîtrisés'],
  [
    fr.today.levelEvent.upDetail(3, 'N5', 0.285, 2),
    'Vos 3 derniers quiz N5 atteignent 28 % en moyenne sur 2 articles.',
  ],
  [
    fr.today.tasks.todayArticle.reason.level_down('N3', 'N4'),
    'Une lecture N4 plus douce après quelques quiz N3 exigeants',
  ],
])('"%s" puts each value in its place and follows the right one', (text, expected) => {
  expect(text).toBe(expected);
});

// A shortened month such as "janv." already ends in a full stop, so a sentence that closes with
// the date must not add its own.
test('a short date brings the only full stop beside it', () => {
  // Looks only for a doubled stop, so the rest of the sentence can be reworded without touching
  // this test.
  expect(fr.review.nextBatch('9 janv.')).not.toContain('..');
});
