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
  words: readonly string[],
  level: JlptLevel,
  length: 'sentence' | 'paragraph' = 'sentence',
) {
  const input = { words: words.map((text) => ({ text })), length, level, language: 'en' } as const;
  return buildText(workshop, {
    ...{ id: '1', userId: '1', status: 'running', output: null, errorCode: null, createdAt: '' },
    input,
  });
}

test.each([
  ['白い 靴', '昨日、白い靴を買いました。', 'Hier, j’ai acheté des chaussures blanches.'],
  ['辞典 召し上がる', '昨日、先生がお菓子を召し上がって、私は辞典で言葉を調べました。', null],
  ['ねこ 三つ', '昨日、猫を見て、コップを三つ洗いました。', null],
  ['割れる 止む', '昨日、雨が止みましたが、窓のガラスが割れました。', null],
  ['寒い 黄色い', '昨日は寒かったです。黄色いかばんを買いました。', null],
  ['二十 今晩', '昨日、海で写真を二十枚撮りました。今晩、本を読みます。', null],
  ['トンネル 横切る', '長いトンネルを出ると、海が見えます。狐の親子が道を横切りました。', null],
])('%s: %s', async (words, text, french) => {
  const built = await build(words.split(' '), 'N5');
  expect(built.text).toBe(text);
  if (french) expect(built.sentences[0]?.translations.fr).toBe(french);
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
    .map(({ written }) => written)
    .filter((word) => /^[\p{Script=Han}\p{Script=Hiragana}\p{Script=Katakana}ー々]+$/u.test(word));
  const refused: string[] = [];
  const draws = 120;
  for (let draw = 0; draw < draws; draw++) {
    // Far apart in the list, and other ones each time.
    const picked = [0, 1, 2, 3]
      .slice(0, 2 + (draw % 3))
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
