/*
 * Importing this route alone doesn't yet load the feedback screen's code.
 */
import { lazyScreen } from '@/components/navigation/lazy-screen';

export default lazyScreen(() =>
  import('@/components/features/feedback/feedback-screen').then((code) => code.FeedbackScreen),
);
