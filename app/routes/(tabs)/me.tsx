export { ProfileTab as default } from '@/components/navigation/later-tabs';
