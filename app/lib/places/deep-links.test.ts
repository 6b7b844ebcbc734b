/*
 * Pins down how addresses become links and how links become addresses again. A table covers the
 * parser, a round trip covers the builder, and the last tests cover the paths for the router.
 */
import { expect, it } from 'vitest';
import { buildDeepLink, type DeepLink, deepLinkHref, parseDeepLink, TODAY_TARGET } from './deep-links';

/**
 * With "-n4" added this makes 202 characters, over the 200 that an id may have, though it would
 * pass alone.
 */
const long = 'a'.repeat(199);

// The scheme and the first segment ignore case, later segments don't. A bad path refuses the whole
// link, while a bad query value only drops its own part, as level=n3 drops the session. Of two src
// values the first counts.
it.each<[string, DeepLink | null]>([
  ['wendle://today', { target: TODAY_TARGET }],
  ['WENDLE://Today', { target: TODAY_TARGET }],
  ['wendle:today', { target: TODAY_TARGET }],
  [' /today#top ', { target: TODAY_TARGET }],
  ['today', null],
  ['https://today', null],
  ['/settings', null],
  ['/today/x', null],
  ['/article/fox?from=queue', { target: { kind: 'article', slug: 'fox', from: 'queue' } }],
  ['/article/fox/n4', { target: { kind: 'article', slug: 'fox-n4' } }],
  ['/article/fox/N4', null],
  [`/article/${long}/n4`, null],
  ['/article/a%2Fb', null],
  ['/article/%E0%A4', null],
  ['/topics/at-home', { target: { kind: 'topics', slug: 'at-home' } }],
  ['/topics/At-home', null],
  ['/vocabulary/%E3%80%80猫%20?autoplay=1', { target: { kind: 'vocabulary', text: '猫', autoplay: true } }],
  [
    '/review?kind=learn&level=N3&count=30',
    { target: { kind: 'review', session: { kind: 'learn', level: 'N3', count: 30 } } },
  ],
  ['/review?kind=learn&level=n3', { target: { kind: 'review' } }],
  [
    '/me?src=widget&task=review_due&tid=x_1&src=notification',
    { target: { kind: 'tab', tab: 'me' }, source: 'widget', task: 'review_due', taskTargetId: 'x_1' },
  ],
  ['/me?%zz=1&tid=x&task=nap&src=mail', { target: { kind: 'tab', tab: 'me' } }],
])('reads %s', (url, link) => expect(parseDeepLink(url)).toEqual(link));

// The plus sign is written as %2B, so the parser's step from plus to space leaves it alone.
it.each<DeepLink>([
  { target: { kind: 'tab', tab: 'index', articlePage: 'blog' }, source: 'notification' },
  {
    target: { kind: 'article', slug: 'fox-n4', from: 'today' },
    source: 'widget',
    task: 'today_article',
    taskTargetId: 'fox',
  },
  { target: { kind: 'vocabulary', text: 'A+B／お 茶', autoplay: true } },
  { target: { kind: 'review', session: { kind: 'review', source: 'all', count: 50 } } },
  { target: { kind: 'vocabulary', text: '上手', reading: 'うわて' } },
  { target: { kind: 'topics', slug: 'at-home' } },
  { target: { kind: 'topics', slug: 'at-home', word: '電子レンジ' } },
])('reads what it writes: %j', (link) => expect(parseDeepLink(buildDeepLink(link))).toEqual(link));

it('leads to the reading and the word that a link names', () => {
  const hrefs = [
    'wendle://topics/at-home?word=%E7%8C%AB',
    '/vocabulary/%E7%8C%AB?reading=%E3%81%AD%E3%81%93',
  ];
  // A link that failed to parse would turn into "/topics" here and so fail the comparison.
  expect(hrefs.map((url) => deepLinkHref(parseDeepLink(url)?.target ?? { kind: 'topics' }))).toEqual([
    '/topics/at-home?word=%E7%8C%AB',
    '/vocabulary/%E7%8C%AB?reading=%E3%81%AD%E3%81%93',
  ]);
});

// The from parameter stays because it belongs to the target, unlike src and task.
it('keeps the envelope out of the router path', () => {
  const link = parseDeepLink('wendle://article/fox?src=widget&task=today_article&from=today');
  expect(link && deepLinkHref(link.target)).toBe('/article/fox?from=today');
});
