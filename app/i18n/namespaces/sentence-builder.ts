/*
 * Supplies the wording for a tool that turns a few picked words into a Japanese sentence or short
 * paragraph: picking, length and difficulty, the run itself, the result, and the errors. Fixed
 * wording is a plain string; wording that depends on a value is a function which returns the
 * finished text, so callers pass numbers and words and never join pieces themselves. Only the
 * English object holds texts. The five other languages point to that same object, so an edit to an
 * English line shows in all six at once.
 */
import type { MessagesLike } from '../message-tree';

/**
 * Its inferred type is the pattern for the other languages: a key added, renamed or given other
 * parameters here changes what each of them must provide.
 */
export const sentenceBuilderEn = {
  title: 'Sentence Builder',
  toolDetail: 'Pick a few words and get a natural Japanese sentence',
  subtitle: (language: string) => `Japanese with furigana and ${language}`,
  signInTitle: 'Sign in to build sentences',
  // The limit comes from the caller and is printed as it is: 5 gives "5 a day".
  signInDetail: (dailyLimit: number) =>
    `Sign in to turn your words into natural Japanese sentences with furigana and a translation, ${dailyLimit} a day. Only you can see them.`,
  history: 'History',
  unavailable: 'Sentence Builder is unavailable right now. Please come back later.',
  // What is picked comes first and the limit second; both are numbers, so a swap would compile. 3
  // and 8 give "Your words · 3/8".
  picked: (count: number, max: number) => `Your words · ${count}/${max}`,
  pickHint: (min: number, max: number) =>
    `Pick ${min}–${max} words from your word book, mistakes, a JLPT list or search.`,
  addWords: 'Add words',
  removeWord: (word: string) => `Remove ${word}`,
  // This limit is passed in, while errors.tooManyWords spells out 8 in its text, so a changed
  // limit has to be edited there by hand.
  maxReached: (max: number) => `You can use up to ${max} words at a time.`,
  length: 'Length',
  lengthSentence: 'One sentence',
  lengthParagraph: 'Short paragraph',
  // The count is the largest number of words that still leaves a choice of length, not the number
  // picked. With 3 the text reads "More than 3 words…"; exactly 1 takes the singular form.
  paragraphOnly: (count: number) =>
    count === 1
      ? 'More than 1 word always make a short paragraph.'
      : `More than ${count} words always make a short paragraph.`,
  level: 'Difficulty',
  chooseLevel: 'Choose a JLPT difficulty',
  levelHint:
    "Your own words are always used. The rest is matched to this JLPT level; particles, numbers and names don't count.",
  generate: 'Build a sentence',
  generateParagraph: 'Build a paragraph',
  generatingTitle: 'Writing with your words…',
  generatingDetail: 'This usually takes a few seconds.',
  generatingLabel: 'Building the sentence',
  emptyTitle: 'Pick a few words, get a real sentence',
  emptyDetail:
    'We use your words as given (inflected where the grammar needs it), match the rest to your JLPT level, and add furigana and a translation.',
  failedTitle: 'No sentence this time',
  failedDetail: "Failed runs don't count. You can try again right away.",
  retry: 'Try again',
  result: 'Generated sentence',
  translation: 'Translation',
  wordsUsed: 'Your words in this sentence',
  // Expects one string that is already joined, so the separator between the words is up to the
  // caller.
  aboveLevel: (words: string) => `Dotted words are above the chosen difficulty: ${words}`,
  tapWord: 'Tap any word to look it up.',
  furigana: 'Furigana',
  showFurigana: 'Show furigana',
  hideFurigana: 'Hide furigana',
  read: 'Read aloud',
  stopReading: 'Stop reading',
  share: 'Share',
  shareJapanese: 'Share the Japanese only',
  shareAll: 'Share with the reading and translation',
  another: 'Another one',
  anotherHint: "Uses 1 of today's builds",
  typeIt: 'Type this sentence',
  compareIt: 'Compare word by word',
  nextStep: 'Next',
  aiNote: 'Written by AI and checked automatically; it may still contain mistakes.',
  gate: {
    title: 'Sign in to build sentences',
    detail: 'Your sentences are saved privately to your account.',
  },
  picker: {
    title: 'Add words',
    close: 'Close the word list',
    chooseLevel: 'Choose a JLPT list',
    // The number is shown unchanged, so it has to count from 1: 2 and 5 give "Group 2 of 5".
    group: (number: number, count: number) => `Group ${number} of ${count}`,
    previousGroup: 'Previous group',
    nextGroup: 'Next group',
    random: '3 at random',
    searchPlaceholder: 'Search a word, e.g. 週末 or shuumatsu',
    searchHint: 'Type a word in Japanese, kana or romaji to search the dictionary.',
    notInDictionary: 'Only dictionary words can be used for now.',
    emptyBookmarks: 'Your word book is empty. Save words while you read.',
    emptyMistakes: 'No mistakes yet. Words you miss in review show up here.',
    emptySearch: 'No dictionary words match.',
    emptyList: 'No words here yet.',
    loadFailed: "Words couldn't load.",
    retry: 'Try again',
    select: (word: string) => `Use ${word}`,
    unselect: (word: string) => `Don't use ${word}`,
    // With nothing picked the count is dropped: 0 gives "Done", 3 gives "Done · 3".
    done: (count: number) => (count > 0 ? `Done · ${count}` : 'Done'),
    sources: {
      bookmarks: 'Word book',
      mistakes: 'Mistakes',
      jlpt: 'JLPT list',
      search: 'Search',
    },
  },
  errors: {
    wordNotFound: "One of the words isn't in the dictionary yet. Remove it and try again.",
    // Takes the words joined into one string, as aboveLevel does; wordNotFound is the wording that
    // names no word.
    wordsNotFound: (words: string) => `These words aren't in the dictionary yet: ${words}`,
    tooManyWords: 'Too many words. Pick 8 or fewer.',
    unsuitableCombination:
      "These words are hard to fit together. Remove one, or try a short paragraph. This didn't use a build.",
    unsuitable:
      "We couldn't write a suitable sentence with these words. Try different ones. This didn't use a build.",
    failed: "The sentence didn't pass our checks. Try again; this didn't use a build.",
  },
  practice: {
    title: 'Practice',
    sentence: 'Make a sentence',
    typing: 'Type',
    worksheet: 'Worksheet',
    level: (level: string) => `See all ${level} words`,
  },
  typing: {
    eyebrow: 'Sentence Builder',
    title: 'Your sentence',
    expired: 'This sentence is no longer available. Build it again to practise.',
  },
};

/**
 * A reference and not a copy. To give this language its own texts, replace the reference with a
 * full object; changing a property through it would change English too.
 */
export const sentenceBuilderZh: MessagesLike<typeof sentenceBuilderEn> = sentenceBuilderEn;

export const sentenceBuilderZhHant: MessagesLike<typeof sentenceBuilderEn> = sentenceBuilderEn;

export const sentenceBuilderKo: MessagesLike<typeof sentenceBuilderEn> = sentenceBuilderEn;

export const sentenceBuilderFr: MessagesLike<typeof sentenceBuilderEn> = sentenceBuilderEn;

export const sentenceBuilderEs: MessagesLike<typeof sentenceBuilderEn> = sentenceBuilderEn;
