import { getAbilityBandForJlpt, type JlptLevel, type PrimaryLanguageCode } from '@wendle/common';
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
}

/** The stories that pass, in the library's order: newest first. */
export function filterStories(
  stories: readonly Story[],
  filter: ArticleFilter,
  marks: ReadonlyMap<string, ArticleMark>,
): Story[] {
  const search = normalizeSearch(filter.search ?? '');
  return stories.filter((story) => {
    const shown = story.versions.find((version) => isAsked(version, filter));
    return (
      shown !== undefined &&
      (!filter.publishedDate || story.publishedOn === filter.publishedDate) &&
      (!filter.unreadOnly || !marks.get(shown.slug)?.readOn) &&
      story.versions.some(({ titleJa, title }) =>
        [titleJa, title[filter.language]].some((text) => normalizeSearch(text).includes(search)),
      )
    );
  });
}

export function toArticleEntry(
  story: Story,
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
    versions: story.versions.map((version) => ({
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

function normalizeSearch(text: string): string {
  return text.normalize('NFKC').toLowerCase().trim();
}
