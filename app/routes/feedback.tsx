export { FeedbackScreen as default } from '@/components/features/coming-screens';
