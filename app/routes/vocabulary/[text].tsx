export { VocabularyDetailScreen as default } from '@/components/features/coming-screens';
