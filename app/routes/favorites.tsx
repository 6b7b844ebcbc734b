export { FavoritesScreen as default } from '@/components/features/coming-screens';
