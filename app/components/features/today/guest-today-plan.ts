import { getJlptLevelRank, JLPT_LEVELS, type JlptLevel, TODAY_NEWCOMER_POOL } from '@wendle/common';
import type { ArticleSummary } from '@/lib/articles/article-summary';
import { dayBefore } from '@/lib/local-date';
import { type GuestReading, guestNewcomerDay } from '@/state/guest-reading';
import { type GuestText, hasText, readWithoutText } from '@/state/guest-texts';

/** A level below the guest's own, for a gentle start. */
export interface GentleLevel {
  level: JlptLevel;
  why: 'no_level' | 'step_down';
}

/** What a guest's day is made of: nobody plans it but the device. */
export interface GuestTodayPlan {
  newcomer: boolean;
  /** For newcomers only. */
  gentle: GentleLevel | null;
  /** Where the day's articles come from. */
  level: JlptLevel;
  articleFirst: boolean;
}

export interface GuestPick {
  /** Null where there is nothing to pick from. */
  today: ArticleSummary | null;
  more: ArticleSummary[];
}

interface GuestDay {
  /** The level that the guest has picked. */
  chosen: JlptLevel | null;
  state: GuestReading;
  today: string;
}

/** How many articles take turns as the pick. */
export const GUEST_POOL = 3;
export const GUEST_DEFAULT_LEVEL: JlptLevel = 'N5';

export function guestTodayPlan(day: GuestDay): GuestTodayPlan {
  const newcomer = guestNewcomerDay(day.state, day.today) !== null;
  const gentle = newcomer ? guestGentleLevel(day) : null;
  return {
    newcomer,
    gentle,
    level: gentle?.level ?? day.chosen ?? GUEST_DEFAULT_LEVEL,
    articleFirst: newcomer,
  };
}

/** An article that was left unfinished yesterday asks for an easier one today. */
export function guestGentleLevel({ chosen, state, today }: GuestDay): GentleLevel | null {
  const start: GentleLevel | null = chosen ? null : { level: GUEST_DEFAULT_LEVEL, why: 'no_level' };
  const yesterday = dayBefore(today);
  const opened = state.opened.find(({ date }) => date === yesterday);
  if (!opened || wasReadBefore(state, opened.articleId, today)) return start;

  const step = JLPT_LEVELS[Math.max(0, getJlptLevelRank(opened.level) - 1)] ?? GUEST_DEFAULT_LEVEL;
  const current = start?.level ?? chosen ?? GUEST_DEFAULT_LEVEL;
  return getJlptLevelRank(step) < getJlptLevelRank(current) ? { level: step, why: 'step_down' } : start;
}

/** The same all day, another one tomorrow. */
export function guestPick(articles: readonly ArticleSummary[], today: string): GuestPick {
  const turn = dateSeed(today) % Math.min(GUEST_POOL, articles.length);
  return pickFrom(articles, articles[turn]);
}

/** The shortest of the newest that the guest has not read, so that a first article gets finished. */
export function guestGentlePick(
  articles: readonly ArticleSummary[],
  reading: GuestReading,
  today: string,
): GuestPick {
  const midnight = Date.parse(`${today}T00:00:00`);
  // What appears or is finished in the course of the day must not change the pick.
  const isNew = ({ publishedAt }: ArticleSummary) =>
    publishedAt !== null && Date.parse(publishedAt) >= midnight;
  const candidates = articles
    .filter((article) => !isNew(article) && !wasReadBefore(reading, article.id, today))
    .slice(0, TODAY_NEWCOMER_POOL);
  if (candidates.length === 0) return guestPick(articles, today);

  const start = dateSeed(today) % candidates.length;
  const inTurn = [...candidates.slice(start), ...candidates.slice(0, start)];
  return pickFrom(
    articles,
    inTurn.reduce((best, article) => (lengthOf(article) < lengthOf(best) ? article : best)),
  );
}

/** Of a guest's reading only the device knows. */
export function withReadMarks(
  articles: readonly ArticleSummary[],
  reading: GuestReading,
  texts: readonly GuestText[],
): ArticleSummary[] {
  const readAtAnyLevel = new Map(readWithoutText(reading, texts));
  return articles.map((article) => {
    const isRead = (level: JlptLevel) => hasText(texts, article.id, level);
    return {
      ...article,
      readCompleted: readAtAnyLevel.has(article.id) || isRead(article.jlptLevel),
      versions: article.versions.map((version) => ({ ...version, readCompleted: isRead(version.jlptLevel) })),
    };
  });
}

/** FNV-1a over the text's code points. */
export function dateSeed(text: string): number {
  let hash = 0x811c9dc5;
  for (const character of text) hash = Math.imul(hash ^ (character.codePointAt(0) ?? 0), 0x01000193);
  return hash >>> 0;
}

const pickFrom = (articles: readonly ArticleSummary[], picked: ArticleSummary | undefined): GuestPick => ({
  today: picked ?? null,
  more: articles.filter((article) => article !== picked),
});

function wasReadBefore({ read }: GuestReading, articleId: string, today: string): boolean {
  const date = read[articleId];
  return date !== undefined && date < today;
}

/** An article without a count could be of any length. */
const lengthOf = ({ wordCount }: ArticleSummary): number =>
  wordCount > 0 ? wordCount : Number.POSITIVE_INFINITY;
