import type { TopicBand } from '@wendle/common';
import { useProfile } from '@/lib/use-profile';
import { currentLearnLevel } from '../../vocabulary/current-learn-level';
import { learnerTopicBand } from '../topic-words';

/** Where the learner stands; null for a guest and without a level. */
export const useLearnerBand = (): TopicBand | null =>
  learnerTopicBand(currentLearnLevel(useProfile().profile));
