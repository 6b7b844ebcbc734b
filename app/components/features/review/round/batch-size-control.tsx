import type { VocabularyReviewBatchSize } from '@wendle/common';
import { SegmentedControl } from '@/components/shared/button/segmented-control';
import { useT } from '@/i18n';
import { REVIEW_BATCH_SIZES } from '../review-rules';

interface BatchSizeControlProps {
  value: VocabularyReviewBatchSize;
  onChange: (size: VocabularyReviewBatchSize) => void;
}

/** How many words a round has. */
export function BatchSizeControl({ value, onChange }: BatchSizeControlProps) {
  const { batchOption } = useT().review.intro;
  return (
    <SegmentedControl
      options={REVIEW_BATCH_SIZES.map((size) => ({ value: size, label: batchOption(size) }))}
      value={value}
      onChange={onChange}
    />
  );
}
