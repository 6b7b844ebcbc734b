import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { CONTENT_TRANSLATION_LANGUAGE_CODES, findTargetRanges, type JlptLevel } from '@wendle/common';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { readExampleSentences } from '../../content/example-sentences';
import { wordsOf } from '../../content/key-words';
import { loadContent } from '../../content/load-content';
import { openDatabase } from '../../database/open-database';
import { loadDictionary } from '../../dictionary/dictionary';
import { collectKnownTexts } from '../comparison/known-texts';
import { ToolFailure } from '../tool-work';
import type { Workshop } from '../workers';
import { buildText } from './build-text';
import { loadLexicon } from './lexicon';

let folder: string;
let workshop: Omit<Workshop, 'speech'>;
beforeAll(async () => {
  folder = await mkdtemp(join(tmpdir(), 'wendle-sentences-'));
  const content = await loadContent();
  const dictionary = await loadDictionary();
  workshop = {
    content,
    dictionary,
    database: openDatabase(folder),
    sentences: readExampleSentences(content),
    knownTexts: collectKnownTexts(content, dictionary),
    // It takes seconds to wake up: whoever waits for a sentence mustn't need it.
    analyser: {
      read: (text) => Promise.reject(new Error(`"${text}" lacks its tokens: run read-sentence-words`)),
      close: async () => {},
    },
  };
});
afterAll(async () => {
  await workshop.database.destroy();
  await rm(folder, { recursive: true });
});

async function build(
  words: readonly (string | { text: string; reading: string })[],
  level: JlptLevel,
  length: 'sentence' | 'paragraph' = 'sentence',
) {
  const picked = words.map((word) => (typeof word === 'string' ? { text: word } : word));
  const input = { words: picked, length, level, language: 'en' } as const;
  return buildText(workshop, {
    ...{ id: '1', userId: '1', status: 'running', output: null, errorCode: null, createdAt: '' },
    input,
  });
}

test.each([
  ['白い 靴', '昨日、白い靴を買いました。', 'Hier, j’ai acheté des chaussures blanches.'],
  // What belongs together is one sentence, and the rest has days of its own.
  [
    '切符 電車 海',
    '昨日、切符を買って、電車で海に行きました。',
    'Hier, j’ai acheté un billet et je suis allé(e) à la mer en train.',
  ],
  ['片方 一人暮らし', '昨日は靴下を片方なくしました。今日は一人暮らしを始めました。', null],
  ['ねこ 三つ', '昨日は猫を見ました。今日はコップを三つ洗いました。', null],
  ['寒い 公園', '昨日は寒かったですが、公園で遊びました。', null],
  ['万 牛肉 四', '昨日は一万円の靴を買ったり、牛肉を食べたりしました。今日は切符を四枚買いました。', null],
  ['二十 今晩', '昨日は海で写真を二十枚撮りました。今晩、本を読みます。', null],
  ['昨日 朝 起きる', '昨日の朝、電話の音で起きました。', null],
  // Each thing where it is done, and a journey some time ago.
  ['台所 自転車 洗う', '昨日は台所でコップを洗いました。今日は自転車を買いました。', null],
  ['庭 自転車 洗う', '昨日、庭で自転車を洗いました。', 'Hier, j’ai lavé un vélo dans le jardin.'],
  ['駅 飛行機', '昨日は駅で電車に乗りました。今日は飛行機に乗りました。', null],
  ['船 沖縄', '去年、船で沖縄に行きました。', null],
  ['熱い ビール', '昨日、熱いコーヒーを飲みました。それから、ビールを飲みました。', null],
  ['八日 はく', '八日に、新しい靴をはきました。', null],
  // Whoever is on the train hurries home, not to the station, and no morning lasts all day.
  ['空港 電車 急ぐ', '昨日、空港で電車に乗って、急いで家に帰りました。', null],
  ['駅 電車 別れる', '昨日、駅で友だちと別れて、電車に乗りました。', null],
  ['一日 朝', '土曜日は一日家で休みました。日曜日の朝は本を読みました。', null],
  ['トンネル 横切る', '長いトンネルを出ると、海が見えます。狐の親子が道を横切りました。', null],
])('%s: %s', async (words, text, french) => {
  const built = await build(words.split(' '), 'N5');
  expect(built.text).toBe(text);
  if (french) expect(built.sentences[0]?.translations.fr).toBe(french);
});

test('a word counts only where it is read as it was picked', async () => {
  expect((await build([{ text: '表', reading: 'おもて' }], 'N4')).text).toContain('表');
  const told = await build([{ text: '表', reading: 'ひょう' }], 'N4').catch(() => null);
  expect(told?.text ?? '').not.toMatch(/表と裏|手紙の表/);
  await expect(build([{ text: '上手', reading: 'うわて' }], 'N5')).rejects.toThrow(ToolFailure);
});

test('what the tool adds by itself is never above the level', async () => {
  const { text, tokens } = await build(['窓', '掃除', '洗濯', 'テレビ', 'お風呂'], 'N5', 'paragraph');
  expect(text).toMatch(/それから、.*そして、.*それから、.*最後に、/);
  expect(tokens.filter(({ outOfLevel }) => outOfLevel)).toEqual([]);
});

test('three key words of a story make a sentence at every level from N3 on', async () => {
  const versions = workshop.content.stories.flatMap((story) => story.versions);
  const refused: string[] = [];
  for (const { jlptLevel, keyWords } of versions) {
    if (jlptLevel === 'N5' || jlptLevel === 'N4') continue;
    for (const [index] of keyWords.entries()) {
      const words = [0, 2, 3].flatMap((step) => keyWords[(index + step) % keyWords.length]?.text ?? []);
      await build(words, jlptLevel).catch(() => refused.push(words.join('、')));
    }
  }
  expect(refused).toEqual([]);
});

test('the words that a topic suggests make a text', async () => {
  for (const { slug, practice } of workshop.content.topics) {
    const { text } = await build(practice.sentenceBuilder, 'N5', 'paragraph');
    expect(text, slug).not.toContain('たり');
  }
});

test('every word that something happened for stands in it, and none is cut in two', async () => {
  const { episodes, tokens } = await loadLexicon();
  const faults = [...episodes].flatMap(([word, found]) =>
    found.flatMap(({ chunks, source }) => {
      const text = chunks.join('');
      const read = [...(tokens(source) ?? [])];
      const isCut = !read.some(({ start }) => start === text.length - (chunks.at(-1)?.length ?? 0));
      const [range] = findTargetRanges(text, [{ text: word }], wordsOf(read));
      return range && !isCut ? [] : `${word}: ${text}`;
    }),
  );
  expect(faults).toEqual([]);
});

test.each([
  ['N5', 'sentence'],
  ['N4', 'sentence'],
  ['N5', 'paragraph'],
] as const)('nearly all words of %s make a %s with any others', async (level, length) => {
  const words = workshop.dictionary
    .ofLevel(level)
    .filter(({ isTaught }) => isTaught)
    .map(({ written }) => written)
    .filter((word) => /^[\p{Script=Han}\p{Script=Hiragana}\p{Script=Katakana}ー々]+$/u.test(word));
  const refused: string[] = [];
  const draws = 120;
  for (let draw = 0; draw < draws; draw++) {
    // Far apart in the list, and other ones each time.
    const picked = [0, 1, 2, 3]
      .slice(0, length === 'sentence' ? 2 : 2 + (draw % 3))
      .flatMap((place) => words[(draw * 37 + place * 211) % words.length] ?? []);
    try {
      const { text, alignments } = await build(picked, level, length);
      expect(alignments.map(({ language }) => language)).toEqual(CONTENT_TRANSLATION_LANGUAGE_CODES);
      for (const { translation, blocks } of alignments) {
        expect(blocks.flatMap(({ source }) => source).join('')).toBe(text);
        expect(blocks.map((block) => block.translation).join('')).toBe(translation);
        expect(translation).toMatch(/[.?!。？！]\s?[”」»]?$/);
      }
    } catch (error) {
      if (!(error instanceof ToolFailure)) throw error;
      refused.push(picked.join('、'));
    }
  }
  expect(refused.length, refused.join(' ')).toBeLessThan(draws / 20);
});
