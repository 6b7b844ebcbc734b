import { expect, test } from 'vitest';
import { resolveBlogLink, SITE_URL } from './resolve-blog-link';

const external = (url: string) => ({ kind: 'external', url });
const route = (pathname: string, params: Record<string, string>) => ({
  kind: 'route',
  href: { pathname, params },
});

test.each([
  ['https://wendle.example:8443/zh-tw/blog/rain/?from=mail#top', route('/blog/[slug]', { slug: 'rain' })],
  ['HTTPS://WWW.Wendle.example/fr/blog/rain', route('/blog/[slug]', { slug: 'rain' })],
  ['blog/rain', route('/blog/[slug]', { slug: 'rain' })],
  ['/ja/blog/rain', external(`${SITE_URL}/ja/blog/rain`)],
  ['/Blog/rain', external(`${SITE_URL}/Blog/rain`)],
  ['/article/red-umbrella/n5', route('/article/[id]', { id: 'red-umbrella-n5' })],
  ['/article/red-umbrella-n5', route('/article/[id]', { id: 'red-umbrella-n5' })],
  ['/article/red-umbrella/N5', external(`${SITE_URL}/article/red-umbrella/N5`)],
  ['/article/stories', external(`${SITE_URL}/article/stories`)],
  ['/article/stories/', external(`${SITE_URL}/article/stories/`)],
  ['/article/stories/n5', external(`${SITE_URL}/article/stories/n5`)],
  ['/articles/n5/all', { kind: 'articles' }],
  ['/words/furigana/', { kind: 'tool', tool: 'furigana-converter' }],
  ['/ko/kana', { kind: 'tool', tool: 'kana-chart' }],
  ['/kana/pronunciation', route('/kana', { tab: 'rules' })],
  ['/kana/%E3%81%82', route('/kana/[kana]', { kana: 'あ' })],
  ['/kana/constructor', external(`${SITE_URL}/kana/constructor`)],
  ['/kanji/topics', { kind: 'route', href: '/topics' }],
  ['/kanji/topics/weather', route('/topics/[slug]', { slug: 'weather' })],
  ['/kanji/jlpt', external(`${SITE_URL}/kanji/jlpt`)],
  ['/kanji/%E5%82%98', route('/vocabulary/[text]', { text: '傘' })],
  ['/kanji/%E5', route('/vocabulary/[text]', { text: '%E5' })],
  ['//wendle.example/about', external('https://wendle.example/about')],
  ['https://other.example/blog/rain', external('https://other.example/blog/rain')],
  [
    'https://wendle.example@other.example/blog/rain',
    external('https://wendle.example@other.example/blog/rain'),
  ],
  ['mailto:hello@wendle.example', external('mailto:hello@wendle.example')],
  ['#words', external(`${SITE_URL}/#words`)],
  ['en', external(`${SITE_URL}/en`)],
])('%s', (address, target) => {
  expect(resolveBlogLink(address)).toEqual(target);
});
