import {
  assessSentenceLevel,
  buildSentenceWords,
  checkSentenceCandidate,
  findTargetRanges,
  gradedLemma,
  isSameKanaReading,
  type JlptLevel,
  lockTargetReadings,
  readingOfStoredTokens,
  sentenceLengthFor,
  sliceStoredTokens,
  unreadableWords,
} from '@wendle/common';
import { wordsOf } from '../../content/key-words';
import type { Dictionary } from '../../dictionary/dictionary';
import { wordReadings } from '../../dictionary/entry';
import { sentencesWith } from '../../dictionary/word-examples';
import { readLevel } from '../../learning/learner-level';
import { shortMeaning } from '../../words/study-word';
import type { ToolJob } from '../tool-jobs';
import { ToolFailure, type ToolWork } from '../tool-work';
import type { Workshop } from '../workers';
import { findWord } from './find-roles';
import { loadLexicon } from './lexicon';
import { findSeparateTexts, findStoredTexts, type PickedWord } from './stored-texts';
import { joinTexts, type ReadText, readWrittenText, writeTexts } from './write-texts';

type Built = ToolWork['sentence']['output'];

/** A stored text with all the picked words where there is one, else one that is written for them. */
export async function buildText(
  workshop: Omit<Workshop, 'speech'>,
  job: ToolJob<'sentence'>,
): Promise<Built> {
  const { input, userId } = job;
  const { dictionary, database } = workshop;
  const length = sentenceLengthFor(input.words.length, input.length);
  const level = input.level ?? (await readLevel(database, userId));
  const words = input.words.map(({ text, reading, pronunciationId }): PickedWord => {
    const pronounced = pronunciationId
      ? dictionary.findById(pronunciationId)?.readings[0].reading
      : undefined;
    // 本 is a book before it counts bottles.
    return { text, reading: reading ?? pronounced ?? wordReadings(dictionary.find(text))[0]?.reading };
  });
  const earlier = input.previousId ? await readEarlierTexts(workshop, job) : new Set<string>();
  const isNew = (texts: readonly { text: string }[]) => !earlier.has(texts.map(({ text }) => text).join(''));
  const order = { words, length, level, job };
  let tooHard: Built | null = null;
  for await (const { texts, isStored } of findTexts(workshop, order)) {
    const found = isNew(texts) ? completeText(workshop, texts, { ...order, isStored }) : null;
    if (found?.isAcceptable) return found.built;
    tooHard ??= found?.built ?? null;
  }
  if (tooHard) return tooHard;
  const lexicon = await loadLexicon();
  const isKnown = words.every(({ text, reading }) => {
    const { roles, episodes } = findWord(lexicon, dictionary, text);
    return roles.length + episodes.length > 0 || !sentencesWith(workshop, text, reading).next().done;
  });
  // Then one word less may help.
  const isCombination = isKnown && words.length > 1;
  throw new ToolFailure(isCombination ? 'SENTENCE_UNSUITABLE_COMBINATION' : 'SENTENCE_UNSUITABLE');
}

/** Of each kind of text. */
const MOST_TRIES = 40;

/** What may be said with the words, the best first. */
async function* findTexts(
  workshop: Omit<Workshop, 'speech'>,
  { words, length, level }: Order,
): AsyncGenerator<{ texts: ReadText[]; isStored: boolean }> {
  const stored = (isNear: boolean) =>
    take(findStoredTexts(workshop, words, length, level, isNear), MOST_TRIES);
  for (const texts of stored(true)) yield { texts, isStored: true };
  const lexicon = await loadLexicon();
  // The lexicon knows each word as it is usually read.
  const known = words.map((word) =>
    isUsual(workshop.dictionary, word)
      ? findWord(lexicon, workshop.dictionary, word.text)
      : { roles: [], episodes: [] },
  );
  for (const written of take(writeTexts(lexicon, known, length), MOST_TRIES)) {
    const sentences = written.map((sentence) => readWrittenText({ ...workshop, lexicon }, [sentence]));
    yield { texts: await Promise.all(sentences), isStored: false };
  }
  for (const texts of stored(false)) yield { texts, isStored: true };
  for (const texts of findSeparateTexts(workshop, words, length, level)) yield { texts, isStored: true };
}

function* take<Item>(items: Iterable<Item>, most: number): Generator<Item> {
  let taken = 0;
  for (const item of items) {
    yield item;
    if (++taken === most) return;
  }
}

/** 明日 means the same as あす, but 表 is another word as ひょう. */
function isUsual(dictionary: Dictionary, { text, reading }: PickedWord): boolean {
  const [usual, ...others] = wordReadings(dictionary.find(text));
  if (!reading || !usual || isSameKanaReading(reading, usual.reading)) return true;
  const picked = others.find((other) => isSameKanaReading(reading, other.reading));
  return picked !== undefined && shortMeaning(picked, 'en') === shortMeaning(usual, 'en');
}

/** What the learner has seen of the same words. */
async function readEarlierTexts(
  { database }: Pick<Workshop, 'database'>,
  { userId, input }: ToolJob<'sentence'>,
): Promise<Set<string>> {
  const keyOf = ({ words }: ToolWork['sentence']['input']) =>
    words
      .map(({ text }) => text)
      .sort()
      .join('、');
  const jobs = await database
    .selectFrom('toolJob')
    .select(['input', 'output'])
    .where('userId', '=', userId)
    .where('tool', '=', 'sentence')
    .where('status', '=', 'succeeded')
    .where('isDeleted', '=', 0)
    .execute();
  const seen = jobs.filter((job) => keyOf(JSON.parse(job.input)) === keyOf(input));
  return new Set(seen.map(({ output }) => (JSON.parse(output ?? '{}') as Partial<Built>).text ?? ''));
}

interface Order {
  words: readonly PickedWord[];
  length: 'sentence' | 'paragraph';
  level: JlptLevel;
  job: ToolJob<'sentence'>;
}

/** The text as learners get it, and whether its level suits them; null when it breaks a rule. */
function completeText(
  { dictionary }: Pick<Workshop, 'dictionary'>,
  texts: readonly ReadText[],
  { words, length, level, job, isStored }: Order & { isStored: boolean },
): { built: Built; isAcceptable: boolean } | null {
  if (texts.length === 0) return null;
  const { text, tokens: analysed, translations, alignments } = joinTexts(texts);
  const { language } = job.input;
  const grouped = wordsOf(analysed);
  const issues = checkSentenceCandidate({ text, length, targets: words, words: grouped });
  const ranges = findTargetRanges(text, words, grouped).map(
    (range, index) => range && { ...range, reading: words[index]?.reading },
  );
  const { tokens } = lockTargetReadings(text, analysed, ranges);
  const isCounter = (range: (typeof ranges)[number]) => {
    const counted = tokens.some(
      ({ start, posDetail }) => start === range?.start && posDetail?.includes('助数詞'),
    );
    return counted && !wordReadings(dictionary.find(range?.word ?? ''))[0]?.tags.includes('ctr');
  };
  if (issues.length > 0 || unreadableWords(tokens).length > 0) return null;
  // Such a text may use a word in another sense than it was picked for.
  if (isStored && ranges.some(isCounter)) return null;

  const sentenceWords = buildSentenceWords(tokens, ranges);
  const levelOf = (lemma: string) => dictionary.find(lemma)?.level ?? null;
  const graded = sentenceWords.map(({ source, targetIndex }) => {
    const lemma = gradedLemma(source);
    return lemma
      ? { text: source.surface, jlptLevel: levelOf(lemma), exempt: targetIndex !== undefined }
      : null;
  });
  const { outOfLevel, acceptable } = assessSentenceLevel({
    level,
    length,
    tokens: graded.flatMap((token) => token ?? []),
  });

  const built: Built = {
    text,
    reading: readingOfStoredTokens(tokens),
    translation: translations[language],
    language,
    level,
    morphemes: tokens,
    targets: ranges.flatMap((range) => {
      if (!range) return [];
      const { word, start, end } = range;
      const entry = dictionary.find(word);
      const known =
        entry?.readings.find(({ reading }) => range.reading && isSameKanaReading(reading, range.reading)) ??
        entry?.readings[0];
      return {
        word,
        start,
        end,
        reading: known?.reading ?? readingOfStoredTokens(sliceStoredTokens(tokens, start, end) ?? []),
        sense: known ? shortMeaning(known, language) || shortMeaning(known, 'en') : '',
        jlptLevel: entry?.level ?? null,
      };
    }),
    tokens: sentenceWords.map(({ start, end, text: surface, lemma, word, targetIndex }, index) => ({
      start,
      end,
      text: surface,
      lemma,
      word,
      outOfLevel: graded[index]?.exempt === false && outOfLevel.includes(surface),
      ...(targetIndex !== undefined && { targetIndex }),
    })),
    alignments,
    sentences: texts.map((sentence) => ({ text: sentence.text, translations: sentence.translations })),
  };
  return { built, isAcceptable: acceptable };
}
