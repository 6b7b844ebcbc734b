import { ORPCError } from '@orpc/server';
import {
  type PrimaryLanguageCode,
  readingOfStoredTokens,
  sliceStoredTokens,
  type VocabularySource,
} from '@wendle/common';
import {
  TYPING_GROUP_SIZE,
  TYPING_TEXT_GROUP_SIZE,
  type TypingDeck,
  type TypingDeckItem,
  type TypingSource,
} from '@wendle/common/typing-practice';
import { findVersion } from '../articles/find-version';
import { sentencesOf } from '../content/example-sentences';
import type { ExampleSentence } from '../content/read-examples';
import type { Services } from '../services';
import { collectWords, groupOf } from '../words/collections';
import { readWords } from '../words/learner-words';
import { findStudyExample } from '../words/study-example';
import { type StudyWord, toStudyWord } from '../words/study-word';
import type { ListedWord } from '../words/word-lists';

interface Caller {
  services: Services;
  userId: string | undefined;
  language: PrimaryLanguageCode;
}

export async function readTypingDeck(caller: Caller, source: TypingSource): Promise<TypingDeck> {
  switch (source.type) {
    case 'jlpt':
      return readGroup(caller, { type: 'jlpt', level: source.level }, source.group);
    case 'article':
      return source.content === 'text'
        ? readText(caller, source.versionId, source.group)
        : readGroup(caller, { type: 'article', versionId: source.versionId }, source.group);
    case 'words': {
      const words = [...new Set(source.words)].map((text) => ({ text }));
      return { items: await toWordItems(caller, words), groupCount: 1 };
    }
    case 'bookmarks':
      requireUser(caller);
      return readGroup(caller, { type: 'bookmarks' }, source.group);
    case 'mistakes':
      requireUser(caller);
      // The others come up once these are right.
      return { ...(await readGroup(caller, { type: 'mistakes' }, 1)), groupCount: 1 };
    case 'sentence':
      return readBuiltText(caller, source.recordId);
  }
}

function requireUser({ userId }: Caller): void {
  if (userId === undefined) throw new ORPCError('UNAUTHORIZED');
}

async function readGroup(caller: Caller, source: VocabularySource, group: number): Promise<TypingDeck> {
  const { services, userId, language } = caller;
  const own = userId === undefined ? [] : await readWords(services, userId);
  const words = await collectWords(services, own, source, language);
  const listed = groupOf(words, group, TYPING_GROUP_SIZE).map((word) => word.listed);
  return {
    items: await toWordItems(caller, listed),
    groupCount: countGroups(words, TYPING_GROUP_SIZE),
  };
}

function readText({ services, language }: Caller, versionId: string, group: number): TypingDeck {
  const sentences = sentencesOf(findVersion(services.content, versionId).version);
  return {
    items: groupOf(sentences, group, TYPING_TEXT_GROUP_SIZE).map((sentence) =>
      toSentenceItem(sentence, language),
    ),
    groupCount: countGroups(sentences, TYPING_TEXT_GROUP_SIZE),
  };
}

/** A text that the learner had built, sentence by sentence. */
async function readBuiltText({ services, userId, language }: Caller, recordId: string): Promise<TypingDeck> {
  if (userId === undefined) throw new ORPCError('UNAUTHORIZED');
  const job = await services.toolJobs.find('sentence', userId, recordId).catch(() => null);
  if (!job?.output) throw new ORPCError('NOT_FOUND', { message: 'This sentence is no longer available.' });
  const { morphemes, sentences, level } = job.output;
  let start = 0;
  const items = sentences.map(({ text, translations }, index) => {
    const tokens = sliceStoredTokens(morphemes, start, start + text.length) ?? [];
    start += text.length;
    const id = `${recordId}-${index + 1}`;
    return toSentenceItem(
      { id, jlptLevel: level, textJa: text, tokens, translation: translations },
      language,
    );
  });
  return { items, groupCount: 1 };
}

const countGroups = (items: readonly unknown[], size: number): number =>
  Math.max(1, Math.ceil(items.length / size));

/** A word that nobody can read can't be typed, so it is left out. */
async function toWordItems({ services, language }: Caller, listed: ListedWord[]): Promise<TypingDeckItem[]> {
  const words = await Promise.all(listed.map((word) => toStudyWord(services, word, language)));
  return words.flatMap((word) => (word ? toWordItem(services, word, language) : []));
}

const toWordItem = (services: Services, word: StudyWord, language: PrimaryLanguageCode): TypingDeckItem => ({
  key: word.text,
  vocabularyId: word.entry?.id ?? null,
  text: word.text,
  reading: word.reading,
  tokens: null,
  definition: word.meaning,
  jlptLevel: word.entry?.level ?? null,
  audioUrl: null,
  example: findStudyExample(services, word, language),
});

const toSentenceItem = (
  { id, textJa, tokens, translation, jlptLevel }: ExampleSentence,
  language: PrimaryLanguageCode,
): TypingDeckItem => ({
  key: id,
  vocabularyId: null,
  text: textJa,
  reading: readingOfStoredTokens(tokens),
  tokens,
  definition: translation[language],
  jlptLevel,
  audioUrl: null,
  example: null,
});
