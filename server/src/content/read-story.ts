/*
 * Builds a story from its outline: what stands before the first heading gives the day and the
 * speakers, each heading of depth 1 opens a version, and deeper headings are parts of the version
 * above them. The structure of all the versions is checked before the first one is handed to
 * `readVersion`. The speakers are read first because every version needs them.
 */
import {
  getJlptLevelRank,
  getStorySlugIssue,
  isCalendarDay,
  MAX_ARTICLE_STORY_VERSIONS,
} from '@wendle/common';
import { ContentError } from './content-error';
import { readCells, readFields, readOutline, type Section, type SourceLine } from './outline';
import { readVersion, type VersionSource } from './read-version';
import type { Speaker, Story, StoryVersion } from './story';
import type { TokenBook } from './token-book';

/** Reads a story file strictly: what a learner would miss or misread is a `ContentError`. */
export async function readStory(id: string, source: string, tokens: TokenBook): Promise<Story> {
  const slugIssue = getStorySlugIssue(id);
  if (slugIssue) throw new ContentError(1, `the file's name is the story's slug. ${slugIssue}`);

  const [head, ...sections] = readOutline(source);
  const { publishedOn, speakers } = readHead(head);
  const versions: StoryVersion[] = [];
  for (const version of readLevels(sections)) {
    // Versions are read one after another, in the order of the file; the sort below puts them in
    // order of level rank.
    versions.push(await readVersion(id, version, speakers, tokens));
  }
  if (versions.length === 0)
    throw new ContentError(head.line, 'a story has a version, below a line as "# N5"');
  versions.sort((a, b) => getJlptLevelRank(a.jlptLevel) - getJlptLevelRank(b.jlptLevel));
  return { id, cover: `stories/${id}.svg`, publishedOn, speakers, versions };
}

function readLevels(sections: readonly Section[]): VersionSource[] {
  const versions = groupByVersion(sections);
  const levels = new Set<string>();
  for (const { title } of versions) {
    // Versions count as the same when their heading text is the same. The limit is checked after
    // adding, so the error points at the first heading that is one too many.
    if (levels.has(title.heading))
      throw new ContentError(title.line, `${title.heading} has its version above`);
    levels.add(title.heading);
    if (levels.size > MAX_ARTICLE_STORY_VERSIONS)
      throw new ContentError(title.line, `a story has at most ${MAX_ARTICLE_STORY_VERSIONS} versions`);
  }
  return versions;
}

function groupByVersion(sections: readonly Section[]): VersionSource[] {
  const versions: VersionSource[] = [];
  for (const section of sections) {
    // Taken before a new version is pushed, so it is the version that a deeper section belongs to.
    // It is undefined only while no level has come yet.
    const current = versions.at(-1);
    if (section.depth === 1) versions.push({ title: section, parts: [] });
    else if (current) current.parts.push(section);
    else throw new ContentError(section.line, 'a level comes first, as "# N5"');
  }
  return versions;
}

/**
 * The first block holds the day and an optional second one the cast, a speaker a line. Without a
 * second block `speakers` is null, never an empty list.
 */
function readHead({ blocks }: Section): { publishedOn: string; speakers: Speaker[] | null } {
  const [facts = [], cast, more] = blocks;
  const { published } = readFields(facts, ['published']);
  if (!isCalendarDay(published.text)) {
    throw new ContentError(published.line, `"${published.text}" is no day such as 2026-06-15`);
  }
  if (more)
    throw new ContentError(more[0]?.line ?? 1, 'only the day and the speakers stand above the first level');
  return { publishedOn: published.text, speakers: cast?.map(readSpeaker) ?? null };
}

function readSpeaker(line: SourceLine): Speaker {
  const [key = '', nameJa = '', gender, age] = readCells(line);
  // `readCells` has already refused empty cells, so only gender and age are checked. Both checks
  // also narrow the types, and a line with too few cells fails them because the values are
  // undefined.
  if ((gender === 'female' || gender === 'male') && isAge(age)) return { key, nameJa, gender, age };
  throw new ContentError(line.line, 'a speaker is written: yui | ユイ | female | youth');
}

const isAge = (text: string | undefined): text is Speaker['age'] =>
  text === 'child' || text === 'youth' || text === 'adult' || text === 'senior';
