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
