/*
 * Gives the French title, explanation and home link for an unknown page.
 */
import type { Messages } from '../en';

export const notFound: Messages['notFound'] = {
  title: "Cette page n'existe pas",
  detail: 'Le lien est peut-être obsolète, ou la page a été déplacée.',
  home: "Retour à l'accueil",
};
