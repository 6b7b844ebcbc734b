import type { MessagePack } from '../en';
import { accessLimitsZhHant } from '../namespaces/access-limits';
import { aiConsentZhHant } from '../namespaces/ai-consent';
import { levelGrowthZhHant } from '../namespaces/level-growth';
import { sentenceBuilderZhHant } from '../namespaces/sentence-builder';
import { topicStudyZhHant } from '../namespaces/topic-study';
import { typingZhHant } from '../namespaces/typing';
import { vocabularyTopicsZhHant } from '../namespaces/vocabulary-topics';
import { wideNavZhHant } from '../namespaces/wide-nav';
import { widePagesZhHant } from '../namespaces/wide-pages';

export const zhHant: MessagePack = {
  typing: typingZhHant,
  sentenceBuilder: sentenceBuilderZhHant,
  levelGrowth: levelGrowthZhHant,
  accessLimits: accessLimitsZhHant,
  vocabularyTopics: vocabularyTopicsZhHant,
  topicStudy: topicStudyZhHant,
  aiConsent: aiConsentZhHant,
  wideNav: wideNavZhHant,
  widePages: widePagesZhHant,
};
