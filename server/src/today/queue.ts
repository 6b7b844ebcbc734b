import type { JlptLevel, PrimaryLanguageCode } from '@wendle/common';
import type { TodayQueueItem, TodayQueuePage } from '@wendle/common/contract';
import { coverUrl, publishedAt } from '../articles/article-list';
import type { FoundVersion } from '../articles/find-version';
import type { Content } from '../content/load-content';
import type { ArticleMark } from '../learning/article-marks';

type Marks = ReadonlyMap<string, ArticleMark>;

export interface QueueView {
  origin: string;
  language: PrimaryLanguageCode;
  marks: Marks;
}

export function toQueueItem(
  { story, version }: FoundVersion,
  { origin, language, marks }: QueueView,
): TodayQueueItem {
  return {
    articleId: story.id,
    slug: version.slug,
    versionId: version.slug,
    titleJa: version.titleJa,
    titlePrimary: version.title[language],
    titleEn: version.title.en,
    jlptLevel: version.jlptLevel,
    publishedAt: publishedAt(story),
    estimatedMinutes: version.estimatedMinutes,
    wordCount: version.wordCount,
    progress: { read: Boolean(marks.get(version.slug)?.readOn) },
    coverImageUrl: coverUrl(origin, story),
  };
}

/** The stories of a level, newest first. */
export const versionsAt = ({ stories }: Content, level: JlptLevel): FoundVersion[] =>
  stories.flatMap((story) =>
    story.versions.filter((version) => version.jlptLevel === level).map((version) => ({ story, version })),
  );

/** What a learner has not read of them. */
export const unreadAt = (content: Content, level: JlptLevel, marks: Marks): FoundVersion[] =>
  versionsAt(content, level).filter(({ version }) => !marks.get(version.slug)?.readOn);

/**
 * What the reader offers next: the unread story behind the one on screen, and after the last one the first. The
 * newest each time would lead to and fro between two of them, since an article counts as read only later.
 */
export function nextToRead(
  content: Content,
  level: JlptLevel,
  currentId: string,
  view: QueueView,
): TodayQueuePage {
  const place = ({ story }: FoundVersion) => content.stories.indexOf(story);
  const current = content.stories.findIndex(({ id }) => id === currentId);
  const others = unreadAt(content, level, view.marks).filter(({ story }) => story.id !== currentId);
  const next = others.find((found) => place(found) > current) ?? others[0];
  return { items: next ? [toQueueItem(next, view)] : [], exhausted: others.length <= 1 };
}

/**
 * A page of the unread stories at a level, or of all once none is left. The cursor is the last story shown, so that
 * the pages fit together however many of them have been read meanwhile.
 */
export function pageQueue(
  content: Content,
  level: JlptLevel,
  {
    cursor,
    limit,
    without,
    ...view
  }: QueueView & { cursor?: string; limit: number; without: ReadonlySet<string> },
): TodayQueuePage {
  const shown = content.stories.findIndex(({ id }) => id === cursor);
  const isOffered = ({ story }: FoundVersion) => !without.has(story.id);
  const unread = unreadAt(content, level, view.marks).filter(isOffered);
  const offered = unread.length > 0 ? unread : versionsAt(content, level).filter(isOffered);
  const rest = offered.filter(({ story }) => content.stories.indexOf(story) > shown);
  const items = rest.slice(0, limit).map((found) => toQueueItem(found, view));
  const exhausted = rest.length <= limit;
  return { items, exhausted, ...(!exhausted && { nextCursor: items.at(-1)?.articleId }) };
}
