import {
  type PrimaryLanguageCode,
  type TopicContentLocale,
  VOCABULARY_TOPIC_CONTENT_LOCALES,
} from '@wendle/common';
import { useMemo } from 'react';
import { type AppLocale, useI18n } from '@/i18n';
import { useLearningLanguageState } from '@/lib/use-learning-language';

export interface TopicLanguages {
  /** Of names and prose. */
  language: TopicContentLocale;
  /** Of meanings and translations. */
  learningLanguage: PrimaryLanguageCode;
  /** Of what is said with pictures. */
  imageLocale: AppLocale;
  /** False until the learning language is known. */
  ready: boolean;
}

export function useTopicLanguages(): TopicLanguages {
  const { locale: imageLocale } = useI18n();
  const { language: learningLanguage, ready } = useLearningLanguageState();
  return useMemo(
    () => ({
      language: topicContentLanguage(imageLocale, learningLanguage),
      learningLanguage,
      imageLocale,
      ready,
    }),
    [imageLocale, learningLanguage, ready],
  );
}

/** Topics are read in the interface's language, and in one kind of Chinese. */
export function topicContentLanguage(uiLocale: string, learningLanguage: string): TopicContentLocale {
  const [uiLanguage] = uiLocale.split('-');
  const isWritten = (wanted: string | undefined) =>
    VOCABULARY_TOPIC_CONTENT_LOCALES.find((locale) => locale === wanted);
  return isWritten(uiLanguage) ?? isWritten(learningLanguage) ?? 'en';
}
