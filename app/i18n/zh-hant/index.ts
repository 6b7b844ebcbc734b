/*
 * Assembles the Traditional Chinese sections into one object that is checked against Messages.
 * Modules holding one section go in under a key, while those holding several, such as feedback.ts
 * with feedback and articleError, are spread so their own keys land at the top level.
 * texts-zh-hant.ts exports the result as pack, next to the Android overrides, which are not merged
 * here. Wording changes belong in the section modules.
 */
import type { Messages } from '../en';
import { accessLimitsZhHant } from './access-limits';
import { aiConsentZhHant } from './ai-consent';
import { articles } from './articles';
import { auth } from './auth';
import { blog } from './blog';
import { bookmarks } from './bookmarks';
import { common } from './common';
import { dictionary } from './dictionary';
import { errorBoundary } from './error-boundary';
import { feedbackZhHant } from './feedback';
import { habitZhHant } from './habit';
import { kanaZhHant } from './kana';
import { levelGrowthZhHant } from './level-growth';
import { notFound } from './not-found';
import { notificationsZhHant } from './notifications';
import { profileZhHant } from './profile';
import { reader } from './reader';
import { readerZhHant } from './reader-screen';
import { search } from './search';
import { sentenceBuilderZhHant } from './sentence-builder';
import { settings } from './settings';
import { shared } from './shared';
import { strokesZhHant } from './strokes';
import { tabs } from './tabs';
import { toolsZhHant } from './tools';
import { topicStudyZhHant } from './topic-study';
import { typingZhHant } from './typing';
import { update } from './update';
import { vocabulary } from './vocabulary';
import { vocabularyExtrasZhHant } from './vocabulary-extras';
import { vocabularyTopicsZhHant } from './vocabulary-topics';
import { wideNavZhHant } from './wide-nav';
import { widePagesZhHant } from './wide-pages';
import { widgetsZhHant } from './widgets';
import { wordBook } from './word-book';
import { worksheetZhHant } from './worksheet';

/**
 * Order matters for the spreads: if two of them carry the same top-level key, the later one
 * replaces the whole earlier section, without merging. Putting feedbackZhHant under a key instead
 * of spreading it would move its texts one level down, to feedback.feedback.form.
 */
export const zhHant: Messages = {
  typing: typingZhHant,
  sentenceBuilder: sentenceBuilderZhHant,
  levelGrowth: levelGrowthZhHant,
  accessLimits: accessLimitsZhHant,
  vocabularyTopics: vocabularyTopicsZhHant,
  topicStudy: topicStudyZhHant,
  aiConsent: aiConsentZhHant,
  wideNav: wideNavZhHant,
  widePages: widePagesZhHant,
  vocabularyExtras: vocabularyExtrasZhHant,
  worksheet: worksheetZhHant,
  common,
  tabs,
  shared,
  auth,
  update,
  ...profileZhHant,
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
  ...habitZhHant,
  ...widgetsZhHant,
  ...notificationsZhHant,
  ...feedbackZhHant,
  ...readerZhHant,
  ...toolsZhHant,
  ...kanaZhHant,
  ...strokesZhHant,
};
