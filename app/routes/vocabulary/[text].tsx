export { VocabularyDetailScreen as default } from '@/components/features/dictionary/word-page/vocabulary-detail-screen';
