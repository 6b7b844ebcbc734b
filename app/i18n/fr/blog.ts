/*
 * Holds the French texts for the blog: the list of posts, their cards, a single post, and the
 * links, tables and videos inside it. The list and the post each have their own loading and
 * failure texts, and the post also has one for when it can't be found, which offers no advice to
 * check the connection. Functions return whole sentences, so word order and punctuation stay with
 * the language.
 */
import type { Messages } from '../en';

export const blog: Messages['blog'] = {
  list: {
    loading: 'Chargement des billets',
    loadFailed: 'Impossible de charger le blog',
    loadFailedDetail: 'Vérifiez votre connexion ou tirez vers le bas pour recharger.',
    retry: 'Réessayer',
    empty: 'Pas encore de billets',
    emptyDetail: 'Les nouveaux billets apparaissent ici dès leur publication.',
    end: 'Vous êtes arrivé à la fin',
  },
  card: {
    minutes: (minutes) => `${minutes} min de lecture`,
    // A post without a category, or with an empty one, takes the shorter form, so that no stray
    // comma is left between the title and the reading time.
    label: (title, category, minutes) =>
      category ? `${title}, ${category}, ${minutes} min de lecture` : `${title}, ${minutes} min de lecture`,
  },
  post: {
    title: 'Blog',
    draft: 'Brouillon',
    loading: 'Chargement du billet',
    notFound: "Ce billet n'est pas disponible",
    notFoundDetail: 'Il a peut-être été retiré ou déplacé.',
    loadFailed: 'Impossible de charger le billet',
    loadFailedDetail: 'Vérifiez votre connexion et réessayez.',
    retry: 'Réessayer',
    published: (date) => `Publié le ${date}`,
    updated: (date) => `Mis à jour le ${date}`,
    readingTime: (minutes) => `${minutes} min de lecture`,
    // The count may be a number or formatted text, so it is matched as text against "0" and "1":
    // "1" gives "1 lecture", "1 204" gives "1 204 lectures".
    views: (count) => `${count} ${['0', '1'].includes(String(count)) ? 'lecture' : 'lectures'}`,
    relatedVocabulary: 'Mots de cet article',
    relatedVocabularyHint: 'Touchez un mot pour le consulter',
    questions: 'Questions',
    collection: 'Plus sur ce thème',
    previous: 'Précédent',
    next: 'Suivant',
    moreToRead: 'À lire aussi',
    share: 'Partager cet article',
  },
  document: {
    // These three labels tell apart what a tap on marked text does: look up a term, open an
    // article, or follow a link.
    lookUp: (term) => `Consulter ${term}`,
    openArticle: (text) => `Ouvrir l'article ${text}`,
    openLink: (text) => `Ouvrir le lien ${text}`,
    table: 'Tableau, faites défiler sur le côté pour voir la suite',
  },
  embed: {
    playSentence: 'Écouter cette phrase',
    // Names the video, so several on one page can be told apart; `watchOnYoutube` does the same
    // for leaving the app.
    playVideo: (title) => `Lire la vidéo : ${title}`,
    youtube: 'YouTube',
    watchOnYoutube: (title) => `Regarder sur YouTube : ${title}`,
  },
};
