export {
  ADVANCED_POINT_LENGTH_LIMITS,
  ARTICLE_LENGTH_BUDGETS,
  ARTICLE_SEGMENT_COUNT_LIMITS,
  ARTICLE_SEGMENT_LENGTH_LIMITS,
  ARTICLE_SEGMENTATION_POLICY,
  CORE_VOCABULARY_COUNT_RANGES,
  MAX_ARTICLE_ABILITY_BANDS,
  QA_COUNT_RANGES,
} from './articles/article-budgets';
export {
  type ArticleVersionSlug,
  articleLevelSegment,
  articleStoryPath,
  articleVersionParams,
  articleVersionPath,
  articleVersionSlug,
  jlptLevelFromSegment,
  MAX_ARTICLE_STORY_VERSIONS,
  parseArticleVersionSlug,
} from './articles/article-versions';
export {
  ARTICLE_STORY_HUB_SEGMENT,
  getStorySlugIssue,
  isValidStorySlug,
  RESERVED_STORY_SLUGS,
  STORY_SLUG_MAX_LENGTH,
} from './articles/story-slugs';
export {
  CONTENT_TRANSLATION_LANGUAGE_CODES,
  formatPrimaryLanguageOption,
  getLanguageFlag,
  getLanguageLabel,
  getPrimaryLanguageFlag,
  getPrimaryLanguageLabel,
  isPrimaryLanguageCode,
  type LanguageCode,
  type LanguageOption,
  PRIMARY_LANGUAGE_CODES,
  PRIMARY_LANGUAGES,
  type PrimaryLanguageCode,
  SOURCE_LANGUAGE,
  TRANSLATABLE_LANGUAGE_CODES,
  TRANSLATABLE_LANGUAGES,
} from './languages';
export {
  ABILITY_BAND_META,
  ABILITY_BANDS,
  type AbilityBand,
  type AbilityBandMeta,
  getAbilityBandForJlpt,
  getJlptLevelsForAbilityBands,
} from './levels/ability-bands';
export {
  getJlptLevelRank,
  getJlptLevelSlug,
  isJlptLevel,
  JLPT_LEVEL_LABELS,
  JLPT_LEVEL_LONG_LABELS,
  JLPT_LEVELS,
  type JlptLevel,
  type JlptLevelSlug,
  parseJlptLevelSlug,
} from './levels/jlpt-levels';
export {
  getBcp47Locale,
  matchLocaleTag,
  matchPreferredLocale,
  parseAcceptLanguage,
} from './locale-tags';
export { type Site, site } from './site';
export {
  getWebLocaleFromPathPrefix,
  getWebLocalePathPrefix,
  isWebLanguageCode,
  normalizeWebLanguageCode,
  RETIRED_WEB_LANGUAGE_CODES,
  stripWebLocalePathPrefix,
  WEB_LANGUAGE_CODES,
  WEB_LANGUAGES,
  WEB_LOCALE_PATH_PREFIXES,
} from './web-languages';
