/*
 * Turns a route into the screen name and property that analytics sends. `screenFromSegments`
 * builds the name from the route pattern, `screenName` replaces the root path with the main place
 * on view, and `isRepeatScreen` tells whether the same screen was sent a moment ago.
 */
import { idValue, type SentProperties, slugValue } from './analytics-events';

/** The main destinations, all shown under the root path. */
export type MainPlace = keyof typeof MAIN_SCREEN_NAMES;

export interface SentScreen {
  key: string;
  at: number;
}

export const MAIN_SCREEN_NAMES = {
  next: '/today',
  path: '/library',
  blog: '/blog',
  vocabulary: '/vocabulary',
  me: '/me',
} as const;

export const SCREEN_REPEAT_MS = 2_000;

const SCREEN_PROPERTIES = new Map([
  ['/article/[id]', { parameter: 'id', property: 'article_id', rule: idValue }],
  ['/blog/[slug]', { parameter: 'slug', property: 'blog_slug', rule: slugValue }],
  ['/topics/[slug]', { parameter: 'slug', property: 'topic_slug', rule: slugValue }],
  ['/article/stories/[story]', { parameter: 'story', property: 'story_slug', rule: slugValue }],
]);

/** A route's name, the same for every article, with the one property that tells which it is. */
export function screenFromSegments(
  segments: readonly string[],
  parameters: Readonly<Record<string, unknown>>,
): { name: string; properties: SentProperties } {
  // Leaves out empty parts, "index" and groups in parentheses: "(tabs)", "article", "[id]" gives
  // /article/[id].
  const named = segments.filter((segment) => segment && segment !== 'index' && !/^\(.*\)$/.test(segment));
  const name = `/${named.join('/')}`;
  const described = SCREEN_PROPERTIES.get(name);
  if (!described) return { name, properties: {} };
  const parameter = parameters[described.parameter];
  // A parameter may come as an array, of which the first entry counts. A value that the rule
  // refuses leaves the screen without a property.
  const value = described.rule(Array.isArray(parameter) ? parameter[0] : parameter);
  return { name, properties: value === undefined ? {} : { [described.property]: value } };
}

export const screenName = (name: string, mainPlace: MainPlace | null): string =>
  name === '/' && mainPlace ? MAIN_SCREEN_NAMES[mainPlace] : name;

/**
 * The same key after 1,999 ms is a repeat, after 2,000 ms it isn't. A negative difference, from a
 * clock set back, counts as a new screen.
 */
export const isRepeatScreen = (last: SentScreen | null, key: string, at: number): boolean =>
  last !== null && last.key === key && at - last.at >= 0 && at - last.at < SCREEN_REPEAT_MS;
