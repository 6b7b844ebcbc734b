/*
 * Holds the French texts for getting help, reporting a problem, and the screen for an article that
 * can't be opened. A report goes through the help choices, a sign-in prompt and then the form,
 * whose texts cover missing fields, sending, success and failure. The failure text points to
 * writing directly, which is the other choice in the help menu. Two branches are exported
 * together, `feedback` and `articleError`, so both names are fixed by the English type and neither
 * can be moved into the other here alone.
 */
import type { feedbackEn } from '../en/feedback';
import type { MessagesLike } from '../message-tree';

export const feedbackFr: MessagesLike<typeof feedbackEn> = {
  feedback: {
    help: {
      title: "Besoin d'aide ?",
      subtitle: "Parlez-nous d'un problème ou d'une nouvelle idée.",
      close: "Fermer l'aide et les commentaires",
      report: 'Signaler un problème',
      reportDetail: "Quelque chose ne marche pas ou pas comme prévu dans l'app",
      contact: 'Nous contacter',
      contactDetail: 'Échangez avec le support sur un problème ou partagez une idée',
      mailSubject: 'Retour Wendle',
    },
    signIn: {
      title: 'Connectez-vous pour envoyer un signalement',
      detail: 'La connexion nous permet de relier votre signalement à votre compte.',
    },
    form: {
      title: 'Signaler un problème',
      subtitle: 'Envoyé directement à notre support',
      intro:
        "Dites-nous ce qui s'est passé, si possible avec les étapes pour le reproduire. Votre signalement est envoyé directement au support Wendle.",
      subject: 'Objet',
      subjectPlaceholder: "ex. L'audio de l'article ne se lance pas",
      details: 'Détails',
      detailsPlaceholder: "Que s'est-il passé ? À quoi vous attendiez-vous ?",
      submit: 'Envoyer le signalement',
      submitting: 'Envoi…',
      missingFields: 'Ajoutez un objet et une description',
      sent: 'Signalement envoyé',
      sentDetail: "Merci pour votre signalement. Nous l'examinerons rapidement.",
      failed: "Impossible d'envoyer le signalement",
      failedDetail: 'Réessayez plus tard ou écrivez-nous directement.',
    },
  },
  articleError: {
    screenTitle: 'Article',
    title: "Impossible d'ouvrir cet article pour le moment",
    detail: 'Il a peut-être été retiré, ou la connexion est indisponible.',
    retry: 'Réessayer',
  },
};
