import {
  articleVersionSlug,
  CONTENT_TRANSLATION_LANGUAGE_CODES,
  isJlptLevel,
  type JapaneseWord,
  type JlptLevel,
} from '@wendle/common';
import { ContentError } from './content-error';
import { kanjiLevelsIn } from './kanji-levels';
import { readingAmong, wordsOf } from './key-words';
import { readCells, readFields, type Section, type SourceLine } from './outline';
import { readExercise } from './read-exercise';
import type { Speaker, StoryKeyWord, StorySegment, StoryVersion } from './story';
import type { TokenBook } from './token-book';
import { CELL_LANGUAGES, fromCells, readTranslated, readTranslations, translate } from './translations';

/** A level's heading with the titles below it, and the sections that follow it. */
export interface VersionSource {
  title: Section;
  parts: Section[];
}

export async function readVersion(
  storyId: string,
  { title, parts }: VersionSource,
  speakers: readonly Speaker[] | null,
  tokens: TokenBook,
): Promise<StoryVersion> {
  const jlptLevel = title.heading;
  if (!isJlptLevel(jlptLevel)) throw new ContentError(title.line, `"${jlptLevel}" is no level from N5 to N1`);
  const slug = articleVersionSlug(storyId, jlptLevel);
  const titles = readTranslated(onlyBlock(title));
  const titleJa = await tokens.read(titles.ja);
  const [about, body, words, questions] = readParts(title, parts);

  const segments: StorySegment[] = [];
  for (const block of body.blocks) {
    segments.push(await readSegment(`${slug}-s${segments.length + 1}`, block, speakers, tokens));
  }
  const texts = segments.map((segment) => ({ segmentId: segment.id, words: wordsOf(segment.tokens) }));
  return {
    slug,
    jlptLevel,
    titleJa: titleJa.text,
    titleTokens: titleJa.tokens,
    title: translate((language) => titles[language].text),
    description: readTranslations(onlyBlock(about)),
    estimatedMinutes: estimateMinutes(jlptLevel, segments),
    wordCount: texts.flatMap((text) => text.words).filter(({ pos }) => pos !== '記号').length,
    segments,
    keyWords: onlyBlock(words).map((line, index) => readKeyWord(`${slug}-w${index + 1}`, line, texts)),
    exercises: questions.map((question, index) => readExercise(`${slug}-q${index + 1}`, question)),
    kanjiLevels: kanjiLevelsIn([titleJa.text, ...segments.map(({ textJa }) => textJa)]),
  };
}

function readParts(version: Section, parts: readonly Section[]): [Section, Section, Section, Section[]] {
  const [about, text, words, ...questions] = parts;
  const headings = parts.map(({ heading }) => heading).join(', ');
  if (!about || !text || !words || !/^About, Text, Words(, Question)+$/.test(headings)) {
    throw new ContentError(
      version.line,
      'a version has the sections About, Text, Words and one Question or more',
    );
  }
  return [about, text, words, questions];
}

function onlyBlock({ blocks, line }: Section): SourceLine[] {
  const [block, second] = blocks;
  if (!block) throw new ContentError(line, 'nothing stands below this heading');
  if (second)
    throw new ContentError(second[0]?.line ?? line, 'this section is one block, without blank lines');
  return block;
}

async function readSegment(
  id: string,
  block: readonly SourceLine[],
  speakers: readonly Speaker[] | null,
  tokens: TokenBook,
): Promise<StorySegment> {
  const speakerKey = speakers && readSpeakerKey(block, speakers);
  const lines = readTranslated(speakers ? block.slice(1) : block);
  const { text, tokens: textTokens } = await tokens.read(lines.ja);
  const translation = translate((language) => lines[language].text);
  return { id, textJa: text, tokens: textTokens, translation, speakerKey };
}

function readSpeakerKey(block: readonly SourceLine[], speakers: readonly Speaker[]): string {
  const { by } = readFields(block.slice(0, 1), ['by']);
  if (speakers.some(({ key }) => key === by.text)) return by.text;
  throw new ContentError(by.line, `"${by.text}" is not among the speakers at the top`);
}

function readKeyWord(
  id: string,
  line: SourceLine,
  texts: readonly { segmentId: string; words: JapaneseWord[] }[],
): StoryKeyWord {
  const [text = '', ...meanings] = readCells(line);
  const { length } = meanings;
  const isWhole = length >= CONTENT_TRANSLATION_LANGUAGE_CODES.length && length <= CELL_LANGUAGES.length;
  if (length > 0 && !isWhole) {
    throw new ContentError(line.line, `a word stands alone, or as 言葉 | ${CELL_LANGUAGES.join(' | ')}`);
  }
  const meaning = fromCells(meanings);
  for (const { segmentId, words } of texts) {
    const reading = readingAmong(words, text);
    if (reading) return { id, text, reading, meaning, segmentId };
  }
  throw new ContentError(line.line, `"${text}" is no word of the text`);
}

/** What a learner at the level reads in a minute, looking up a word now and then. */
const CHARACTERS_PER_MINUTE: Record<JlptLevel, number> = { N5: 90, N4: 120, N3: 160, N2: 200, N1: 250 };

function estimateMinutes(level: JlptLevel, segments: readonly StorySegment[]): number {
  const characters = segments.reduce((sum, { textJa }) => sum + textJa.length, 0);
  return Math.max(1, Math.round(characters / CHARACTERS_PER_MINUTE[level]));
}
