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

/** What a learner has not read of them: new stories first, then those that are known from another level. */
export const unreadAt = (content: Content, level: JlptLevel, marks: Marks): FoundVersion[] =>
  newFirst(
    versionsAt(content, level).filter(({ version }) => !marks.get(version.slug)?.readOn),
    (found) => isKnown(found, marks),
  );

const newFirst = (found: FoundVersion[], isOld: (found: FoundVersion) => boolean): FoundVersion[] => [
  ...found.filter((one) => !isOld(one)),
  ...found.filter(isOld),
];

const isKnown = ({ story }: FoundVersion, marks: Marks): boolean =>
  story.versions.some(({ slug }) => marks.get(slug)?.readOn);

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
  const current = content.stories.findIndex(({ id }) => id === currentId);
  const others = unreadAt(content, level, view.marks).filter(({ story }) => story.id !== currentId);
  const newOnes = others.filter((found) => !isKnown(found, view.marks));
  const offered = newOnes.length > 0 ? newOnes : others;
  const next = offered.find(({ story }) => content.stories.indexOf(story) > current) ?? offered[0];
  return { items: next ? [toQueueItem(next, view)] : [], exhausted: others.length <= 1 };
}

/**
 * A page of the unread texts at a level, or of all once none is left. They go on where the day's tasks end: what is
 * planned is left out, and the same story at another level comes late. The cursor is the last story shown with its
 * group, so that the pages fit together whatever has been read meanwhile.
 */
export function pageQueue(
  content: Content,
  level: JlptLevel,
  {
    cursor,
    limit,
    planned,
    ...view
  }: QueueView & { cursor?: string; limit: number; planned: readonly FoundVersion[] },
): TodayQueuePage {
  const isOld = (found: FoundVersion) =>
    isKnown(found, view.marks) || planned.some(({ story }) => story === found.story);
  const isOffered = (found: FoundVersion) => !planned.some(({ version }) => version === found.version);
  const unread = unreadAt(content, level, view.marks).filter(isOffered);
  const offered = unread.length > 0 ? newFirst(unread, isOld) : versionsAt(content, level).filter(isOffered);

  const groupOf = (found: FoundVersion) => (isOld(found) ? 'old' : 'new');
  const [lastGroup, lastId] = cursor?.split(' ') ?? [];
  const last = content.stories.findIndex(({ id }) => id === lastId);
  const rest = offered.filter((found) =>
    groupOf(found) === lastGroup ? content.stories.indexOf(found.story) > last : lastGroup !== 'old',
  );
  const shown = rest.slice(0, limit);
  const end = shown.at(-1);
  const exhausted = rest.length <= limit;
  return {
    items: shown.map((found) => toQueueItem(found, view)),
    exhausted,
    ...(!exhausted && end && { nextCursor: `${groupOf(end)} ${end.story.id}` }),
  };
}
