import { expect, it } from 'vitest';
import { characterReadings } from './character-readings';

it.each([
  ['中腹', 'ちゅうふく', 'ちゅう ふく'],
  ['学校', 'がっこう', 'がっ こう'],
  ['手紙', 'てがみ', 'て がみ'],
  ['三百', 'さんびゃく', 'さん びゃく'],
  ['受付', 'うけつけ', 'うけ つけ'],
  ['食べ物', 'たべもの', 'た もの'],
  ['東京都', 'とうきょうと', 'とう きょう と'],
  ['切符', 'きっぷ', 'きっ ぷ'],
  ['一年中', 'いちねんじゅう', 'いち ねん じゅう'],
  ['明日', 'あした', ''],
])('tells how %s is read', (written, reading, expected) => {
  expect([...characterReadings(written, reading).values()].join(' ')).toBe(expected);
});
