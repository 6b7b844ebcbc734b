import type { WordImage } from '@wendle/common/contract';
import { View } from 'react-native';
import { Pressable } from '@/components/shared/press/pressable';
import { AudioButton } from '@/components/shared/sound/audio-button';
import { type Speech, useSpeech } from '@/components/shared/sound/use-speech';
import { RetryRow } from '@/components/shared/status/retry-row';
import { Skeleton, SkeletonGroup } from '@/components/shared/status/skeleton';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import type { DailyWord } from '@/lib/articles/daily-vocabulary';
import { readingLabel } from '@/lib/reading-label';
import { WordThumb } from '../dictionary/word-thumb';
import { dailyClip, openDailyWord, useDailyPictures } from './daily-words';
import { useDailyWords } from './use-daily-words';

const SHOWN_WORDS = 3;
const cardClass =
  'min-h-[156px] min-w-0 flex-1 rounded-card border border-line bg-elevated dark:border-line-dark dark:bg-elevated-dark';

/** The kanji, the word and the expression of the day. */
export function DailyCards() {
  const { vocabulary, widePages } = useT();
  const { characterOfDay, wordOfDay, idiomOfDay } = widePages.dictionary;
  const { data: words, isError, refetch } = useDailyWords();
  const pictures = useDailyPictures(words);
  const speech = useSpeech();
  if (!words && isError) return <RetryRow texts={vocabulary.hub.daily} onRetry={refetch} />;
  if (!words) return <DailyCardsSkeleton label={vocabulary.hub.daily.loading} />;
  const kinds = [characterOfDay, wordOfDay, idiomOfDay];
  return (
    <View className="flex-row gap-3.5">
      {words.slice(0, SHOWN_WORDS).map((word, index) => (
        <DailyCard
          key={`${word.word}-${word.id ?? index}`}
          word={word}
          kind={kinds[index] ?? ''}
          picture={pictures.get(word.word, word.reading)}
          speech={speech}
        />
      ))}
    </View>
  );
}

interface DailyCardProps {
  word: DailyWord;
  kind: string;
  picture?: WordImage;
  speech: Speech;
}

function DailyCard({ word: daily, kind, picture, speech }: DailyCardProps) {
  const texts = useT().vocabulary.hub.daily;
  const { word, reading, meaning } = daily;
  const label = readingLabel(word, reading);
  return (
    <View className={cardClass}>
      {/* Lies behind the card's own button: within another button no screen reader would find it. */}
      <Pressable
        role="button"
        aria-label={`${kind}: ${word} ${label}`.trim()}
        accessibilityHint={meaning}
        onPress={() => openDailyWord(daily)}
        className="absolute inset-0 rounded-card active:bg-surface dark:active:bg-surface-dark"
      />
      <View className="pointer-events-box-none p-5">
        <View className="pointer-events-box-none mb-2 flex-row items-center justify-between gap-2">
          <Text className="pointer-events-none min-w-0 flex-1 font-semibold text-[11px] text-brand-dark uppercase tracking-[1.2px] dark:text-brand-light">
            {kind}
          </Text>
          <AudioButton size="sm" label={texts.play(word)} {...dailyClip(daily, speech)} />
        </View>
        <View aria-hidden className="pointer-events-none flex-row items-end gap-3">
          <View className="min-w-0 flex-1">
            <Text lang="ja" className="text-[13px] text-muted leading-[18px] dark:text-muted-dark">
              {label || ' '}
            </Text>
            <Text
              lang="ja"
              numberOfLines={1}
              className="font-bold text-[34px] text-ink leading-[46px] dark:text-ink-dark"
            >
              {word}
            </Text>
          </View>
          {picture && <WordThumb word={word} image={picture} size={56} />}
        </View>
        <Text
          aria-hidden
          numberOfLines={2}
          className="pointer-events-none mt-1.5 text-[14px] text-muted leading-[20px] dark:text-muted-dark"
        >
          {meaning}
        </Text>
      </View>
    </View>
  );
}

const DailyCardsSkeleton = ({ label }: { label: string }) => (
  <SkeletonGroup label={label} className="flex-row gap-3.5">
    {[0, 1, 2].map((place) => (
      <View key={place} className={`${cardClass} justify-between p-5`}>
        <Skeleton width="45%" height={11} />
        <Skeleton width="60%" height={34} />
        <Skeleton width="85%" />
      </View>
    ))}
  </SkeletonGroup>
);
