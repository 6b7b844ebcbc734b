/*
 * Builds the French texts of the streak, plan and word widgets and of the guide to adding them.
 * Callers pass raw counts, and the functions choose singular or plural, cap progress at the goal
 * and fall back to a text without a number where zero would read badly. Helpers at the end of the
 * module share the wording for days and remaining tasks. Some are stored in the object directly,
 * so they must exist while it is being built.
 */
import type { widgetsEn } from '../en/widgets';
import type { MessagesLike } from '../message-tree';
import { shortDateTime } from '../short-date-time';

/** No screen shows these texts: there are no widgets for the home screen yet. */
export const widgetsFr: MessagesLike<typeof widgetsEn> = {
  widgets: {
    // Keeps the position within the seven initials whatever number comes in: the fraction is cut
    // off, the remainder wraps and the sign is dropped. So 8 gives 1 and "L". `NaN` would pass
    // through all of that, and `|| 0` turns it into "D".
    weekday: (index) => WEEKDAY_INITIALS.charAt(Math.abs(Math.trunc(index) % 7) || 0),
    // `shortDateTime` is given milliseconds, so the time passes through `Date` first. The locale
    // tag is fixed to French here and doesn't follow the active locale.
    staleDetail: (time) =>
      `Mis à jour le ${shortDateTime(new Date(time).getTime(), 'fr-FR')} · toucher pour actualiser`,
    streak: {
      // Zero becomes an invitation, as "0 jour de suite" would be no streak; 1 gives "1 jour de
      // suite".
      label: (days) => (days === 0 ? 'Lancer une série' : `${countedDays(days)} de suite`),
      unit: dayWord,
      // Extra reading doesn't push the count past the goal: 3 read with a goal of 2 shows "2/2
      // articles". The noun follows the goal, not the number read, so 0 of 1 gives "0/1 article".
      goal: (done, goal) =>
        `${Math.min(done, goal)}/${goal} ${goal <= 1 ? 'article' : 'articles'} aujourd'hui`,
      goalMet: 'Objectif du jour atteint',
      signedOut: 'Ouvrir Wendle',
      signedOutTitle: 'Un peu de japonais chaque jour',
      signedOutDetail: 'Connectez-vous pour voir ici votre série de lecture',
      startTitle: 'Terminez une lecture pour allumer le jour 1',
      readyTitle: 'Votre lecture du jour est prête',
      morningTitle: 'Bonjour — votre lecture du jour est prête',
      // Without a positive number of minutes the question leaves the length out, so "0 min" can't
      // appear.
      dayTitle: (minutes) =>
        minutes > 0 ? `${minutes} min de lecture ce midi ?` : 'Une courte lecture ce midi ?',
      eveningTitle: (days) => `Lisez ce soir pour garder ${countedDays(days)}`,
      eveningDetail: "Quand le bâtonnet s'éteint, la journée se termine",
      lateTitle: 'Il est encore temps — une courte lecture',
      timeLeft: "Reste aujourd'hui",
      doneTitle: "Lu aujourd'hui. À demain",
      // Noun and participle agree together: "1 jour lu", but "3 jours lus".
      doneDetail: (days) => `${days} ${days <= 1 ? 'jour lu' : 'jours lus'} cette semaine`,
      sealTitle: (day) => `Jour ${day} · validé`,
      sealDetail: 'Une autre lecture, en bonus',
      brokenTitle: "La flamme s'est éteinte. Ce n'est pas grave",
      // A last streak of zero isn't worth naming, so only the call to relight remains. With 4 the
      // text begins "Dernière série : 4 jours".
      brokenDetail: (days) =>
        days > 0 ? `Dernière série : ${countedDays(days)} · rallumez-la` : "Rallumez-la aujourd'hui",
      relight: "Rallumez-la aujourd'hui",
      // Zero days reads as not synchronised yet, rather than as a streak of "0 jour".
      staleTitle: (days) =>
        days > 0 ? `Série de ${countedDays(days)} · à synchroniser` : 'Pas encore synchronisé',
      tapToRefresh: 'Toucher pour actualiser',
      article: (title, minutes) => `${title} · ${minutes} min`,
      waiting: 'Votre lecture du jour vous attend',
      keep: (days) => `Garder ${countedDays(days)}`,
      // The short form "j" needs no plural. Progress is capped as in `goal`: 5 days with 3 of 2
      // read gives "5 j · 2/2 aujourd'hui".
      inlineToday: (days, done, goal) => `${days} j · ${Math.min(done, goal)}/${goal} aujourd'hui`,
      inlineLate: (hours, days) => `Env. ${hours} h · garder ${days} j`,
      inlineDone: (days) => `${days} j de suite · lu aujourd'hui`,
      inlineStart: "Lisez aujourd'hui pour lancer une série",
      inlineSignedOut: 'Wendle · un peu de japonais chaque jour',
    },
    plan: {
      signedOutKicker: 'Des lectures à votre niveau',
      signedOutTitle: 'Courtes lectures, mots expliqués et audio — une petite habitude',
      signedOutFooter: 'Un peu de japonais chaque jour',
      start: 'Commencer la lecture',
      next: 'À suivre',
      tasksLeft: remainingTasks,
      progress: (done, total) => `${done}/${total}`,
      // Uses the same helper as `tasksLeft`, so both agree: 1 gives "Bonjour, 1 tâche restante".
      morning: (count) => `Bonjour, ${remainingTasks(count)}`,
      eveningKeep: (days) => `Lisez ce soir pour garder ${countedDays(days)}`,
      eveningStart: "Le temps d'une courte lecture ?",
      late: 'Il est encore temps — une courte lecture',
      readTodayLeft: (count) => `Lu aujourd'hui · encore ${count} ${count <= 1 ? 'tâche' : 'tâches'}`,
      shortest: 'La plus courte lecture',
      doneTitle: "Terminé pour aujourd'hui",
      doneHeadline: "Lu aujourd'hui",
      doneSummary: (done, total) => `Terminé aujourd'hui ${done}/${total}`,
      doneDetail: 'Série +1, à demain',
      doneNoQueue: 'Toutes les tâches sont faites. Bravo !',
      readAnother: 'Lire un autre article (hors tâches)',
      read: 'Lire',
      // The streak is added only when there is one: 6 gives "Nouveau jour · 6 j de suite".
      newDayHeadline: (days) => (days > 0 ? `Nouveau jour · ${days} j de suite` : 'Nouveau jour'),
      todayRead: 'Lecture du jour',
      todayReadTitle: 'Votre lecture du jour vous attend',
      todayReadDetail: 'Ouvrez-la et commencez à lire',
      staleTitle: 'Toucher pour actualiser le programme du jour',
      // Returns the words without the number, unlike `tasksLeft`, so the caller has to show the
      // count itself.
      reviewCount: (count) => (count <= 1 ? 'mot à réviser' : 'mots à réviser'),
    },
    word: {
      kicker: 'Mot du jour',
      yesterday: "Mot d'hier",
      unavailable: "Ouvrez l'app pour voir le mot du jour",
      // The third part is optional. When it is missing or empty, its full-width brackets go too,
      // so no empty pair is left behind.
      inline: (first, second, third) => (third ? `${first} ${second}（${third}）` : `${first} ${second}`),
    },
  },
  widgetGuide: {
    eyebrow: (day) => `Jour ${day} · validé`,
    title: "Placez votre série sur l'écran d'accueil",
    detail: 'Voyez ce qui reste chaque fois que vous déverrouillez votre téléphone. Touchez pour lire.',
    lockScreen:
      "Écran verrouillé : appuyez longuement dessus, touchez Personnaliser, puis ajoutez un widget sous l'heure.",
    show: "Voir comment l'ajouter",
    later: 'Plus tard',
    settingsLabel: "Widgets de l'écran d'accueil",
    settingsValue: 'Série, programme du jour, mot du jour',
    sheetTitle: 'Ajouter un widget Wendle',
    sheetSubtitle:
      "Les widgets s'ajoutent depuis l'écran d'accueil ; l'app ne peut pas le faire à votre place.",
    widgetsTitle: 'Trois widgets',
    streakName: 'Série de lecture',
    streakDetail: "Votre série et la lecture du jour. Écran d'accueil et écran verrouillé.",
    planName: 'Programme du jour',
    planDetail: "Ce qu'il faut lire ensuite, les progrès et les tâches du jour.",
    wordName: 'Mot du jour',
    wordDetail:
      "Le mot du jour avec sa lecture, son sens et un exemple. Écran d'accueil et écran verrouillé.",
    previewDays: dayWord,
    previewTitle: "Lu aujourd'hui. À demain",
    close: 'Fermer le guide des widgets',
    steps: {
      edit: "Appuyez longuement sur une zone vide de l'écran d'accueil, puis touchez Modifier",
      add: 'Touchez Ajouter un widget et cherchez Wendle',
      choose: 'Choisissez Série de lecture et placez-le sur votre première page',
    },
  },
};

/**
 * Sunday comes first, as in `Date.getDay()`, and mardi and mercredi share "M". The length must
 * stay seven to match the remainder in `weekday`. It may stand below the object because it is read
 * only when `weekday` is called.
 */
const WEEKDAY_INITIALS = 'DLMMJVS';

/**
 * Gives the noun alone; zero is singular in French. It must stay a function declaration: `unit`
 * and `previewDays` take it while the object above is being built, and a `const` here would throw
 * at import.
 */
function dayWord(count: number): string {
  return count <= 1 ? 'jour' : 'jours';
}

/**
 * Joins number and noun for the streak sentences: 1 gives "1 jour", 12 gives "12 jours".
 */
function countedDays(count: number): string {
  return `${count} ${dayWord(count)}`;
}

/**
 * Noun and adjective change together. Like `dayWord`, it is hoisted, which `tasksLeft` relies on.
 */
function remainingTasks(count: number): string {
  return `${count} ${count <= 1 ? 'tâche restante' : 'tâches restantes'}`;
}
