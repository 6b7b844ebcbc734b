export { TranslationComparisonScreen as default } from '@/components/features/tools/comparison/translation-comparison-screen';
