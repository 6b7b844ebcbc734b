import type { MessageOverlay, MessagesLike } from '../message-tree';
import { accessLimitsEn } from './access-limits';
import { aiConsentEn } from './ai-consent';
import { articles } from './articles';
import { auth } from './auth';
import { blog } from './blog';
import { bookmarks } from './bookmarks';
import { common } from './common';
import { dictionary } from './dictionary';
import { errorBoundary } from './error-boundary';
import { feedbackEn } from './feedback';
import { habitEn } from './habit';
import { kanaEn } from './kana';
import { levelGrowthEn } from './level-growth';
import { notFound } from './not-found';
import { notificationsEn } from './notifications';
import { profileEn } from './profile';
import { reader } from './reader';
import { readerEn } from './reader-screen';
import { search } from './search';
import { sentenceBuilderEn } from './sentence-builder';
import { settings } from './settings';
import { shared } from './shared';
import { strokesEn } from './strokes';
import { tabs } from './tabs';
import { toolsEn } from './tools';
import { topicStudyEn } from './topic-study';
import { typingEn } from './typing';
import { update } from './update';
import { vocabulary } from './vocabulary';
import { vocabularyExtrasEn } from './vocabulary-extras';
import { vocabularyTopicsEn } from './vocabulary-topics';
import { wideNavEn } from './wide-nav';
import { widePagesEn } from './wide-pages';
import { widgetsEn } from './widgets';
import { wordBook } from './word-book';
import { worksheetEn } from './worksheet';

/** The English pack: the source of every other locale's keys, their order and their kinds. */
export const en = {
  typing: typingEn,
  sentenceBuilder: sentenceBuilderEn,
  levelGrowth: levelGrowthEn,
  accessLimits: accessLimitsEn,
  vocabularyTopics: vocabularyTopicsEn,
  topicStudy: topicStudyEn,
  aiConsent: aiConsentEn,
  wideNav: wideNavEn,
  widePages: widePagesEn,
  vocabularyExtras: vocabularyExtrasEn,
  worksheet: worksheetEn,
  common,
  tabs,
  shared,
  auth,
  update,
  ...profileEn,
  articles,
  blog,
  reader,
  errorBoundary,
  notFound,
  dictionary,
  vocabulary,
  wordBook,
  search,
  bookmarks,
  settings,
  ...habitEn,
  ...widgetsEn,
  ...notificationsEn,
  ...feedbackEn,
  ...readerEn,
  ...toolsEn,
  ...kanaEn,
  ...strokesEn,
};

/** The texts of one locale, as screens read them. */
export type Messages = MessagesLike<typeof en>;

/** The texts of one locale as its catalogue holds them. What it lacks is shown in English. */
export type MessagePack = MessageOverlay<Messages>;
