export { TranslationComparisonScreen as default } from '@/components/features/coming-screens';
