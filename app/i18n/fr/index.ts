/*
 * Joins the French texts of the separate feature modules into one object, which a language pack
 * can hand out whole. The English pack is imported as a type, so it shapes the French object at
 * compile time and adds nothing to load at run time.
 */
import type { Messages } from '../en';
import { accessLimitsFr } from './access-limits';
import { aiConsentFr } from './ai-consent';
import { articles } from './articles';
import { auth } from './auth';
import { blog } from './blog';
import { bookmarks } from './bookmarks';
import { common } from './common';
import { dictionary } from './dictionary';
import { errorBoundary } from './error-boundary';
import { feedbackFr } from './feedback';
import { habitFr } from './habit';
import { kanaFr } from './kana';
import { levelGrowthFr } from './level-growth';
import { notFound } from './not-found';
import { notificationsFr } from './notifications';
import { profileFr } from './profile';
import { reader } from './reader';
import { readerFr } from './reader-screen';
import { search } from './search';
import { sentenceBuilderFr } from './sentence-builder';
import { settings } from './settings';
import { shared } from './shared';
import { strokesFr } from './strokes';
import { tabs } from './tabs';
import { toolsFr } from './tools';
import { topicStudyFr } from './topic-study';
import { typingFr } from './typing';
import { update } from './update';
import { vocabulary } from './vocabulary';
import { vocabularyExtrasFr } from './vocabulary-extras';
import { vocabularyTopicsFr } from './vocabulary-topics';
import { wideNavFr } from './wide-nav';
import { widePagesFr } from './wide-pages';
import { widgetsFr } from './widgets';
import { wordBook } from './word-book';
import { worksheetFr } from './worksheet';

/**
 * Two kinds of module meet here. Those listed by name become one section under that name, while
 * those spread in already carry their own top-level keys: strokesFr brings both strokesScreen and
 * strokeOrder, and readerFr brings readerScreen, which stands beside reader. Spreading is shallow
 * and later entries win, so two modules with the same top-level key would not merge; the later
 * section would replace the earlier one entirely.
 */
export const fr: Messages = {
  typing: typingFr,
  sentenceBuilder: sentenceBuilderFr,
  levelGrowth: levelGrowthFr,
  accessLimits: accessLimitsFr,
  vocabularyTopics: vocabularyTopicsFr,
  topicStudy: topicStudyFr,
  aiConsent: aiConsentFr,
  wideNav: wideNavFr,
  widePages: widePagesFr,
  vocabularyExtras: vocabularyExtrasFr,
  worksheet: worksheetFr,
  common,
  tabs,
  shared,
  auth,
  update,
  ...profileFr,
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
  ...habitFr,
  ...widgetsFr,
  ...notificationsFr,
  ...feedbackFr,
  ...readerFr,
  ...toolsFr,
  ...kanaFr,
  ...strokesFr,
};
