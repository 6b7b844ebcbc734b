/*
 * Holds the Simplified Chinese texts of the blog: list states, cards, the post page, links inside
 * a post and embedded media. Several are labels built from a title or link text, which is inserted
 * unchanged.
 */
import type { Messages } from '../en';

export const blog: Messages['blog'] = {
  list: {
    loading: '正在加载博客文章',
    loadFailed: '博客加载失败',
    loadFailedDetail: '请检查网络连接，或下拉重新加载。',
    retry: '重试',
    empty: '暂时没有博客文章',
    emptyDetail: '新文章上线后会出现在这里。',
    end: '没有更多文章了',
  },
  card: {
    minutes: (minutes) => `${minutes} 分钟读完`,
    // An empty or absent category is left out together with its comma. Title A, category 语法 and 5
    // minutes give A，语法，5 分钟读完; without the category it is A，5 分钟读完.
    label: (title, category, minutes) =>
      category ? `${title}，${category}，${minutes} 分钟读完` : `${title}，${minutes} 分钟读完`,
  },
  post: {
    title: '博客',
    draft: '草稿',
    loading: '正在加载文章',
    notFound: '这篇文章无法查看',
    notFoundDetail: '文章可能已下架，或者移到了别处。',
    loadFailed: '文章加载失败',
    loadFailedDetail: '请检查网络连接后重试。',
    retry: '重试',
    published: (date) => `发布于 ${date}`,
    updated: (date) => `更新于 ${date}`,
    readingTime: (minutes) => `${minutes} 分钟读完`,
    views: (count) => `${count} 次阅读`,
    relatedVocabulary: '文中词汇',
    relatedVocabularyHint: '点词语即可查词',
    questions: '常见问题',
    collection: '同主题文章',
    previous: '上一篇',
    next: '下一篇',
    moreToRead: '更多文章',
    share: '分享这篇文章',
  },
  document: {
    lookUp: (term) => `查词：${term}`,
    openArticle: (text) => `打开文章：${text}`,
    openLink: (text) => `打开链接：${text}`,
    table: '表格，左右滚动查看更多',
  },
  embed: {
    playSentence: '播放这个句子',
    playVideo: (title) => `播放视频：${title}`,
    youtube: 'YouTube',
    watchOnYoutube: (title) => `在 YouTube 观看：${title}`,
  },
};
