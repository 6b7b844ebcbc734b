import { ORPCError } from '@orpc/server';
import type { JlptLevel } from '@wendle/common';
import type { Content } from '../content/load-content';
import type { Story, StoryVersion } from '../content/story';

export interface FoundVersion {
  story: Story;
  version: StoryVersion;
}

/** By the version's id, which is its slug too. */
export function findVersion({ stories }: Content, versionId: string): FoundVersion {
  for (const story of stories) {
    const version = story.versions.find(({ slug }) => slug === versionId);
    if (version) return { story, version };
  }
  throw new ORPCError('NOT_FOUND');
}

/** Takes a version's slug, and a story's alone: then the version at the reader's level, or the easiest. */
export function findBySlug(content: Content, slug: string, level: JlptLevel | null): FoundVersion {
  const story = content.stories.find(({ id }) => id === slug);
  const version = story?.versions.find(({ jlptLevel }) => jlptLevel === level) ?? story?.versions[0];
  return story && version ? { story, version } : findVersion(content, slug);
}
