/*
 * Shows how many words are due and when the next review comes, with buttons to the word book and
 * the review. One query feeds the icon, both lines and the second button, so they change state
 * together. When loading fails with nothing to show, that button turns into a retry.
 */
import { router } from 'expo-router';
import { View } from 'react-native';
import { ChunkyButton } from '@/components/shared/button/chunky-button';
import { SurfaceCard } from '@/components/shared/card/surface-card';
import { ToneIcon } from '@/components/shared/icon/tone-icon';
import { SideSection } from '@/components/shared/layout/web-columns';
import { Skeleton } from '@/components/shared/status/skeleton';
import { Text } from '@/components/shared/text/text';
import { useI18n } from '@/i18n';
import { formatNextReview } from '@/lib/format-next-review';
import { useReviewSettings } from '@/lib/use-review-settings';
import { reviewAllHref } from '../../review/review-request';

/** How many words wait for the learner. */
export function WordReviewSection() {
  const { messages, localeTag } = useI18n();
  const { vocabulary, widePages, review } = messages;
  const texts = widePages.home;
  const { data, isPending, isError, refetch } = useReviewSettings();
  // An error with data still at hand doesn't count, so a failed refetch keeps the last known
  // figures.
  const failed = isError && !data;
  // Takes the counts from `all` where the answer has it, else from the answer itself. Before any
  // answer dueCount is 0, which keeps the review button disabled while loading; after a failure it
  // stays enabled, as it then retries.
  const { dueCount = 0, nextReviewAt } = data?.all ?? data ?? {};
  // Null means there is no time to name, and the line below falls back to the general detail.
  const next = formatNextReview(nextReviewAt, messages.wordBook.nextReview, localeTag);
  return (
    <SideSection title={texts.wordReview}>
      <SurfaceCard className="gap-4 p-4">
        <View className="flex-row items-center gap-3">
          <ToneIcon icon="review" tone={failed ? 'danger' : dueCount > 0 ? 'brand' : 'success'} />
          <View className="min-w-0 flex-1 gap-0.5">
            {isPending ? (
              <Skeleton width="60%" height={16} />
            ) : (
              <Text className="font-bold text-[15px] text-ink dark:text-ink-dark">
                {failed ? review.loadFailed : dueCount > 0 ? texts.dueWords(dueCount) : texts.nothingDue}
              </Text>
            )}
            <Text className="text-[12px] text-muted leading-[17px] dark:text-muted-dark">
              {failed
                ? review.loadFailedDetail
                : next === null
                  ? texts.nothingDueDetail
                  : vocabulary.hub.review.next(next)}
            </Text>
          </View>
        </View>
        <View className="flex-row gap-2">
          <ChunkyButton
            size="sm"
            variant="outline"
            className="flex-1"
            label={texts.wordBook}
            onPress={() => router.push('/word-book')}
          />
          <ChunkyButton
            size="sm"
            className="flex-1"
            label={failed ? review.retry : texts.review}
            disabled={!failed && dueCount === 0}
            onPress={failed ? () => refetch() : () => router.push(reviewAllHref(data?.batchSize))}
          />
        </View>
      </SurfaceCard>
    </SideSection>
  );
}
