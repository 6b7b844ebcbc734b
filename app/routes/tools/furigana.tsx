export { FuriganaConverterScreen as default } from '@/components/features/tools/furigana/furigana-converter-screen';
