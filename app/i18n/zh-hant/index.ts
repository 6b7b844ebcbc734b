import type { MessagePack } from '../en';
import { accessLimitsZhHant } from './access-limits';
import { aiConsentZhHant } from './ai-consent';
import { levelGrowthZhHant } from './level-growth';
import { sentenceBuilderZhHant } from './sentence-builder';
import { topicStudyZhHant } from './topic-study';
import { typingZhHant } from './typing';
import { vocabularyTopicsZhHant } from './vocabulary-topics';
import { wideNavZhHant } from './wide-nav';
import { widePagesZhHant } from './wide-pages';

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
