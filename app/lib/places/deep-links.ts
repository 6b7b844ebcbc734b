/*
 * Translates between link addresses and typed targets, in both directions. parseDeepLink splits
 * and decodes the address, picks a target from the path segments and then adds the envelope of
 * src, task and tid. A path that fits no target gives null, while an unfit optional query value is
 * left out or replaced by a default. buildDeepLink and deepLinkHref both rely on describeTarget,
 * so a new kind of target has to be added there and in parseTarget.
 */
import {
  articleVersionSlug,
  isJlptLevel,
  type JlptLevel,
  jlptLevelFromSegment,
  TODAY_TASK_TYPES,
  type TodayTaskType,
} from '@wendle/common';
import { ARTICLE_PAGES, type ArticlePage, type MainTabKey } from './main-tab-model';

export const DEEP_LINK_SCHEME = 'wendle';

export type DeepLinkReviewSession =
  | { kind: 'learn'; level: JlptLevel; count: ReviewCount }
  | { kind: 'review'; source: 'all'; count: ReviewCount };

export type DeepLinkTarget =
  | { kind: 'tab'; tab: MainTabKey; articlePage?: ArticlePage }
  | { kind: 'article'; slug: string; from?: 'today' | 'queue' }
  | { kind: 'blog'; slug: string }
  | { kind: 'review'; session?: DeepLinkReviewSession }
  | { kind: 'vocabulary'; text: string; reading?: string; autoplay?: true }
  /** The word is the one to show first. */
  | { kind: 'topics'; slug?: string; word?: string };

export interface DeepLink {
  target: DeepLinkTarget;
  source?: 'widget' | 'notification';
  task?: TodayTaskType;
  /** Only together with a task. */
  taskTargetId?: string;
}

type ReviewCount = (typeof REVIEW_COUNTS)[number];
type Query = Map<string, string>;
type Parameters = Record<string, string | number | undefined>;

export const TODAY_TARGET: DeepLinkTarget = { kind: 'tab', tab: 'index', articlePage: 'next' };

const REVIEW_COUNTS = [10, 20, 30, 50] as const;
const WORD_LIMIT = 40;
/**
 * Serves for article and blog slugs and for task targets. A slash can't pass, so a segment decoded
 * from "a%2Fb" is refused.
 */
const LINK_ID = /^[\w-]{1,200}$/;
/**
 * Lower-case words joined by single hyphens: "at-home" passes, "at--home" doesn't. describeTarget
 * relies on this when it writes the slug without encoding it.
 */
const TOPIC_SLUG = /^(?=.{1,60}$)[a-z0-9]+(?:-[a-z0-9]+)*$/;
const SCHEME = /^([a-z][a-z0-9+.-]*):(?:\/\/)?/i;

/** What links call the pages of the index tab. */
const PAGE_NAMES: Readonly<Record<ArticlePage, string>> = { next: 'today', path: 'articles', blog: 'blog' };

/**
 * These serve paths of a single segment: "/blog" opens a tab page, while "/blog/fox" is a blog
 * target.
 */
const TAB_TARGETS = new Map<string, DeepLinkTarget>([
  ...ARTICLE_PAGES.map(
    (articlePage) => [PAGE_NAMES[articlePage], { kind: 'tab', tab: 'index', articlePage }] as const,
  ),
  ['vocabulary', { kind: 'tab', tab: 'vocabulary' }],
  ['me', { kind: 'tab', tab: 'me' }],
]);

/** Null when the address is none of the app's links. */
export function parseDeepLink(url: string): DeepLink | null {
  const parts = splitUrl(url);
  if (!parts) return null;
  const { segments, query } = parts;
  const target = parseTarget(segments, query);
  if (!target) return null;

  const link: DeepLink = { target };
  const source = query.get('src');
  if (source === 'widget' || source === 'notification') link.source = source;
  // An unknown task is dropped together with its tid, and the link still opens.
  const task = TODAY_TASK_TYPES.find((type) => type === query.get('task'));
  if (task) {
    link.task = task;
    const targetId = query.get('tid');
    if (targetId !== undefined && LINK_ID.test(targetId)) link.taskTargetId = targetId;
  }
  return link;
}

export function buildDeepLink({ target, source, task, taskTargetId }: DeepLink): string {
  const { path, parameters } = describeTarget(target);
  // The tid is written only beside a task, as the parser ignores it otherwise.
  return `${DEEP_LINK_SCHEME}://${path}${writeQuery({
    ...parameters,
    src: source,
    task,
    tid: task && taskTargetId,
  })}`;
}

/** The router's path of the target's screen. */
export function deepLinkHref(target: DeepLinkTarget): string {
  // All tabs share the root path, so the path can't tell which one is meant; route in
  // deep-link-open.ts queues the tab for that.
  if (target.kind === 'tab') return '/';
  const { path, parameters } = describeTarget(target);
  return `/${path}${writeQuery(parameters)}`;
}

function splitUrl(url: string): { segments: string[]; query: Query } | null {
  let text = url.trim();
  const scheme = SCHEME.exec(text);
  if (scheme) {
    if (scheme[1]?.toLowerCase() !== DEEP_LINK_SCHEME) return null;
    text = text.slice(scheme[0].length);
  } else if (!text.startsWith('/')) {
    return null;
  }
  // The fragment goes first, so a "?" behind a "#" starts no query.
  const [address = ''] = text.split('#', 1);
  const queryStart = address.indexOf('?');
  const path = queryStart < 0 ? address : address.slice(0, queryStart);
  const segments: string[] = [];
  for (const piece of path.split('/')) {
    // Doubled and trailing slashes don't count: "/article//fox/" gives "article" and "fox".
    if (piece === '') continue;
    // Decoding follows the split, so an escaped slash stays inside its segment.
    const segment = decode(piece);
    if (segment === null) return null;
    segments.push(segment);
  }
  return { segments, query: parseQuery(queryStart < 0 ? '' : address.slice(queryStart + 1)) };
}

function parseQuery(text: string): Query {
  const query: Query = new Map();
  for (const piece of text.split('&')) {
    // Splits at the first "=" only: "a=b=c" gives "a" and "b=c", and a bare name gets an empty
    // value.
    const [, rawName = '', rawValue = ''] = /^([^=]*)=?(.*)$/s.exec(piece) ?? [];
    const name = decode(rawName);
    const value = decode(rawValue);
    // The first of two equal names wins. A pair that can't be decoded is skipped, whereas such a
    // path segment refuses the link.
    if (name && value !== null && !query.has(name)) query.set(name, value);
  }
  return query;
}

function parseTarget([first, second, third, ...rest]: string[], query: Query): DeepLinkTarget | null {
  if (first === undefined || rest.length > 0) return null;
  const name = first.toLowerCase();
  // Three segments name an article at a level: "article/fox/n4" becomes the slug "fox-n4". The
  // joined slug is checked again in articleTarget, since the suffix can take it over the limit.
  if (third !== undefined) {
    const level = jlptLevelFromSegment(third);
    if (name !== 'article' || second === undefined || !level || !LINK_ID.test(second)) return null;
    return articleTarget(articleVersionSlug(second, level), query);
  }
  if (second === undefined) {
    if (name === 'review') return { kind: 'review', ...optional('session', parseReviewSession(query)) };
    if (name === 'topics') return { kind: 'topics' };
    return TAB_TARGETS.get(name) ?? null;
  }
  switch (name) {
    case 'article':
      return articleTarget(second, query);
    case 'blog':
      return LINK_ID.test(second) ? { kind: 'blog', slug: second } : null;
    case 'topics':
      if (!TOPIC_SLUG.test(second)) return null;
      return { kind: 'topics', slug: second, ...optional('word', parseWord(query.get('word'))) };
    case 'vocabulary': {
      const text = parseWord(second);
      if (!text) return null;
      return {
        kind: 'vocabulary',
        text,
        ...optional('reading', parseWord(query.get('reading'))),
        ...optional('autoplay', query.get('autoplay') === '1' || undefined),
      };
    }
    default:
      return null;
  }
}

function parseWord(text = ''): string | undefined {
  // Trimmed before it is measured; a missing parameter counts as empty and gives undefined.
  const word = text.trim();
  return word.length >= 1 && word.length <= WORD_LIMIT ? word : undefined;
}

function articleTarget(slug: string, query: Query): DeepLinkTarget | null {
  if (!LINK_ID.test(slug)) return null;
  const from = query.get('from');
  return from === 'today' || from === 'queue' ? { kind: 'article', slug, from } : { kind: 'article', slug };
}

function parseReviewSession(query: Query): DeepLinkReviewSession | undefined {
  // A missing or unlisted count falls back to the first: count=30 stays 30, count=25 gives 10.
  const count = REVIEW_COUNTS.find((value) => value === Number(query.get('count'))) ?? REVIEW_COUNTS[0];
  const level = query.get('level');
  if (query.get('kind') === 'learn' && isJlptLevel(level)) return { kind: 'learn', level, count };
  if (query.get('kind') === 'review' && query.get('source') === 'all')
    return { kind: 'review', source: 'all', count };
  return undefined;
}

function describeTarget(target: DeepLinkTarget): { path: string; parameters?: Parameters } {
  switch (target.kind) {
    case 'tab':
      // An index tab without a page is written as "today", so it reads back with the page "next".
      return { path: target.tab === 'index' ? PAGE_NAMES[target.articlePage ?? 'next'] : target.tab };
    case 'article':
      return { path: `article/${encodeURIComponent(target.slug)}`, parameters: { from: target.from } };
    case 'blog':
      return { path: `blog/${encodeURIComponent(target.slug)}` };
    case 'review':
      // The session's field names serve as parameter names, so they must match what
      // parseReviewSession reads: kind, level, source and count.
      return { path: 'review', parameters: { ...target.session } };
    case 'vocabulary':
      return {
        path: `vocabulary/${encodeURIComponent(target.text)}`,
        parameters: { reading: target.reading, autoplay: target.autoplay && 1 },
      };
    case 'topics':
      return target.slug
        ? { path: `topics/${target.slug}`, parameters: { word: target.word } }
        : { path: 'topics' };
  }
}

function writeQuery(parameters: Parameters = {}): string {
  const written = Object.entries(parameters)
    .filter(([, value]) => value !== undefined && value !== '')
    .map(([name, value]) => `${name}=${encodeURIComponent(String(value))}`);
  return written.length > 0 ? `?${written.join('&')}` : '';
}

/** Null for escapes that are no text. */
function decode(piece: string): string | null {
  try {
    // Plus signs turn into spaces before the escapes are decoded, so "%2B" still comes out as a
    // plus. This holds for path segments too.
    return decodeURIComponent(piece.replaceAll('+', ' '));
  } catch {
    return null;
  }
}

/**
 * Leaves the key out altogether instead of setting it to undefined, so the result can be spread
 * into a target.
 */
function optional<Name extends string, Value>(name: Name, value: Value | undefined) {
  return (value === undefined ? {} : { [name]: value }) as { [Key in Name]?: Value };
}
