import {
  type JlptLevel,
  PRIMARY_LANGUAGE_CODES,
  readingOfStoredTokens,
  type VocabularyTopicSource,
  vocabularyTopicSourceFileSchema,
} from '@wendle/common';
import type { Content } from '../content/load-content';
import type { ListedTopicWord, TopicText } from '../content/read-topic';
import { type Entry, meaningOf, type Reading } from '../dictionary/entry';
import { type FoundSentence, type Library, sentencesWith } from '../dictionary/word-examples';

/** Words for one conversation, and how to learn them. */
export interface Topic {
  source: VocabularyTopicSource;
  /** In the order of the source's words. */
  words: TopicEntry[];
}

export interface TopicEntry {
  /** As the dictionary writes it. */
  text: string;
  core: boolean;
  entry: Entry;
  reading: Reading;
  /** Null for a word beyond the lists. */
  level: JlptLevel | null;
  example: FoundSentence | null;
}

/** Joins the topics' texts with what dictionary and library know of their words. */
export async function buildTopics({ topics }: Pick<Content, 'topics'>, library: Library): Promise<Topic[]> {
  return topics.map((text) => {
    const words = findWords(text, library);
    const source = vocabularyTopicSourceFileSchema.safeParse({
      ...text,
      words: words.map((word, index) => toSourceWord(word, text.words[index]?.subtopic ?? '')),
    });
    if (source.success) return { source: source.data, words };
    const [issue] = source.error.issues;
    throw new Error(`topics/${text.slug}.txt: ${issue?.message} (${issue?.path.join('.')})`);
  });
}

function findWords({ slug, words }: TopicText, library: Library): TopicEntry[] {
  const shown = new Set<string>();
  return words.map((word) => {
    const { entry, reading } = findReading(word, slug, library);
    // Each word has a sentence of its own where the library has enough of them.
    let example: FoundSentence | null = null;
    for (const found of sentencesWith(library, entry.written, reading.reading)) {
      example ??= found;
      if (shown.has(found.sentence.id)) continue;
      example = found;
      break;
    }
    if (example) shown.add(example.sentence.id);
    const level = entry.isLevelListed ? entry.level : null;
    return { text: entry.written, core: word.core, entry, reading, level, example };
  });
}

function findReading({ text, reading }: ListedTopicWord, slug: string, { dictionary }: Library) {
  const entry = dictionary.find(text);
  const known = entry && (reading ? dictionary.readingOf(entry, reading) : entry.readings[0]);
  if (!entry || !known) throw new Error(`topics/${slug}.txt: the dictionary lacks "${text}"`);
  return { entry, reading: known };
}

function toSourceWord({ text, core, entry, reading, example }: TopicEntry, subtopic: string) {
  const gloss = PRIMARY_LANGUAGE_CODES.flatMap((language) => {
    const meaning = meaningOf(reading, language);
    return meaning.language === language ? [[language, meaning.text]] : [];
  });
  return {
    text,
    reading: reading.reading,
    core,
    subtopic,
    pos: entry.partOfSpeech?.split(/[,/]/)[0] ?? '',
    gloss: Object.fromEntries(gloss),
    example: example && {
      ja: example.sentence.textJa,
      reading: readingOfStoredTokens(example.tokens),
      tokens: example.tokens,
      translation: example.sentence.translation,
      source: 'library',
    },
  };
}
