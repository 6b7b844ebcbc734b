export { TypingScreen as default } from '@/components/features/typing/typing-screen';
