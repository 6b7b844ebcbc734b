/*
 * Describes the study tools in Simplified Chinese and words the sign-in prompts for those that
 * have one. Titles come from TOOL_TITLES or from the tool's own texts, so a renamed tool changes
 * here too; the short descriptions are mostly written in place.
 */
import type { Messages } from '../en';
import { TOOL_TITLES } from '../tool-titles';
import { sentenceBuilderZh } from './sentence-builder';
import { typingZh } from './typing';

/**
 * The imported titles and the sentence gate are read while this module loads. If typing.ts or
 * sentence-builder.ts came to import this module, the cycle could reach them before they are
 * initialised and throw.
 */
export const dictionary: Messages['dictionary'] = {
  tools: {
    wordBook: {
      title: TOOL_TITLES.wordBook.zh,
      detail: '收藏的词汇和学习进度',
    },
    review: {
      title: TOOL_TITLES.review.zh,
      detail: '按记忆曲线安排今天的复习',
    },
    levelTest: {
      title: TOOL_TITLES.levelTest.zh,
      detail: '几分钟估算你的 JLPT 等级',
    },
    kanaChart: {
      title: TOOL_TITLES.kanaChart.zh,
      detail: '平假名和片假名，附发音和笔顺',
    },
    strokes: {
      title: TOOL_TITLES.strokes.zh,
      detail: '先看笔顺，再动手描写',
    },
    textAudio: {
      title: TOOL_TITLES.textAudio.zh,
      detail: '朗读任意日语，附振假名',
    },
    translation: {
      title: TOOL_TITLES.translation.zh,
      detail: '日语和译文逐词对照',
    },
    furiganaConverter: {
      title: TOOL_TITLES.furiganaConverter.zh,
      detail: '给任意日语加注振假名',
    },
    typing: {
      title: typingZh.title,
      detail: typingZh.toolDetail,
    },
    sentence: {
      title: sentenceBuilderZh.title,
      detail: sentenceBuilderZh.toolDetail,
    },
  },
  gates: {
    sentence: sentenceBuilderZh.gate,
    wordBook: {
      title: '登录后查看我的词汇',
      detail: '收藏的词汇会与网站账户同步。',
    },
    review: {
      title: '登录后开始复习',
      detail: '收藏的词会按记忆曲线安排复习。',
    },
    levelTest: {
      title: '登录后参加水平测试',
      detail: '测试结果会用来推荐文章。',
    },
    textAudio: {
      title: '登录后生成音频',
      detail: '生成的内容会保存到你的账户。',
    },
    translation: {
      title: '登录后使用翻译对照',
      detail: '生成的对照会保存到你的账户。',
    },
  },
};
