/*
 * Shows one state of a comparison at a time, and the order of the checks decides which: opening an
 * older one comes first, then a running job, then a finished document, then a failure, and last
 * the empty hint. It keeps no state of its own. FailedCard decides from the error code whether
 * trying again is offered.
 */
import { getLanguageLabel } from '@wendle/common';
import type { ComparisonJob } from '@wendle/common/contract';
import { memo } from 'react';
import { View } from 'react-native';
import { ChunkyButton } from '@/components/shared/button/chunky-button';
import { SurfaceCard } from '@/components/shared/card/surface-card';
import { ComparisonDocumentView } from '@/components/shared/comparison/comparison-document-view';
import { ComparisonSkeleton } from '@/components/shared/comparison/comparison-skeleton';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import { toneClasses } from '@/components/shared/theme/tone';
import { useT } from '@/i18n';
import { formatDateTime } from '@/lib/format-date-time';
import { ToolStatusText } from '../frame/tool-status-text';

/** The voice's words couldn't be found in the text. */
const TIMELINE_ERROR_CODES: readonly (string | undefined)[] = [
  'AUDIO_TEXT_MISMATCH',
  'INVALID_AUDIO_TIMELINE',
];

interface TranslationResultPanelProps {
  result: ComparisonJob | null;
  busy: boolean;
  /** An older comparison is on its way. */
  loadingDetail: boolean;
  /**
   * Whether a run can be spent now, whatever is typed; the workspace passes the composer's
   * canStart.
   */
  canRetry: boolean;
  onRetry: () => void;
}

/** The comparison, or how far it has come. */
export const TranslationResultPanel = memo(function TranslationResultPanel({
  result,
  busy,
  loadingDetail,
  canRetry,
  onRetry,
}: TranslationResultPanelProps) {
  const texts = useT().toolScreens.comparison;
  // Comes before the result, so the comparison shown until now gives way to the skeleton while
  // another is fetched.
  if (loadingDetail) return <ComparisonSkeleton withAudio />;
  // While a job runs, an earlier result or failure isn't shown.
  if (busy) {
    return (
      <>
        <SurfaceCard className="p-4">
          <ToolStatusText
            icon="translation"
            tone="success"
            title={texts.generatingTitle}
            detail={texts.generatingDetail}
          />
        </SurfaceCard>
        <ComparisonSkeleton withAudio label={texts.generatingLabel} />
      </>
    );
  }
  // Holds the document only for a job that succeeded and has one. A success without a document
  // passes the failure check as well and ends at the empty hint.
  const comparison = result?.status === 'succeeded' && result.output?.comparison;
  if (comparison) {
    // The key makes React mount a new view for another result, so state inside of the view, such
    // as a playback position, isn't carried from one comparison to the next.
    return (
      <View className="gap-3">
        <ComparisonDocumentView key={result.id} document={comparison} audioUrl={result.audioUrl} />
        <Text className="text-[12px] text-muted dark:text-muted-dark">
          {[getLanguageLabel(comparison.targetLanguage), formatDateTime(result.createdAt)].join(' · ')}
        </Text>
      </View>
    );
  }
  if (result?.status === 'failed') {
    return <FailedCard errorCode={result.errorCode} canRetry={canRetry} onRetry={onRetry} />;
  }
  // Reached with no result, and also with one that has neither a document nor the status 'failed'.
  return (
    <SurfaceCard className="p-4">
      <ToolStatusText icon="translation" tone="success" title={texts.emptyTitle} detail={texts.emptyDetail} />
    </SurfaceCard>
  );
});

interface FailedCardProps {
  /**
   * May be missing; it then matches none of the timeline codes, so the general detail is shown and
   * a retry stays possible.
   */
  errorCode: string | undefined;
  canRetry: boolean;
  onRetry: () => void;
}

function FailedCard({ errorCode, canRetry, onRetry }: FailedCardProps) {
  const { failedTitle, failedAlignment, failedDetail, retry } = useT().toolScreens.comparison;
  // The same text would fail again.
  const isLost = TIMELINE_ERROR_CODES.includes(errorCode);
  // The button needs both a run to spend and an error that another attempt could get past. With
  // INVALID_AUDIO_TIMELINE it stays away even if runs are left, and the detail tells of the
  // alignment instead.
  return (
    <View className={cn('items-start gap-3 rounded-card p-4', toneClasses.danger.soft)}>
      <ToolStatusText
        icon="close-circle"
        tone="danger"
        title={failedTitle}
        detail={isLost ? failedAlignment : failedDetail}
      />
      {canRetry && !isLost && (
        <ChunkyButton size="sm" variant="outline" icon="refresh-outline" label={retry} onPress={onRetry} />
      )}
    </View>
  );
}
