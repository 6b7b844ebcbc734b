// What the app leaves out of this package: rules and records for the server.

export { ACHIEVEMENTS_VERSION, JLPT_LEVEL_ACHIEVEMENT_READS } from './achievements/achievement-catalogue';
export { type AchievementFacts, evaluateAchievements } from './achievements/evaluate-achievements';
export { type AudioProfile, audioProfile } from './audio-generator/audio-policy';
export { alignAudioCues } from './comparison/audio-cues';
export {
  type AnalysisBlock,
  buildComparisonDocument,
  type ComparisonInput,
} from './comparison/build-comparison-document';
export { type AudioCue, isReadable } from './comparison/comparison-document';
export { readingSpansFromTokens } from './comparison/reading-spans';
export {
  KANA_CURATED_EXAMPLES,
  KANA_PAGES_WITHOUT_EXAMPLES,
  KANA_SUPPLEMENTARY_EXAMPLES,
  type KanaCuratedExample,
  kanaCuratedExamples,
} from './kana/kana-examples';
export {
  decideNextAnchorLevel,
  estimateAssessedLevel,
  estimateKnownVocabulary,
  findProficiencyCeiling,
  JLPT_TEST_MIN_KNOWN_TO_CLAIM,
  JLPT_TEST_MIN_SAMPLES_TO_TRUST,
  type JlptTestPerformance,
  LEVEL_VOCABULARY_SIZES,
  LEVEL_VOCABULARY_TOTALS,
  type NextAnchorInput,
  shrinkLevelRate,
  summarizeTestPerformance,
} from './level-test/estimation';
export {
  type BatchComposition,
  type BatchCompositionMode,
  buildLevelResultsFromResponses,
  getStartAnchorLevel,
  JLPT_TEST_BATCH_SIZE,
  JLPT_TEST_KNOWN_THRESHOLD_HIGH,
  JLPT_TEST_KNOWN_THRESHOLD_LOW,
  JLPT_TEST_MAX_ROUNDS,
  JLPT_TEST_MIN_WORDS_PER_LEVEL,
  JLPT_TEST_PROBE_LEVELS,
  JLPT_TEST_START_PROBE_LEVEL,
  type JlptLevelResult,
  type JlptLevelStat,
  type JlptTestResponse,
  jlptLevelToProbeLevel,
  mergeLevelResults,
  planMixedBatchComposition,
  probeLevelIndex,
  summarizeLevelResults,
} from './level-test/probe-planning';
export {
  ANDROID_LATEST_APK_PATH,
  ANDROID_MAX_VERSION_CODE,
  ANDROID_MIN_OS_VERSION,
  ANDROID_SIGNING_CERT_SHA256,
  APK_CACHE_CONTROL,
  APK_R2_PREFIX,
  APK_UPLOAD_PART_BYTES,
  apkFileName,
  apkObjectKey,
} from './releases/android-packages';
export {
  APP_RELEASE_PLATFORMS,
  APP_RELEASE_STATUSES,
  APP_UPDATE_TEXT_LOCALES,
  type AppReleasePlatform,
} from './releases/app-releases';
export {
  checkSentenceCandidate,
  containsBlockedTerm,
  countSentences,
  SENTENCE_BUILDER_BLOCKLIST,
  type SentenceIssue,
  sentenceRetryFeedback,
} from './sentence-builder/check-sentence';
export { assessSentenceLevel, type GradedToken, gradedLemma } from './sentence-builder/sentence-level';
export { buildSentenceWords, type SentenceWord } from './sentence-builder/sentence-words';
export { findTargetRanges, type TargetRange } from './sentence-builder/target-ranges';
export { lockTargetReadings, unreadableWords } from './sentence-builder/target-readings';
export { storedJapaneseTokenSchema, TOKEN_READING_SOURCES } from './tokens/stored-token-schema';
export { seededRandom, seededShuffle } from './topics/seeded-random';
export { buildVocabularyTopicExercises, type VocabularyTopicExercises } from './topics/topic-exercises';
export {
  isIndexableVocabularyTopic,
  isPublicVocabularyTopicStatus,
  type TopicIndexingFacts,
  type TopicIndexingIssue,
  VOCABULARY_TOPIC_INDEXABLE_LOCALES,
  VOCABULARY_TOPIC_TEMPLATE_UNITS,
  VOCABULARY_TOPICS_INDEXING_ENABLED,
  vocabularyTopicIndexingIssues,
  vocabularyTopicSiteIndexableLocales,
  vocabularyTopicTextUnits,
  vocabularyTopicUniqueTextRatio,
} from './topics/topic-quality';
export {
  type TopicPartOfSpeech,
  VOCABULARY_TOPIC_KINDS,
  VOCABULARY_TOPIC_PARTS_OF_SPEECH,
  VOCABULARY_TOPIC_STATUSES,
  type VocabularyTopicStatus,
  vocabularyTopicPartOfSpeech,
} from './topics/vocabulary-topics';
export {
  type DefinitionsByLanguage,
  getLearnerVocabularyGloss,
  isSecondaryDefinitionSense,
  orderDefinitionSenses,
} from './vocabulary/definition-senses';
export {
  localizeVocabularyImage,
  VOCABULARY_IMAGE_DEFAULT_SENSE,
  VOCABULARY_IMAGE_IMPORT_CHUNK,
  VOCABULARY_IMAGE_KINDS,
  VOCABULARY_IMAGE_MAX_BYTES,
  VOCABULARY_IMAGE_R2_PREFIX,
  VOCABULARY_IMAGE_REVIEW_STATUSES,
  VOCABULARY_IMAGE_SIZES,
  VOCABULARY_IMAGE_STATUSES,
  vocabularyImageObjectKey,
} from './vocabulary/word-picture-catalogue';

// For programs that are not in this repository: `for-other-programs/README.md`.

export {
  ACTIVITY_EVENT_SOURCES,
  ACTIVITY_EVENT_TYPES,
  EVENT_LOG_SEVERITIES,
} from './for-other-programs/activity/activity-log';
export {
  type ArticleProgressionDraft,
  getArticleProgressionIssues,
} from './for-other-programs/articles/article-progression';
export {
  type ArticleDraft,
  countArticleCharacters,
  getArticleGenerationRepairIssues,
  getArticlePublicationIssues,
  getArticleQualityIssues,
  isVocabularyInReading,
} from './for-other-programs/articles/article-quality';
export type { ContentIssue, IssueSeverity } from './for-other-programs/articles/content-issue';
export { findDifficultTerms, getDifficultTermIssues } from './for-other-programs/articles/difficult-terms';
export {
  ADVANCED_QUESTION_JLPT_LEVELS,
  ADVANCED_QUESTION_TYPE,
  EXERCISE_TYPES,
  type ExerciseType,
  isAdvancedExerciseType,
  isAdvancedQuestionJlptLevel,
} from './for-other-programs/articles/exercise-types';
export {
  ARTICLE_GENERATION_POLICY,
  ARTICLE_PLAN_REVISION,
  NARRATIVE_STRATEGIES,
  NARRATIVE_STRATEGY_LABELS,
} from './for-other-programs/articles/generation-policy';
export {
  type CoreVocabularyConflict,
  getCoreVocabularyConflicts,
  getReservedLearningItems,
  normalizeLearningItem,
} from './for-other-programs/articles/learning-items';
export {
  getArticleQuestionRange,
  SHORT_READING_QUESTION_RANGE,
} from './for-other-programs/articles/question-range';
export { extractQuotedSpeech } from './for-other-programs/articles/quoted-speech';
export {
  type ArticleSource,
  getArticleSourceFingerprint,
} from './for-other-programs/articles/source-fingerprint';
export {
  getIndexedStoryHubName,
  getStoryHubBackgroundSections,
  STORY_HUB_SEO_TITLE_MAX,
  type StoryHub,
} from './for-other-programs/articles/story-hub';
export {
  ARTICLE_TRANSLATION_LIMITS,
  countTranslationCharacters,
  countTranslationMeaningfulCharacters,
  getTranslationReferenceRange,
} from './for-other-programs/articles/translation-limits';
export {
  type ArticleVersionNote,
  formatArticleGrammarLine,
  formatArticleLevelLine,
  formatSiblingVersionLabel,
} from './for-other-programs/articles/version-lines';
export {
  normalizeArticleVocabularyCandidate,
  selectDistinctArticleVocabularyCandidates,
} from './for-other-programs/articles/vocabulary-candidates';
export {
  getVocabularyLevelIssues,
  getWordsAboveLevel,
  type WordLevelEvidence,
} from './for-other-programs/articles/vocabulary-level';
export { getArticleWordingSimilarity } from './for-other-programs/articles/wording-overlap';
export {
  getUserSourceFromUserAgent,
  USER_SOURCE_TYPES,
  type UserSource,
} from './for-other-programs/client/user-source';
export { dayNotAfterToday, notAfterNow } from './for-other-programs/dates/not-after-now';
export {
  ARTICLE_FORMATS,
  type ArticleFormat,
  DIALOGUE_CAST_SPEAKER_LIMIT,
  DIALOGUE_PAUSES,
  DIALOGUE_SPEAKER_AGES,
  DIALOGUE_SPEAKER_GENDERS,
  DIALOGUE_SPEAKER_LIMITS,
  DIALOGUE_VOICE_IDS,
  DIALOGUE_VOICE_LIMIT,
  DIALOGUE_VOICES,
  type DialogueVoice,
  RETIRED_DIALOGUE_VOICES,
} from './for-other-programs/dialogue/dialogue-format';
export {
  getDialogueQualityIssues,
  hasDialogueSelfNarration,
} from './for-other-programs/dialogue/dialogue-quality';
export {
  type DialogueSegment,
  type DialogueSource,
  formatDialogueScript,
  hasDialogueSpeakerPrefix,
  isSpokenTextMatch,
  parseDialogueSource,
} from './for-other-programs/dialogue/dialogue-script';
export {
  assignDialogueVoices,
  countDialogueCastVoices,
  getDialogueVoice,
  getDialogueVoicePreviewUrl,
} from './for-other-programs/dialogue/dialogue-voices';
export {
  kanaReadingGlobs,
  readingStartsWithKana,
  readingUsesKana,
  SMALL_KANA_FOLLOWERS,
} from './for-other-programs/kana/kana-in-readings';
export {
  PUSH_CAMPAIGN_KINDS,
  PUSH_COPY_LOCALES,
  PUSH_DAILY_KINDS,
  PUSH_KIND_PREFERENCE,
  PUSH_LOCALES,
  PUSH_PLATFORMS,
  PUSH_SLOT_PREFERENCE,
  PUSH_SLOTS,
  PUSH_TOKEN_PATTERN,
} from './for-other-programs/notifications/push-campaigns';
export {
  forgotPasswordSchema,
  resetPasswordEmailSchema,
  resetPasswordSchema,
  resetPasswordSetSchema,
  signInEmailSchema,
  signInOtpSchema,
  signInPasswordSchema,
  signUpSchema,
  userAuthSchema,
} from './for-other-programs/schemas/authentication';
export {
  BACKGROUND_TASK_STATUSES,
  BACKGROUND_TASK_TYPES,
  backgroundTaskIdSchema,
} from './for-other-programs/schemas/background-task';
export type {
  DialoguePlanSpeaker,
  DialogueSegmentCue,
  DialogueSpeaker,
} from './for-other-programs/schemas/dialogue';
export {
  dialoguePlanSpeakerSchema,
  dialogueSegmentCueSchema,
  dialogueSpeakerSchema,
  dialogueSpeakersSchema,
} from './for-other-programs/schemas/dialogue';
export type {
  ArticleContentPlan,
  ArticleGenerationPlan,
  ArticleLevelPlan,
  ArticleVersionReference,
} from './for-other-programs/schemas/generation-plan';
export {
  articleContentPlanSchema,
  articleGenerationPlanSchema,
  articleLevelPlanSchema,
  articleVersionReferenceSchema,
} from './for-other-programs/schemas/generation-plan';
export type { LocalizedText } from './for-other-programs/schemas/localized-text';
export {
  localizedTextSchema,
  optionalLocalizedTextSchema,
} from './for-other-programs/schemas/localized-text';
export {
  panelArticleIdSchema,
  panelArticleListSchema,
  panelArticleRebuildTokensSchema,
  panelArticleScheduleSchema,
  panelArticleTokenReadingSchema,
  panelArticleUpsertSchema,
  panelArticleVersionSchema,
} from './for-other-programs/schemas/panel-article';
export {
  panelBlogCreateSchema,
  panelBlogIdSchema,
  panelBlogListSchema,
  panelBlogPostFieldsSchema,
  panelBlogSaveSchema,
  panelBlogStatusSchema,
  panelBlogTranslationInputSchema,
} from './for-other-programs/schemas/panel-blog';
export {
  articleReadRankingSchema,
  dashboardChartPeriodSchema,
  userActivityStatsSchema,
  userActivitySummarySchema,
} from './for-other-programs/schemas/panel-dashboard';
export {
  eventLogBatchDeleteSchema,
  eventLogCleanupSchema,
  eventLogExportSchema,
  eventLogIdSchema,
  eventLogListSchema,
  eventLogTimelineSchema,
} from './for-other-programs/schemas/panel-event-log';
export {
  panelArticleAdvancedExerciseGenerateSchema,
  panelArticleAudioGenerateSchema,
  panelArticleAudioVariantsSchema,
  panelArticleExerciseRegenerateSchema,
  panelArticleExercisesGenerateSchema,
  panelArticleGenerateSchema,
  panelArticleVersionAudioGenerateSchema,
  panelArticleVersionDescriptionGenerateSchema,
  panelTranslationBatchSchema,
} from './for-other-programs/schemas/panel-generation';
export {
  userBanSchema,
  userBatchDeleteSchema,
  userCreateSchema,
  userFormSchema,
  userIdSchema,
  userLearningStatsSchema,
  userListForFilterSchema,
  userListSchema,
  userUpdateSchema,
} from './for-other-programs/schemas/panel-user';
export {
  vocabularyFindByFormSchema,
  vocabularyIdSchema,
  vocabularyListSchema,
  vocabularyUpsertSchema,
} from './for-other-programs/schemas/panel-vocabulary';
export { createPasswordConfirmationSchema } from './for-other-programs/schemas/password-confirmation';
export {
  diagnoseTranslationSchema,
  ensureArticleTranslationsSchema,
  ensureVocabularyTranslationsBatchSchema,
  ensureVocabularyTranslationsSchema,
  getTranslationPracticeSchema,
} from './for-other-programs/schemas/translation';
export {
  TRANSLATION_DIAGNOSIS_MONTHLY_LIMIT,
  TRANSLATION_DIAGNOSIS_PROMPT_VERSION,
  TRANSLATION_DIAGNOSIS_QUOTA_KEY,
  type TranslationDiagnosis,
  type TranslationDiagnosisIssue,
  translationDiagnosisIssueSchema,
  translationDiagnosisSchema,
} from './for-other-programs/schemas/translation-diagnosis';
export {
  vocabularyAnalysisBatchInputSchema,
  vocabularyAnalysisInputSchema,
  vocabularyAudioEnsureBatchSchema,
  vocabularyAudioEnsureSchema,
  vocabularyCharacterPartsSchema,
  vocabularySpeechGenerateSchema,
} from './for-other-programs/schemas/vocabulary-analysis';
export {
  ARTICLE_SEO_LOCALES,
  type ArticleSeoLocaleGap,
  type ArticleSeoRecord,
  getArticleBodyTranslationLocales,
  getArticleSeoLocaleGaps,
  getIndexableArticleLocales,
  getLocalizedArticleLocales,
} from './for-other-programs/seo/indexable-articles';
export {
  getIndexableVocabularyLocales,
  INDEXABLE_KANJI_JLPT_LEVELS,
  INDEXABLE_VOCABULARY_JLPT_LEVELS,
  type IndexableVocabularyEntry,
  isIndexableVocabularyLevel,
  isVariantDefinition,
  KANJI_SEO_LOCALES,
  MIN_INDEXABLE_KANJI_WORDS,
  VARIANT_DEFINITION_FRAGMENTS,
  VARIANT_DEFINITION_PREFIXES,
  VOCABULARY_SEO_ALLOWLIST,
  VOCABULARY_SEO_LOCALES,
} from './for-other-programs/seo/indexable-vocabulary';
export { JAPANESE_READING_TOPICS } from './for-other-programs/seo/japanese-reading-topics';
export { KANA_TOPIC_DEFINITIONS } from './for-other-programs/seo/kana-topics';
export {
  getIndexableArticleListingLocales,
  type ListingCoverage,
  MIN_INDEXABLE_LISTING_COVERAGE,
} from './for-other-programs/seo/listing-coverage';
export {
  SEO_PAGE_STATUSES,
  SEO_PAGE_TYPES,
  type SeoTopicDefinition,
} from './for-other-programs/seo/seo-pages';
export { SEO_TOPIC_DEFINITIONS } from './for-other-programs/seo/seo-topics';
export {
  getVocabularySeoTier,
  MIN_INDEXABLE_VOCABULARY_EXAMPLES,
  VOCABULARY_SEO_TIERS,
  type VocabularySeoSignals,
} from './for-other-programs/seo/vocabulary-tiers';
export {
  ARTICLE_SHARE_IMAGE_LOCALES,
  ARTICLE_SHARE_IMAGE_PREFIX,
  ARTICLE_SHARE_IMAGE_VERSION,
  type ArticleShareImageIdentity,
  encodeShareImageKey,
  getArticleShareImageKey,
  getArticleShareImageKeys,
  getArticleShareImagePath,
  getVocabularyShareImageKey,
  getVocabularyShareImagePath,
  normalizeArticleShareImageIdentity,
  stableShareImageHash,
  VOCABULARY_SHARE_IMAGE_PREFIX,
  VOCABULARY_SHARE_IMAGE_VERSION,
} from './for-other-programs/share-images/share-image-keys';
export { countMorae } from './for-other-programs/speech/count-morae';
export {
  ASSUMED_LEADING_SILENCE_MS,
  ASSUMED_TRAILING_SILENCE_MS,
  estimateSentenceWordTimings,
  type SpeechActivity,
} from './for-other-programs/speech/word-timing-estimate';
export { countLocalizedTranslations, localizedTextValue } from './for-other-programs/text/localized-texts';
export {
  PANEL_PRIMARY_TRANSLATION_LANGUAGE,
  PANEL_TRANSLATION_ORDER,
  panelDefinitions,
  panelTranslationEntries,
  panelTranslationRank,
  panelTranslationText,
  pickPanelTranslationLanguage,
  sortByPanelTranslationOrder,
} from './for-other-programs/text/panel-translation-order';
export {
  applyTokenReadingOverrides,
  carryTokenReadingOverrides,
  type TokenReadingOverride,
  tokenReadingOverrides,
} from './for-other-programs/tokens/reading-overrides';
export {
  rankVocabularyTopicsForLevels,
  vocabularyTopicLevelHits,
} from './for-other-programs/topics/topic-ranking';
export {
  assertCompleteDictionaryDefinitionLines,
  hasUnbalancedDefinitionParentheses,
} from './for-other-programs/vocabulary/dictionary-source';
export { vocabularyDetailPath } from './for-other-programs/vocabulary/vocabulary-path';
export {
  buildVocabularyMatchPattern,
  isVocabularyTemplate,
  matchesVocabularyEntry,
  matchesVocabularyTemplate,
  stripVocabularyAnnotation,
  VOCABULARY_PATTERN_ELLIPSIS,
  type VocabularyMatchPattern,
  vocabularyLookupKeys,
} from './for-other-programs/vocabulary/vocabulary-templates';
