export { ProfileEditScreen as default } from '@/components/features/profile/edit/profile-edit-screen';
