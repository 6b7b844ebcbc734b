export { VocabularyTab as default } from '@/components/navigation/later-tabs';
