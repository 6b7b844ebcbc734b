/** Texts by locale code. */
type Localized<T> = Readonly<Partial<Record<string, T>>>;

/** The page that gathers a story's versions, as far as these rules read it. */
export type StoryHub = {
  readonly title: Localized<string>;
  /** Paragraphs. English is the fall-back. */
  readonly background: Localized<readonly string[]>;
  /** One for each paragraph. */
  readonly backgroundHeadings?: Localized<readonly string[]>;
};

/** The longest title that search engines show whole. */
export const STORY_HUB_SEO_TITLE_MAX = 60;

export function getStoryHubBackgroundSections(
  hub: StoryHub,
  locale: string,
): { heading: string | null; paragraph: string }[] {
  const shownLocale = hub.background[locale]?.length ? locale : 'en';
  const paragraphs = hub.background[shownLocale] ?? [];
  const headings = hub.backgroundHeadings?.[shownLocale];
  const areParallel = headings?.length === paragraphs.length;
  return paragraphs.map((paragraph, index) => ({
    heading: (areParallel && headings[index]?.trim()) || null,
    paragraph,
  }));
}

/** The hub's name in a locale that has enough text of its own to be indexed. */
export function getIndexedStoryHubName(hub: StoryHub | null | undefined, locale: string): string | null {
  return (hub?.background[locale]?.length && hub.title[locale]?.trim()) || null;
}
