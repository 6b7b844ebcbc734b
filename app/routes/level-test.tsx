export { LevelTestScreen as default } from '@/components/features/coming-screens';
