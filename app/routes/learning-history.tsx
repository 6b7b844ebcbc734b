export { LearningHistoryScreen as default } from '@/components/features/coming-screens';
