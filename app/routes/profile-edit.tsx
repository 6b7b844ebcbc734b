export { ProfileEditScreen as default } from '@/components/features/coming-screens';
