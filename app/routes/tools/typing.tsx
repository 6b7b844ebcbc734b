export { TypingScreen as default } from '@/components/features/coming-screens';
