import { useQuery } from '@tanstack/react-query';
import type { ReviewRoundResult } from '@wendle/common/contract';
import { useMemo, useState } from 'react';
import { View } from 'react-native';
import { LoadFailed } from '@/components/shared/status/load-failed';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import { useT } from '@/i18n';
import { usePreferencesLoaded } from '@/lib/preference-store';
import { dismissKeyboard } from '@/platform/keyboard';
import { useSafeAreaInsets } from '@/platform/safe-area';
import {
  type TypingInputMode,
  type TypingPreferences,
  typingInput,
  typingPreferences,
  useTypingPreferences,
} from '@/state/typing-preferences';
import { DeckSkeleton } from '../../typing/practice/deck-skeleton';
import { TypingScrollView } from '../../typing/stage/typing-scroll-view';
import { TypingStage } from '../../typing/stage/typing-stage';
import { useLessonLayout } from '../lesson/lesson-layout';
import { reviewQuestionsQuery } from '../session/review-questions-query';
import { toDeckItem } from './to-deck-item';
import { type TypingToggle, TypingToggles } from './typing-toggles';
import { useTypingRound } from './use-typing-round';

interface ReviewTypingSessionProps {
  sessionId: string;
  mode: 'typing' | 'dictation';
  onComplete: (result: ReviewRoundResult) => void;
  onExit: () => void;
}

/** A round whose words are typed: as they are seen, or as they are heard. */
export function ReviewTypingSession({ sessionId, mode, onComplete, onExit }: ReviewTypingSessionProps) {
  const { review, typing } = useT();
  const { gutter } = useLessonLayout();
  const { bottom } = useSafeAreaInsets();
  const preferencesLoaded = usePreferencesLoaded(typingPreferences);
  const { data: questions, isError, refetch } = useQuery(reviewQuestionsQuery(sessionId));
  const items = useMemo(() => questions?.map(toDeckItem), [questions]);
  const round = useTypingRound(sessionId, onComplete);
  const { options, toggles, changeOptions } = useTypingOptions(mode);

  if (round.saving === 'failed')
    return <LoadFailed texts={{ ...typing, loadFailedDetail: review.submitFailed }} onRetry={round.retry} />;
  if (!items && isError) return <LoadFailed texts={typing} onRetry={refetch} />;

  const isSaving = round.saving !== 'open';
  const isDictation = mode === 'dictation';
  return (
    <TypingScrollView
      contentContainerStyle={{
        paddingHorizontal: gutter,
        paddingTop: 8,
        paddingBottom: Math.max(bottom, 16) + 24,
      }}
    >
      {items && preferencesLoaded ? (
        <View className={cn(isSaving && 'pointer-events-none opacity-60')}>
          <TypingToggles toggles={toggles} />
          <TypingStage
            items={items}
            options={options}
            dictation={isDictation}
            hintsOnDemand={!options.showReading}
            eyebrow={typing.reviewEyebrow}
            title={isDictation ? typing.modeDictation : typing.modeTyping}
            // The stage that comes back while a round is saved once more begins anew, and must not speak.
            canPlay={round.saving === 'retrying' ? () => false : undefined}
            takesFocus={!isSaving}
            onItemDone={round.sendItem}
            onFinish={round.finish}
            onOptionsChange={changeOptions}
            onExit={onExit}
            onRestart={onExit}
          />
          {isSaving && (
            <Text role="status" className="mt-4 text-center text-[13px] text-muted dark:text-muted-dark">
              {typing.saving}
            </Text>
          )}
        </View>
      ) : (
        <DeckSkeleton />
      )}
    </TypingScrollView>
  );
}

/** What is shown lasts for the round; how one types is kept. */
function useTypingOptions(mode: ReviewTypingSessionProps['mode']) {
  const { typing } = useT();
  const { inputMode, strictKanji } = useTypingPreferences();
  const [shown, setShown] = useState({ showReading: false, showMeaning: mode === 'typing' });
  const { showReading, showMeaning } = shown;

  const changeOptions = (change: Partial<TypingPreferences>) => {
    setShown({
      showReading: change.showReading ?? showReading,
      showMeaning: change.showMeaning ?? showMeaning,
    });
    if (change.inputMode) typingPreferences.set(typingInput(change.inputMode));
  };
  const inputToggle = (choice: TypingInputMode, label: string): TypingToggle => ({
    label,
    on: inputMode === choice,
    onPress: () => {
      if (choice === 'tiles') dismissKeyboard();
      typingPreferences.set(typingInput(choice));
    },
  });
  const shownToggles: TypingToggle[] = [
    {
      label: typing.showReading,
      on: showReading,
      onPress: () => changeOptions({ showReading: !showReading }),
    },
    {
      label: typing.showMeaning,
      on: showMeaning,
      onPress: () => changeOptions({ showMeaning: !showMeaning }),
    },
  ];
  return {
    options: { mode: 'kana', inputMode, strictKanji, showReading, showMeaning } as const,
    toggles: [
      ...(mode === 'typing' ? shownToggles : []),
      inputToggle('tiles', typing.inputTiles),
      inputToggle('keyboard', typing.inputKeyboard),
    ],
    changeOptions,
  };
}
