export { ReviewScreen as default } from '@/components/features/coming-screens';
