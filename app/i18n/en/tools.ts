import { toolScreens } from './tool-screens';

export const toolsEn = {
  toolScreens,
  levelTest: {
    title: 'My level',
    subtitle: 'Adjust how hard your recommended articles are',
    signInTitle: 'Sign in to test your level',
    signInDetail: 'Your result updates your reading recommendations.',
    vocabularyTest: 'Vocabulary test',
    intro:
      'Each round, light up the Japanese words you know. After a few rounds we estimate your vocabulary and JLPT level.',
    submitRound: 'Submit this round',
    retake: 'Test again',
    start: 'Start the level test',
    manual: 'Choose manually',
    current: 'Current reading level',
    notSet: 'Not set',
    currentDetail:
      'Choosing a level adjusts your recommendations; finishing the vocabulary test also updates your assessed level.',
    doneTitle: 'Test complete',
    doneDetail: (level: string, words: number) =>
      `Your assessed level is ${level}; you probably know about ${words} words.`,
    startFailed: "The test can't start right now",
    submitFailed: "The round couldn't be submitted",
    saveFailed: "Your reading level couldn't be saved",
    retryLater: 'Please try again later.',
    round: (round: number, count: number) => `Round ${round} of ${count}`,
    known: (lit: number) => `Tap the words you know · ${lit} lit`,
    assessed: 'Assessed level',
  },
  speech: {
    notFound: "There's no audio for this text yet.",
    failed: "The audio can't play right now. Please try again.",
  },
};
