/*
 * Checks the Spanish pack's computed texts against exact strings. The rows call the message
 * functions while the table is being built, so the single test body only compares two finished
 * strings, and a function that throws stops this file before any test is registered. Rows are
 * grouped by how a text picks its form: by which argument decides the number, by whether none
 * counts as singular, and by which values get special wording, clipping or rounding.
 */
import { expect, test } from 'vitest';
import { es } from '.';

// Add a row here when a message gains a new branch. Clipping shows in goal(5, 3), which gives 3/3,
// and rounding in 0.875, which gives 88 %. Month 0 in the date row is January, and the moment is
// built from local calendar parts, not from a UTC string.
test.each([
  // A count of none is told in the singular, as one is.
  [es.profile.streak.label(0), '0 día seguido'],
  [es.profile.streak.label(1), '1 día seguido'],
  [es.profile.streak.label(2), '2 días seguidos'],
  [es.today.tasks.reviewDue.title(0), 'Repasar 0 palabra'],
  [es.today.tasks.reviewDue.detail(2), '2 palabras pendientes de días anteriores'],
  [es.toolScreens.common.perRequest(1), 'hasta 1 carácter por vez'],
  [es.widePages.account.activeDays(0), '0 día activo'],
  // These ask for another number than the first.
  [es.profile.streak.goalArticles(2, 1), '2 de 1 artículo'],
  [es.today.header.articles(1, 3), '1 de 3 artículos'],
  [es.widgets.streak.goal(5, 3), '3/3 artículos hoy'],
  [es.quiz.progress(4, 5, 1), '4 de 5 respondidas · 1 acierto'],
  [es.quiz.progress(1, 5, 0), '1 de 5 respondidas · 0 acierto'],
  [es.review.intro.summary(1, 8), '1 palabra guardada · 8 en esta tanda, primero las más fáciles de olvidar'],
  [es.readerScreen.keyWords.summary(12, 1), '12 palabras · 1 guardada'],
  [es.toolScreens.furigana.stats(1, 3), '1 carácter · 3 kanji'],
  // These know the singular for exactly one, or not at all.
  [es.articles.header.filterActive(1), 'Filtrar artículos, 1 filtro activo'],
  [es.articles.header.filterActive(0), 'Filtrar artículos, 0 filtros activos'],
  [es.articles.header.read('1'), '1 artículo leído, abrir historial'],
  [es.vocabularyTopics.selection.selected(1), '1 seleccionada'],
  [es.blog.post.views('0'), '0 lecturas'],
  [es.blog.post.views('1'), '1 lectura'],
  [es.quiz.allDone(1, 3), 'Completado · 1 de 3 aciertos'],
  // These say something else for none, one or an unknown number.
  [es.today.header.streak(0), 'Aún sin racha'],
  [es.profile.shortcuts.historyDetail(0), 'Los artículos que terminas'],
  [es.strokesScreen.practice.success(1), '¡Genial! El trazo está bien hecho'],
  [es.strokesScreen.practice.success(2), '¡Genial! Los 2 trazos están en orden'],
  [es.toolScreens.common.quotaLine(0, null), 'Quedan 0 de – hoy'],
  [es.widgets.streak.brokenDetail(0), 'Vuélvela a encender hoy'],
  // And these place, cut or round their values.
  [es.review.order.tilePlaced('駅', 2, 5, true), '駅, palabra 2 de 5, mal colocada'],
  [
    es.today.tasks.todayArticle.reason.level_down('N3', 'N4'),
    'Una lectura N4 más suave tras unos cuestionarios N3 exigentes',
  ],
  [
    es.today.levelEvent.upDetail(3, 'N4', 0.875, 2),
    'Tus últimos 3 cuestionarios de N4 promedian 88 % en 2 artículos.',
  ],
  [
    es.toolScreens.document.link('駅', 'estación', 'significado', ''),
    '駅 corresponde a estación, significado',
  ],
  [es.widgets.weekday(3), 'X'],
  [
    es.toolScreens.common.resetsAt(
      es.toolScreens.common.dateTime(new Date(2026, 0, 2, 0, 5).getTime(), 'es-ES'),
    ),
    'Se renueva el 2 ene, 00:05',
  ],
])('"%s" chooses its form by the values', (text, expected) => {
  // The title's %s takes the computed text, so a failing row is named by what was really produced.
  // toBe compares exactly, so even a different space character before a percent sign fails.
  expect(text).toBe(expected);
});
