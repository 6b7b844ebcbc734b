/*
 * Supplies the wording for browsing vocabulary by topic: the shelf and full list of topics, the
 * page of one topic, selecting words there, the picture viewer, and the topics that a word belongs
 * to. Group and band names sit under keys, so data can carry a key and the display name is looked
 * up here. Functions take the counts, words and levels and return finished text, which includes
 * the labels for playing, saving and opening a word. The other five languages refer to the English
 * object itself.
 */
import type { MessagesLike } from '../message-tree';

export const vocabularyTopicsEn = {
  shelf: {
    title: 'Words by topic',
    subtitle: 'The words for one conversation, by JLPT level',
    all: 'All',
    // Counts all topics, while list.words and detail.words count words: 40 gives "All 40 topics".
    allTopics: (count: number) => `All ${count} topics`,
    allLabel: 'Show all topics',
  },
  groups: {
    basics: 'Everyday basics',
    people: 'People and family',
    food: 'Food and drink',
    nature: 'Nature',
    travel: 'Getting around',
    life: 'Daily life',
    'school-work': 'School and work',
    leisure: 'Sports and free time',
    culture: 'Culture',
    grammar: 'Grammar words',
  },
  list: {
    title: 'Words by topic',
    description:
      'Each topic brings together the words for one conversation, by JLPT level, with readings, audio and example sentences.',
    filterLabel: 'Filter topics by group',
    allGroups: 'All',
    words: (count: number) => `${count} words`,
    open: (topic: string) => `Open ${topic}`,
    loadFailed: "Couldn't load the topics",
    empty: 'No topics yet',
    retry: 'Try again',
    collageLabel: 'Pictures from the topics',
  },
  detail: {
    title: 'Words by topic',
    words: (count: number) => `${count} words`,
    // Only the short form for a summary: 20 gives "20 core". The heading above those words is
    // coreTitle.
    core: (count: number) => `${count} core`,
    audio: 'Audio for every word',
    loadFailed: "Couldn't load this topic",
    retry: 'Try again',
    share: 'Share',
    coreTitle: (count: number) => `Start with these ${count} words`,
    coreHint: 'Labels are JLPT levels, + means beyond the level lists',
    listTitle: (count: number) => `All words · ${count}`,
    select: 'Select',
    done: 'Done',
    // Goes with one band and not the whole topic; listTitle is the heading that counts all words.
    bandAll: (count: number) => `All ${count}`,
    // The band is printed as passed, so hand in a name from bands below and not its key: "N5" and
    // 12 give "N5 · 12 words", while the key would show as "n5".
    bandHeading: (band: string, count: number) => `${band} · ${count} words`,
    yourLevel: 'Your level',
    showExample: 'Example',
    hideExample: 'Hide example',
    play: (text: string) => `Play ${text}`,
    save: (word: string) => `Save ${word}`,
    // Reverse of save, and like it names the word, so that the buttons of a long list can be told
    // apart by their text alone.
    unsave: (word: string) => `Remove ${word} from my words`,
    selectWord: (word: string) => `Select ${word}`,
    openWord: (word: string) => `Open ${word}`,
    viewPicture: (word: string) => `View the picture of ${word}`,
    patternsTitle: 'Key patterns',
    dialogueTitle: 'Mini dialogue',
    // Puts "JLPT" in front itself, so the level has to come without it: "N4" gives "JLPT N4".
    dialogueLevel: (level: string) => `JLPT ${level}`,
    showTranslation: 'Translation',
    playLine: (line: string) => `Play: ${line}`,
    about: 'About this topic',
    howToLearn: 'How to learn it',
    confusables: 'Easy to mix up',
    classroom: 'Classroom activities',
    forTeachers: 'For teachers',
    minutes: (count: number) => `${count} min`,
    subtopics: 'Subtopics',
    relatedArticles: 'Read them in an article',
    relatedBlogs: 'From the blog',
    moreTopics: 'More topics',
    actions: {
      typing: 'Typing practice',
      sentence: 'Make sentences',
      worksheet: 'Worksheet',
    },
    segments: {
      words: 'Words',
      patterns: 'Sentences',
      notes: 'Notes',
    },
    bands: {
      n5: 'N5',
      n4: 'N4',
      n3: 'N3',
      n2: 'N2',
      n1: 'N1',
      beyond: 'Beyond JLPT',
    },
  },
  selection: {
    selected: (count: number) => `${count} selected`,
    typing: 'Typing',
    sentence: 'Sentences',
    worksheet: 'Worksheet',
    cancel: 'Cancel',
    // The maximum is passed in, so actions with different limits can share this text.
    limit: (max: number) => `Up to ${max} words`,
    selectAll: 'Select shown',
    clear: 'Clear',
  },
  picture: {
    close: 'Close',
    // Shown as passed, so a zero-based index needs 1 added: the first of 6 pictures is "1 / 6".
    counter: (number: number, count: number) => `${number} / ${count}`,
    openWord: 'Open word',
  },
  wordTopics: {
    title: 'In these topics',
    core: 'Core',
    open: (topic: string) => `Open the topic ${topic}`,
  },
};

/**
 * Shares the English object, nested groups and bands included; a language of its own needs every
 * branch, not only the changed ones.
 */
export const vocabularyTopicsZh: MessagesLike<typeof vocabularyTopicsEn> = vocabularyTopicsEn;

export const vocabularyTopicsZhHant: MessagesLike<typeof vocabularyTopicsEn> = vocabularyTopicsEn;

export const vocabularyTopicsKo: MessagesLike<typeof vocabularyTopicsEn> = vocabularyTopicsEn;

export const vocabularyTopicsFr: MessagesLike<typeof vocabularyTopicsEn> = vocabularyTopicsEn;

export const vocabularyTopicsEs: MessagesLike<typeof vocabularyTopicsEn> = vocabularyTopicsEn;
