/*
 * Joins the tool screen texts from tool-screens.ts with those of the level test and of speech
 * playback, in Traditional Chinese. index.ts spreads the result, so the three outer keys become
 * top-level sections.
 */
import type { toolsEn } from '../en/tools';
import type { MessagesLike } from '../message-tree';
import { toolScreens } from './tool-screens';

export const toolsZhHant: MessagesLike<typeof toolsEn> = {
  toolScreens,
  levelTest: {
    title: '我的等級',
    subtitle: '調整推薦文章的難度',
    signInTitle: '登入後測試等級',
    signInDetail: '測試結果會更新你的閱讀推薦。',
    vocabularyTest: '詞彙測試',
    intro: '每一輪點亮你認識的日文單字。幾輪之後，就能估算你的詞彙量和 JLPT 等級。',
    submitRound: '提交這一輪',
    retake: '重新測試',
    start: '開始等級測試',
    manual: '手動選擇',
    current: '目前閱讀等級',
    notSet: '未設定',
    currentDetail: '選擇等級會調整推薦內容；完成詞彙測試還會更新測評等級。',
    doneTitle: '測試完成',
    doneDetail: (level, words) => `你的測評等級是 ${level}，預計認識約 ${words} 個詞。`,
    startFailed: '測試暫時無法開始',
    submitFailed: '這一輪提交失敗',
    saveFailed: '閱讀等級儲存失敗',
    retryLater: '請稍後再試。',
    // Prints round unchanged, so the caller counts from 1: 2 and 5 give 第 2 / 5 輪.
    round: (round, total) => `第 ${round} / ${total} 輪`,
    known: (count) => `認識就點亮 · 已點亮 ${count}`,
    assessed: '測評等級',
  },
  speech: {
    notFound: '這段文字還沒有音訊。',
    failed: '音訊暫時無法播放，請重試。',
  },
};
