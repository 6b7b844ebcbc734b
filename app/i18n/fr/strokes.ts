/*
 * Supplies the French texts for watching and tracing stroke order. strokesScreen covers the input,
 * the character list and the practice mode, while strokeOrder covers the animation and its loading
 * states. Positions and counts are printed as received, with no offset added, so callers must
 * count from 1.
 */
import type { strokesEn } from '../en/strokes';
import type { MessagesLike } from '../message-tree';

export const strokesFr: MessagesLike<typeof strokesEn> = {
  strokesScreen: {
    title: 'Ordre des traits',
    subtitle: 'Observez les traits, puis tracez-les',
    inputLabel: "Kanji ou kana dont afficher l'ordre des traits",
    placeholder: (max) => `Saisissez jusqu'à ${max} kanji ou kana`,
    clear: 'Effacer',
    // Plural wording, so max should be at least 2. Pass the same limit as in placeholder, or the
    // two texts will disagree.
    truncated: (max) => `Affichage des ${max} premiers caractères`,
    sample: (text) => `Ordre des traits de « ${text} »`,
    emptyTitle: 'Saisissez un kanji ou un kana pour voir ses traits',
    emptyDetail: 'Un texte japonais convient aussi : seuls ses kanji et ses kana sont affichés.',
    kindWithRomaji: (kind, romaji) => `${kind} · ${romaji}`,
    pick: (position, character) => `Caractère ${position} : ${character}`,
    play: (character) => `Écouter « ${character} »`,
    detailTitle: 'Ouvrir dans le dictionnaire',
    detail: (character) => `Lectures, sens et mots contenant « ${character} »`,
    wordTitle: (word) => `Ouvrir « ${word} »`,
    wordDetail: 'Lecture, sens et exemples du mot entier',
    credit: 'Ordre des traits : KanjiVG (CC BY-SA 3.0)',
    modes: {
      animate: 'Observer',
      practice: 'Tracer',
    },
    kinds: {
      kanji: 'Kanji',
      hiragana: 'Hiragana',
      katakana: 'Katakana',
    },
    practice: {
      ready: "Tracez ce trait au doigt, dans l'ordre",
      good: 'Bien joué, trait suivant',
      miss: 'Pas tout à fait. Vérifiez le départ et le sens du trait',
      hint: 'Le trait est affiché. Suivez-le depuis son départ',
      done: "Bravo : tous les traits sont dans l'ordre",
      // message is a finished sentence, for example the one in miss, and the tally is appended:
      // with 2 misses and a limit of 3 it ends in '(2/3)'.
      missCount: (message, misses, limit) => `${message} (${misses}/${limit})`,
      counter: (stroke, count) => `Trait ${stroke} sur ${count}`,
      again: 'Recommencer',
      showHint: 'Afficher ce trait',
      restart: 'Reprendre le tracé du début',
      canvasHint: 'Tracez le caractère au doigt, trait par trait',
      canvasLabel: (stroke, count) => `Exercice de tracé, trait ${stroke} sur ${count}`,
      // A character with one stroke gets its own sentence, since praising the order makes no sense
      // there: 一 has a single stroke, while 3 gives 'Les 3 traits'.
      success: (count) =>
        count <= 1 ? 'Bravo ! Le trait est bien tracé' : `Bravo ! Les ${count} traits sont dans l'ordre`,
    },
  },
  strokeOrder: {
    loading: (character) => `Chargement de l'ordre des traits de ${character}`,
    missing: "Pas encore d'ordre des traits pour ce caractère",
    reload: "Recharger l'ordre des traits",
    loadFailed: "Impossible de charger l'ordre des traits. Touchez pour réessayer",
    // Same wording as practice.counter, used here for the animation.
    stroke: (stroke, count) => `Trait ${stroke} sur ${count}`,
    play: "Lancer l'animation des traits",
    pause: "Mettre l'animation des traits en pause",
    replay: 'Revoir les traits',
  },
};
