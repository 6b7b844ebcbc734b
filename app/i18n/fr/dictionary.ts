import type { Messages } from '../en';
import { sentenceBuilderFr } from './sentence-builder';
import { typingFr } from './typing';

export const dictionary: Messages['dictionary'] = {
  tools: {
    wordBook: {
      title: 'Mes mots',
      detail: 'Vos mots enregistrés et vos progrès',
    },
    review: {
      title: 'Révision',
      detail: "La révision du jour, selon la courbe d'oubli",
    },
    levelTest: {
      title: 'Test de niveau',
      detail: 'Estimez votre niveau JLPT en quelques minutes',
    },
    kanaChart: {
      title: 'Tableau kana',
      detail: 'Hiragana et katakana, avec sons et traits',
    },
    strokes: {
      title: 'Ordre des traits',
      detail: 'Observez les traits, puis tracez-les',
    },
    textAudio: {
      title: 'Texte en audio',
      detail: "Écoutez n'importe quel texte japonais, avec furigana",
    },
    translation: {
      title: 'Mot à mot',
      detail: 'Le japonais et sa traduction, mot à mot',
    },
    furiganaConverter: {
      title: 'Furigana',
      detail: "Ajoutez des furigana à n'importe quel texte japonais",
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
