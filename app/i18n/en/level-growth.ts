import { percent } from '../percent';

export const levelGrowthEn = {
  challenge: {
    kicker: 'Level check',
    title: (to: string) => `Try one ${to} article`,
    detail: (count: number, from: string, accuracy: number) =>
      `Your last ${count} ${from} quizzes averaged ${percent(accuracy)}. Today's article is one level up, just to see how it feels. Your level stays the same.`,
    action: 'Read it',
  },
  suggestUp: {
    kicker: 'Level up',
    title: (to: string) => `You can read ${to} now`,
    detail: (to: string) =>
      `You read an ${to} article without trouble. Switch, and your articles and new words follow ${to}.`,
    detailWithQuiz: (to: string, accuracy: number) =>
      `You read an ${to} article and scored ${percent(accuracy)} on its quiz. Switch, and your articles and new words follow ${to}.`,
    action: (to: string) => `Switch to ${to}`,
  },
  suggestDown: {
    kicker: 'Take it easier',
    title: (to: string) => `Try ${to} for a while`,
    detail: (count: number, from: string, accuracy: number) =>
      `Your last ${count} ${from} quizzes averaged ${percent(accuracy)}. Easier reading keeps it fun; you can move back up any time.`,
    action: (to: string) => `Switch to ${to}`,
  },
  confirmInferred: {
    kicker: 'Your level',
    title: (level: string) => `You mostly read ${level}`,
    detail: (count: number, level: string) =>
      `${count} of your latest ${count === 1 ? 'read was' : 'reads were'} ${level}. Make it your level to get articles and new words that fit.`,
    action: (level: string) => `Use ${level}`,
  },
  notNow: 'Not now',
  notNowLabel: 'Not now, hide this suggestion for a while',
  hidden: 'Hidden for now. You can change your level in Settings.',
  switched: (level: string) => `Your level is now ${level}`,
  switchFailed: "Couldn't change your level",
  undo: 'Undo',
  undone: (level: string) => `Back to ${level}`,
  celebrate: {
    eyebrow: 'Level up',
    title: (to: string) => `You're reading ${to} now`,
    detail: (from: string, to: string) =>
      `Up from ${from}. Today's article, your reading queue and new words now follow ${to}.`,
    reads: (from: string) => `${from} read`,
    accuracy: 'Quiz average',
    primary: (to: string) => `Read an ${to} article`,
    later: 'Later',
  },
  revert: {
    row: (level: string) => `Back to ${level}`,
    detail: (date: string) => `If the new level feels hard. Until ${date}`,
    done: (level: string) => `Your level is ${level} again`,
    failed: "Couldn't change your level",
  },
  sync: {
    title: (assessed: string) => `Your test says ${assessed}`,
    detail: (current: string, assessed: string) =>
      `Your reading level is ${current}. Use ${assessed} for articles and new words?`,
    action: (assessed: string) => `Use ${assessed}`,
    keep: (current: string) => `Keep ${current}`,
    done: (assessed: string) => `Your level is now ${assessed}`,
  },
  achievement: {
    name: 'Level up',
    detail: 'Move up a reading level from a suggestion',
  },
};
