// What the server and its tools read of this package and the app does not.
export { ACHIEVEMENTS_VERSION, JLPT_LEVEL_ACHIEVEMENT_READS } from './achievements/achievement-catalogue';
export { type AchievementFacts, evaluateAchievements } from './achievements/evaluate-achievements';
export { ACTIVITY_EVENT_SOURCES, ACTIVITY_EVENT_TYPES, EVENT_LOG_SEVERITIES } from './activity/activity-log';
export { type ArticleProgressionDraft, getArticleProgressionIssues } from './articles/article-progression';
export {
  type ArticleDraft,
  countArticleCharacters,
  getArticleGenerationRepairIssues,
  getArticlePublicationIssues,
  getArticleQualityIssues,
  isVocabularyInReading,
} from './articles/article-quality';
export type { ContentIssue, IssueSeverity } from './articles/content-issue';
export { findDifficultTerms, getDifficultTermIssues } from './articles/difficult-terms';
export {
  ADVANCED_QUESTION_JLPT_LEVELS,
  ADVANCED_QUESTION_TYPE,
  EXERCISE_TYPES,
  type ExerciseType,
  isAdvancedExerciseType,
  isAdvancedQuestionJlptLevel,
} from './articles/exercise-types';
export {
  ARTICLE_GENERATION_POLICY,
  ARTICLE_PLAN_REVISION,
  NARRATIVE_STRATEGIES,
  NARRATIVE_STRATEGY_LABELS,
} from './articles/generation-policy';
export {
  type CoreVocabularyConflict,
  getCoreVocabularyConflicts,
  getReservedLearningItems,
  normalizeLearningItem,
} from './articles/learning-items';
export { getArticleQuestionRange, SHORT_READING_QUESTION_RANGE } from './articles/question-range';
export { extractQuotedSpeech } from './articles/quoted-speech';
export { type ArticleSource, getArticleSourceFingerprint } from './articles/source-fingerprint';
export {
  countTranslationCharacters,
  countTranslationMeaningfulCharacters,
  getTranslationReferenceRange,
} from './articles/translation-limits';
export {
  normalizeArticleVocabularyCandidate,
  selectDistinctArticleVocabularyCandidates,
} from './articles/vocabulary-candidates';
export {
  getVocabularyLevelIssues,
  getWordsAboveLevel,
  type WordLevelEvidence,
} from './articles/vocabulary-level';
export { getArticleWordingSimilarity } from './articles/wording-overlap';
export { type AudioProfile, audioProfile } from './audio-generator/audio-policy';
export { getUserSourceFromUserAgent, USER_SOURCE_TYPES, type UserSource } from './client/user-source';
export { alignAudioCues } from './comparison/audio-cues';
export {
  type AnalysisBlock,
  buildComparisonDocument,
  type ComparisonInput,
} from './comparison/build-comparison-document';
export { type AudioCue, isReadable } from './comparison/comparison-document';
export { readingSpansFromTokens } from './comparison/reading-spans';
export { dayNotAfterToday, notAfterNow } from './dates/not-after-now';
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
} from './dialogue/dialogue-format';
export { getDialogueQualityIssues, hasDialogueSelfNarration } from './dialogue/dialogue-quality';
export {
  type DialogueSegment,
  type DialogueSource,
  formatDialogueScript,
  hasDialogueSpeakerPrefix,
  isSpokenTextMatch,
  parseDialogueSource,
} from './dialogue/dialogue-script';
export {
  assignDialogueVoices,
  countDialogueCastVoices,
  getDialogueVoice,
  getDialogueVoicePreviewUrl,
} from './dialogue/dialogue-voices';
export {
  KANA_CURATED_EXAMPLES,
  KANA_PAGES_WITHOUT_EXAMPLES,
  KANA_SUPPLEMENTARY_EXAMPLES,
  type KanaCuratedExample,
  kanaCuratedExamples,
} from './kana/kana-examples';
export {
  kanaReadingGlobs,
  readingStartsWithKana,
  readingUsesKana,
  SMALL_KANA_FOLLOWERS,
} from './kana/kana-in-readings';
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
  PUSH_CAMPAIGN_KINDS,
  PUSH_COPY_LOCALES,
  PUSH_DAILY_KINDS,
  PUSH_KIND_PREFERENCE,
  PUSH_LOCALES,
  PUSH_PLATFORMS,
  PUSH_SLOT_PREFERENCE,
  PUSH_SLOTS,
  PUSH_TOKEN_PATTERN,
} from './notifications/push-campaigns';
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
export {
  ARTICLE_SEO_LOCALES,
  type ArticleSeoLocaleGap,
  type ArticleSeoRecord,
  getArticleBodyTranslationLocales,
  getArticleSeoLocaleGaps,
  getIndexableArticleLocales,
  getLocalizedArticleLocales,
} from './seo/indexable-articles';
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
} from './seo/indexable-vocabulary';
export { JAPANESE_READING_TOPICS } from './seo/japanese-reading-topics';
export { KANA_TOPIC_DEFINITIONS } from './seo/kana-topics';
export {
  getIndexableArticleListingLocales,
  type ListingCoverage,
  MIN_INDEXABLE_LISTING_COVERAGE,
} from './seo/listing-coverage';
export { SEO_PAGE_STATUSES, SEO_PAGE_TYPES, type SeoTopicDefinition } from './seo/seo-pages';
export { SEO_TOPIC_DEFINITIONS } from './seo/seo-topics';
export {
  getVocabularySeoTier,
  MIN_INDEXABLE_VOCABULARY_EXAMPLES,
  VOCABULARY_SEO_TIERS,
  type VocabularySeoSignals,
} from './seo/vocabulary-tiers';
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
} from './share-images/share-image-keys';
export { countLocalizedTranslations, localizedTextValue } from './text/localized-texts';
export {
  PANEL_PRIMARY_TRANSLATION_LANGUAGE,
  PANEL_TRANSLATION_ORDER,
  panelDefinitions,
  panelTranslationEntries,
  panelTranslationRank,
  panelTranslationText,
  pickPanelTranslationLanguage,
  sortByPanelTranslationOrder,
} from './text/panel-translation-order';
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
export { rankVocabularyTopicsForLevels, vocabularyTopicLevelHits } from './topics/topic-ranking';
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
  assertCompleteDictionaryDefinitionLines,
  hasUnbalancedDefinitionParentheses,
} from './vocabulary/dictionary-source';
export { vocabularyDetailPath } from './vocabulary/vocabulary-path';
export {
  buildVocabularyMatchPattern,
  isVocabularyTemplate,
  matchesVocabularyEntry,
  matchesVocabularyTemplate,
  stripVocabularyAnnotation,
  VOCABULARY_PATTERN_ELLIPSIS,
  type VocabularyMatchPattern,
  vocabularyLookupKeys,
} from './vocabulary/vocabulary-templates';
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
