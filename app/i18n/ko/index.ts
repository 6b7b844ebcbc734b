import type { MessagePack } from '../en';
import { accessLimitsKo } from './access-limits';
import { aiConsentKo } from './ai-consent';
import { levelGrowthKo } from './level-growth';
import { sentenceBuilderKo } from './sentence-builder';
import { topicStudyKo } from './topic-study';
import { typingKo } from './typing';
import { vocabularyTopicsKo } from './vocabulary-topics';
import { wideNavKo } from './wide-nav';
import { widePagesKo } from './wide-pages';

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
