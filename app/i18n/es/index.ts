import type { MessagePack } from '../en';
import { accessLimitsEs } from './access-limits';
import { aiConsentEs } from './ai-consent';
import { levelGrowthEs } from './level-growth';
import { sentenceBuilderEs } from './sentence-builder';
import { topicStudyEs } from './topic-study';
import { typingEs } from './typing';
import { vocabularyTopicsEs } from './vocabulary-topics';
import { wideNavEs } from './wide-nav';
import { widePagesEs } from './wide-pages';

export const es: MessagePack = {
  typing: typingEs,
  sentenceBuilder: sentenceBuilderEs,
  levelGrowth: levelGrowthEs,
  accessLimits: accessLimitsEs,
  vocabularyTopics: vocabularyTopicsEs,
  topicStudy: topicStudyEs,
  aiConsent: aiConsentEs,
  wideNav: wideNavEs,
  widePages: widePagesEs,
};
