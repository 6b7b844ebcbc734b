import { type BlogLocale, resolveBlogLocale } from '@wendle/common';
import { useLearningLanguage } from '@/lib/use-learning-language';

/** Posts explain Japanese, so they come in the learner's language of explanations, not the interface's. */
export const useBlogLocale = (): BlogLocale => resolveBlogLocale(useLearningLanguage());
