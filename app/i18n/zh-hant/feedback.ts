/*
 * Holds the Traditional Chinese texts for the help menu, the problem report form and an article
 * that fails to open. The form texts cover its whole course: sign-in prompt, input, missing
 * fields, sending, then success or failure.
 */
import type { feedbackEn } from '../en/feedback';
import type { MessagesLike } from '../message-tree';

/**
 * Both outer keys become top-level sections, because index.ts spreads this object into the pack
 * instead of nesting it.
 */
export const feedbackZhHant: MessagesLike<typeof feedbackEn> = {
  feedback: {
    help: {
      title: '需要協助嗎？',
      subtitle: '遇到問題或有新想法，都可以告訴我們。',
      close: '關閉說明與回饋',
      report: '回報問題',
      reportDetail: 'App 裡有功能出錯，或者用起來不對勁',
      contact: '聯絡我們',
      contactDetail: '向支援團隊說明問題或分享想法',
      mailSubject: 'Wendle 回饋',
    },
    signIn: {
      title: '登入後傳送回饋',
      detail: '登入後，回報會連結到你的帳戶。',
    },
    form: {
      title: '回報問題',
      subtitle: '回報會直接進入我們的支援佇列',
      intro: '告訴我們發生了什麼，最好附上重現步驟。回報會直接進入 Wendle 的支援佇列。',
      subject: '主題',
      subjectPlaceholder: '例如：文章音訊無法播放',
      details: '詳細說明',
      detailsPlaceholder: '發生了什麼？你原本希望看到什麼？',
      submit: '傳送回報',
      submitting: '傳送中',
      missingFields: '請填寫主題和說明',
      sent: '回報已傳送',
      sentDetail: '謝謝你的回報，我們會盡快處理。',
      failed: '回報傳送失敗',
      failedDetail: '請稍後再試，或直接寄信給我們。',
    },
  },
  articleError: {
    screenTitle: '文章',
    title: '這篇文章暫時無法開啟',
    detail: '文章可能已下架，或者網路連線有問題。',
    retry: '重試',
  },
};
