import type { ReadingStep } from '@wendle/common/contract';
import type { AppIconName } from '@/components/shared/icon/app-icon';

/** What makes an article complete, in the order in which it is usually done. */
export const PROGRESS_STEPS: readonly { step: ReadingStep; icon: AppIconName }[] = [
  { step: 'read', icon: 'book-outline' },
  { step: 'audio', icon: 'headphones' },
  { step: 'quiz', icon: 'list-check' },
];
