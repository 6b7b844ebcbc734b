/*
 * Holds the French texts that ask for consent before a tool sends the reader's input to outside AI
 * services. They read as one notice: what is sent and to whom, how each provider handles it, then
 * the choice to accept or decline. The `sent` texts differ by tool, so a tool that starts sending
 * something else needs its own line changed here.
 */
import type { aiConsentEn } from '../en/ai-consent';
import type { MessagesLike } from '../message-tree';

export const aiConsentFr: MessagesLike<typeof aiConsentEn> = {
  title: "Avant d'utiliser l'IA",
  // Ends in a colon because the provider entries are meant to follow it; the tool's name is set
  // inside French quotation marks here, so it should arrive without any.
  intro: (toolName) =>
    `« ${toolName} » utilise des services d'IA externes. Pour générer le résultat, nous envoyons votre saisie à :`,
  providers: {
    deepseek: {
      name: 'DeepSeek',
      detail: 'Rédige et traduit le texte. Traité en Chine continentale et conservé 60 jours.',
    },
    doubao: {
      name: 'ByteDance Volcano Engine (Doubao)',
      detail: 'Transforme le texte en voix. Traité en Chine continentale et conservé 30 jours.',
    },
  },
  sent: {
    translation: 'Données envoyées : le texte japonais saisi.',
    audio: 'Données envoyées : le texte japonais saisi et la voix choisie.',
    furiganaTranslate: 'Données envoyées : le texte japonais saisi.',
    sentenceBuilder: 'Données envoyées : les mots choisis et vos réglages.',
  },
  sensitive: 'Ne saisissez ni mot de passe ni informations personnelles sensibles.',
  private: 'Vos résultats sont enregistrés en privé sur votre compte et supprimables à tout moment.',
  privacy: 'Politique de confidentialité',
  accept: 'Accepter et continuer',
  decline: 'Plus tard',
  close: 'Fermer',
  remembered: 'Nous mémoriserons votre choix sur cet appareil.',
};
