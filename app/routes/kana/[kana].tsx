export { KanaDetailScreen as default } from '@/components/features/kana/kana-detail-screen';
