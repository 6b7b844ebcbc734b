export { KanaScreen as default } from '@/components/features/kana/kana-screen';
