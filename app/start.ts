import { startUp } from '@/components/navigation/start-up';

startUp();
