import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import {
  CONTENT_TRANSLATION_LANGUAGE_CODES,
  getBlogVocabularyTerms,
  isSameKanaReading,
  KANA_CURATED_EXAMPLES,
  PRIMARY_LANGUAGE_CODES,
} from '@wendle/common';
import { expect, test } from 'vitest';
import { loadContent } from '../content/load-content';
import { loadDictionary } from './dictionary';
import { meaningOf } from './entry';
import { readExplainedWords, readOtherWords } from './explained-words';
import { findKanji } from './kanji-facts';
import { findPolite } from './named-words';
import { isExplainedBy } from './word-in-text';
import { DICTIONARY_FOLDER } from './word-list';
import { toWordHit } from './word-search';

const LATIN = /^[\p{Script=Latin}\p{Script=Common}\p{Script=Hiragana}\p{Script=Katakana}\p{Script=Han}]+$/u;
const SIMPLIFIED = /[们这说时为对见长车东门问间书买卖语话读谁让认识请谢钱银错铁飞马鱼鸟风云电发]/u;

const FILES = ['n5', 'n4', 'n3', 'n2', 'n1', 'parts', 'others'];

test.each(FILES)('%s: six meanings a word, each told from the others', async (name) => {
  const file = await readFile(join(DICTIONARY_FOLDER, 'meanings', `${name}.tsv`), 'utf8');
  const rows = file
    .trimEnd()
    .split('\n')
    .map((line) => line.split('\t'));
  const faults = rows.flatMap((row) => {
    const [, reading = '', en = '', , zhHant = '', ko = '', fr = '', es = ''] = row;
    const isWhole =
      row.length >= 2 + PRIMARY_LANGUAGE_CODES.length &&
      row.every((text) => text !== '' && text === text.trim());
    const isWrittenRight =
      /^[\p{Script=Hiragana}\p{Script=Katakana}ー]+$/u.test(reading) &&
      [en, fr, es].every((text) => LATIN.test(text) && !text.includes(' ;')) &&
      !SIMPLIFIED.test(zhHant) &&
      /\p{Script=Hangul}/u.test(ko);
    return isWhole && isWrittenRight ? [] : [row.join(' | ')];
  });
  expect(faults).toEqual([]);

  // A learner who is asked for a meaning must find one right answer.
  const sounds = new Map<string, string>();
  const alike = rows.filter(([, reading = '', en = '']) => {
    const other = sounds.get(en);
    sounds.set(en, reading);
    return other !== undefined && other !== reading;
  });
  expect(alike).toEqual([]);
});

test('every word that we explain opens as itself: コレラ is no これら', async () => {
  const [dictionary, explained, others] = await Promise.all([
    loadDictionary(),
    readExplainedWords(),
    readOtherWords(),
  ]);
  const hidden = [...explained, ...others].filter(({ written, reading }) => {
    const entry = dictionary.find(written);
    const isTold = entry?.readings.some(
      (known) =>
        isSameKanaReading(known.reading, reading) &&
        CONTENT_TRANSLATION_LANGUAGE_CODES.every(
          (language) => meaningOf(known, language).language === language,
        ),
    );
    return !isTold || !isExplainedBy(entry ?? undefined, written);
  });
  expect(hidden.map(({ written }) => written)).toEqual([]);
});

test('every word that posts or the kana chart lead to is explained in every language', async () => {
  const [dictionary, { posts }] = await Promise.all([loadDictionary(), loadContent()]);
  const words = new Set([
    ...[...KANA_CURATED_EXAMPLES.values()].flat().map(({ word }) => word),
    ...posts.flatMap((post) => [
      ...post.words,
      ...Object.values(post.texts).flatMap(({ body }) => getBlogVocabularyTerms(body)),
    ]),
  ]);
  const unexplained = [...words].flatMap((word) => {
    const [known] = dictionary.find(word)?.readings ?? [];
    return CONTENT_TRANSLATION_LANGUAGE_CODES.flatMap((language) =>
      known && meaningOf(known, language).language === language ? [] : `${word} ${language}`,
    );
  });
  expect(unexplained).toEqual([]);
});

test('every kanji of a word that is taught is explained in every language', async () => {
  const { entries } = await loadDictionary();
  const taught = new Set(entries.filter(({ isTaught }) => isTaught).flatMap(({ written }) => [...written]));
  const unexplained = [...taught].filter((character) => {
    const kanji = findKanji(character);
    return kanji && Object.values(kanji.translations).some((meanings) => meanings.length === 0);
  });
  expect(unexplained).toEqual([]);
});

test.each([
  ['なす', ['aubergine', 'accomplir']],
  ['いとこ', ['cousin', 'cousine']],
])('two words that are written %s have French meanings of their own', async (kana, meanings) => {
  const { readings = [] } = (await loadDictionary()).find(kana) ?? {};
  expect(readings.map((known) => meaningOf(known, 'fr').text.split(/[,;]/)[0])).toEqual(meanings);
});

test.each([
  ['金', 'money', 'かね', 'money (plain word)'],
  ['金', 'gold', 'きん', 'gold'],
  ['金', 'kin', 'きん', 'gold'],
  ['そば', 'soba', 'そば', 'soba (buckwheat noodles)'],
  ['治す', 'cure', 'なおす', 'to cure; to heal'],
])('%s, found by "%s", is shown as what was meant', async (written, asked, reading, definitionEn) => {
  const entry = (await loadDictionary()).find(written) ?? written;
  expect(toWordHit(entry, 'en', asked)).toMatchObject({ reading, definitionEn });
});

test.each([
  ['ガン', 'cancer'],
  ['カブ', 'turnip'],
  ['カネ', 'money (plain word)'],
])('%s opens as what people write so', async (written, meaning) => {
  const [known] = (await loadDictionary()).find(written)?.readings ?? [];
  expect(known && meaningOf(known, 'en').text).toBe(meaning);
});

test('お約束 is told as 約束, but お暇, leave, is no 暇', async () => {
  const dictionary = await loadDictionary();
  expect(dictionary.find('お約束') ?? findPolite(dictionary, 'お約束')).toBe(dictionary.find('約束'));
  expect(dictionary.find('お暇')?.readings[0].reading).toBe('おいとま');
});
