export { VocabularyScreen as default } from '@/components/features/vocabulary/vocabulary-screen';
