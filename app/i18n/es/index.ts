/*
 * Assembles the complete Spanish message pack from its parts. Parts that hold one group are placed
 * under a key, while parts that hold several groups are spread, so their groups land at the top
 * level next to the others. No text is written or changed here; the functions inside the parts are
 * passed on by reference and run when a screen calls them.
 */
import type { Messages } from '../en';
import { accessLimitsEs } from './access-limits';
import { aiConsentEs } from './ai-consent';
import { articles } from './articles';
import { auth } from './auth';
import { blog } from './blog';
import { bookmarks } from './bookmarks';
import { common } from './common';
import { dictionary } from './dictionary';
import { errorBoundary } from './error-boundary';
import { feedbackEs } from './feedback';
import { habitEs } from './habit';
import { kanaEs } from './kana';
import { levelGrowthEs } from './level-growth';
import { notFound } from './not-found';
import { notificationsEs } from './notifications';
import { profileEs } from './profile';
import { reader } from './reader';
import { readerEs } from './reader-screen';
import { search } from './search';
import { sentenceBuilderEs } from './sentence-builder';
import { settings } from './settings';
import { shared } from './shared';
import { strokesEs } from './strokes';
import { tabs } from './tabs';
import { toolsEs } from './tools';
import { topicStudyEs } from './topic-study';
import { typingEs } from './typing';
import { update } from './update';
import { vocabulary } from './vocabulary';
import { vocabularyExtrasEs } from './vocabulary-extras';
import { vocabularyTopicsEs } from './vocabulary-topics';
import { wideNavEs } from './wide-nav';
import { widePagesEs } from './wide-pages';
import { widgetsEs } from './widgets';
import { wordBook } from './word-book';
import { worksheetEs } from './worksheet';

/**
 * For equal keys the later entry wins and replaces the whole group, so spread parts must not share
 * a top-level key with each other or with the keyed groups. Naming a spread part under a key
 * instead would move its texts one level down and break every lookup such as es.quiz.progress.
 */
export const es: Messages = {
  typing: typingEs,
  sentenceBuilder: sentenceBuilderEs,
  levelGrowth: levelGrowthEs,
  accessLimits: accessLimitsEs,
  vocabularyTopics: vocabularyTopicsEs,
  topicStudy: topicStudyEs,
  aiConsent: aiConsentEs,
  wideNav: wideNavEs,
  widePages: widePagesEs,
  vocabularyExtras: vocabularyExtrasEs,
  worksheet: worksheetEs,
  common,
  tabs,
  shared,
  auth,
  update,
  ...profileEs,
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
  ...habitEs,
  ...widgetsEs,
  ...notificationsEs,
  ...feedbackEs,
  ...readerEs,
  ...toolsEs,
  ...kanaEs,
  ...strokesEs,
};
