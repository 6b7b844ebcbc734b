export { FuriganaConverterScreen as default } from '@/components/features/coming-screens';
