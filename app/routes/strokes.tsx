export { StrokesScreen as default } from '@/components/features/strokes/strokes-screen';
