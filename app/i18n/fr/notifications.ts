/*
 * Provides the French texts of reminders, of the prompt that asks for permission, and of the
 * notification settings. Some strings end up in the notification itself, others on the app's
 * screens. Times are passed in as finished text, so formatting the hour is the caller's part.
 */
import type { notificationsEn } from '../en/notifications';
import type { MessagesLike } from '../message-tree';

/**
 * Each entry of daily is a title and body written as a pair, so they should be picked together by
 * one index and not mixed.
 */
export const notificationsFr: MessagesLike<typeof notificationsEn> = {
  notifications: {
    androidChannel: 'Rappels et nouveautés',
    daily: [
      {
        title: 'Quelques minutes de japonais ?',
        body: 'Votre article du jour vous attend. Court et agréable.',
      },
      {
        title: "C'est l'heure de lire",
        body: 'Une histoire, une poignée de nouveaux mots. À vous de jouer.',
      },
      {
        title: 'Votre japonais du jour',
        body: 'Reprenez où vous en étiez — quelques minutes suffisent.',
      },
      { title: 'Bonjour de la part de Wendle', body: "Une courte lecture maintenant entretient l'habitude." },
    ],
    // French uses the singular for 0 as well as 1, hence <= 1: 1 gives 'série de 1 jour', 5 gives
    // 'série de 5 jours'.
    streakTitle: (days) => `Gardez votre série de ${days} ${days <= 1 ? 'jour' : 'jours'}`,
    streakBody: 'Un article avant la fin de la journée suffit. Sans pression — il est juste là.',
    optIn: {
      readerTitle: 'Lire un peu chaque jour ?',
      // This wording is a promise about behaviour: a reminder at that time, and only on days
      // without reading. If the scheduling rule changes, this text and detail below have to change
      // with it.
      readerDetail: (time) =>
        `Nous vous rappellerons à ${time} de lire un court article — uniquement les jours où vous n'avez pas encore lu.`,
      title: "Envie d'un rappel quotidien ?",
      detail: (time) =>
        `Un rappel discret à ${time} les jours sans lecture. Modifiable à tout moment dans les réglages.`,
      accept: "M'avertir",
      decline: 'Plus tard',
      enabled: 'Rappels activés',
      enabledDetail: (time) => `À tout à l'heure à ${time}.`,
      denied: 'Les notifications sont désactivées pour Wendle',
      // Never shown: what Android says stands in platform-overrides.ts.
      deniedDetail: "Vous pouvez les activer à tout moment dans les réglages de l'iPhone.",
    },
    settings: {
      section: 'Notifications',
      systemOff: 'Notifications désactivées',
      openSystem: 'Ouvrir les réglages',
      enable: 'Activer les notifications',
      enableDetail: 'Rappels quotidiens et nouveautés, à choisir ci-dessous.',
      dailyReminder: 'Rappel quotidien',
      dailyReminderDetail: 'Ignoré les jours où votre objectif est atteint',
      reminderTime: 'Heure du rappel',
      streakReminder: 'Rappel de série',
      // Also states a condition, that nothing has been read yet, so it must match when the streak
      // reminder is really sent.
      streakReminderDetail: (time) => `À ${time} si vous n'avez pas encore lu`,
      reviewDue: 'Mots à réviser',
      reviewDueDetail: 'Quand assez de mots sont à réviser',
      newArticles: 'Nouveaux articles à mon niveau',
      weeklyReport: 'Bilan hebdomadaire',
      weeklyReportDetail: 'Le lundi matin',
      timeTitle: 'Heure du rappel',
      timeSubtitle: 'Quand devons-nous vous faire signe ?',
      saveFailed: "Impossible d'enregistrer les réglages de notification",
      displayHidden: "Les notifications ne s'afficheront nulle part",
      displayQuiet: 'Les notifications arrivent en silence',
      test: 'Envoyer une notification de test',
      testDetail: 'Arrive dans 5 secondes',
      testSent: "Envoyée — regardez en haut de l'écran",
      testTitle: 'Wendle',
      testBody: 'Les notifications fonctionnent. Vos rappels ressembleront à ceci.',
    },
  },
};
