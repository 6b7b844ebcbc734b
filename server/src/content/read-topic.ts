/*
 * Turns a topic file into one record with a page for each language. Sections are found by the
 * first word of their heading, and most are read once into texts for all languages or into a
 * function that picks one language. Pages are then built by going through the languages and
 * calling those functions, so the file is parsed once, however many languages there are. Japanese
 * sentences go through the token book, which supplies their tokens.
 */
import type {
  PrimaryLanguageCode,
  StoredJapaneseToken,
  VocabularyTopicSource,
  VocabularyTopicTranslation,
} from '@wendle/common';
import {
  isContentLanguage,
  PRIMARY_LANGUAGE_CODES,
  readingOfStoredTokens,
  vocabularyTopicTranslationSchema,
} from '@wendle/common';
import { ContentError } from './content-error';
import { readCells, readFields, readOutline, type Section, type SourceLine } from './outline';
import type { TokenBook } from './token-book';
import { readLines, readTranslated, readTranslations, type Translations, translate } from './translations';

/** A topic as its file tells it. What words mean, and sentences with them, the dictionary knows. */
export interface TopicText extends Omit<VocabularyTopicSource, 'words' | 'review'> {
  /** A calendar day on which somebody read the page over in every language. */
  reviewedAt: string;
  words: ListedTopicWord[];
}

export interface ListedTopicWord {
  text: string;
  /** Where the word's usual one isn't meant. */
  reading?: string;
  /**
   * True for a word with "*" before it in the file.
   */
  core: boolean;
  /**
   * The `key` of the words section that lists it.
   */
  subtopic: string;
}

/**
 * A Japanese sentence with its translations in all languages; a page later replaces `translation`
 * with the text of its own language.
 */
interface Sentence {
  ja: string;
  reading: string;
  tokens: StoredJapaneseToken[];
  translation: Translations;
}

/**
 * Something already read from the file that waits for a language to be chosen.
 */
type InLanguage<Value> = (language: PrimaryLanguageCode) => Value;

export async function readTopic(slug: string, source: string, tokens: TokenBook): Promise<TopicText> {
  const [head, ...sections] = readOutline(source);
  const facts = readFields(head.blocks[0] ?? [], [
    'group',
    'order',
    'reviewed',
    'name',
    'related',
    'articles',
    'worksheet',
    'sentences',
  ]);
  // The name is written as two cells, the Japanese name and then its reading.
  const [nameJa = '', nameReading = ''] = readCells(facts.name);

  /** The sections whose heading begins so, and what follows in it. */
  const named = (name: string) =>
    sections.flatMap((section) => {
      // The heading `Words key | 名前` answers to "Words", with `key | 名前` as what it is about. The
      // depth of the heading plays no part.
      const [first, ...rest] = section.heading.split(' ');
      return first === name ? { section, about: rest.join(' ') } : [];
    });
  const only = (name: string) => {
    const [found] = named(name);
    if (!found) throw new ContentError(1, `the section "# ${name}" is missing`);
    return found;
  };

  const name = readTranslations(blockOf(only('Name').section));
  const title = readTranslations(blockOf(only('Title').section));
  const answer = readTranslations(blockOf(only('Answer').section));
  const intro = only('Intro').section.blocks.map(readTranslations);
  const steps = only('Steps').section.blocks.map(readNote);
  const confusables = only('Confusables').section.blocks.map(readNote);
  const dialogue = await readDialogue(only('Dialogue'), tokens);
  const patterns: InLanguage<VocabularyTopicTranslation['patterns'][number]>[] = [];
  for (const { section, about } of named('Pattern')) {
    // Awaited one at a time, so patterns and their sentences reach the token book in the order of
    // the file.
    patterns.push(await readPattern(about, section, tokens));
  }
  const activities = named('Activity').map(({ section, about }) => {
    // `N5 | 10` gives the levels "N5" and the number 10.
    const [levels = '', minutes] = about.split('|').map((cell) => cell.trim());
    const note = readNote(blockOf(section));
    return (language: PrimaryLanguageCode) => ({ ...note(language), levels, minutes: Number(minutes) });
  });
  const groups = named('Words').map(({ section, about }) => readWords(section, about));

  // Title and answer each serve twice: the title is also the `seoTitle`, and the answer without
  // its bold marks is the `metaDescription`. The filter below keeps a content language's page
  // without checking it, while a page in another language has to pass the schema or is left out.
  const pages = PRIMARY_LANGUAGE_CODES.map((language): [PrimaryLanguageCode, VocabularyTopicTranslation] => [
    language,
    {
      name: name[language],
      title: title[language],
      seoTitle: title[language],
      metaDescription: answer[language].replaceAll('**', ''),
      directAnswer: answer[language],
      intro: intro.map((paragraph) => paragraph[language]),
      howToLearn: steps.map((step) => step(language)),
      patterns: patterns.map((pattern) => pattern(language)),
      dialogue: dialogue(language),
      confusables: confusables.map((note) => note(language)),
      classroom: activities.map((activity) => activity(language)),
      subtopicLabels: Object.fromEntries(groups.map(({ key, label }) => [key, label[language]])),
    },
  ]);
  // In a language that is still being written, English stands in for a page that lacks something.
  const translations = Object.fromEntries(
    pages.filter(
      ([language, page]) =>
        isContentLanguage(language) || vocabularyTopicTranslationSchema.safeParse(page).success,
    ),
  );
  // Subtopics and words both come from the `Words` sections in file order, and each word's
  // `subtopic` matches a `key` listed here. The text facts for related topics, articles and
  // practice are lists cut at bars.
  return {
    slug,
    aliases: [],
    group: facts.group.text as VocabularyTopicSource['group'],
    kind: 'topic',
    nameJa,
    nameReading,
    sortOrder: Number(facts.order.text),
    subtopics: groups.map(({ key, labelJa }) => ({ key, labelJa })),
    relatedTopics: readCells(facts.related),
    relatedArticles: readCells(facts.articles),
    relatedBlogs: [],
    practice: { worksheet: readCells(facts.worksheet), sentenceBuilder: readCells(facts.sentences) },
    translations,
    reviewedAt: facts.reviewed.text,
    words: groups.flatMap(({ words }) => words),
  };
}

/**
 * For sections where only the first block counts. It gives that block or reports the heading's
 * line, so callers never get an empty one.
 */
function blockOf({ blocks: [block], line }: Section): SourceLine[] {
  if (!block) throw new ContentError(line, 'nothing stands below this heading');
  return block;
}

/** A title and a text beside it, in every language. */
function readNote(block: readonly SourceLine[]): InLanguage<{ title: string; body: string }> {
  // Each line holds both texts, so it is cut once for the titles and once for the bodies.
  const lines = readLines(block);
  const titles = translate((language) => readPair(lines[language])[0]);
  const bodies = translate((language) => readPair(lines[language])[1]);
  return (language) => ({ title: titles[language], body: bodies[language] });
}

function readPair(line: SourceLine): [string, string] {
  // A language without a text gets two empty ones. Without this, `readCells` would throw on the
  // empty line.
  if (line.text === '') return ['', ''];
  const [first, second, ...others] = readCells(line);
  // `a | b` gives the pair; `a` alone or `a | b | c` is an error at that line.
  if (!first || !second || others.length > 0) {
    throw new ContentError(line.line, 'two texts stand here with a bar between them');
  }
  return [first, second];
}

async function readPattern(pattern: string, { blocks, line }: Section, tokens: TokenBook) {
  // The first block explains the pattern, its title being the meaning and its body the note. Each
  // block after it is an example sentence.
  const [told, ...sentences] = blocks;
  if (!told) throw new ContentError(line, 'nothing stands below this heading');
  const note = readNote(told);
  const examples: Sentence[] = [];
  for (const block of sentences) examples.push(await readSentence(block, tokens));
  return (language: PrimaryLanguageCode) => ({
    pattern,
    meaning: note(language).title,
    note: note(language).body,
    examples: examples.map((example) => ({
      ...example,
      translation: example.translation[language],
      source: 'new' as const,
    })),
  });
}

async function readDialogue({ section, about }: { section: Section; about: string }, tokens: TokenBook) {
  const scene = readTranslations(blockOf(section));
  const lines: (Sentence & { speaker: string })[] = [];
  // After the scene, each block is one turn of the dialogue. Its `by:` line is split off because
  // `readFields` refuses any name it isn't given, and the lines below it are a sentence like those
  // of a pattern.
  for (const [first, ...block] of section.blocks.slice(1)) {
    const { by } = readFields(first ? [first] : [], ['by']);
    lines.push({ speaker: by.text, ...(await readSentence(block, tokens)) });
  }
  return (language: PrimaryLanguageCode) => ({
    level: about,
    scene: scene[language],
    lines: lines.map((line) => ({ ...line, translation: line.translation[language] })),
  });
}

async function readSentence(block: readonly SourceLine[], tokens: TokenBook): Promise<Sentence> {
  const lines = readTranslated(block);
  const { text, tokens: textTokens } = await tokens.read(lines.ja);
  // Text and reading both come from what the token book returns, not from the line as written, so
  // they agree with the tokens stored beside them.
  return {
    ja: text,
    reading: readingOfStoredTokens(textTokens),
    tokens: textTokens,
    translation: translate((language) => lines[language].text),
  };
}

/** "*" stands before the words to begin with, and a reading that isn't the usual one behind its word: 角:かど. */
function readWords(section: Section, about: string) {
  const [key = '', labelJa = ''] = about.split('|').map((cell) => cell.trim());
  // The first block is the label in every language. The blocks after it are only lists of words,
  // and how they are spread over lines and blocks makes no difference.
  const [label = [], ...lists] = section.blocks;
  const words = lists.flat().flatMap(({ text }) => text.split(/\s+/));
  return {
    key,
    labelJa,
    label: readTranslations(label),
    words: words.map((word): ListedTopicWord => {
      // `*角:かど` gives the text 角, the reading かど and `core` true. Plain `角` gets no `reading`
      // property at all, since spreading undefined adds nothing.
      const [text = '', reading] = word.replace(/^\*/, '').split(':');
      return { text, ...(reading && { reading }), core: word.startsWith('*'), subtopic: key };
    }),
  };
}
