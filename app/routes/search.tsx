export { SearchScreen as default } from '@/components/features/coming-screens';
