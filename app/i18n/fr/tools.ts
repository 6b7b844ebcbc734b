/*
 * French texts for the level test, for speech playback errors and, through `toolScreens`, for the
 * tools' own screens. The object is typed against the English one, so a key renamed there has to
 * be renamed here too. Most values are fixed strings; the functions put a caller's values into a
 * sentence.
 */
import type { toolsEn } from '../en/tools';
import type { MessagesLike } from '../message-tree';
import { toolScreens } from './tool-screens';

export const toolsFr: MessagesLike<typeof toolsEn> = {
  toolScreens,
  levelTest: {
    title: 'Mon niveau',
    subtitle: 'Ajustez la difficulté des articles',
    signInTitle: 'Connectez-vous pour évaluer votre niveau',
    signInDetail: 'Votre résultat met à jour vos recommandations de lecture.',
    vocabularyTest: 'Test de vocabulaire',
    intro:
      'À chaque étape, sélectionnez les mots japonais que vous connaissez. Après quelques séries, nous estimons votre vocabulaire et votre niveau JLPT.',
    submitRound: 'Valider cette étape',
    retake: 'Refaire le test',
    start: 'Commencer le test de niveau',
    manual: 'Choisir manuellement',
    current: 'Niveau de lecture actuel',
    notSet: 'Non défini',
    currentDetail:
      'Choisir un niveau ajuste vos recommandations ; terminer le test de vocabulaire met aussi à jour votre niveau évalué.',
    doneTitle: 'Test terminé',
    // Both values go in as passed, with no digit grouping: `N3` and 4000 end in "environ 4000
    // mots".
    doneDetail: (level, words) =>
      `Votre niveau évalué est ${level} ; vous connaissez probablement environ ${words} mots.`,
    startFailed: 'Impossible de commencer le test pour le moment',
    submitFailed: "Impossible de valider l'étape",
    saveFailed: "Impossible d'enregistrer votre niveau de lecture",
    retryLater: 'Veuillez réessayer plus tard.',
    round: (round, count) => `Étape ${round} sur ${count}`,
    // French uses the singular for zero as well as one, hence `<= 1`: 0 gives "0 sélectionné", 2
    // gives "2 sélectionnés".
    known: (lit) => `Touchez les mots connus · ${lit} ${lit <= 1 ? 'sélectionné' : 'sélectionnés'}`,
    assessed: 'Niveau évalué',
  },
  speech: {
    notFound: "Aucun audio n'est encore disponible pour ce texte.",
    failed: "Impossible de lire l'audio pour le moment. Réessayez.",
  },
};
