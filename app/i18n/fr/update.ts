/*
 * French texts for updating the app, from the notice that a version is no longer supported through
 * the offer, download, check and installation of a new one. Failures have separate texts by cause,
 * because the advice differs: a damaged file is worth another try, while a lack of storage or
 * memory points to the browser. Functions add the version or the progress.
 */
import type { Messages } from '../en';

export const update: Messages['update'] = {
  title: 'Mettre à jour Wendle',
  detail: "Cette version n'est plus prise en charge. Installez la dernière version pour continuer à lire.",
  // Never shown: what Android says stands in platform-overrides.ts.
  action: "Mettre à jour sur l'App Store",
  currentVersion: (version) => `Version installée ${version}`,
  promptTitle: 'Une nouvelle version de Wendle',
  promptDetail: (version) =>
    `La version ${version} est prête. Mettez à jour pour profiter des dernières améliorations.`,
  whatsNew: 'Nouveautés',
  later: 'Plus tard',
  downloadInstall: 'Télécharger et installer',
  // Only `null` means that the progress is unknown and drops the number. A plain truth test would
  // also drop zero, which has to show as "Téléchargement… 0 %". The percentage isn't rounded here.
  downloading: (percent) => (percent === null ? 'Téléchargement…' : `Téléchargement… ${percent} %`),
  verifying: 'Vérification du téléchargement…',
  install: 'Installer la mise à jour',
  cancel: 'Annuler',
  retry: 'Réessayer',
  downloadFailed: "Le téléchargement n'a pas abouti. Vérifiez votre connexion et réessayez.",
  storageFailed:
    "Espace de stockage insuffisant pour la mise à jour. Libérez de l'espace ou téléchargez-la dans le navigateur.",
  verifyFailed:
    "La mise à jour est téléchargée, mais n'a pas pu être vérifiée sur ce téléphone. Téléchargez-la plutôt dans le navigateur.",
  memoryFailed:
    'Ce téléphone a manqué de mémoire pendant la vérification de la mise à jour. Téléchargez-la plutôt dans le navigateur.',
  checksumFailed: 'Le fichier téléchargé était endommagé et a été supprimé. Veuillez réessayer.',
  installFailed:
    "Le programme d'installation ne s'est pas ouvert. Réessayez ou téléchargez la mise à jour dans le navigateur.",
  openInBrowser: 'Télécharger dans le navigateur',
  installPermission:
    "La première fois, Android demande d'autoriser les installations depuis Wendle : activez « Autoriser depuis cette source », puis revenez pour terminer. Votre compte et vos progrès sont conservés.",
};
