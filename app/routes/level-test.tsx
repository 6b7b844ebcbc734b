export { LevelTestScreen as default } from '@/components/features/level-test/level-test-screen';
