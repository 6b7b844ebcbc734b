import {
  ARTICLE_STORY_HUB_SEGMENT,
  articleVersionSlug,
  findKanaEntry,
  jlptLevelFromSegment,
  site,
  WEB_LOCALE_PATH_PREFIXES,
} from '@wendle/common';
import type { Href } from 'expo-router';
import type { ToolKey } from '../tools/dictionary-tools';

export type BlogLinkTarget =
  | { kind: 'route'; href: Href }
  | { kind: 'tool'; tool: ToolKey }
  | { kind: 'articles' }
  | { kind: 'external'; url: string };

export const SITE_URL = site.url;

const siteHost = hostOf(SITE_URL.replace(/^https?:\/\//i, ''));

export const BLOG_SITE_HOSTS: readonly string[] = [siteHost, `www.${siteHost}`];

/** Where a link of a post leads: the website's own pages have their screens here. */
export function resolveBlogLink(address: string): BlogLinkTarget {
  const text = address.trim();
  const [absolute, scheme, authority = '', path = ''] = /^(https?:)?\/\/([^/?#]*)([^?#]*)/i.exec(text) ?? [];
  if (absolute !== undefined) {
    const url = scheme ? text : `https:${text}`;
    return BLOG_SITE_HOSTS.includes(hostOf(authority))
      ? resolveSitePath(path, url)
      : { kind: 'external', url };
  }
  if (/^[a-z][a-z0-9+.-]*:/i.test(text)) return { kind: 'external', url: text };
  const relative = text.startsWith('/') ? text : `/${text}`;
  return resolveSitePath(relative.replace(/[?#].*/s, ''), SITE_URL + relative);
}

const BLOG_TOOL_PATHS: Readonly<Record<string, ToolKey>> = {
  '/words/furigana': 'furigana-converter',
  '/words/audio': 'text-audio',
  '/words/translation': 'translation',
  '/words/sentence-builder': 'sentence',
  '/words/typing': 'typing',
  '/words/test': 'level-test',
  '/words/vocabulary': 'word-book',
  '/words/review': 'review',
  '/kana': 'kana-chart',
};

const KANA_TAB_SEGMENTS: ReadonlyMap<string, string> = new Map([
  ['hiragana', 'hiragana'],
  ['katakana', 'katakana'],
  ['pronunciation', 'rules'],
]);

const LOCALE_PREFIX = new RegExp(`^/(?:en|${WEB_LOCALE_PATH_PREFIXES.join('|')})(?=/|$)`);

function resolveSitePath(path: string, url: string): BlogLinkTarget {
  const segments = path.replace(LOCALE_PREFIX, '').split('/').filter(Boolean).map(decodeSegment);
  const tool = BLOG_TOOL_PATHS[`/${segments.join('/')}`];
  if (tool) return { kind: 'tool', tool };
  if (segments[0] === 'articles' || segments[0] === 'wendle-articles') return { kind: 'articles' };
  const href = findRoute(segments);
  return href ? { kind: 'route', href } : { kind: 'external', url };
}

function findRoute(segments: string[]): Href | null {
  const [area, name = '', detail = ''] = segments;
  switch (`${area}/${segments.length}`) {
    case 'feedback/1':
      return '/feedback';
    case 'blog/2':
      return { pathname: '/blog/[slug]', params: { slug: name } };
    case 'article/2':
      return name === ARTICLE_STORY_HUB_SEGMENT ? null : { pathname: '/article/[id]', params: { id: name } };
    case 'article/3': {
      const level = name === ARTICLE_STORY_HUB_SEGMENT ? null : jlptLevelFromSegment(detail);
      return level && { pathname: '/article/[id]', params: { id: articleVersionSlug(name, level) } };
    }
    case 'kana/2': {
      const tab = KANA_TAB_SEGMENTS.get(name);
      if (tab) return { pathname: '/kana', params: { tab } };
      return findKanaEntry(name) && { pathname: '/kana/[kana]', params: { kana: name } };
    }
    case 'kanji/2':
      if (name === 'topics') return '/topics';
      if (name === 'jlpt' || name === 'daily') return null;
      return { pathname: '/vocabulary/[text]', params: { text: name } };
    case 'kanji/3':
      return name === 'topics' ? { pathname: '/topics/[slug]', params: { slug: detail } } : null;
    default:
      return null;
  }
}

function decodeSegment(segment: string): string {
  try {
    return decodeURIComponent(segment);
  } catch {
    return segment;
  }
}

function hostOf(authority: string): string {
  return authority.toLowerCase().replace(/:\d+$/, '');
}
