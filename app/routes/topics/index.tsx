export { TopicListScreen as default } from '@/components/features/topics/list/topic-list-screen';
