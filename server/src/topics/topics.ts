import {
  getJlptLevelRank,
  type JlptLevel,
  PRIMARY_LANGUAGE_CODES,
  readingOfStoredTokens,
  type StoredJapaneseToken,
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

/** In characters. */
const LONG_EXAMPLE = 30;
const BEST_MERIT = 13;

function findWords({ slug, words }: TopicText, library: Library): TopicEntry[] {
  const found = words.map((word) => ({ ...word, ...findReading(word, slug, library) }));
  const subtopics = new Map(found.map(({ entry, subtopic }) => [entry.written, subtopic]));
  const shown = new Set<string>();
  return found.map(({ core, entry, reading }) => {
    const sentences = sentencesWith(library, entry.written, reading.reading);
    const example = chooseExample(sentences, entry, subtopics, shown);
    if (example) shown.add(example.sentence.id);
    const level = entry.isLevelListed ? entry.level : null;
    return { text: entry.written, core, entry, reading, level, example };
  });
}

/**
 * As the topic spells the word, since another spelling may tell another meaning: 空く is not 開く. Then a sentence about
 * the word's own subject, which other words of the topic tell: at the cashier's, 高い is no tall building. It should be
 * short, no harder than the word, and not another word's.
 */
function chooseExample(
  sentences: Iterable<FoundSentence>,
  { written, level }: Entry,
  subtopics: ReadonlyMap<string, string>,
  shown: ReadonlySet<string>,
): FoundSentence | null {
  const levelsAbove = ({ jlptLevel }: FoundSentence['sentence']): number =>
    Math.max(0, getJlptLevelRank(jlptLevel) - getJlptLevelRank(level ?? 'N3'));
  const meritOf = ({ sentence, tokens, spelling, reading }: FoundSentence): number => {
    const own = tokens.filter((token) => wordOf(token) === written);
    const others = tokens.flatMap((token) =>
      own.includes(token) ? [] : (subtopics.get(wordOf(token)) ?? []),
    );
    return (
      (spelling === written && reading ? 10 : 0) +
      (others.includes(subtopics.get(written) ?? '') ? 3 : others.length > 0 ? 2 : 0) -
      // 傘が五本 has no book.
      (own.some(({ posDetail }) => posDetail?.includes('助数詞')) ? 4 : 0) -
      levelsAbove(sentence) -
      (sentence.textJa.length > LONG_EXAMPLE ? 2 : 0) -
      (shown.has(sentence.id) ? 3 : 0)
    );
  };
  let best: FoundSentence | null = null;
  let most = Number.NEGATIVE_INFINITY;
  for (const found of sentences) {
    const merit = meritOf(found);
    if (merit > most) [best, most] = [found, merit];
    // The sentences that follow are no easier.
    if (most >= BEST_MERIT - levelsAbove(found.sentence)) break;
  }
  return best;
}

const wordOf = ({ lemma, surface }: StoredJapaneseToken): string => lemma ?? surface;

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
