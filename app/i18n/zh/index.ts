import type { MessagePack } from '../en';
import { accessLimitsZh } from './access-limits';
import { aiConsentZh } from './ai-consent';
import { levelGrowthZh } from './level-growth';
import { sentenceBuilderZh } from './sentence-builder';
import { topicStudyZh } from './topic-study';
import { typingZh } from './typing';
import { vocabularyTopicsZh } from './vocabulary-topics';
import { wideNavZh } from './wide-nav';
import { widePagesZh } from './wide-pages';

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
