/*
 * Checks the simplified and the traditional Chinese texts against each other, one pair for each
 * call. Every case calls the same message function on both packs with the same arguments, so a
 * pack that swaps two values or misses a form shows up beside the other. Arguments such as 寿司 or 书
 * come out unchanged in both scripts; only the words of the pack itself differ.
 */
import { expect, test } from 'vitest';
import type { Messages } from './messages';
import { MESSAGES } from './messages';

/**
 * Months count from 0, so 11 is December. Five past midnight in local time shows that the hour is
 * written 00, even though the case passes 'en-US' as the tag.
 */
const AT_NIGHT = new Date(2026, 11, 1, 0, 5).getTime();

/** Texts of several values, or of more than one form, with numbers that tell a swapped pair. */
const CASES: [simplified: string, traditional: string, text: (messages: Messages) => string][] = [
  ['正在下载…', '正在下載…', ({ update }) => update.downloading(null)],
  ['正在下载… 0%', '正在下載… 0%', ({ update }) => update.downloading(0)],
  ['寿司，6 分钟读完', '寿司，6 分鐘讀完', ({ blog }) => blog.card.label('寿司', '', 6)],
  ['寿司，食，6 分钟读完', '寿司，食，6 分鐘讀完', ({ blog }) => blog.card.label('寿司', '食', 6)],
  ['名词、サ变动词', '名詞、サ變動詞', ({ vocabulary }) => vocabulary.detail.partOfSpeech('noun, suru verb')],
  ['比上周少 4', '比上週少 4', ({ profile }) => profile.weekly.versusLastWeek(-4)],
  ['比上周多 2', '比上週多 2', ({ profile }) => profile.weekly.versusLastWeek(2)],
  ['3 / 1 篇文章', '3 / 1 篇文章', ({ profile }) => profile.streak.goalArticles(3, 1)],
  [
    '最近 5 次 N4 测验平均正确率 86%，已读 6 篇。',
    '最近 5 次 N4 測驗平均正確率 86%，已讀 6 篇。',
    ({ today }) => today.levelEvent.upDetail(5, 'N4', 0.856, 6),
  ],
  [
    '最近 N3 测验有点难，先读篇轻松的 N4',
    '最近 N3 測驗有點難，先讀篇輕鬆的 N4',
    ({ today }) => today.tasks.todayArticle.reason.level_down('N3', 'N4'),
  ],
  ['2 分钟', '2 分鐘', ({ celebrate }) => celebrate.duration(90)],
  [
    '共收藏 40 个词 · 本轮复习 10 个，最容易忘的词排在前面',
    '共收藏 40 個詞 · 本輪複習 10 個，最容易忘的詞排在前面',
    ({ review }) => review.intro.summary(40, 10),
  ],
  ['选项 B：书，答错了', '選項 B：书，答錯了', ({ review }) => review.option('B', '书', 'wrong')],
  [
    '食べる，第 2/5 个，位置不对',
    '食べる，第 2/5 個，位置不對',
    ({ review }) => review.order.tilePlaced('食べる', 2, 5, true),
  ],
  ['已答 3 / 5 · 答对 2', '已答 3 / 5 · 答對 2', ({ quiz }) => quiz.progress(3, 5, 2)],
  [
    '还剩约 4 小时 · 守住 12 天',
    '還剩約 4 小時 · 守住 12 天',
    ({ widgets }) => widgets.streak.inlineLate(4, 12),
  ],
  ['一', '一', ({ widgets }) => widgets.weekday(-8)],
  ['今日剩余 – / 5 次', '今日剩餘 – / 5 次', ({ toolScreens }) => toolScreens.common.quotaLine(undefined, 5)],
  ['12月1日 00:05', '12月1日 00:05', ({ toolScreens }) => toolScreens.common.dateTime(AT_NIGHT, 'en-US')],
  [
    '本 对应 书，词义',
    '本 對應 书，词义',
    ({ toolScreens }) => toolScreens.document.link('本', '书', '词义', null),
  ],
  ['再试（1/2）', '再试（1/2）', ({ strokesScreen }) => strokesScreen.practice.missCount('再试', 1, 2)],
];

// The first two columns fill the title, so a failing case is named by its expected texts. Several
// cases test a computed value: 0.856 becomes 86%, duration(90) becomes 2 分钟, and -4 is written as
// 少 4 without its sign.
test.each(CASES)('%s, %s', (simplified, traditional, text) => {
  // Both packs are compared in one go, so a failure shows the two texts together.
  expect([text(MESSAGES.zh), text(MESSAGES['zh-Hant'])]).toEqual([simplified, traditional]);
});
