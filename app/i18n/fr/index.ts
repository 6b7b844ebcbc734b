import type { MessagePack } from '../en';
import { accessLimitsFr } from '../namespaces/access-limits';
import { aiConsentFr } from '../namespaces/ai-consent';
import { levelGrowthFr } from '../namespaces/level-growth';
import { sentenceBuilderFr } from '../namespaces/sentence-builder';
import { topicStudyFr } from '../namespaces/topic-study';
import { typingFr } from '../namespaces/typing';
import { vocabularyTopicsFr } from '../namespaces/vocabulary-topics';
import { wideNavFr } from '../namespaces/wide-nav';
import { widePagesFr } from '../namespaces/wide-pages';

export const fr: MessagePack = {
  typing: typingFr,
  sentenceBuilder: sentenceBuilderFr,
  levelGrowth: levelGrowthFr,
  accessLimits: accessLimitsFr,
  vocabularyTopics: vocabularyTopicsFr,
  topicStudy: topicStudyFr,
  aiConsent: aiConsentFr,
  wideNav: wideNavFr,
  widePages: widePagesFr,
};
