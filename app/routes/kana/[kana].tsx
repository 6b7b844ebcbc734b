export { KanaDetailScreen as default } from '@/components/features/coming-screens';
