/*
 * Holds the Chinese texts for the level test and for speech playback, and takes in the tool
 * screens' texts from their own module. The type is derived from the English object, so the
 * compiler compares the two shapes.
 */
import type { toolsEn } from '../en/tools';
import type { MessagesLike } from '../message-tree';
import { toolScreens } from './tool-screens';

export const toolsZh: MessagesLike<typeof toolsEn> = {
  toolScreens,
  levelTest: {
    title: '我的等级',
    subtitle: '调整推荐文章的难度',
    signInTitle: '登录后测试等级',
    signInDetail: '测试结果会更新你的阅读推荐。',
    vocabularyTest: '词汇测试',
    intro: '每一轮点亮你认识的日语单词。几轮之后，就能估算你的词汇量和 JLPT 等级。',
    submitRound: '提交这一轮',
    retake: '重新测试',
    start: '开始等级测试',
    manual: '手动选择',
    current: '当前阅读等级',
    notSet: '未设置',
    currentDetail: '选择等级会调整推荐内容；完成词汇测试还会更新测评等级。',
    doneTitle: '测试完成',
    doneDetail: (level, words) => `你的测评等级是 ${level}，预计认识约 ${words} 个词。`,
    startFailed: '测试暂时无法开始',
    submitFailed: '这一轮提交失败',
    saveFailed: '阅读等级保存失败',
    retryLater: '请稍后再试。',
    // Both numbers are printed as passed: 2 and 5 give 第 2 / 5 轮.
    round: (round, total) => `第 ${round} / ${total} 轮`,
    known: (count) => `认识就点亮 · 已点亮 ${count}`,
    assessed: '测评等级',
  },
  speech: {
    notFound: '这段文字还没有音频。',
    failed: '音频暂时无法播放，请重试。',
  },
};
