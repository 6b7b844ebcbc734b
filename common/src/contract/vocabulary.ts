import { type } from '@orpc/contract';
import {
  dailyVocabularySchema,
  vocabularyDetailExtrasSchema,
  vocabularyDetailSchema,
  vocabularyExamplesSchema,
  vocabularyLemmaLookupSchema,
  vocabularyLookupSchema,
  vocabularyMeaningSearchSchema,
  vocabularyRandomSchema,
  vocabularyRecentLookupsSchema,
  vocabularyRecordLookupSchema,
  vocabularyRelationsSchema,
} from '../schemas/vocabulary';
import { vocabularyImagesForWordsSchema } from '../schemas/vocabulary-images';
import {
  vocabularyTopicBookmarkAllSchema,
  vocabularyTopicDetailSchema,
  vocabularyTopicForWordSchema,
  vocabularyTopicListSchema,
  vocabularyTopicSavedWordsSchema,
  vocabularyTopicUnbookmarkWordsSchema,
} from '../schemas/vocabulary-topics';
import { type Done, get, post } from './procedure';
import type {
  DailyWord,
  LemmaMatch,
  Lookup,
  RandomWord,
  SearchVocabularyHit,
  TopicDetail,
  TopicSummary,
  VocabularyDetail,
  VocabularyDetailExtras,
  VocabularyExample,
  WordImage,
  WordRelations,
  WordTopicSummary,
} from './records';

export const vocabulary = {
  detail: post.input(vocabularyDetailSchema).output(type<VocabularyDetail>()),
  lookup: post.input(vocabularyLookupSchema).output(type<Lookup>()),
  /** One list of matches a lemma, in the order asked. */
  lemmas: post.input(vocabularyLemmaLookupSchema).output(type<LemmaMatch[][]>()),
  /** What surrounds a word, for one reading when that is given. */
  detailExtras: get.input(vocabularyDetailExtrasSchema).output(type<VocabularyDetailExtras>()),
  examples: post
    .input(vocabularyExamplesSchema)
    .output(type<{ examples: VocabularyExample[]; requiresAuth: boolean }>()),
  relations: post.input(vocabularyRelationsSchema).output(type<WordRelations>()),
  recentLookups: get.input(vocabularyRecentLookupsSchema).output(type<{ items: SearchVocabularyHit[] }>()),
  searchMeaning: get
    .input(vocabularyMeaningSearchSchema)
    .output(type<{ items: SearchVocabularyHit[]; page: number; totalPages: number }>()),
  recordLookup: post.input(vocabularyRecordLookupSchema).output(type<Done>()),
  daily: post.input(dailyVocabularySchema).output(type<{ items: DailyWord[] }>()),
  random: get.input(vocabularyRandomSchema).output(type<RandomWord[]>()),
  images: {
    /** Words without a picture are left out. */
    forWords: get
      .input(vocabularyImagesForWordsSchema)
      .output(type<{ text: string; reading: string; image: WordImage }[]>()),
  },
  topics: {
    list: get.input(vocabularyTopicListSchema).output(type<TopicSummary[]>()),
    detail: get.input(vocabularyTopicDetailSchema).output(type<TopicDetail>()),
    savedWords: get.input(vocabularyTopicSavedWordsSchema).output(type<{ saved: string[] }>()),
    /** Answers the words that were not saved yet. */
    bookmarkAll: post.input(vocabularyTopicBookmarkAllSchema).output(type<{ added: string[] }>()),
    unbookmarkWords: post.input(vocabularyTopicUnbookmarkWordsSchema).output(type<{ removed: string[] }>()),
    forWord: get.input(vocabularyTopicForWordSchema).output(type<WordTopicSummary[]>()),
  },
};
