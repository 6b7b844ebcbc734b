/*
 * Gathers the French titles and details of the tools, and the sign-in prompts for those that need
 * an account. Most titles come from the shared `TOOL_TITLES` table, while the typing and sentence
 * tools take theirs from their own text modules, so a name is changed there and not here. The
 * `gates` keys repeat the keys under `tools`, which links a prompt to its tool. The typing, kana
 * chart, stroke and furigana tools have no prompt.
 */
import type { Messages } from '../en';
import { TOOL_TITLES } from '../tool-titles';
import { sentenceBuilderFr } from './sentence-builder';
import { typingFr } from './typing';

/**
 * The imported titles are read once, when this module loads, so the modules they come from must
 * not import this one back: their constants could then still be unset.
 */
export const dictionary: Messages['dictionary'] = {
  tools: {
    wordBook: {
      title: TOOL_TITLES.wordBook.fr,
      detail: 'Mots enregistrés et progrès',
    },
    review: {
      title: TOOL_TITLES.review.fr,
      detail: "Selon la courbe d'oubli",
    },
    levelTest: {
      title: TOOL_TITLES.levelTest.fr,
      detail: 'Estimez votre niveau JLPT',
    },
    kanaChart: {
      title: TOOL_TITLES.kanaChart.fr,
      detail: 'Sons et traits des kana',
    },
    strokes: {
      title: TOOL_TITLES.strokes.fr,
      detail: 'Observez, puis tracez',
    },
    textAudio: {
      title: TOOL_TITLES.textAudio.fr,
      detail: 'Écoutez tout texte japonais',
    },
    translation: {
      title: TOOL_TITLES.translation.fr,
      detail: 'Le japonais face à sa traduction',
    },
    furiganaConverter: {
      title: TOOL_TITLES.furiganaConverter.fr,
      detail: 'Des furigana sur tout texte',
    },
    typing: {
      title: typingFr.title,
      detail: typingFr.toolDetail,
    },
    sentence: {
      title: sentenceBuilderFr.title,
      detail: sentenceBuilderFr.toolDetail,
    },
  },
  gates: {
    sentence: sentenceBuilderFr.gate,
    wordBook: {
      title: 'Connectez-vous pour voir vos mots',
      detail: 'Vos mots enregistrés se synchronisent avec votre compte web.',
    },
    review: {
      title: 'Connectez-vous pour réviser',
      detail: "Vos mots enregistrés reviennent en révision selon la courbe d'oubli.",
    },
    levelTest: {
      title: 'Connectez-vous pour faire le test de niveau',
      detail: 'Votre résultat sert à recommander des articles adaptés.',
    },
    textAudio: {
      title: 'Connectez-vous pour créer un audio',
      detail: 'Ce que vous générez est enregistré sur votre compte.',
    },
    translation: {
      title: 'Connectez-vous pour comparer des traductions',
      detail: 'Vos comparaisons sont enregistrées sur votre compte.',
    },
  },
};
