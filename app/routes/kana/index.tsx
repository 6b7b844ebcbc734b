export { KanaScreen as default } from '@/components/features/coming-screens';
