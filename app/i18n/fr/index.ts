import type { MessagePack } from '../en';
import { accessLimitsFr } from './access-limits';
import { aiConsentFr } from './ai-consent';
import { levelGrowthFr } from './level-growth';
import { sentenceBuilderFr } from './sentence-builder';
import { topicStudyFr } from './topic-study';
import { typingFr } from './typing';
import { vocabularyTopicsFr } from './vocabulary-topics';
import { wideNavFr } from './wide-nav';
import { widePagesFr } from './wide-pages';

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
