export { SentenceBuilderScreen as default } from '@/components/features/tools/sentence/sentence-builder-screen';
