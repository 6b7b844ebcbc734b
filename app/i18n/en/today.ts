import { percent } from '../percent';

export const today = {
  loadFailed: "Today's plan didn't load",
  loadFailedDetail: 'Check your connection, then try again.',
  retry: 'Try again',
  minutes: (minutes: number) => `${minutes} min`,
  done: 'Done',
  taskDone: (label: string) => `${label}, done`,
  header: {
    streak: (days: number) => (days === 0 ? 'No streak yet' : `${days}-day streak`),
    streakHint: 'Finish an article (read, listen, quiz) to keep it going.',
    goal: "Today's goal",
    articles: (done: number, goal: number) => `${done} of ${goal} ${goal === 1 ? 'article' : 'articles'}`,
    extra: (count: number) => `+${count} extra`,
    reviewsCleared: 'Reviews cleared',
    reviewsPending: 'Reviews to do',
    goalMet: 'Goal met',
    editGoal: 'Adjust daily goal',
    week: 'This week',
    dayChecked: (weekday: string) => `${weekday}: read`,
    dayMissed: (weekday: string) => `${weekday}: no reading`,
  },
  steps: {
    read: 'read',
    audio: 'listen',
    quiz: 'quiz',
    remaining: (steps: string) => `Still to do: ${steps}`,
    separator: ' · ',
  },
  tasks: {
    setLevel: {
      kicker: 'Get started',
      title: 'Set your level',
      detail: 'A 3-minute test, or pick a level yourself',
    },
    continueReading: {
      kicker: 'Continue reading',
    },
    reviewDue: {
      kicker: 'Review',
      title: (count: number) => `Review ${count} ${count === 1 ? 'word' : 'words'}`,
      doneTitle: (reviewed: number) => `Reviewed ${reviewed} ${reviewed === 1 ? 'word' : 'words'}`,
      detail: (backlog: number) =>
        backlog === 1
          ? `${backlog} word is due from earlier days`
          : `${backlog} words are due from earlier days`,
      doneDetail: "Today's reviews are cleared",
    },
    todayArticle: {
      kicker: "Today's article",
      reason: {
        current_level: (level: string) => `Picked for your level, ${level}`,
        level_up: (fromLevel: string, level: string) =>
          `A step up from ${fromLevel}: you're ready for ${level}`,
        level_down: (fromLevel: string, level: string) =>
          `A gentler ${level} read after a few tough ${fromLevel} quizzes`,
        inferred_level: (level: string) => `${level}, like your recent reading`,
        default_level: (level: string) => `A gentle start at ${level}`,
        level_exhausted: (fromLevel: string, level: string) =>
          `You've read every ${fromLevel} article, so here's ${level}`,
      },
    },
    learnNewWords: {
      kicker: 'New words',
      title: (count: number, level: string) =>
        `Learn ${count} new ${level} ${count === 1 ? 'word' : 'words'}`,
      detail: 'No reviews due today: a good time for new words',
      doneDetail: (learned: number) => `${learned} new ${learned === 1 ? 'word' : 'words'} today`,
    },
  },
  levelEvent: {
    upTitle: (level: string) => `You can read ${level} now`,
    upDetail: (quizzes: number, fromLevel: string, accuracy: number, articles: number) =>
      `Your last ${quizzes} ${fromLevel} quizzes averaged ${percent(accuracy)} across ${articles} articles.`,
    downTitle: (level: string) => `Try ${level} for a while`,
    downDetail: (quizzes: number, fromLevel: string, accuracy: number) =>
      `Your last ${quizzes} ${fromLevel} quizzes averaged ${percent(accuracy)}. Easier reading keeps it fun.`,
    switchTo: (level: string) => `Switch to ${level}`,
    notNow: 'Not now',
    switched: (level: string) => `Your level is now ${level}`,
    switchFailed: "Couldn't change your level",
  },
  allDone: {
    title: 'All done for today',
    detail: (finished: number) =>
      finished > 0
        ? `${finished} ${finished === 1 ? 'article' : 'articles'} finished. Keep going if you like.`
        : 'Every task is done. Keep going if you like.',
  },
  queue: {
    title: 'Keep reading',
    upNext: 'More to read',
    loadMore: 'Loading more articles',
    exhausted: "You've read everything at this level. From the blog:",
    blogTitle: 'From the blog',
    empty: 'Nothing new to read right now.',
  },
  setLevel: {
    title: 'Choose your level',
    detail: "Today's article and new words follow it. You can change it any time.",
    takeTest: 'Take the 3-minute test',
    saved: (level: string) => `Level set to ${level}`,
    saveFailed: "Couldn't save your level",
  },
  guest: {
    title: "Today's pick",
    level: (level: string) => `Your level: ${level}`,
    changeLevel: 'Change level',
    pickLevel: 'Pick your level',
    more: 'More at this level',
    signInTitle: 'Get a daily plan',
    signInDetail: 'Sign in for a streak, reviews and progress that sync with the website.',
    signIn: 'Sign in',
    empty: 'No articles at this level yet.',
  },
};
