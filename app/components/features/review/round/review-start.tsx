/*
 * Decides what stands in front of a round from the learner's settings: a skeleton while they load,
 * a retry screen when there is no data, a notice when no word is saved or none is due, and
 * otherwise the intro with its start button. The checks run in that order because the later ones
 * read fields of `settings`. Size and mode choices go back through `review`, so the component
 * keeps no state itself.
 */
import { router } from 'expo-router';
import { View } from 'react-native';
import { ChunkyButton } from '@/components/shared/button/chunky-button';
import { goHome } from '@/components/shared/layout/go-home';
import { LoadFailed } from '@/components/shared/status/load-failed';
import { StateView } from '@/components/shared/status/state-view';
import { useI18n } from '@/i18n';
import { formatNextReview } from '@/lib/format-next-review';
import { useSafeAreaInsets } from '@/platform/safe-area';
import { useLessonLayout } from '../lesson/lesson-layout';
import type { ReviewRounds } from '../session/use-review-session';
import { ReviewIntro } from './review-intro';
import { ReviewIntroSkeleton } from './review-intro-skeleton';

/** Where the learner begins a round of his own choice, or why there is none to begin. */
export function ReviewStart({ review }: { review: ReviewRounds }) {
  const { messages, localeTag } = useI18n();
  const texts = messages.review;
  const { gutter } = useLessonLayout();
  const { bottom } = useSafeAreaInsets();
  const { data: settings, isPending, refetch } = review.settings;
  if (isPending) return <ReviewIntroSkeleton />;
  if (!settings) return <LoadFailed texts={texts} onRetry={refetch} />;
  if (settings.totalCount === 0)
    return (
      <StateView
        icon="word-book"
        title={texts.nothingSaved}
        detail={texts.nothingSavedDetail}
        actionLabel={texts.readOne}
        onAction={goHome}
      />
    );
  // Words exist here, but none is due: with 7 saved and 0 due the learner gets this notice and no
  // start button.
  if (settings.dueCount === 0) {
    // When this gives null, the detail falls back to the text that names no time.
    const when = formatNextReview(settings.nextReviewAt, texts.nextWhen, localeTag);
    return (
      <StateView
        icon="checkmark"
        tone="success"
        title={texts.allDone}
        detail={when === null ? texts.noneDue : texts.nextBatch(when)}
        actionLabel={texts.myWords}
        onAction={() => router.dismissTo('/word-book')}
      />
    );
  }
  // The button passes `pickedMode` rather than the shown `mode`: it is undefined while nothing is
  // picked, which leaves the session to work out the mode at the start. The bottom padding is at
  // least 12, so an inset of 34 gives 34 and an inset of 0 gives 12.
  return (
    <View className="flex-1">
      <ReviewIntro
        settings={settings}
        batchSize={review.pickedBatchSize ?? settings.batchSize}
        onBatchSizeChange={review.changeBatchSize}
        mode={review.mode}
        onModeChange={review.changeMode}
      />
      <View className="pt-3" style={{ paddingHorizontal: gutter, paddingBottom: Math.max(bottom, 12) }}>
        <ChunkyButton
          size="lg"
          icon="play-solid"
          label={texts.start}
          loading={review.round.status === 'starting'}
          onPress={() => review.start(review.pickedMode)}
        />
      </View>
    </View>
  );
}
