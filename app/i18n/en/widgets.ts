/** No screen shows these texts: there are no widgets for the home screen yet. */
export const widgetsEn = {
  widgets: {
    weekday: (index: number) => WEEKDAY_INITIALS.charAt(Math.abs(Math.trunc(index) % 7) || 0),
    staleDetail: (time: number | string) => `Updated ${shortDateTime(time)} · tap to refresh`,
    streak: {
      label: (days: number) => (days === 0 ? 'Start a streak' : `${days}-day streak`),
      unit: (days: number) => (days === 1 ? 'day' : 'days'),
      goal: (done: number, goal: number) =>
        `${Math.min(done, goal)}/${goal} ${goal === 1 ? 'article' : 'articles'} today`,
      goalMet: "Today's goal met",
      signedOut: 'Open Wendle',
      signedOutTitle: 'A little Japanese every day',
      signedOutDetail: 'Sign in and your reading streak shows here',
      startTitle: 'Finish one read to light day 1',
      readyTitle: "Today's read is ready",
      morningTitle: "Good morning — today's read is ready",
      dayTitle: (minutes: number) =>
        minutes > 0 ? `A ${minutes}-minute read at lunch?` : 'A short read at lunch?',
      eveningTitle: (days: number) => `Read one tonight to keep ${days} ${days === 1 ? 'day' : 'days'}`,
      eveningDetail: 'When the stick burns out, the day ends',
      lateTitle: 'Still time — one short read',
      timeLeft: 'Left today',
      doneTitle: 'Read today. See you tomorrow',
      doneDetail: (days: number) => `${days} ${days === 1 ? 'day' : 'days'} read this week`,
      sealTitle: (day: number) => `Day ${day} · done`,
      sealDetail: 'Another read is a bonus',
      brokenTitle: "The flame went out. That's okay",
      brokenDetail: (days: number) =>
        days > 0
          ? `Last streak ${days} ${days === 1 ? 'day' : 'days'} · relight it today`
          : 'Relight it today',
      relight: 'Relight it today',
      staleTitle: (days: number) =>
        days > 0 ? `${days}-day streak · not recorded yet` : "Today isn't recorded yet",
      tapToRefresh: 'Tap to refresh',
      article: (title: string, minutes: number) => `${title} · ${minutes} min`,
      waiting: "Today's read is waiting",
      keep: (days: number) => `Keep ${days} ${days === 1 ? 'day' : 'days'}`,
      inlineToday: (days: number, done: number, goal: number) =>
        `${days} ${days === 1 ? 'day' : 'days'} · ${Math.min(done, goal)}/${goal} today`,
      inlineLate: (hours: number, days: number) =>
        `About ${hours} h left · keep ${days} ${days === 1 ? 'day' : 'days'}`,
      inlineDone: (days: number) => `${days}-day streak · read today`,
      inlineStart: 'Read one today to start a streak',
      inlineSignedOut: 'Wendle · a little Japanese daily',
    },
    plan: {
      signedOutKicker: 'Reading at your level',
      signedOutTitle: 'Short reads, word lookups and audio — one small habit',
      signedOutFooter: 'A little Japanese every day',
      start: 'Start reading',
      next: 'Up next',
      tasksLeft: (count: number) => `${count} ${count === 1 ? 'task' : 'tasks'} left`,
      progress: (done: number, total: number) => `${done}/${total}`,
      morning: (count: number) => `Good morning, ${count} ${count === 1 ? 'task' : 'tasks'} left`,
      eveningKeep: (days: number) => `Read one tonight to keep ${days} ${days === 1 ? 'day' : 'days'}`,
      eveningStart: 'Time for one short read?',
      late: 'Still time — one short read',
      readTodayLeft: (count: number) => `Read today · ${count} more ${count === 1 ? 'task' : 'tasks'}`,
      shortest: 'Shortest read',
      doneTitle: 'Done for today',
      doneHeadline: 'Read today',
      doneSummary: (done: number, total: number) => `Done for today ${done}/${total}`,
      doneDetail: 'Streak +1, see you tomorrow',
      doneNoQueue: 'Every task is done. Nice work!',
      readAnother: 'Read another (not a task)',
      read: 'Read',
      newDayHeadline: (days: number) => (days > 0 ? `A new day · ${days}-day streak` : 'A new day'),
      todayRead: "Today's read",
      todayReadTitle: "Today's read is waiting",
      todayReadDetail: 'Open it and start reading',
      staleTitle: "Tap to refresh today's plan",
      reviewCount: (count: number) => `${count === 1 ? 'word' : 'words'} to review`,
    },
    word: {
      kicker: "Today's word",
      yesterday: "Yesterday's word",
      unavailable: "Open the app to see today's word",
      inline: (first: string, second: string, third: string) =>
        third ? `${first} ${second}（${third}）` : `${first} ${second}`,
    },
  },
  widgetGuide: {
    eyebrow: (day: number) => `Day ${day} · done`,
    title: 'Put your streak on the Home Screen',
    detail: "See what's left each time you unlock your phone. One tap starts reading.",
    lockScreen: 'Lock Screen: touch and hold it, tap Customize, then add a widget under the clock.',
    show: 'See how to add',
    later: 'Not now',
    settingsLabel: 'Home Screen widgets',
    settingsValue: "Streak, today's plan, word of the day",
    sheetTitle: 'Add a Wendle widget',
    sheetSubtitle: "Widgets are added from the Home Screen; the app can't add them for you.",
    widgetsTitle: 'Three widgets',
    streakName: 'Reading Streak',
    streakDetail: 'Your streak and whether today is read. Home Screen and Lock Screen.',
    planName: "Today's Plan",
    planDetail: "What to read next, today's progress and tasks.",
    wordName: 'Word of the Day',
    wordDetail: "Today's word with its reading, meaning and an example. Home Screen and Lock Screen.",
    previewDays: (days: number) => (days === 1 ? 'day' : 'days'),
    previewTitle: 'Read today. See you tomorrow',
    close: 'Close widget guide',
    steps: {
      edit: 'Touch and hold an empty spot on the Home Screen, then tap Edit',
      add: 'Tap Add Widget and search for Wendle',
      choose: 'Choose Reading Streak and put it on your first page',
    },
  },
};

const WEEKDAY_INITIALS = 'SMTWTFS';

function shortDateTime(time: number | string): string {
  return new Date(time).toLocaleString('en-US', {
    month: 'short',
    day: 'numeric',
    hour: 'numeric',
    minute: '2-digit',
  });
}
