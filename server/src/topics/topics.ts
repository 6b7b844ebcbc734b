import {
  type JlptLevel,
  PRIMARY_LANGUAGE_CODES,
  readingOfStoredTokens,
  type TopicContentLocale,
  type TopicIndexingFacts,
  VOCABULARY_TOPIC_CONTENT_LOCALES,
  type VocabularyTopicSource,
  vocabularyTopicIndexingIssues,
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
    if (!source.success) {
      const [issue] = source.error.issues;
      throw new Error(`topics/${text.slug}.txt: ${issue?.message} (${issue?.path.join('.')})`);
    }
    for (const locale of VOCABULARY_TOPIC_CONTENT_LOCALES) {
      const issues = vocabularyTopicIndexingIssues(indexingFacts(source.data, text.reviewedAt, locale));
      if (issues.length > 0) throw new Error(`topics/${text.slug}.txt in ${locale}: ${issues.join(', ')}`);
    }
    return { source: source.data, words };
  });
}

function indexingFacts(
  { words, translations }: VocabularyTopicSource,
  reviewedAt: string,
  locale: TopicContentLocale,
): TopicIndexingFacts {
  const page = translations[locale];
  const core = words.filter((word) => word.core);
  const shareOf = (some: readonly unknown[], all: readonly unknown[]) =>
    some.length / Math.max(1, all.length);
  return {
    status: 'published',
    locale,
    reviewedAt,
    introCount: page?.intro.length ?? 0,
    howToLearnCount: page?.howToLearn.length ?? 0,
    patternCount: page?.patterns.length ?? 0,
    dialogueLineCount: page?.dialogue?.lines.length ?? 0,
    confusableCount: page?.confusables.length ?? 0,
    wordCount: words.length,
    coreGlossCoverage: shareOf(
      core.filter(({ gloss }) => gloss[locale]),
      core,
    ),
    exampleTranslationCoverage: shareOf(
      words.filter(({ example }) => example.translation[locale]),
      words,
    ),
  };
}

function findWords({ slug, words }: TopicText, library: Library): TopicEntry[] {
  const shown = new Set<string>();
  return words.map((word) => {
    const { entry, reading } = findReading(word, slug, library);
    const example = chooseExample(sentencesWith(library, entry.written, reading.reading), entry, shown);
    if (example) shown.add(example.sentence.id);
    const level = entry.isLevelListed ? entry.level : null;
    return { text: entry.written, core: word.core, entry, reading, level, example };
  });
}

/**
 * As the topic spells the word, since another spelling may tell another meaning: 空く is not 開く. And a sentence
 * that no other word has, where the library has enough of them.
 */
function chooseExample(
  sentences: Iterable<FoundSentence>,
  { written }: Entry,
  shown: ReadonlySet<string>,
): FoundSentence | null {
  let best: FoundSentence | null = null;
  let most = -1;
  for (const found of sentences) {
    const merit =
      (found.spelling === written && found.reading ? 2 : 0) + (shown.has(found.sentence.id) ? 0 : 1);
    if (merit > most) [best, most] = [found, merit];
    if (merit === 3) break;
  }
  return best;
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
      translation: Object.fromEntries(
        Object.entries(example.sentence.translation).filter(([, text]) => text !== ''),
      ),
      source: 'library',
    },
  };
}
