export { TopicDetailScreen as default } from '@/components/features/topics/page/topic-detail-screen';
