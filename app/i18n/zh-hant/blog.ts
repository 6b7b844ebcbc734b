/*
 * Gives the Traditional Chinese wording for the blog: list, cards, a single post, links within its
 * text, and embedded media. The type-only import checks the keys and parameters against English
 * and is gone at run time.
 */
import type { Messages } from '../en';

export const blog: Messages['blog'] = {
  list: {
    loading: '正在載入部落格文章',
    loadFailed: '部落格載入失敗',
    loadFailedDetail: '請檢查網路連線，或下拉重新載入。',
    retry: '重試',
    empty: '暫時沒有部落格文章',
    emptyDetail: '新文章上線後會出現在這裡。',
    end: '沒有更多文章了',
  },
  card: {
    minutes: (minutes) => `${minutes} 分鐘讀完`,
    // An empty category is left out along with its comma: "標題", "文化" and 5 give "標題，文化，5 分鐘讀完",
    // without the category "標題，5 分鐘讀完".
    label: (title, category, minutes) =>
      category ? `${title}，${category}，${minutes} 分鐘讀完` : `${title}，${minutes} 分鐘讀完`,
  },
  post: {
    title: '部落格',
    draft: '草稿',
    loading: '正在載入文章',
    notFound: '這篇文章無法檢視',
    notFoundDetail: '文章可能已下架，或者移到了別處。',
    loadFailed: '文章載入失敗',
    loadFailedDetail: '請檢查網路連線後重試。',
    retry: '重試',
    // Expects a date that is already formatted.
    published: (date) => `釋出於 ${date}`,
    updated: (date) => `更新於 ${date}`,
    readingTime: (minutes) => `${minutes} 分鐘讀完`,
    views: (count) => `${count} 次閱讀`,
    relatedVocabulary: '文中詞彙',
    relatedVocabularyHint: '點詞語即可查詞',
    questions: '常見問題',
    collection: '同主題文章',
    previous: '上一篇',
    next: '下一篇',
    moreToRead: '更多文章',
    share: '分享這篇文章',
  },
  document: {
    lookUp: (term) => `查詞：${term}`,
    openArticle: (text) => `開啟文章：${text}`,
    openLink: (text) => `開啟連結：${text}`,
    table: '表格，左右捲動檢視更多',
  },
  embed: {
    playSentence: '播放這個句子',
    playVideo: (title) => `播放影片：${title}`,
    youtube: 'YouTube',
    watchOnYoutube: (title) => `在 YouTube 觀看：${title}`,
  },
};
