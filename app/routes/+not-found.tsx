export { NotFoundScreen as default } from '@/components/navigation/not-found-screen';
