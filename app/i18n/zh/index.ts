/*
 * Builds the Simplified Chinese pack from its section modules and checks it against Messages. A
 * section reaches the pack in one of two ways: under a key written here, or by spreading a module
 * that names its own top-level keys. The functions inside come along by reference and run when a
 * text is needed. texts-zh.ts exports the result as pack and keeps the Android overrides as a
 * separate export.
 */
import type { Messages } from '../en';
import { accessLimitsZh } from './access-limits';
import { aiConsentZh } from './ai-consent';
import { articles } from './articles';
import { auth } from './auth';
import { blog } from './blog';
import { bookmarks } from './bookmarks';
import { common } from './common';
import { dictionary } from './dictionary';
import { errorBoundary } from './error-boundary';
import { feedbackZh } from './feedback';
import { habitZh } from './habit';
import { kanaZh } from './kana';
import { levelGrowthZh } from './level-growth';
import { notFound } from './not-found';
import { notificationsZh } from './notifications';
import { profileZh } from './profile';
import { reader } from './reader';
import { readerZh } from './reader-screen';
import { search } from './search';
import { sentenceBuilderZh } from './sentence-builder';
import { settings } from './settings';
import { shared } from './shared';
import { strokesZh } from './strokes';
import { tabs } from './tabs';
import { toolsZh } from './tools';
import { topicStudyZh } from './topic-study';
import { typingZh } from './typing';
import { update } from './update';
import { vocabulary } from './vocabulary';
import { vocabularyExtrasZh } from './vocabulary-extras';
import { vocabularyTopicsZh } from './vocabulary-topics';
import { wideNavZh } from './wide-nav';
import { widePagesZh } from './wide-pages';
import { widgetsZh } from './widgets';
import { wordBook } from './word-book';
import { worksheetZh } from './worksheet';

/**
 * A new section has to be imported and also placed here. Choose a top-level name that no spread
 * module uses, since a later spread overwrites an earlier key as a whole.
 */
export const zh: Messages = {
  typing: typingZh,
  sentenceBuilder: sentenceBuilderZh,
  levelGrowth: levelGrowthZh,
  accessLimits: accessLimitsZh,
  vocabularyTopics: vocabularyTopicsZh,
  topicStudy: topicStudyZh,
  aiConsent: aiConsentZh,
  wideNav: wideNavZh,
  widePages: widePagesZh,
  vocabularyExtras: vocabularyExtrasZh,
  worksheet: worksheetZh,
  common,
  tabs,
  shared,
  auth,
  update,
  ...profileZh,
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
  ...habitZh,
  ...widgetsZh,
  ...notificationsZh,
  ...feedbackZh,
  ...readerZh,
  ...toolsZh,
  ...kanaZh,
  ...strokesZh,
};
