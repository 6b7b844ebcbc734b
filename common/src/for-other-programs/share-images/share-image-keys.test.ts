/*
 * Pins the names and paths of share images. The literal hashes guard the hash function and the
 * fields that go into it, so a new article version changes the expected names too.
 */
import { expect, it } from 'vitest';
import {
  getArticleShareImageKey,
  getArticleShareImageKeys,
  getArticleShareImagePath,
  getVocabularyShareImageKey,
  getVocabularyShareImagePath,
  stableShareImageHash,
} from './share-image-keys';

const key = 'share-images/articles/tea-house/1edg4bz.png';

it.each([
  ['', 'ztntfp'],
  ['abc', '7aigaz'],
])('hashes %j as stored images are named', (text, hash) => {
  expect(stableShareImageHash(text)).toBe(hash);
});

// A missing, empty or English locale gives one and the same key, as does a missing, null or empty
// cover. Other locales stand in lower case before the hash.
it.each([
  [{}, key],
  [{ locale: '', coverImageUrl: '' }, key],
  [{ locale: 'en', coverImageUrl: null }, key],
  [{ locale: 'zh-Hant' }, 'share-images/articles/tea-house/zh-hant-b8sd8o.png'],
])('names the image of an article for %j', (fields, expected) => {
  expect(getArticleShareImageKey({ slug: 'tea-house', ...fields })).toBe(expected);
});

// Only the exact spelling "en" counts as English. "EN" is kept, hashed as written and put before
// the hash in lower case.
it('gives another cover and another spelling of a locale images of their own', () => {
  const keys = [{}, { coverImageUrl: '/a.jpg' }, { coverImageUrl: '/b.jpg' }, { locale: 'EN' }].map(
    (fields) => getArticleShareImageKey({ slug: 'tea-house', ...fields }),
  );
  expect(new Set(keys).size).toBe(4);
  expect(keys[3]).toMatch(/\/en-[0-9a-z]+\.png$/);
});

it('names the images of all languages, whatever the language asked for', () => {
  const keys = getArticleShareImageKeys({ slug: 'tea-house', locale: 'ko' });
  expect(keys[0]).toBe(key);
  // The English name has no hyphen after its last slash, so the pattern finds nothing and gives
  // undefined.
  expect(keys.map((name) => /\/([a-z-]*)-[0-9a-z]+\.png$/.exec(name)?.[1])).toEqual([
    undefined,
    'zh',
    'zh-hant',
    'ko',
    'fr',
    'es',
  ]);
});

// Paths encode the parts between slashes and keep the slashes; keys stay raw.
it('encodes paths and leaves keys as they are written', () => {
  expect(getArticleShareImagePath({ slug: '茶 屋' })).toMatch(
    /^\/share-images\/articles\/%E8%8C%B6%20%E5%B1%8B\/[0-9a-z]+\.png$/,
  );
  expect(getVocabularyShareImageKey('猫', { reading: 'ねこ' })).toMatch(
    /^share-images\/vocabulary\/猫\/[0-9a-z]+\.png$/,
  );
  expect(getVocabularyShareImageKey('猫', { reading: 'ねこ' })).not.toBe(
    getVocabularyShareImageKey('猫', { reading: 'びょう' }),
  );
  expect(getVocabularyShareImagePath('猫', 'zh-Hant')).toBe('/zh-tw/share/vocabulary/%E7%8C%AB.png?v=v1');
  expect(getVocabularyShareImagePath('猫')).toBe('/share/vocabulary/%E7%8C%AB.png?v=v1');
});
