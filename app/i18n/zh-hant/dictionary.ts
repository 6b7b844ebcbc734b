/*
 * Puts together the Traditional Chinese texts for the dictionary's tools: a title and detail for
 * each, and sign-in prompts for some. Most titles come from the shared title table, while typing
 * and the sentence builder bring title, detail and, for the latter, the prompt from their own
 * modules in this folder.
 */
import type { Messages } from '../en';
import { TOOL_TITLES } from '../tool-titles';
import { sentenceBuilderZhHant } from './sentence-builder';
import { typingZhHant } from './typing';

/**
 * The borrowed texts are read once, while this object is built, so those modules have to load
 * first and mustn't import this one back.
 */
export const dictionary: Messages['dictionary'] = {
  tools: {
    wordBook: {
      title: TOOL_TITLES.wordBook['zh-Hant'],
      detail: '收藏的詞彙和學習進度',
    },
    review: {
      title: TOOL_TITLES.review['zh-Hant'],
      detail: '按記憶曲線安排今天的複習',
    },
    levelTest: {
      title: TOOL_TITLES.levelTest['zh-Hant'],
      detail: '幾分鐘估算你的 JLPT 等級',
    },
    kanaChart: {
      title: TOOL_TITLES.kanaChart['zh-Hant'],
      detail: '平假名和片假名，附發音和筆順',
    },
    strokes: {
      title: TOOL_TITLES.strokes['zh-Hant'],
      detail: '先看筆順，再動手描寫',
    },
    textAudio: {
      title: TOOL_TITLES.textAudio['zh-Hant'],
      detail: '朗讀任意日文，附振假名',
    },
    translation: {
      title: TOOL_TITLES.translation['zh-Hant'],
      detail: '日文和譯文逐詞對照',
    },
    furiganaConverter: {
      title: TOOL_TITLES.furiganaConverter['zh-Hant'],
      detail: '給任意日文加註振假名',
    },
    typing: {
      title: typingZhHant.title,
      detail: typingZhHant.toolDetail,
    },
    sentence: {
      title: sentenceBuilderZhHant.title,
      detail: sentenceBuilderZhHant.toolDetail,
    },
  },
  gates: {
    sentence: sentenceBuilderZhHant.gate,
    wordBook: {
      title: '登入後檢視我的詞彙',
      detail: '收藏的詞彙會與網站帳戶同步。',
    },
    review: {
      title: '登入後開始複習',
      detail: '收藏的詞會按記憶曲線安排複習。',
    },
    levelTest: {
      title: '登入後參加水平測試',
      detail: '測試結果會用來推薦文章。',
    },
    textAudio: {
      title: '登入後生成音訊',
      detail: '生成的內容會儲存到你的帳戶。',
    },
    translation: {
      title: '登入後使用翻譯對照',
      detail: '生成的對照會儲存到你的帳戶。',
    },
  },
};
