/*
 * Words the changes of reading level in Simplified Chinese, from a trial article and suggestions
 * in both directions to the celebration, the way back and the result of a level test. Levels
 * appear exactly as passed in, and percent turns accuracy into display text.
 */
import type { levelGrowthEn } from '../en/level-growth';
import type { MessagesLike } from '../message-tree';
import { percent } from '../percent';

export const levelGrowthZh: MessagesLike<typeof levelGrowthEn> = {
  challenge: {
    kicker: '试试上一级',
    title: (to) => `试读一篇 ${to}`,
    detail: (count, from, accuracy) =>
      `最近 ${count} 次 ${from} 测验平均 ${percent(accuracy)}。今天的文章换成一篇上一级的，读读看感觉如何；你的级别不会变。`,
    action: '去读这篇',
  },
  suggestUp: {
    kicker: '可以升级了',
    title: (to) => `你可以读 ${to} 了`,
    // The level appears twice, as the article just read and as the target of the switch, so both
    // must be the same level.
    detail: (to) => `你顺利读完了一篇 ${to} 文章。切换后，文章和新词都按 ${to} 安排。`,
    detailWithQuiz: (to, accuracy) =>
      `你读完了一篇 ${to} 文章，测验答对 ${percent(accuracy)}。切换后，文章和新词都按 ${to} 安排。`,
    action: (to) => `切换到 ${to}`,
  },
  suggestDown: {
    kicker: '放慢一点',
    title: (to) => `先读一阵 ${to}？`,
    // From is the level the quizzes were taken at, not the lower one being suggested; that one
    // appears in title and action.
    detail: (count, from, accuracy) =>
      `最近 ${count} 次 ${from} 测验平均 ${percent(accuracy)}。读得轻松才能坚持，随时可以再升回来。`,
    action: (to) => `切换到 ${to}`,
  },
  confirmInferred: {
    kicker: '你的级别',
    title: (level) => `你最近常读 ${level}`,
    detail: (count, level) => `最近读的文章里有 ${count} 篇是 ${level}。设为你的级别后，文章和新词会更合适。`,
    action: (level) => `设为 ${level}`,
  },
  notNow: '暂不',
  notNowLabel: '暂不，先隐藏这条建议',
  hidden: '先不提示了。随时可以在设置里改级别。',
  switched: (level) => `你的级别已改为 ${level}`,
  switchFailed: '没能修改级别',
  undo: '撤销',
  undone: (level) => `已改回 ${level}`,
  celebrate: {
    eyebrow: '升级',
    title: (to) => `你开始读 ${to} 了`,
    detail: (from, to) => `从 ${from} 升上来了。今天的文章、连读队列和新词都按 ${to} 安排。`,
    reads: (from) => `${from} 已读`,
    accuracy: '测验平均',
    primary: (to) => `读一篇 ${to}`,
    later: '稍后',
  },
  revert: {
    row: (level) => `回到 ${level}`,
    // Date is inserted as text before 前可用, so it must arrive already formatted for display.
    detail: (date) => `新级别读着吃力就回去，${date} 前可用`,
    done: (level) => `已回到 ${level}`,
    failed: '没能修改级别',
  },
  sync: {
    title: (assessed) => `测试结果是 ${assessed}`,
    detail: (current, assessed) => `你现在的阅读级别是 ${current}。改用 ${assessed} 来推荐文章和新词吗？`,
    action: (assessed) => `改用 ${assessed}`,
    keep: (current) => `保留 ${current}`,
    done: (assessed) => `你的级别已改为 ${assessed}`,
  },
  achievement: {
    name: '升级',
    detail: '按建议升到上一个阅读级别',
  },
};
