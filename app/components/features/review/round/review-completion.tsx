import type { ReviewRoundResult } from '@wendle/common/contract';
import { useEffect } from 'react';
import { ScrollView, View } from 'react-native';
import Animated, { FadeInDown, ZoomIn } from 'react-native-reanimated';
import { ChunkyButton } from '@/components/shared/button/chunky-button';
import { SurfaceCard } from '@/components/shared/card/surface-card';
import { AppIcon, type AppIconName } from '@/components/shared/icon/app-icon';
import { ToneIcon } from '@/components/shared/icon/tone-icon';
import { LatePressGuard } from '@/components/shared/press/late-press-guard';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import type { Tone } from '@/components/shared/theme/tone';
import { useT } from '@/i18n';
import { haptics } from '@/lib/audio/haptics';
import { playSoundEffect } from '@/lib/audio/sound-effects';
import { useSafeAreaInsets } from '@/platform/safe-area';
import { useLowWindow } from '../../typing/stage/use-stage-room';
import { useLessonLayout } from '../lesson/lesson-layout';

interface ReviewCompletionProps {
  result: ReviewRoundResult;
  durationSeconds: number;
  /** The words were new. */
  learning?: boolean;
  onReviewAgain: () => void;
  onDone: () => void;
}

/** In characters: "不到 1 分鐘" fills a narrow phone's card. */
const LONG_VALUE = 6;

const trophyEnters = ZoomIn.springify().damping(11);
const textsEnter = FadeInDown.duration(320).delay(150);
const figuresEnter = FadeInDown.duration(320).delay(260);

/** What a finished round came to. */
export function ReviewCompletion({
  result,
  durationSeconds,
  learning = false,
  onReviewAgain,
  onDone,
}: ReviewCompletionProps) {
  const { completion } = useT().review;
  const { gutter } = useLessonLayout();
  const { bottom } = useSafeAreaInsets();
  // Held sideways, a phone has no room for one button above the other.
  const isLow = useLowWindow();
  useEffect(() => {
    haptics.success();
    playSoundEffect('complete');
  }, []);

  const verdict = verdictOf(result.accuracy);
  const summary = learning ? completion.learnSummary : completion.summary;
  return (
    <View className="flex-1">
      <ScrollView
        className="flex-1"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingHorizontal: gutter, paddingTop: 12, paddingBottom: 24 }}
      >
        <Animated.View entering={trophyEnters} className="self-center">
          <Trophy />
        </Animated.View>
        <Animated.View entering={textsEnter} className="mt-5 items-center">
          <Text role="heading" className="text-center font-bold text-[24px] text-ink dark:text-ink-dark">
            {learning ? completion.learnTitle : completion[verdict]}
          </Text>
          <Text className="mt-2 text-center text-[14px] text-muted leading-[21px] dark:text-muted-dark">
            {joinSentences(summary(result.total), completion[`${verdict}Detail`])}
          </Text>
        </Animated.View>
        <Animated.View entering={figuresEnter} className="mt-6 gap-3">
          <Figures result={result} durationSeconds={durationSeconds} />
        </Animated.View>
      </ScrollView>
      <LatePressGuard
        className={cn('gap-3 pt-3', isLow && 'flex-row items-center')}
        style={{ paddingHorizontal: gutter, paddingBottom: Math.max(bottom, 12) }}
      >
        <ChunkyButton
          size="lg"
          className={cn(isLow && 'flex-1')}
          icon="review"
          label={learning ? completion.learnAgain : completion.again}
          onPress={onReviewAgain}
        />
        <ChunkyButton
          size={isLow ? 'lg' : 'md'}
          variant="outline"
          className={cn(isLow && 'flex-1')}
          label={completion.done}
          onPress={onDone}
        />
      </LatePressGuard>
    </View>
  );
}

/** A full-width mark brings its own blank. */
const joinSentences = (first: string, second: string) =>
  `${first}${first.endsWith('。') ? '' : ' '}${second}`;

function verdictOf(accuracy: number): 'great' | 'steady' | 'keepGoing' {
  if (accuracy >= 90) return 'great';
  return accuracy >= 60 ? 'steady' : 'keepGoing';
}

const Trophy = () => (
  <View className="size-28 items-center justify-center rounded-full bg-warning-soft dark:bg-warning-soft-dark">
    <AppIcon name="trophy" size={54} color="warning" />
    <View className="absolute top-2 left-0.5">
      <AppIcon name="star-solid" size={18} color="brand" />
    </View>
    <View className="-right-1 absolute top-11">
      <AppIcon name="star-solid" size={13} color="accent" />
    </View>
    <View className="absolute bottom-1 left-3">
      <AppIcon name="star-solid" size={15} color="success" />
    </View>
  </View>
);

function Figures({ result, durationSeconds }: Pick<ReviewCompletionProps, 'result' | 'durationSeconds'>) {
  const { celebrate, review } = useT();
  const { completion } = review;
  const { accuracy, firstTryCorrect, retryCorrect, forgot, mastered } = result;
  const outcomes: OutcomeTileProps[] = [
    { label: completion.firstTry, count: firstTryCorrect, icon: 'checkmark', tone: 'success' },
    { label: completion.retry, count: retryCorrect, icon: 'undo', tone: 'info' },
    { label: completion.practice, count: forgot, icon: 'target', tone: 'warning' },
    { label: completion.mastered, count: mastered, icon: 'medal', tone: 'accent' },
  ];
  return (
    <>
      <View className="flex-row gap-3">
        <SummaryStat label={celebrate.accuracy} value={`${accuracy}%`} />
        <SummaryStat label={completion.time} value={celebrate.duration(durationSeconds)} />
      </View>
      <View className="flex-row flex-wrap justify-between gap-y-3">
        {outcomes.map((outcome) => (
          <OutcomeTile key={outcome.icon} {...outcome} />
        ))}
      </View>
    </>
  );
}

const SummaryStat = ({ label, value }: { label: string; value: string }) => (
  <View accessible role="img" aria-label={`${label} ${value}`} className="flex-1">
    <SurfaceCard className="items-center px-3 py-4">
      <Text
        numberOfLines={1}
        adjustsFontSizeToFit
        minimumFontScale={0.6}
        className={cn(
          'font-bold text-ink leading-[34px] dark:text-ink-dark',
          // A browser doesn't fit a text to its card by itself.
          value.length > LONG_VALUE ? 'text-[20px]' : 'text-[26px]',
        )}
      >
        {value}
      </Text>
      <Text className="mt-0.5 text-[12px] text-muted dark:text-muted-dark">{label}</Text>
    </SurfaceCard>
  </View>
);

interface OutcomeTileProps {
  label: string;
  count: number;
  icon: AppIconName;
  tone: Tone;
}

function OutcomeTile({ label, count, icon, tone }: OutcomeTileProps) {
  const { statLabel } = useT().review.completion;
  return (
    <View accessible role="img" aria-label={statLabel(label, count)} style={{ width: '48.5%' }}>
      <SurfaceCard className="p-4">
        <ToneIcon icon={icon} tone={tone} />
        <Text className="mt-2 font-bold text-[26px] text-ink leading-[34px] dark:text-ink-dark">{count}</Text>
        <Text className="text-[12px] text-muted dark:text-muted-dark">{label}</Text>
      </SurfaceCard>
    </View>
  );
}
