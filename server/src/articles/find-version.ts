import { ORPCError } from '@orpc/server';
import type { JlptLevel } from '@wendle/common';
import type { Content } from '../content/load-content';
import type { Story, StoryVersion } from '../content/story';

export interface FoundVersion {
  story: Story;
  version: StoryVersion;
}

/** By the version's id, which is its slug too. A learner's marks may outlive a story: then null. */
export function versionOf({ stories }: Content, versionId: string): FoundVersion | null {
  for (const story of stories) {
    const version = story.versions.find(({ slug }) => slug === versionId);
    if (version) return { story, version };
  }
  return null;
}

/** For the version that a call names. */
export function findVersion(content: Content, versionId: string): FoundVersion {
  const found = versionOf(content, versionId);
  if (!found) throw new ORPCError('NOT_FOUND');
  return found;
}

/** Takes a version's slug, and a story's alone: then the version at the reader's level, or the easiest. */
export function findBySlug(content: Content, slug: string, level: JlptLevel | null): FoundVersion {
  const story = content.stories.find(({ id }) => id === slug);
  const version = story?.versions.find(({ jlptLevel }) => jlptLevel === level) ?? story?.versions[0];
  return story && version ? { story, version } : findVersion(content, slug);
}
