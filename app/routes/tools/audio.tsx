export { AudioGeneratorScreen as default } from '@/components/features/tools/audio/audio-generator-screen';
