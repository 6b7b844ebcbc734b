export { DictionarySearchScreen as default } from '@/components/features/coming-screens';
