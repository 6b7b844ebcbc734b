export const STORY_SLUG_MAX_LENGTH = 60;

/** The path segment of the story hub under "/article". */
export const ARTICLE_STORY_HUB_SEGMENT = 'stories';

export const RESERVED_STORY_SLUGS: readonly string[] = [ARTICLE_STORY_HUB_SEGMENT];

/** The first rule that the slug breaks, told to its author; null for a sound slug. */
export function getStorySlugIssue(slug: string | null | undefined): string | null {
  if (!slug) return 'Add a story slug.';
  if (slug.length > STORY_SLUG_MAX_LENGTH) return 'Keep the story slug under 61 characters.';
  if (!/^[a-z0-9]+(?:-[a-z0-9]+)*$/.test(slug)) {
    return 'Use lowercase letters, digits and single hyphens in the story slug.';
  }
  if (RESERVED_STORY_SLUGS.includes(slug)) return `"${slug}" is reserved.`;
  if (/-n[1-5]$/.test(slug)) return "Don't end the story slug with a JLPT level.";
  return null;
}

export function isValidStorySlug(slug: string | null | undefined): boolean {
  return getStorySlugIssue(slug) === null;
}
