import { type ReactNode, useEffect } from 'react';
import { View } from 'react-native';
import { useFeatureGate } from '@/components/features/auth/use-feature-gate';
import { ComparisonDocumentView } from '@/components/shared/comparison/comparison-document-view';
import type { CharacterRange } from '@/components/shared/comparison/comparison-highlight';
import { ComparisonSkeleton } from '@/components/shared/comparison/comparison-skeleton';
import type { SelectedSourceToken } from '@/components/shared/comparison/source-token';
import { StateView } from '@/components/shared/status/state-view';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { analytics } from '@/lib/analytics/analytics';
import type { SegmentComparisonState } from './use-segment-comparison';

interface SegmentComparisonBodyProps {
  comparison: SegmentComparisonState;
  /** Closes the sheet, and tells when it has gone. */
  close: () => Promise<void>;
  onSelectToken: (token: SelectedSourceToken) => void;
  spokenRanges: readonly CharacterRange[] | undefined;
}

export function SegmentComparisonBody({
  comparison,
  close,
  onSelectToken,
  spokenRanges,
}: SegmentComparisonBodyProps): ReactNode {
  const text = useT().toolScreens.segment;
  const { answer, needsLogin, start, retry } = comparison;

  if (needsLogin) return <SignInState close={close} onSignedIn={retry} />;
  if (!comparison.hasInput) return <StateView compact icon="translation" title={text.pickParagraph} />;
  if (comparison.failed) return <FailedState comparison={comparison} />;
  if (comparison.generating || answer?.status === 'running') {
    return (
      <View className="gap-3">
        <Text className="text-[13px] leading-[20px] text-muted dark:text-muted-dark">{text.aligning}</Text>
        <ComparisonSkeleton label={text.generatingLabel} />
      </View>
    );
  }
  if (!answer) return <ComparisonSkeleton label={text.readingLabel} />;
  if (answer.status === 'succeeded' && answer.document) {
    return (
      <ComparisonDocumentView
        document={answer.document}
        density="compact"
        onSelectToken={onSelectToken}
        spokenRanges={spokenRanges}
      />
    );
  }
  if (answer.status === 'missing') {
    return (
      <StateView
        compact
        tone="success"
        icon="translation"
        title={text.generateTitle}
        detail={text.generateDetail}
        actionLabel={text.generate}
        onAction={start}
      />
    );
  }
  return (
    <StateView
      compact
      tone="danger"
      icon="refresh-outline"
      title={text.failedTitle}
      detail={text.failedDetail}
      actionLabel={text.regenerate}
      onAction={start}
    />
  );
}

function SignInState({ close, onSignedIn }: { close: () => Promise<void>; onSignedIn: () => void }) {
  const text = useT().toolScreens.segment;
  const { requireSignIn } = useFeatureGate();
  useEffect(() => {
    analytics.capture('auth_gate_shown', { reason: 'translation_compare', screen: 'article_reader' });
  }, []);
  return (
    <StateView
      compact
      icon="person-outline"
      title={text.signInTitle}
      detail={text.signInDetail}
      actionLabel={text.signInAction}
      onAction={() =>
        requireSignIn({ title: text.signInTitle, detail: text.signInGateDetail }, onSignedIn, {
          closeFirst: close,
        })
      }
    />
  );
}

function FailedState({
  comparison: { queryCode, queryMessage, retry },
}: Pick<SegmentComparisonBodyProps, 'comparison'>) {
  const text = useT().toolScreens.segment;
  if (queryMessage === 'TRANSLATION_REQUIRED') {
    return (
      <StateView
        compact
        icon="translation"
        title={text.noTranslationTitle}
        detail={text.noTranslationDetail}
      />
    );
  }
  if (queryMessage === 'SEGMENT_NOT_COMPARABLE' || queryCode === 'NOT_FOUND') {
    return (
      <StateView compact icon="translation" title={text.unsupportedTitle} detail={text.unsupportedDetail} />
    );
  }
  return (
    <StateView
      compact
      tone="danger"
      icon="refresh-outline"
      title={text.loadFailedTitle}
      detail={text.loadFailedDetail}
      actionLabel={text.retry}
      onAction={retry}
    />
  );
}
