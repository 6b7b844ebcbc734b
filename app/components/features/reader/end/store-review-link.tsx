import { openStoreReview } from '@/components/features/store-review/open-store-review';
import { Pressable } from '@/components/shared/press/pressable';
import { Text } from '@/components/shared/text/text';
import { appToast } from '@/components/shared/toast/app-toast';
import { getMessages, useT } from '@/i18n';
import { showsStoreReviewLink } from '@/lib/store-review/decide-store-review';
import { APP_PLATFORM } from '@/platform/application';
import { useStoreReviewState } from '@/state/store-review';

/** A quiet way to the store's rating page, for who has read some articles. */
export function StoreReviewLink({ read }: { read: boolean }) {
  const { rateApp, rateAppHint } = useT().readerEnd;
  const { completed } = useStoreReviewState();
  if (!showsStoreReviewLink({ platform: APP_PLATFORM, read, articlesRead: completed })) return null;
  return (
    <Pressable
      role="link"
      aria-label={rateApp}
      accessibilityHint={rateAppHint}
      onPress={() => openStoreReview('reader_end', sayPageUnavailable)}
      className="min-h-11 justify-center px-3 active:opacity-70"
    >
      <Text className="text-[13px] font-semibold text-brand-dark dark:text-brand-light">{rateApp}</Text>
    </Pressable>
  );
}

const sayPageUnavailable = () => void appToast.error(getMessages().common.pageUnavailable);
