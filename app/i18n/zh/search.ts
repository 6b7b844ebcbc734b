/*
 * Holds the Simplified Chinese texts of search, from the input and its scopes to direct hits,
 * result rows and the states without results.
 */
import type { Messages } from '../en';

export const search: Messages['search'] = {
  placeholder: '汉字、假名、罗马字、英文或文章',
  inputLabel: '搜索',
  clear: '清空搜索',
  cancel: '取消',
  scopes: {
    all: '全部',
    vocabulary: '词汇',
    kana: '假名',
    article: '文章',
    topic: '专题',
  },
  recent: '最近搜索',
  clearRecent: '清除',
  suggestions: '试试搜索',
  tools: '学习工具',
  viewAll: '查看全部',
  // Group is joined directly to the verb: 文章 gives 查看全部文章.
  viewAllLabel: (group) => `查看全部${group}`,
  direct: {
    vocabulary: '直达词汇详情',
    kana: '直达假名',
    openVocabulary: (word) => `打开词汇 ${word}`,
    openKana: (kana) => `打开假名 ${kana}`,
  },
  searching: '正在搜索',
  errorTitle: '搜索暂时无法使用',
  errorDetail: '请检查网络连接后重试。',
  retry: '重试',
  emptyTitle: '没有找到结果',
  emptyDetail: '试试汉字、假名、罗马字（如 taberu）或英文释义。',
  rows: {
    // Says 查看 where direct.openKana says 打开, so the two labels for one kana stay distinct.
    openKana: (kana) => `查看假名 ${kana}`,
    openArticle: (title) => `打开文章 ${title}`,
    openTopic: (title) => `打开专题 ${title}`,
  },
};
