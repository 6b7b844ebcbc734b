export { TopicListScreen as default } from '@/components/features/coming-screens';
