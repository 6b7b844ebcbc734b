export { AchievementsScreen as default } from '@/components/features/coming-screens';
