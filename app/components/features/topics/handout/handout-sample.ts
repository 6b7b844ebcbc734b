import type { TopicContentLocale } from '@wendle/common';
import en from '@/assets/topic-handout-sample.webp';
import es from '@/assets/topic-handout-sample-es.webp';
import fr from '@/assets/topic-handout-sample-fr.webp';
import ko from '@/assets/topic-handout-sample-ko.webp';
import zh from '@/assets/topic-handout-sample-zh.webp';
import zhHant from '@/assets/topic-handout-sample-zh-hant.webp';

/** The top of a handout's first page, explained in each language. */
export const handoutSample = (language: TopicContentLocale) =>
  ({ en, zh, 'zh-Hant': zhHant, ko, fr, es })[language];
