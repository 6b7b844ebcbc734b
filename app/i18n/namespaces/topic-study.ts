/*
 * Supplies the wording for studying the words of one topic: a printable handout, saving the words,
 * learning them, a picture quiz, and actions on a selection. Each branch carries the texts of one
 * such activity from its button to its outcome, with a sign-in prompt where handouts, saving and
 * learning need one. Counts and names enter through functions that return the whole text. The
 * other five languages share the English object itself, so they follow each edit made to it.
 */
import type { MessagesLike } from '../message-tree';

export const topicStudyEn = {
  handout: {
    action: 'Handout PDF',
    title: 'Handout PDF',
    subtitle: (topic: string) => `${topic} · for class or self-study`,
    sampleLabel: 'Sample handout page',
    version: 'Version',
    bilingual: 'Handout',
    student: 'Student version',
    bilingualHint: 'Readings and translations for every word and sentence.',
    studentHint: 'No readings or translations; the answers are on the last page.',
    words: 'Words',
    allWords: (count: number) => `All ${count}`,
    // Counterpart of allWords for a part of the list: 12 gives "12 selected words", where allWords
    // gives "All 12".
    selected: (count: number) => `${count} selected words`,
    secondLanguage: 'Second language',
    none: 'None',
    include: 'Include',
    pictures: 'Pictures',
    exercises: 'Exercises',
    answerKey: 'Answer key',
    paper: 'Paper',
    a4: 'A4',
    letter: 'Letter',
    create: 'Create PDF',
    creating: 'Creating your PDF…',
    creatingHint: 'This takes a few seconds.',
    shareAgain: 'Share again',
    print: 'Print',
    // Expects the version's display name, not a key, because it is printed as passed.
    last: (version: string) => `Last created: ${version}`,
    // Takes what is left after this handout, so 29 reads "29 left today". The daily total of 30
    // stands as fixed text in the limit message below and doesn't follow this value.
    ready: (remaining: number) => `Handout ready · ${remaining} left today`,
    failed: "Couldn't create the handout. Try again.",
    limit: "You've made today's 30 handouts. Try again tomorrow.",
    signIn: {
      title: 'Sign in to download handouts',
    },
  },
  save: {
    action: 'Save all',
    // Saved words first, then the total: 3 and 12 give "3/12 saved".
    progress: (saved: number, count: number) => `${saved}/${count} saved`,
    allSaved: 'All saved',
    saved: (count: number) => `Saved ${count} words to My words`,
    nothingNew: 'These words are already in My words',
    undo: 'Undo',
    undone: (count: number) => `Removed ${count} words`,
    failed: "Couldn't save the words. Try again.",
    signIn: {
      title: 'Sign in to save words',
      detail: 'Saved words go to My words and come back in your reviews.',
    },
  },
  learn: {
    action: 'Learn these words',
    doneTitle: 'All these words are learned',
    doneDetail: 'Nothing is due for review yet. Keep them fresh with the picture quiz or typing practice.',
    signIn: {
      title: 'Sign in to learn these words',
      detail: 'Your progress is kept and the words come back for review.',
    },
  },
  quiz: {
    action: 'Picture quiz',
    count: (count: number) => `${count} questions`,
    title: 'Picture quiz',
    prompt: 'Which word is this?',
    // Position first, counted from 1, then the total: 4 and 10 give "4 / 10".
    progress: (number: number, count: number) => `${number} / ${count}`,
    correct: 'Correct!',
    wrong: 'Not quite',
    answerWas: (word: string) => `It's ${word}`,
    next: 'Next',
    results: 'See results',
    // Right answers first, then all questions: 7 and 10 give "7 of 10 right".
    score: (correct: number, count: number) => `${correct} of ${count} right`,
    perfect: 'Every picture right. Nice work!',
    missed: 'Words to look at again',
    saveMissed: 'Save these to My words',
    again: 'New round',
    close: 'Back to the topic',
    notRecorded: "Just practice: results don't change your reviews.",
    reading: 'Furigana',
    play: (word: string) => `Play ${word}`,
    picture: 'Picture to name',
  },
  selection: {
    save: 'Save',
    handout: 'Handout',
    worksheetLimit: (max: number) => `Up to ${max} words`,
  },
  worksheet: {
    titleMany: (count: number) => `Worksheet · ${count} words`,
  },
};

/**
 * The same object as the English one, so both stay equal until this gets an object of its own.
 */
export const topicStudyZh: MessagesLike<typeof topicStudyEn> = topicStudyEn;

export const topicStudyZhHant: MessagesLike<typeof topicStudyEn> = topicStudyEn;

export const topicStudyKo: MessagesLike<typeof topicStudyEn> = topicStudyEn;

export const topicStudyFr: MessagesLike<typeof topicStudyEn> = topicStudyEn;

export const topicStudyEs: MessagesLike<typeof topicStudyEn> = topicStudyEn;
