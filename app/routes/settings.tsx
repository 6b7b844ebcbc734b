export { SettingsScreen as default } from '@/components/features/coming-screens';
