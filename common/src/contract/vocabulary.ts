import { type } from '@orpc/contract';
import {
  dailyVocabularySchema,
  vocabularyDetailSchema,
  vocabularyLemmaLookupSchema,
  vocabularyLookupSchema,
  vocabularyRandomSchema,
  vocabularyRecordLookupSchema,
} from '../schemas/vocabulary';
import { type Done, get, post } from './procedure';
import type { DailyWord, LemmaMatch, Lookup, RandomWord, WordDetail } from './records';

export const vocabulary = {
  detail: post.input(vocabularyDetailSchema).output(type<WordDetail>()),
  lookup: post.input(vocabularyLookupSchema).output(type<Lookup>()),
  /** One list of matches a lemma, in the order asked. */
  lemmas: post.input(vocabularyLemmaLookupSchema).output(type<LemmaMatch[][]>()),
  recordLookup: post.input(vocabularyRecordLookupSchema).output(type<Done>()),
  daily: post.input(dailyVocabularySchema).output(type<{ items: DailyWord[] }>()),
  random: get.input(vocabularyRandomSchema).output(type<RandomWord[]>()),
};
