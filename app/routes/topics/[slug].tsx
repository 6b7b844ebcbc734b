export { TopicDetailScreen as default } from '@/components/features/coming-screens';
