/*
 * Joins the English texts of the app into one object of named sections, each handed to
 * madeWhenRead as a function that returns the section's texts. Messages is derived from the type
 * of that object, so a key added to a section at once becomes part of what screens can read, and
 * MessagePack is derived from Messages in turn. A new section therefore needs an import and an
 * entry here, and its types follow by themselves.
 */
import { type MessageOverlay, type MessagesLike, madeWhenRead } from '../message-tree';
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
export const en = madeWhenRead({
  // The function looks up typingEn when it is called, not while this object is built. The key on
  // the left is the name that screens use, as in messages.typing.title, whatever the import is
  // called.
  typing: () => typingEn,
  sentenceBuilder: () => sentenceBuilderEn,
  levelGrowth: () => levelGrowthEn,
  accessLimits: () => accessLimitsEn,
  vocabularyTopics: () => vocabularyTopicsEn,
  topicStudy: () => topicStudyEn,
  aiConsent: () => aiConsentEn,
  wideNav: () => wideNavEn,
  widePages: () => widePagesEn,
  vocabularyExtras: () => vocabularyExtrasEn,
  worksheet: () => worksheetEn,
  common: () => common,
  tabs: () => tabs,
  shared: () => shared,
  auth: () => auth,
  update: () => update,
  // One file can feed several sections: profileEn supplies this one and the next three. Each is
  // taken out by its own property, so profileEn itself isn't visible in the result.
  profile: () => profileEn.profile,
  learningHistory: () => profileEn.learningHistory,
  favorites: () => profileEn.favorites,
  achievements: () => profileEn.achievements,
  articles: () => articles,
  blog: () => blog,
  // Not to be confused with readerScreen further down, which comes from a different file.
  reader: () => reader,
  errorBoundary: () => errorBoundary,
  notFound: () => notFound,
  // Repeats some texts of the typing and sentenceBuilder sections, since its module reads their
  // titles and details from the same objects.
  dictionary: () => dictionary,
  vocabulary: () => vocabulary,
  wordBook: () => wordBook,
  search: () => search,
  bookmarks: () => bookmarks,
  settings: () => settings,
  today: () => habitEn.today,
  dailyGoal: () => habitEn.dailyGoal,
  celebrate: () => habitEn.celebrate,
  answerFeedback: () => habitEn.answerFeedback,
  readerEnd: () => habitEn.readerEnd,
  review: () => habitEn.review,
  quiz: () => habitEn.quiz,
  feedbackSettings: () => habitEn.feedbackSettings,
  widgets: () => widgetsEn.widgets,
  widgetGuide: () => widgetsEn.widgetGuide,
  notifications: () => notificationsEn.notifications,
  feedback: () => feedbackEn.feedback,
  articleError: () => feedbackEn.articleError,
  readerScreen: () => readerEn.readerScreen,
  // toolsEn is split like the profile texts, into this section and the two that follow it.
  toolScreens: () => toolsEn.toolScreens,
  levelTest: () => toolsEn.levelTest,
  speech: () => toolsEn.speech,
  kanaChart: () => kanaEn.kanaChart,
  // The stroke practice screen and the stroke order texts stay separate sections although they
  // share a source, so a screen has to name the right one.
  strokesScreen: () => strokesEn.strokesScreen,
  strokeOrder: () => strokesEn.strokeOrder,
});

/** The texts of one locale, as screens read them. */
export type Messages = MessagesLike<typeof en>;

/** The texts of one locale as its catalogue holds them. What it lacks is shown in English. */
export type MessagePack = MessageOverlay<Messages>;
