import type { MessagePack } from '../en';
import { accessLimitsKo } from '../namespaces/access-limits';
import { aiConsentKo } from '../namespaces/ai-consent';
import { levelGrowthKo } from '../namespaces/level-growth';
import { sentenceBuilderKo } from '../namespaces/sentence-builder';
import { topicStudyKo } from '../namespaces/topic-study';
import { typingKo } from '../namespaces/typing';
import { vocabularyTopicsKo } from '../namespaces/vocabulary-topics';
import { wideNavKo } from '../namespaces/wide-nav';
import { widePagesKo } from '../namespaces/wide-pages';

export const ko: MessagePack = {
  typing: typingKo,
  sentenceBuilder: sentenceBuilderKo,
  levelGrowth: levelGrowthKo,
  accessLimits: accessLimitsKo,
  vocabularyTopics: vocabularyTopicsKo,
  topicStudy: topicStudyKo,
  aiConsent: aiConsentKo,
  wideNav: wideNavKo,
  widePages: widePagesKo,
};
