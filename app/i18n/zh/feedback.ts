/*
 * Holds the Simplified Chinese texts for asking for help, reporting a problem and an article that
 * will not open. Signing in has its own prompt, since a report is linked to the account; the form
 * then has texts for missing fields, sending and both outcomes.
 */
import type { feedbackEn } from '../en/feedback';
import type { MessagesLike } from '../message-tree';

/**
 * Renaming an outer key renames a top-level section, as index.ts spreads this object.
 */
export const feedbackZh: MessagesLike<typeof feedbackEn> = {
  feedback: {
    help: {
      title: '需要帮助吗？',
      subtitle: '遇到问题或有新想法，都可以告诉我们。',
      close: '关闭帮助与反馈',
      report: '反馈问题',
      reportDetail: 'App 里有功能出错，或者用起来不对劲',
      contact: '联系我们',
      contactDetail: '向支持团队说明问题或分享想法',
      mailSubject: 'Wendle 反馈',
    },
    signIn: {
      title: '登录后发送反馈',
      detail: '登录后，反馈会关联到你的账户。',
    },
    form: {
      title: '反馈问题',
      subtitle: '反馈会直接进入我们的支持队列',
      intro: '告诉我们发生了什么，最好附上重现步骤。反馈会直接进入 Wendle 的支持队列。',
      subject: '主题',
      subjectPlaceholder: '例如：文章音频无法播放',
      details: '详细说明',
      detailsPlaceholder: '发生了什么？你原本希望看到什么？',
      submit: '发送反馈',
      submitting: '发送中',
      missingFields: '请填写主题和说明',
      sent: '反馈已发送',
      sentDetail: '谢谢你的反馈，我们会尽快处理。',
      failed: '反馈发送失败',
      failedDetail: '请稍后再试，或直接给我们发邮件。',
    },
  },
  articleError: {
    screenTitle: '文章',
    title: '这篇文章暂时无法打开',
    detail: '文章可能已下架，或者网络连接有问题。',
    retry: '重试',
  },
};
