import type { SentenceJob } from '@wendle/common/contract';
import { memo, useState } from 'react';
import { View } from 'react-native';
import { ChunkyButton } from '@/components/shared/button/chunky-button';
import { SurfaceCard } from '@/components/shared/card/surface-card';
import type { AudioStatus } from '@/components/shared/sound/audio-status-icon';
import { cn } from '@/components/shared/theme/cn';
import { toneClasses } from '@/components/shared/theme/tone';
import { useT } from '@/i18n';
import type { LookUpWord } from '../../dictionary/lookup-target';
import { ToolResultSkeleton } from '../frame/tool-result-skeleton';
import { ToolStatusText } from '../frame/tool-status-text';
import { SentenceCard } from './sentence-card';
import { sentenceErrorText } from './sentence-errors';

interface SentenceResultPanelProps {
  result: SentenceJob | null;
  busy: boolean;
  /** An older text is on its way. */
  opening: boolean;
  /** Another text of the picked words can be built now. */
  canRetry: boolean;
  onRetry: () => void;
  onAnother: () => void;
  onLookUp: LookUpWord;
  audioStatus: AudioStatus;
  onPlay: () => void;
}

/** The built text, or how far it has come. */
export const SentenceResultPanel = memo(function SentenceResultPanel({
  result,
  busy,
  opening,
  canRetry,
  onRetry,
  ...card
}: SentenceResultPanelProps) {
  const texts = useT().sentenceBuilder;
  const [showFurigana, setShowFurigana] = useState(true);
  if (opening) return <ToolResultSkeleton />;
  if (busy) {
    return (
      <>
        <View className={cn('rounded-card p-4', toneClasses.brand.soft)}>
          <ToolStatusText
            icon="pen-2"
            tone="brand"
            title={texts.generatingTitle}
            detail={texts.generatingDetail}
          />
        </View>
        <ToolResultSkeleton label={texts.generatingLabel} />
      </>
    );
  }
  if (result?.status === 'succeeded' && result.output) {
    return (
      <SentenceCard
        key={result.id}
        result={result}
        output={result.output}
        canAnother={canRetry}
        showFurigana={showFurigana}
        onShowFuriganaChange={setShowFurigana}
        {...card}
      />
    );
  }
  if (result?.status === 'failed') {
    return (
      <View className={cn('items-start gap-3 rounded-card p-4', toneClasses.danger.soft)}>
        <ToolStatusText
          icon="close-circle"
          tone="danger"
          title={texts.failedTitle}
          detail={sentenceErrorText(result.errorCode) ?? texts.failedDetail}
        />
        {canRetry && (
          <ChunkyButton
            size="sm"
            variant="outline"
            icon="refresh-outline"
            label={texts.retry}
            onPress={onRetry}
          />
        )}
      </View>
    );
  }
  return (
    <SurfaceCard className="p-4">
      <ToolStatusText icon="pen-2" tone="brand" title={texts.emptyTitle} detail={texts.emptyDetail} />
    </SurfaceCard>
  );
});
