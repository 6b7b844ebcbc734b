import type { VocabularyDetail } from '@wendle/common/contract';
import { expect, test } from 'vitest';
import { getMessages } from '@/i18n';
import { characterPartsFor, partReadings } from './character-parts';
import { EMPTY_RELATED, mergeDetailExtras, needsDetailExtras } from './detail-extras';
import { formatKanjiMeanings, splitKunReading } from './kanji-facts';
import { pitchAccentDisplays } from './pitch-accent-displays';
import { withPreferredReading } from './preferred-reading';
import { uniqueRelatedArticles } from './related-articles';
import { buildRelatedGroups } from './related-groups';
import { infoItems } from './word-facts';

/** High morae in capitals, "|" where the pitch falls, "+" for a high particle. */
const drawAccent = (reading: string, accents: number[] | null) =>
  pitchAccentDisplays(reading, accents).map(
    ({ type, morae, particleHigh }) =>
      `${type} ${morae.map(({ text, high, drop }) => `${high ? '^' : '_'}${text}${drop ? '|' : ''}`).join('')}${particleHigh ? '+' : ''}`,
  );

test.each([
  ['きょう', [1], ['atamadaka ^きょ|_う']],
  ['がっこう', [0, 0], ['heiban _が^っ^こ^う+']],
  ['たべる', [2, 3, 4, -1, 1.5], ['nakadaka _た^べ|_る', 'odaka _た^べ^る|']],
  ['ふじ・さん', [0], ['heiban _ふ^じ^さ^ん+']],
  ['き', [1], ['atamadaka ^き|']],
  ['', [0], []],
  ['き', null, []],
])('the accents of %s %j', (reading, accents, drawn) => {
  expect(drawAccent(reading, accents)).toEqual(drawn);
});

const pronunciation = (reading: string, isDefault: boolean) => ({
  reading,
  definitionEn: `${reading} means`,
  definitions: {},
  isDefault,
  pitchAccents: null,
  image: null,
});

const related = (written: string) => ({
  written,
  reading: '',
  definitionEn: '',
  jlptLevel: null,
  jlptLevelEstimated: false,
});

const detail: VocabularyDetail = {
  id: '1',
  written: '生',
  reading: 'なま',
  definitionEn: 'raw',
  language: 'en',
  entryType: 'kanji',
  source: 'dictionary',
  jlptLevel: null,
  partOfSpeech: null,
  frequencyRank: null,
  radical: null,
  strokeCount: null,
  grade: null,
  kanjiInfo: null,
  pronunciations: [pronunciation('なま', true), pronunciation('せい', false)],
  audioUrl: '/nama.mp3',
  characterParts: [],
  related: { containingWords: [], wordsByCharacter: [], sameJlptLevel: [], homophones: [] },
  relatedArticles: [],
  examples: [],
  expressionOrigin: null,
  requiresAuth: false,
  isBookmarked: false,
};

test('a page shows the reading that was chosen, and is not said by the recording of another', () => {
  for (const own of [undefined, 'ナマ', 'ない'])
    expect(withPreferredReading(detail, own).detail).toBe(detail);
  const { detail: shown, preferred } = withPreferredReading(detail, 'セイ');
  expect(preferred).toBe(true);
  expect(shown).toMatchObject({ reading: 'せい', definitionEn: 'せい means', audioUrl: null });
  expect(shown.pronunciations.map(({ reading, isDefault }) => [reading, isDefault])).toEqual([
    ['せい', true],
    ['なま', false],
  ]);
});

test('related words stand once a group, and never the word itself', () => {
  const groups = buildRelatedGroups(
    detail,
    {
      containingWords: [related('学生')],
      wordsByCharacter: [{ character: '生', words: [related('生')] }],
      sameJlptLevel: [related('水'), related('水'), related('')],
      homophones: [related('水')],
    },
    { synonyms: [], antonyms: [related('死')] },
    getMessages(),
  );
  expect(groups.map(({ key, words }) => `${key} ${words.map(({ written }) => written)}`)).toEqual([
    'antonyms 死',
    'same-level 水',
    'homophones 水',
  ]);
});

test.each([
  ['た.べる', '/た/べる/'],
  ['-がた', '〜/がた//'],
  ['つ-', '/つ//〜'],
  ['-つ.ける', '〜/つ/ける/'],
])('the kun reading %s', (noted, parts) => {
  expect(Object.values(splitKunReading(noted)).join('/')).toBe(parts);
});

test('the extras fill what the entry lacks, character by character', () => {
  const group = (character: string, ...words: string[]) => ({ character, words: words.map(related) });
  const lists = { containingWords: [], sameJlptLevel: [], homophones: [related('制')] };
  const own = { related: { ...lists, wordsByCharacter: [group('食')] }, relatedArticles: [] };
  const extras = {
    related: {
      ...lists,
      wordsByCharacter: [group('事', '仕事'), group('食', '食堂')],
      homophones: [related('聖')],
    },
    relatedArticles: [],
  };
  expect(needsDetailExtras(own)).toBe(true);
  expect(mergeDetailExtras(own, extras).related).toEqual({
    ...lists,
    wordsByCharacter: [group('食', '食堂'), group('事', '仕事')],
  });
  expect(mergeDetailExtras(undefined, extras)).toEqual(extras);
  expect(mergeDetailExtras(undefined, undefined).related).toEqual(EMPTY_RELATED);
});

test.each([
  ['zh', undefined, '太阳；日子'],
  ['zh', 'list', '太阳、日子'],
  ['ko', undefined, 'day; sun; Japan'],
  ['ko', 'list', 'day, sun, Japan'],
] as const)('meanings of a kanji in %s, joined as %s', (language, style, expected) => {
  const info = {
    meanings: ['day', 'sun', 'Japan', 'counter for days'],
    meaningsZh: ['太阳', '日子'],
    meaningsKo: [],
    ...{ onReadings: [], kunReadings: [], nanori: [], radicalNumber: null },
  };
  expect(formatKanjiMeanings(info, language, { style })).toBe(expected);
});

test('only what is known of a word is listed', () => {
  const facts = { ...detail, radical: '生', strokeCount: 0, frequencyRank: 29, jlptLevel: 'N5' } as const;
  expect(infoItems(facts, getMessages()).map(({ value }) => value)).toEqual(['生', '#29', 'N5 · estimated']);
});

test('each kanji of a word has its reading there, and none of another reading of the word', () => {
  const part = {
    ...{ definitionEn: '', jlptLevel: null, jlptLevelEstimated: false },
    ...{ hasEntry: true, radical: null, strokeCount: null },
  };
  const word = {
    ...detail,
    ...{ written: '生物', reading: 'せいぶつ', entryType: 'word' as const },
    characterParts: [
      { ...part, character: '生', reading: 'せい' },
      { ...part, character: '物', reading: 'ぶつ' },
    ],
    pronunciations: [pronunciation('せいぶつ', true), pronunciation('なまもの', false)],
  };
  const chosen = withPreferredReading(word, 'なまもの').detail;
  expect(characterPartsFor(chosen).map(({ reading }) => reading)).toEqual(['', '']);
  expect(Object.fromEntries(partReadings({ ...word, written: '食べ物', reading: 'たべもの' }))).toEqual({
    食: 'た',
    物: 'もの',
  });
});

test('related articles are those that open, each once', () => {
  const article = (id: string, slug: string) => ({
    ...{ id, slug, titleJa: '', titlePrimary: '', coverImageUrl: null },
    jlptLevel: 'N5' as const,
  });
  const articles = [article('1', 'cat-n5'), article('2', ''), article('1', 'cat-n4'), article('3', 'fox-n5')];
  expect(uniqueRelatedArticles(articles).map(({ slug }) => slug)).toEqual(['cat-n5', 'fox-n5']);
});
