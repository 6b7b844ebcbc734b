import type { MessagePack } from '../en';
import { accessLimitsZh } from '../namespaces/access-limits';
import { aiConsentZh } from '../namespaces/ai-consent';
import { levelGrowthZh } from '../namespaces/level-growth';
import { sentenceBuilderZh } from '../namespaces/sentence-builder';
import { topicStudyZh } from '../namespaces/topic-study';
import { typingZh } from '../namespaces/typing';
import { vocabularyTopicsZh } from '../namespaces/vocabulary-topics';
import { wideNavZh } from '../namespaces/wide-nav';
import { widePagesZh } from '../namespaces/wide-pages';

export const zh: MessagePack = {
  typing: typingZh,
  sentenceBuilder: sentenceBuilderZh,
  levelGrowth: levelGrowthZh,
  accessLimits: accessLimitsZh,
  vocabularyTopics: vocabularyTopicsZh,
  topicStudy: topicStudyZh,
  aiConsent: aiConsentZh,
  wideNav: wideNavZh,
  widePages: widePagesZh,
};
