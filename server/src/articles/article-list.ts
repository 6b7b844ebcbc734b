import {
  chooseArticleVersion,
  getAbilityBandForJlpt,
  type JlptLevel,
  type PrimaryLanguageCode,
} from '@wendle/common';
import type { ArticleListEntry, Band } from '@wendle/common/contract';
import type { Story, StoryVersion } from '../content/story';
import type { ArticleMark } from '../learning/article-marks';
import { pictureUrl } from '../media/pictures';
import { articleVideoUrl } from '../media/videos';

export interface ArticleFilter {
  jlptLevel?: JlptLevel;
  abilityBand?: Band;
  publishedDate?: string;
  search?: string;
  unreadOnly?: boolean;
  language: PrimaryLanguageCode;
  /** The learner's own; of several versions that pass, the one at this level comes first. */
  readingLevel?: JlptLevel | null;
}

/** A story that passes a filter. */
export interface FoundStory {
  story: Story;
  /** What the filter is about: at the asked level, or with the searched title. */
  meant: StoryVersion[];
  others: StoryVersion[];
}

/** The stories that pass, in the library's order: newest first. */
export function filterStories(
  stories: readonly Story[],
  filter: ArticleFilter,
  marks: ReadonlyMap<string, ArticleMark>,
): FoundStory[] {
  return stories
    .filter(({ publishedOn }) => !filter.publishedDate || publishedOn === filter.publishedDate)
    .flatMap((story) => findMeant(story, filter) ?? [])
    .filter((found) => {
      const shown = chooseArticleVersion(listedVersions(found, filter), filter.jlptLevel, filter.abilityBand);
      return !filter.unreadOnly || !shown || !marks.get(shown.slug)?.readOn;
    });
}

function findMeant(story: Story, filter: ArticleFilter): FoundStory | null {
  const search = normalizeSearch(filter.search ?? '');
  const asked = story.versions.filter((version) => isAsked(version, filter));
  const named = story.versions.filter(({ titleJa, title }) =>
    [titleJa, title[filter.language]].some((text) => isFoundIn(normalizeSearch(text), search)),
  );
  if (asked.length === 0 || named.length === 0) return null;
  const both = asked.filter((version) => named.includes(version));
  const meant = both.length > 0 ? both : asked;
  const own = meant.find(({ jlptLevel }) => jlptLevel === filter.readingLevel);
  return {
    story,
    meant: own ? [own, ...meant.filter((version) => version !== own)] : meant,
    others: story.versions.filter((version) => !meant.includes(version)),
  };
}

/** The app chooses among these. Whoever searches a title gets no card with another one. */
export const listedVersions = ({ meant, others }: FoundStory, { search }: ArticleFilter): StoryVersion[] =>
  search ? meant : [...meant, ...others];

export function toArticleEntry(
  story: Story,
  versions: readonly StoryVersion[],
  {
    origin,
    language,
    marks,
    readCount,
  }: {
    origin: string;
    language: PrimaryLanguageCode;
    marks: ReadonlyMap<string, ArticleMark>;
    readCount: number;
  },
): ArticleListEntry {
  return {
    article: {
      id: story.id,
      originalTitle: originalTitle(story),
      abilityBand: story.versions[0] && getAbilityBandForJlpt(story.versions[0].jlptLevel),
      publishedAt: publishedAt(story),
      readCount,
      coverImageUrl: coverUrl(origin, story),
    },
    versions: versions.map((version) => ({
      id: version.slug,
      articleVideoUrl: articleVideoUrl(origin, version.slug) ?? undefined,
      slug: version.slug,
      jlptLevel: version.jlptLevel,
      titleJa: version.titleJa,
      titlePrimary: version.title[language],
      titleEn: version.title.en,
      estimatedMinutes: version.estimatedMinutes,
      wordCount: version.wordCount,
      readCompleted: Boolean(marks.get(version.slug)?.readOn),
    })),
  };
}

export const originalTitle = (story: Story): string => story.versions[0]?.titleJa ?? '';

export const publishedAt = (story: Story): string => `${story.publishedOn}T00:00:00.000Z`;

export const coverUrl = (origin: string, story: Story): string => pictureUrl(origin, 'pictures', story.cover);

function isAsked({ jlptLevel }: StoryVersion, filter: ArticleFilter): boolean {
  return (
    (!filter.jlptLevel || jlptLevel === filter.jlptLevel) &&
    (!filter.abilityBand || getAbilityBandForJlpt(jlptLevel) === filter.abilityBand)
  );
}

/** Nobody types the commas of a title. Blanks count only between words in Latin letters: Korean goes without, too. */
function normalizeSearch(text: string): string {
  const plain = text.normalize('NFKC').toLowerCase().trim();
  const words = plain.replace(/['’]/g, '').replace(/[^\p{L}\p{M}\p{N}]+/gu, ' ');
  return words.replace(/(?<!\p{Script=Latin}) | (?!\p{Script=Latin})/gu, '') || plain;
}

/** "icecream" finds "Ice Cream", and "note book" a "Notebook", but "note" doesn't find "Not Exist". */
function isFoundIn(title: string, search: string): boolean {
  if (title.includes(search)) return true;
  const words = title.split(' ');
  const letters = search.replaceAll(' ', '');
  return words.some((_, from) => words.some((_, to) => words.slice(from, to + 1).join('') === letters));
}
