export { AudioGeneratorScreen as default } from '@/components/features/coming-screens';
