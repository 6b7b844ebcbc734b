export { SentenceBuilderScreen as default } from '@/components/features/coming-screens';
