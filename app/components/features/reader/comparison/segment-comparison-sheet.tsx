import { View } from 'react-native';
import { useFeatureGate } from '@/components/features/auth/use-feature-gate';
import type { SelectedSourceToken } from '@/components/shared/comparison/source-token';
import { Sheet } from '@/components/shared/sheet/sheet';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { useAuthState } from '@/lib/auth-state';
import { useLearningLanguage } from '@/lib/use-learning-language';
import { useStableCallback } from '@/lib/use-stable-callback';
import type { ComparePlayback } from '../audio/use-segment-playback';
import { SegmentPlayButton } from '../segment/segment-play-button';
import { SegmentComparisonBody } from './segment-comparison-body';
import { useSegmentComparison } from './use-segment-comparison';

interface SegmentComparisonSheetProps {
  visible: boolean;
  onClose: () => void;
  articleVersionId: string;
  segmentId: string | null;
  sourceText: string;
  onLookupWord: (segmentId: string, word: SelectedSourceToken) => void;
  playback?: ComparePlayback;
}

/** A paragraph beside its translation, word by word. It follows the paragraph's own sound. */
export function SegmentComparisonSheet({
  visible,
  onClose,
  articleVersionId,
  segmentId,
  sourceText,
  onLookupWord,
  playback,
}: SegmentComparisonSheetProps) {
  const text = useT().toolScreens.segment;
  const { signedIn } = useFeatureGate();
  const userId = useAuthState().user?.id;
  const language = useLearningLanguage();
  const comparison = useSegmentComparison({
    visible,
    signedIn,
    userId,
    articleVersionId,
    segmentId,
    language,
  });
  const lookUp = useStableCallback((word: SelectedSourceToken) => {
    if (segmentId !== null) onLookupWord(segmentId, word);
  });
  return (
    <Sheet
      visible={visible}
      onClose={onClose}
      title={text.title}
      subtitle={sourceText}
      subtitleLines={2}
      closeButton
      closeLabel={text.close}
      share={0.85}
      swipeToDismiss={false}
      wideWidth={640}
      className="gap-3"
    >
      {({ close }) => (
        <>
          {playback && playback.playable !== 'hidden' && (
            <View className="flex-row items-center gap-2.5">
              <SegmentPlayButton
                status={playback.status}
                disabled={playback.playable === 'disabled'}
                onPress={playback.onToggle}
              />
              <Text className="text-[13px] text-muted dark:text-muted-dark">
                {text.playback[playback.status]}
              </Text>
            </View>
          )}
          <SegmentComparisonBody
            comparison={comparison}
            close={close}
            onSelectToken={lookUp}
            spokenRanges={playback?.spokenRanges}
          />
        </>
      )}
    </Sheet>
  );
}
