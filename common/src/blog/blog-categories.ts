import type { ContentLanguageCode } from '../languages';

/** What readers can choose from, in the order of display. */
export const BLOG_CATEGORIES = [
  'japanese-culture',
  'traditions',
  'festivals',
  'history',
  'travel',
  'folk-arts',
  'literature',
  'internet-slang',
  'modern-japanese',
  'study-tips',
  'japanese-grammar',
] as const;

export type BlogCategory = (typeof BLOG_CATEGORIES)[number];

/** Marks a post that was written for search engines alone. */
export const BLOG_SEO_ONLY_TAG = 'seo';

export function getBlogCategoryLabel(key: string, locale: string): string {
  const own = (labels as Record<string, Record<string, string>>)[key]?.[locale];
  if (own) return own;
  const words = key.replaceAll('-', ' ');
  return words.charAt(0).toLocaleUpperCase(locale) + words.slice(1);
}

export const isInternalBlogCategory = (key: string): boolean => key === BLOG_SEO_ONLY_TAG;

export const isSeoOnlyBlogCategories = (keys: readonly string[]): boolean => keys.includes(BLOG_SEO_ONLY_TAG);

export const stripInternalBlogCategories = (keys: readonly string[]): string[] =>
  keys.filter((key) => !isInternalBlogCategory(key));

const labels: Record<BlogCategory, Record<ContentLanguageCode, string>> = {
  'japanese-culture': {
    en: 'Japanese culture',
    zh: '日本文化',
    'zh-Hant': '日本文化',
    ko: '일본 문화',
    fr: 'Culture japonaise',
    es: 'Cultura japonesa',
  },
  traditions: {
    en: 'Traditions',
    zh: '传统习俗',
    'zh-Hant': '傳統習俗',
    ko: '전통 풍습',
    fr: 'Traditions',
    es: 'Tradiciones',
  },
  festivals: {
    en: 'Festivals',
    zh: '节日',
    'zh-Hant': '節日',
    ko: '명절·축제',
    fr: 'Fêtes et festivals',
    es: 'Festivales y fiestas',
  },
  history: { en: 'History', zh: '历史', 'zh-Hant': '歷史', ko: '역사', fr: 'Histoire', es: 'Historia' },
  travel: { en: 'Travel', zh: '旅行', 'zh-Hant': '旅行', ko: '여행', fr: 'Voyage', es: 'Viajes' },
  'folk-arts': {
    en: 'Folk arts',
    zh: '民间艺术',
    'zh-Hant': '民間藝術',
    ko: '전통 예술',
    fr: 'Arts populaires',
    es: 'Artes populares',
  },
  literature: {
    en: 'Literature',
    zh: '文学',
    'zh-Hant': '文學',
    ko: '문학',
    fr: 'Littérature',
    es: 'Literatura',
  },
  'internet-slang': {
    en: 'Internet slang',
    zh: '网络流行语',
    'zh-Hant': '網路流行語',
    ko: '인터넷 신조어',
    fr: "Argot d'Internet",
    es: 'Jerga de Internet',
  },
  'modern-japanese': {
    en: 'Modern Japanese',
    zh: '现代日语',
    'zh-Hant': '現代日文',
    ko: '현대 일본어',
    fr: 'Japonais moderne',
    es: 'Japonés moderno',
  },
  'study-tips': {
    en: 'Study tips',
    zh: '学习方法',
    'zh-Hant': '學習方法',
    ko: '학습 팁',
    fr: "Conseils d'étude",
    es: 'Consejos de estudio',
  },
  'japanese-grammar': {
    en: 'Japanese grammar',
    zh: '日语语法',
    'zh-Hant': '日文文法',
    ko: '일본어 문법',
    fr: 'Grammaire japonaise',
    es: 'Gramática japonesa',
  },
};
