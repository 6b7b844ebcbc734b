export { WordBookScreen as default } from '@/components/features/coming-screens';
