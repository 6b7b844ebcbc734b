export { achievementsInputSchema } from './achievements';
export {
  audioGenerateSchema,
  comparisonGenerateSchema,
  sentenceBuilderGenerateSchema,
  sentenceBuilderHistorySchema,
  sentenceBuilderIdSchema,
  sentenceBuilderWordSchema,
  toolHistorySchema,
  toolRecordSchema,
} from './ai-tools';
export {
  articleDetailSchema,
  articleListSchema,
  articleLookupSchema,
  articleRelatedSchema,
  articleResolveSlugSchema,
  articleSegmentComparisonSchema,
  articleStorySchema,
  ensureArticleAudioSchema,
  submitArticleQuizSchema,
} from './article';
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
} from './authentication';
export {
  BACKGROUND_TASK_STATUSES,
  BACKGROUND_TASK_TYPES,
  backgroundTaskIdSchema,
} from './background-task';
export {
  blogBySlugsInputSchema,
  blogForArticleInputSchema,
  blogListInputSchema,
  blogLocaleInputSchema,
  blogLocaleSchema,
  blogPageInputSchema,
  blogQuestionSchema,
  blogRecordReadInputSchema,
  blogRelatedInputSchema,
  blogSearchInputSchema,
  blogSlugSchema,
  blogStatusSchema,
  blogTranslationFieldsSchema,
} from './blog';
export {
  listArticleBookmarksSchema,
  listVocabularyBookmarksSchema,
  toggleArticleBookmarkSchema,
  toggleVocabularyBookmarkSchema,
} from './bookmark';
export {
  dialoguePlanSpeakerSchema,
  dialogueSegmentCueSchema,
  dialogueSpeakerSchema,
  dialogueSpeakersSchema,
} from './dialogue';
export {
  feedbackCreateSchema,
  feedbackDeleteSchema,
  feedbackIdSchema,
  feedbackListSchema,
  feedbackReplySchema,
  feedbackStatusFilterSchema,
  feedbackUpdateSchema,
  promotionReviewSchema,
} from './feedback';
export {
  cursorPaginationSchema,
  emailSchema,
  imageSchema,
  nameSchema,
  optionalUrlSchema,
  paginationSchema,
  passwordSchema,
  searchSchema,
  simplePasswordSchema,
  slugSchema,
  urlSchema,
  uuidSchema,
} from './fields';
export { furiganaAnalyzeSchema, furiganaTranslationSchema } from './furigana';
export {
  articleContentPlanSchema,
  articleGenerationPlanSchema,
  articleLevelPlanSchema,
  articleVersionReferenceSchema,
} from './generation-plan';
export { kanaDetailSchema } from './kana';
export {
  learningSidebarSchema,
  listReadingHistorySchema,
  recordArticleAudioSchema,
  recordReadingSchema,
} from './learning';
export {
  jlptLevelResultSchema,
  jlptTestBatchResponseSchema,
  jlptTestProbeLevelSchema,
  jlptTestStartResponseSchema,
  jlptTestSubmitBatchSchema,
  jlptTestSubmitResponseSchema,
  jlptTestWordResponseSchema,
} from './level-test';
export { localizedTextSchema, optionalLocalizedTextSchema } from './localized-text';
export {
  panelArticleIdSchema,
  panelArticleListSchema,
  panelArticleRebuildTokensSchema,
  panelArticleScheduleSchema,
  panelArticleTokenReadingSchema,
  panelArticleUpsertSchema,
  panelArticleVersionSchema,
} from './panel-article';
export {
  panelBlogCreateSchema,
  panelBlogIdSchema,
  panelBlogListSchema,
  panelBlogPostFieldsSchema,
  panelBlogSaveSchema,
  panelBlogStatusSchema,
  panelBlogTranslationInputSchema,
} from './panel-blog';
export {
  articleReadRankingSchema,
  dashboardChartPeriodSchema,
  userActivityStatsSchema,
  userActivitySummarySchema,
} from './panel-dashboard';
export {
  eventLogBatchDeleteSchema,
  eventLogCleanupSchema,
  eventLogExportSchema,
  eventLogIdSchema,
  eventLogListSchema,
  eventLogTimelineSchema,
} from './panel-event-log';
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
} from './panel-generation';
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
} from './panel-user';
export {
  vocabularyFindByFormSchema,
  vocabularyIdSchema,
  vocabularyListSchema,
  vocabularyUpsertSchema,
} from './panel-vocabulary';
export { createPasswordConfirmationSchema } from './password-confirmation';
export { updateProfileSchema } from './profile';
export { readingSummaryInputSchema } from './reading-summary';
export {
  resetVocabularyReviewSchema,
  submitVocabularyReviewSchema,
  vocabularyReviewSessionSchema,
  vocabularyReviewSettingsSchema,
} from './review';
export { searchOverviewSchema, searchSectionSchema, seoPagePathSchema } from './search';
export {
  dailyGoalSchema,
  todayNextArticlesInputSchema,
  todayPlanInputSchema,
  todayTrackInputSchema,
  updateDailyGoalSchema,
} from './today';
export {
  diagnoseTranslationSchema,
  ensureArticleTranslationsSchema,
  ensureVocabularyTranslationsBatchSchema,
  ensureVocabularyTranslationsSchema,
  getTranslationPracticeSchema,
} from './translation';
export {
  TRANSLATION_DIAGNOSIS_MONTHLY_LIMIT,
  TRANSLATION_DIAGNOSIS_PROMPT_VERSION,
  TRANSLATION_DIAGNOSIS_QUOTA_KEY,
  type TranslationDiagnosis,
  type TranslationDiagnosisIssue,
  translationDiagnosisIssueSchema,
  translationDiagnosisSchema,
} from './translation-diagnosis';
export {
  typingDeckSchema,
  typingRecentSchema,
  typingSessionSaveSchema,
  typingSourceSchema,
} from './typing-practice';
export {
  adminArticleVideoUploadSchema,
  adminUploadSchema,
  getFileUrlSchema,
  publicUploadSchema,
  uploadUrlSchema,
  userUploadSchema,
} from './upload';
export {
  dailyVocabularyHistorySchema,
  dailyVocabularySchema,
  vocabularyDetailExtrasSchema,
  vocabularyDetailSchema,
  vocabularyExamplesSchema,
  vocabularyLemmaLookupSchema,
  vocabularyLevelAllSchema,
  vocabularyLevelListSchema,
  vocabularyLookupSchema,
  vocabularyMeaningSearchSchema,
  vocabularyRandomSchema,
  vocabularyRecentLookupsSchema,
  vocabularyRecordLookupSchema,
  vocabularyRelationsSchema,
  vocabularySearchSchema,
} from './vocabulary';
export {
  vocabularyAnalysisBatchInputSchema,
  vocabularyAnalysisInputSchema,
  vocabularyAudioEnsureBatchSchema,
  vocabularyAudioEnsureSchema,
  vocabularyCharacterPartsSchema,
  vocabularySpeechGenerateSchema,
} from './vocabulary-analysis';
export {
  vocabularyImageImportInputSchema,
  vocabularyImageImportItemSchema,
  vocabularyImageListInputSchema,
  vocabularyImageManifestItemSchema,
  vocabularyImageManifestSchema,
  vocabularyImageResolveInputSchema,
  vocabularyImageReviewInputSchema,
  vocabularyImagesForWordsSchema,
} from './vocabulary-images';
export {
  startVocabularySessionSchema,
  vocabularyHistorySchema,
  vocabularyOverviewSchema,
  vocabularySourceSchema,
} from './vocabulary-session';
export {
  panelVocabularyTopicIdSchema,
  panelVocabularyTopicListSchema,
  panelVocabularyTopicReviewSchema,
  panelVocabularyTopicSaveTranslationSchema,
  panelVocabularyTopicStatusSchema,
  topicHandoutRenderSchema,
  type VocabularyTopicSource,
  type VocabularyTopicTranslation,
  vocabularyTopicBookmarkAllSchema,
  vocabularyTopicClassroomSchema,
  vocabularyTopicDetailSchema,
  vocabularyTopicDialogueSchema,
  vocabularyTopicForWordSchema,
  vocabularyTopicHandoutSchema,
  vocabularyTopicListSchema,
  vocabularyTopicNoteSchema,
  vocabularyTopicPatternSchema,
  vocabularyTopicPracticeSchema,
  vocabularyTopicSavedWordsSchema,
  vocabularyTopicSentenceSchema,
  vocabularyTopicSlugSchema,
  vocabularyTopicSourceFileSchema,
  vocabularyTopicSubtopicSchema,
  vocabularyTopicTranslationSchema,
  vocabularyTopicUnbookmarkWordsSchema,
  vocabularyTopicWordSourceSchema,
} from './vocabulary-topics';
