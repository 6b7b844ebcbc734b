/*
 * Holds the Traditional Chinese texts of search: the input, scopes, recent searches, direct hits,
 * result rows and the empty and error states.
 */
import type { Messages } from '../en';

export const search: Messages['search'] = {
  placeholder: '漢字、假名、羅馬字、英文或文章',
  inputLabel: '搜尋',
  clear: '清空搜尋',
  cancel: '取消',
  scopes: {
    all: '全部',
    vocabulary: '詞彙',
    kana: '假名',
    article: '文章',
    topic: '專題',
  },
  recent: '最近搜尋',
  clearRecent: '清除',
  suggestions: '試試搜尋',
  tools: '學習工具',
  viewAll: '檢視全部',
  // The group name follows without a space, so 詞彙 gives 檢視全部詞彙.
  viewAllLabel: (group) => `檢視全部${group}`,
  direct: {
    vocabulary: '直達詞彙詳情',
    kana: '直達假名',
    openVocabulary: (word) => `開啟詞彙 ${word}`,
    openKana: (kana) => `開啟假名 ${kana}`,
  },
  searching: '正在搜尋',
  errorTitle: '搜尋暫時無法使用',
  errorDetail: '請檢查網路連線後重試。',
  retry: '重試',
  emptyTitle: '沒有找到結果',
  emptyDetail: '試試漢字、假名、羅馬字（如 taberu）或英文釋義。',
  rows: {
    // Uses 檢視 for a result row, where the direct hit above says 開啟 for the same kana.
    openKana: (kana) => `檢視假名 ${kana}`,
    openArticle: (title) => `開啟文章 ${title}`,
    openTopic: (title) => `開啟專題 ${title}`,
  },
};
