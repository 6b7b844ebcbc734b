import { useRef, useState } from 'react';
import { View } from 'react-native';
import { openStoreReview } from '@/components/features/store-review/open-store-review';
import { ChunkyButton } from '@/components/shared/button/chunky-button';
import { SurfaceCard } from '@/components/shared/card/surface-card';
import { ToneIcon } from '@/components/shared/icon/tone-icon';
import { useSeenOnce } from '@/components/shared/layout/use-seen-once';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { analytics } from '@/lib/analytics/analytics';
import { noteRateCardShown } from '@/state/store-review';

/** Asks for a rating in the store, until it is answered either way. */
export function RateAppCard() {
  const texts = useT().readerEnd.rateCard;
  const card = useRef<View>(null);
  const [answered, setAnswered] = useState(false);
  useSeenOnce(card, () => noteRateCardShown() && analytics.capture('rate_card_view', {}), !answered);
  if (answered) return null;

  const rate = () => {
    setAnswered(true);
    openStoreReview('reader_end');
  };
  return (
    <View ref={card} collapsable={false}>
      <SurfaceCard className="gap-4 p-4">
        <View className="flex-row items-start gap-3">
          <ToneIcon icon="star" tone="warning" />
          <View className="min-w-0 flex-1">
            <Text className="font-bold text-[16px] text-ink leading-[22px] dark:text-ink-dark">
              {texts.title}
            </Text>
            <Text className="mt-1 text-[13px] text-muted leading-[19px] dark:text-muted-dark">
              {texts.body}
            </Text>
          </View>
        </View>
        <View className="flex-row gap-2">
          <ChunkyButton variant="outline" label={texts.dismiss} onPress={() => setAnswered(true)} />
          <ChunkyButton variant="soft" label={texts.cta} onPress={rate} className="flex-1" />
        </View>
      </SurfaceCard>
    </View>
  );
}
