/*
 * Words the reading level flow in Traditional Chinese: a trial article, suggestions to move up or
 * down, confirming a level inferred from reading, undoing a change, and adopting a test result.
 * The functions insert level names as given and leave the formatting of accuracy to percent.
 */
import type { levelGrowthEn } from '../en/level-growth';
import type { MessagesLike } from '../message-tree';
import { percent } from '../percent';

export const levelGrowthZhHant: MessagesLike<typeof levelGrowthEn> = {
  challenge: {
    kicker: '試試上一級',
    title: (to) => `試讀一篇 ${to}`,
    // Count 3 and from N4 open the text with 最近 3 次 N4 測驗平均, followed by the formatted accuracy.
    // The text promises that the level stays the same, unlike suggestUp, which describes a switch.
    detail: (count, from, accuracy) =>
      `最近 ${count} 次 ${from} 測驗平均 ${percent(accuracy)}。今天的文章換成一篇上一級的，讀讀看感覺如何；你的級別不會變。`,
    action: '去讀這篇',
  },
  suggestUp: {
    kicker: '可以升級了',
    title: (to) => `你可以讀 ${to} 了`,
    detail: (to) => `你順利讀完了一篇 ${to} 文章。切換後，文章和新詞都按 ${to} 安排。`,
    // The variant for a reader with a quiz result; detail above needs no accuracy.
    detailWithQuiz: (to, accuracy) =>
      `你讀完了一篇 ${to} 文章，測驗答對 ${percent(accuracy)}。切換後，文章和新詞都按 ${to} 安排。`,
    action: (to) => `切換到 ${to}`,
  },
  suggestDown: {
    kicker: '放慢一點',
    title: (to) => `先讀一陣 ${to}？`,
    detail: (count, from, accuracy) =>
      `最近 ${count} 次 ${from} 測驗平均 ${percent(accuracy)}。讀得輕鬆才能堅持，隨時可以再升回來。`,
    action: (to) => `切換到 ${to}`,
  },
  confirmInferred: {
    kicker: '你的級別',
    title: (level) => `你最近常讀 ${level}`,
    detail: (count, level) => `最近讀的文章裡有 ${count} 篇是 ${level}。設為你的級別後，文章和新詞會更合適。`,
    action: (level) => `設為 ${level}`,
  },
  notNow: '暫不',
  notNowLabel: '暫不，先隱藏這條建議',
  hidden: '先不提示了。隨時可以在設定裡改級別。',
  switched: (level) => `你的級別已改為 ${level}`,
  switchFailed: '沒能修改級別',
  undo: '撤銷',
  undone: (level) => `已改回 ${level}`,
  celebrate: {
    eyebrow: '升級',
    title: (to) => `你開始讀 ${to} 了`,
    detail: (from, to) => `從 ${from} 升上來了。今天的文章、連讀佇列和新詞都按 ${to} 安排。`,
    reads: (from) => `${from} 已讀`,
    accuracy: '測驗平均',
    primary: (to) => `讀一篇 ${to}`,
    later: '稍後',
  },
  revert: {
    row: (level) => `回到 ${level}`,
    detail: (date) => `新級別讀著吃力就回去，${date} 前可用`,
    done: (level) => `已回到 ${level}`,
    failed: '沒能修改級別',
  },
  sync: {
    title: (assessed) => `測試結果是 ${assessed}`,
    // Current comes first, assessed second; swapping them would offer the level the reader already
    // has.
    detail: (current, assessed) => `你現在的閱讀級別是 ${current}。改用 ${assessed} 來推薦文章和新詞嗎？`,
    action: (assessed) => `改用 ${assessed}`,
    keep: (current) => `保留 ${current}`,
    done: (assessed) => `你的級別已改為 ${assessed}`,
  },
  achievement: {
    name: '升級',
    detail: '按建議升到上一個閱讀級別',
  },
};
