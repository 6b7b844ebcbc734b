import type { MessagePack } from '../en';
import { accessLimitsEs } from '../namespaces/access-limits';
import { aiConsentEs } from '../namespaces/ai-consent';
import { levelGrowthEs } from '../namespaces/level-growth';
import { sentenceBuilderEs } from '../namespaces/sentence-builder';
import { topicStudyEs } from '../namespaces/topic-study';
import { typingEs } from '../namespaces/typing';
import { vocabularyTopicsEs } from '../namespaces/vocabulary-topics';
import { wideNavEs } from '../namespaces/wide-nav';
import { widePagesEs } from '../namespaces/wide-pages';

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
