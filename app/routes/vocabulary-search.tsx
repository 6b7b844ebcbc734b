export { DictionarySearchScreen as default } from '@/components/features/search/dictionary-search-screen';
