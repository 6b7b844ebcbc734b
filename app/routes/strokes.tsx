export { StrokesScreen as default } from '@/components/features/coming-screens';
