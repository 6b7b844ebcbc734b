/*
 * Words the consent prompt for AI tools in Simplified Chinese: who receives the input, what is
 * sent for which tool, and how to accept or decline.
 */
import type { aiConsentEn } from '../en/ai-consent';
import type { MessagesLike } from '../message-tree';

export const aiConsentZh: MessagesLike<typeof aiConsentEn> = {
  title: '使用 AI 功能前',
  // Ends in a colon because the providers are meant to follow it.
  intro: (toolName) => `「${toolName}」会用到第三方 AI 服务。为了生成结果，你输入的内容会发送给：`,
  providers: {
    deepseek: {
      name: 'DeepSeek（深度求索）',
      detail: '生成和翻译文字。在中国大陆境内处理，保留 60 天。',
    },
    doubao: {
      name: '字节跳动火山引擎（豆包）',
      detail: '把文字转成语音。在中国大陆境内处理，保留 30 天。',
    },
  },
  sent: {
    translation: '发送的内容：你输入的日语。',
    audio: '发送的内容：你输入的日语和选择的音色。',
    furiganaTranslate: '发送的内容：你输入的日语。',
    sentenceBuilder: '发送的内容：你选的词和生成设置。',
  },
  sensitive: '请不要输入密码或其他敏感的个人信息。',
  private: '生成结果只保存在你的账户里，仅你可见，随时可以删除。',
  privacy: '隐私政策',
  accept: '同意并继续',
  decline: '暂不使用',
  close: '关闭',
  remembered: '这台设备会记住你的选择。',
};
