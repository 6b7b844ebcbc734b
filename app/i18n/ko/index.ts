/*
 * Gathers the Korean sections into the one object that texts-ko.ts hands out as the language's
 * pack. Sections arrive in two ways: some modules hold the content of a single section and are
 * named here, while others already carry their top-level section names and are spread. The
 * Messages type, which comes from the English side, holds the result to the same shape.
 */
import type { Messages } from '../en';
import { accessLimitsKo } from './access-limits';
import { aiConsentKo } from './ai-consent';
import { articles } from './articles';
import { auth } from './auth';
import { blog } from './blog';
import { bookmarks } from './bookmarks';
import { common } from './common';
import { dictionary } from './dictionary';
import { errorBoundary } from './error-boundary';
import { feedbackKo } from './feedback';
import { habitKo } from './habit';
import { kanaKo } from './kana';
import { levelGrowthKo } from './level-growth';
import { notFound } from './not-found';
import { notificationsKo } from './notifications';
import { profileKo } from './profile';
import { reader } from './reader';
import { readerKo } from './reader-screen';
import { search } from './search';
import { sentenceBuilderKo } from './sentence-builder';
import { settings } from './settings';
import { shared } from './shared';
import { strokesKo } from './strokes';
import { tabs } from './tabs';
import { toolsKo } from './tools';
import { topicStudyKo } from './topic-study';
import { typingKo } from './typing';
import { update } from './update';
import { vocabulary } from './vocabulary';
import { vocabularyExtrasKo } from './vocabulary-extras';
import { vocabularyTopicsKo } from './vocabulary-topics';
import { wideNavKo } from './wide-nav';
import { widePagesKo } from './wide-pages';
import { widgetsKo } from './widgets';
import { wordBook } from './word-book';
import { worksheetKo } from './worksheet';

/**
 * A spread copies top-level keys and doesn't merge what lies under them, so two modules with the
 * same section name would leave just the later one's content. For example, feedbackKo brings in
 * feedback and articleError, and toolsKo brings in toolScreens, levelTest and speech. A module
 * must therefore be spread or named according to its own shape: naming feedbackKo would bury its
 * texts one level too deep.
 */
export const ko: Messages = {
  typing: typingKo,
  sentenceBuilder: sentenceBuilderKo,
  levelGrowth: levelGrowthKo,
  accessLimits: accessLimitsKo,
  vocabularyTopics: vocabularyTopicsKo,
  topicStudy: topicStudyKo,
  aiConsent: aiConsentKo,
  wideNav: wideNavKo,
  widePages: widePagesKo,
  vocabularyExtras: vocabularyExtrasKo,
  worksheet: worksheetKo,
  common,
  tabs,
  shared,
  auth,
  update,
  ...profileKo,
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
  ...habitKo,
  ...widgetsKo,
  ...notificationsKo,
  ...feedbackKo,
  ...readerKo,
  ...toolsKo,
  ...kanaKo,
  ...strokesKo,
};
