/*
 * Gives the Traditional Chinese texts that ask for consent before input goes to outside AI
 * services: who receives it, what is sent for each tool, and the choices.
 */
import type { aiConsentEn } from '../en/ai-consent';
import type { MessagesLike } from '../message-tree';

export const aiConsentZhHant: MessagesLike<typeof aiConsentEn> = {
  title: '使用 AI 功能前',
  // Ends in a colon because the recipients are meant to follow it.
  intro: (toolName) => `「${toolName}」會用到第三方 AI 服務。為了生成結果，你輸入的內容會發送給：`,
  providers: {
    deepseek: {
      name: 'DeepSeek（深度求索）',
      detail: '生成和翻譯文字。在中國大陸境內處理，保留 60 天。',
    },
    doubao: {
      name: '字節跳動火山引擎（豆包）',
      detail: '把文字轉成語音。在中國大陸境內處理，保留 30 天。',
    },
  },
  sent: {
    translation: '傳送的內容：你輸入的日文。',
    audio: '傳送的內容：你輸入的日文和選擇的音色。',
    furiganaTranslate: '傳送的內容：你輸入的日文。',
    sentenceBuilder: '傳送的內容：你選的詞和生成設定。',
  },
  sensitive: '請不要輸入密碼或其他敏感的個人資訊。',
  private: '生成結果只儲存在你的帳戶裡，僅你可見，隨時可以刪除。',
  privacy: '隱私權政策',
  accept: '同意並繼續',
  decline: '暫不使用',
  close: '關閉',
  remembered: '這臺裝置會記住你的選擇。',
};
