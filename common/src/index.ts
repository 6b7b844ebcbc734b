export {
  ACHIEVEMENT_FAMILIES,
  ACHIEVEMENTS,
  type AchievementDefinition,
  type AchievementFamily,
  type AchievementId,
  OPT_IN_ACHIEVEMENT_FAMILIES,
} from './achievements/achievement-catalogue';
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
export { chooseArticleVersion } from './articles/choose-article-version';
export {
  ARTICLE_STORY_HUB_SEGMENT,
  getStorySlugIssue,
  isValidStorySlug,
  RESERVED_STORY_SLUGS,
  STORY_SLUG_MAX_LENGTH,
} from './articles/story-slugs';
export {
  AUDIO_GENERATOR_PATH,
  AUDIO_SAMPLE_TEXT,
  AUDIO_SAMPLE_VERSION,
  AUDIO_VOICES,
  type AudioVoice,
  audioCharacterCount,
  audioPolicy,
  audioVoice,
  DEFAULT_AUDIO_VOICE_ID,
  normalizeAudioText,
} from './audio-generator/audio-policy';
export {
  BLOG_CATEGORIES,
  BLOG_SEO_ONLY_TAG,
  type BlogCategory,
  getBlogCategoryLabel,
  isInternalBlogCategory,
  isSeoOnlyBlogCategories,
  stripInternalBlogCategories,
} from './blog/blog-categories';
export {
  BLOG_WORDS_PER_MINUTE,
  type BlogHeading,
  type BlogReadingMetrics,
  type BlogTranslationDerivedFields,
  getArticleVersionSlugFromHref,
  getBlogArticleSlugs,
  getBlogBlocks,
  getBlogBodyText,
  getBlogFullText,
  getBlogHeadingId,
  getBlogHeadingIds,
  getBlogHeadings,
  getBlogReadingMetrics,
  getBlogTranslationDerivedFields,
  getBlogVideos,
  getBlogVocabularyTerms,
  normalizeBlogSearchText,
} from './blog/blog-derived';
export type {
  BlogBlock,
  BlogDoc,
  BlogEmbed,
  BlogInlineNode,
  BlogListItem,
  BlogMark,
  BlogParagraph,
  BlogTableRow,
} from './blog/blog-document';
export {
  BLOG_MARK_ORDER,
  type BlogInlineTree,
  getBlogInlineText,
  nestBlogInline,
  sortBlogMarks,
} from './blog/blog-inline';
export {
  BLOG_LOCALES,
  BLOG_SOURCE_LOCALE,
  BLOG_STATUSES,
  type BlogLocale,
  type BlogStatus,
  isBlogLocale,
  resolveBlogLocale,
} from './blog/blog-locales';
export {
  BLOG_EMBED_TYPES,
  BlogDocumentError,
  emptyBlogDocument,
  normalizeBlogDocument,
} from './blog/normalize-blog-document';
export {
  CLIENT_HEADER,
  CLIENT_PLATFORMS,
  type ClientDescription,
  type ClientPlatform,
  compareAppVersions,
  formatClientHeader,
  isAppVersion,
  isAppVersionSupported,
  LOCALE_HEADER,
  parseClientHeader,
} from './client/client-header';
export { MEDIA_ORIGIN, SITE_ORIGIN } from './client/origins';
export { type ActiveSource, activeComparisonSources } from './comparison/audio-cues';
export {
  type AlignedCue,
  type AlignmentLink,
  ARTICLE_COMPARISON_MAX_CHARACTERS,
  COMPARISON_KIND,
  COMPARISON_MAX_CHARACTERS,
  COMPARISON_MIN_CHARACTERS,
  COMPARISON_PATH,
  COMPARISON_VERSION,
  type ComparisonBlock,
  type ComparisonDocument,
  type ReadingSpan,
  type SourcePart,
} from './comparison/comparison-document';
export { type PartReading, sourcePartReading } from './comparison/reading-spans';
export { isCalendarDay } from './dates/calendar-day';
export { FURIGANA_CONVERTER_MAX_LENGTH } from './furigana/converter-limits';
export { isRecord } from './is-record';
export {
  EXTENDED_KATAKANA,
  KANA_CHART,
  KANA_ENTRIES,
  KANA_GRID,
  KANA_SCRIPTS,
  type KanaChartGroup,
  type KanaEntry,
  type KanaGroup,
  type KanaScript,
  type KanaSyllable,
} from './kana/kana-chart';
export {
  adjacentKana,
  findKanaEntry,
  kanaEntriesFor,
  kanaInScript,
  kanaRow,
} from './kana/kana-lookup';
export { type KanaNoteKey, kanaNoteKeys } from './kana/kana-notes';
export { kanaComposition, kanaVoicing, SIMILAR_KANA_GROUPS, similarKana } from './kana/kana-shapes';
export { hasKanji, isKanaCharacter, isKanaOnly, toHiragana, toKatakana } from './kana/kana-text';
export {
  CONTENT_TRANSLATION_LANGUAGE_CODES,
  type ContentLanguageCode,
  formatPrimaryLanguageOption,
  getLanguageFlag,
  getLanguageLabel,
  getPrimaryLanguageFlag,
  getPrimaryLanguageLabel,
  inLanguage,
  isContentLanguage,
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
  EFFECTIVE_READ_END_RATIO,
  EFFECTIVE_READ_MIN_SECONDS,
  EFFECTIVE_READ_TIME_RATIO,
  effectiveReadSeconds,
  isEffectiveRead,
  isJlptLevelUp,
  LEVEL_CHALLENGE_FAIL_ACCURACY,
  LEVEL_CHALLENGE_FAIL_COOLDOWN_DAYS,
  LEVEL_CHALLENGE_PASS_ACCURACY,
  LEVEL_CHALLENGE_WINDOW_DAYS,
  LEVEL_CHANGE_QUIET_DAYS,
  LEVEL_DISMISS_COOLDOWN_DAYS,
  LEVEL_DOWN_RULE,
  LEVEL_HISTORY_LOOKBACK_DAYS,
  LEVEL_INFER_WINDOW,
  LEVEL_REVERT_BLOCK_DAYS,
  LEVEL_REVERT_WINDOW_DAYS,
  LEVEL_UP_MIN_UNREAD_ABOVE,
  LEVEL_UP_RULES,
  type LevelUpRule,
  levelSuggestionKey,
} from './levels/level-change-rules';
export {
  LEVEL_CHANGE_SOURCES,
  LEVEL_SUGGESTION_KINDS,
  type LevelChangeSource,
  type LevelSuggestionKind,
} from './levels/level-changes';
export {
  getBcp47Locale,
  matchLocaleTag,
  matchPreferredLocale,
  parseAcceptLanguage,
} from './locale-tags';
export {
  LOCAL_REMINDER_KINDS,
  type LocalReminderKind,
  type PushNotificationData,
  type PushTarget,
  parsePushNotificationData,
} from './notifications/push-data';
export {
  DEFAULT_PUSH_PREFERENCES,
  DEFAULT_REMINDER_TIME,
  LEGACY_DEFAULT_REMINDER_TIME,
  type PushPreferences,
  REMINDER_TIME_PATTERN,
  STREAK_REMINDER_TIME,
} from './notifications/push-preferences';
export { DEFAULT_READER_FONT_ID, READER_FONT_IDS, type ReaderFontId } from './reader/reader-fonts';
export { ANDROID_DOWNLOAD_PAGE_PATH, APK_CONTENT_TYPE, APK_MAX_BYTES } from './releases/android-packages';
export {
  type LocalizedUpdateText,
  normalizeLocalizedUpdateText,
  pickLocalizedUpdateText,
} from './releases/app-releases';
export {
  VOCABULARY_REVIEW_MODES,
  type VocabularyReviewBatchSize,
  type VocabularyReviewMode,
  vocabularyReviewBatchSizes,
} from './review/review-settings';
export {
  firstTryAccuracyPercent,
  VOCABULARY_HISTORY_LIMIT,
  VOCABULARY_LEARN_GROUP_SIZE,
  VOCABULARY_RECENT_ARTICLES,
  VOCABULARY_SESSION_COUNTS,
  VOCABULARY_SESSION_KINDS,
  type VocabularySessionCount,
  type VocabularySessionKind,
  type VocabularySource,
  vocabularySourceKey,
} from './review/vocabulary-session';
export {
  formatRubyText,
  type RubySegment,
  toRubySegments,
  toRubySegmentsForTokens,
} from './ruby/ruby-segments';
export type { ReadingSummary } from './schemas/reading-summary';
export type { TodayTrackEvent } from './schemas/today';
export { SEARCH_RESULT_TYPES, type SearchResultType } from './search/result-types';
export {
  type ParsedSearchQuery,
  parseSearchQuery,
  type SearchQueryKind,
  searchGroupOrder,
  shouldSearchType,
} from './search/search-query';
export { sentenceBuilderCopyText } from './sentence-builder/copy-text';
export {
  SENTENCE_BUILDER_DEFAULT_LEVEL,
  SENTENCE_BUILDER_ERROR_CODES,
  SENTENCE_BUILDER_KIND,
  SENTENCE_BUILDER_LANGUAGES,
  SENTENCE_BUILDER_LEVELS,
  SENTENCE_BUILDER_MAX_CHARACTERS,
  SENTENCE_BUILDER_MAX_WORD_CHARACTERS,
  SENTENCE_BUILDER_MAX_WORDS,
  SENTENCE_BUILDER_MAX_WORDS_IN_SENTENCE,
  SENTENCE_BUILDER_MIN_WORDS,
  SENTENCE_BUILDER_PATH,
  SENTENCE_BUILDER_VERSION,
  SENTENCE_LENGTHS,
  type SentenceBuilderErrorCode,
  type SentenceLength,
  sentenceBuilderPolicy,
  sentenceLengthFor,
} from './sentence-builder/sentence-policy';
export { type Site, site } from './site';
export {
  ARTICLE_AUDIO_PROFILE_VERSION,
  ARTICLE_AUDIO_VOICES,
  type ArticleAudioVoice,
  CANDIDATE_JAPANESE_VOICES,
  DEFAULT_DOUBAO_TTS_RESOURCE_ID,
  getArticleAudioVoice,
  getDoubaoTtsResourceId,
  getJapaneseVoice,
  getVoiceAudioProfileParts,
} from './speech/article-audio-voices';
export { type SentenceRange, splitJapaneseSentences } from './speech/japanese-sentences';
export {
  ARTICLE_AUDIO_SPEAKER_IDS,
  type ArticleAudioSpeakerId,
  DEFAULT_ARTICLE_AUDIO_SPEAKER_ID,
  DOUBAO_TTS_RESOURCE_IDS,
  JAPANESE_VOICE_CATALOG,
  type JapaneseVoice,
  VOICE_AGES,
  VOICE_GENDERS,
} from './speech/japanese-voices';
export {
  ARTICLE_AUDIO_PREVIEW_BASE_URL,
  ARTICLE_AUDIO_PREVIEW_TEXT,
  getArticleAudioPreviewUrl,
  getSeedAudioReferences,
  type SeedAudioReference,
} from './speech/voice-previews';
export {
  canHaveStrokeData,
  isStrokeData,
  parseStrokeText,
  STROKE_DATA_VERSION,
  STROKE_VIEWBOX_SIZE,
  type StrokeData,
  strokeDataFileName,
  strokeDataPath,
} from './strokes/stroke-data';
export {
  containsHiragana,
  containsJapanese,
  containsKanji,
  containsKatakana,
  isCountedNumberText,
  isJapaneseEntryText,
  isKanaText,
  isKanjiCharacter,
  katakanaToHiragana,
} from './text/japanese-text';
export {
  isSameKanaReading,
  japaneseLookupKeys,
  normalizeJapaneseLookupKey,
  type VocabularyLookupForm,
  vocabularyLookupForms,
} from './text/lookup-keys';
export { detectJapaneseQueryScript, type JapaneseQueryScript, romajiToHiragana } from './text/romaji';
export { DAILY_GOAL_ARTICLES_MAX, DAILY_GOAL_ARTICLES_MIN, DEFAULT_DAILY_GOAL } from './today/daily-goal';
export {
  CONTINUE_READING_WINDOW_DAYS,
  LEARN_SECONDS_PER_WORD,
  LEVEL_QUIZ_WINDOW,
  REMINDER_PROMPT_SOURCES,
  REVIEW_SECONDS_PER_WORD,
  type ReminderPromptSource,
  SET_LEVEL_MINUTES,
  TODAY_ARTICLE_POOL,
  TODAY_ARTICLE_REASONS,
  TODAY_EVENTS,
  TODAY_LEARN_WORD_COUNT,
  TODAY_MAX_TASKS,
  TODAY_NEWCOMER_DAYS,
  TODAY_NEWCOMER_MAX_LEVEL,
  TODAY_NEWCOMER_POOL,
  TODAY_NEWCOMER_TASK_ORDER,
  TODAY_PLAN_VERSION,
  TODAY_PLATFORMS,
  TODAY_QUEUE_FIRST_PAGE,
  TODAY_QUEUE_MAX_LIMIT,
  TODAY_REVIEW_DAILY_CAP,
  TODAY_SURFACES,
  TODAY_TASK_TYPES,
  type TodayArticleReason,
  type TodaySurface,
  type TodayTaskType,
} from './today/today-plan';
export {
  fromStoredJapaneseTokens,
  type JapaneseToken,
  readingOfStoredTokens,
  sliceStoredTokens,
  storedTokensMatchText,
  toStoredJapaneseTokens,
} from './tokens/japanese-tokens';
export { groupJapaneseWords, type JapaneseWord } from './tokens/japanese-words';
export { kanaAsHeard } from './tokens/kana-as-heard';
export { lemmaReadingOf } from './tokens/lemma-reading';
export { parseStoredJapaneseTokens } from './tokens/parse-stored-tokens';
export { baseOfPotential, potentialOf, saysPotential } from './tokens/potential-verbs';
export type { StoredJapaneseToken } from './tokens/stored-token-schema';
export { AI_TOOL_DAILY_LIMIT } from './tools/daily-limit';
export { appHandoffRoute, jlptListPath, webHandoffLink } from './tools/handoff-routes';
export {
  HANDOFF_WORD_SEPARATOR,
  type HandoffSearch,
  handoffSearchSchema,
  parseHandoffWords,
  SENTENCE_BUILDER_WORD,
  wordsThatArrive,
} from './tools/handoff-search';
export {
  ALLOWED_HANDOFFS,
  handoffTargets,
  TOOL_HANDOFF_COMPARISON_MAX_CHARACTERS,
  TOOL_HANDOFF_MAX_WORDS,
  TOOL_HANDOFF_SOURCES,
  TOOL_HANDOFF_VIA,
  TOOL_TARGET_IDS,
  TOOL_TARGETS,
  type ToolHandoffPayload,
  type ToolHandoffSource,
  type ToolTargetId,
  toolHandoffEventParams,
} from './tools/tool-targets';
export {
  parseTopicSlug,
  type TopicBand,
  type TopicContentLocale,
  type TopicGroup,
  VOCABULARY_TOPIC_BANDS,
  VOCABULARY_TOPIC_CONTENT_LOCALES,
  VOCABULARY_TOPIC_GROUPS,
  VOCABULARY_TOPIC_LIMITS,
  vocabularyTopicBandForLevel,
  vocabularyTopicPath,
} from './topics/vocabulary-topics';
export { IMAGE_SIGNATURE_BYTES, imageTypeOf } from './uploads/image-signature';
export { splitDefinitionLines } from './vocabulary/definition-lines';
export {
  JMDICT_EXPRESSION_MISC_TAGS,
  JMDICT_IRREGULAR_FORM_TAGS,
  jmdictPartOfSpeechLabel,
  type PartOfSpeechLabel,
} from './vocabulary/jmdict-parts-of-speech';
export { localizedPartOfSpeechLabel } from './vocabulary/part-of-speech-labels';
export {
  isEstimatedJlptLevel,
  isVocabularyDetailText,
  isVocabularyEntryText,
  MAX_VOCABULARY_DETAIL_LENGTH,
  VOCABULARY_ENTRY_TYPE_LABELS,
  VOCABULARY_ENTRY_TYPES,
  VOCABULARY_SOURCE_LABELS,
  VOCABULARY_SOURCES,
  type VocabularyEntrySource,
  type VocabularyEntryType,
} from './vocabulary/vocabulary-entries';
export {
  deduplicateVocabularyExamples,
  examplesForReading,
  exampleUsesTarget,
  VOCABULARY_EXAMPLE_SPACING,
  vocabularyExampleKey,
} from './vocabulary/vocabulary-examples';
export {
  findVocabularyWordImage,
  VOCABULARY_IMAGES_BATCH_MAX,
  type VocabularyWordImageMap,
  vocabularyImageAlt,
  vocabularyImageDepictionLabel,
  vocabularyImageReadingKey,
  vocabularyWordImageMap,
} from './vocabulary/word-pictures';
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
