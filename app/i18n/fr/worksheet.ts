/*
 * French texts for the handwriting sheet: its description, zoom and page labels, loading states
 * and PDF export. A failure to load the strokes and a failed export have separate messages, since
 * only the first advises going online.
 */
import type { worksheetEn } from '../en/worksheet';
import type { MessagesLike } from '../message-tree';

export const worksheetFr: MessagesLike<typeof worksheetEn> = {
  button: "Fiche d'écriture",
  // The word comes first, followed by the same name that `button` shows.
  title: (word) => `${word} · Fiche d'écriture`,
  description:
    'Chaque kanji ou kana trait par trait, suivi de modèles pâles à repasser et de cases vierges pour vous exercer. Pincez pour zoomer et faites défiler les pages. Exportez en PDF pour imprimer ou enregistrer.',
  writing: 'Ordre des traits et écriture',
  credit: 'Ordre des traits : KanjiVG (CC BY-SA 3.0)',
  zoomIn: 'Zoom avant',
  zoomOut: 'Zoom arrière',
  // Both numbers are printed as given, so the caller must count pages from one.
  page: (number, count) => `Page ${number} sur ${count}`,
  preparing: 'Préparation de votre fiche…',
  unavailable: 'Fiche indisponible',
  unavailableDetail:
    "Impossible de charger l'ordre des traits de tous les caractères. Réessayez une fois en ligne.",
  retry: 'Réessayer',
  export: 'Exporter en PDF',
  exporting: 'Création du PDF…',
  exportFailed: "L'export PDF a échoué. Veuillez réessayer.",
};
