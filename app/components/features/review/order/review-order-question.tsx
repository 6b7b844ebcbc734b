import type { ReviewQuestion } from '@wendle/common/contract';
import { useState } from 'react';
import { View } from 'react-native';
import { ScrollView } from 'react-native-gesture-handler';
import Animated, { FadeIn } from 'react-native-reanimated';
import { SurfaceCard } from '@/components/shared/card/surface-card';
import { AppIcon } from '@/components/shared/icon/app-icon';
import { useKeyCommands } from '@/components/shared/keyboard/key-commands';
import { useScreenFocused } from '@/components/shared/layout/use-screen-focused';
import { ExampleSentence } from '@/components/shared/ruby/example-sentence';
import type { Speech } from '@/components/shared/sound/use-speech';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { ShakingView } from '../../typing/target/shaking-view';
import { exampleClip, wordClip } from '../audio/review-clips';
import { useAutoplayClip } from '../audio/use-autoplay-clip';
import { ComboBadge } from '../lesson/combo-badge';
import { LessonColumns } from '../lesson/lesson-columns';
import { useLessonLayout } from '../lesson/lesson-layout';
import { ReviewProgress } from '../lesson/review-progress';
import type { OrderResult } from '../session/review-rounds';
import type { RunningRound } from '../session/round-state';
import { useReviewPreferences } from '../settings/review-preferences';
import { OrderFooter } from './order-footer';
import { OrderStatus } from './order-status';
import { OrderWordCard } from './order-word-card';
import { ReviewOrderBoard } from './review-order-board';
import { useOrderQuestion } from './use-order-question';
import { END_PADDING, useScrollHint } from './use-scroll-hint';

interface ReviewOrderQuestionProps {
  round: RunningRound;
  example: NonNullable<ReviewQuestion['example']>;
  speech: Speech;
  onMiss: () => void;
  onPractice: (result: OrderResult) => void;
  onNext: () => void;
}

const EXAMPLE_AUTOPLAY_DELAY_MS = 700;

const SHAKE = [
  [-8, 45],
  [8, 90],
  [-5, 80],
  [0, 70],
] as const;

const appears = FadeIn.duration(220);

/** A sentence with the word, to be put in order. Each question gets a view of its own. */
export function ReviewOrderQuestion({
  round,
  example,
  speech,
  onMiss,
  onPractice,
  onNext,
}: ReviewOrderQuestionProps) {
  const { review, widePages } = useT();
  const { gutter } = useLessonLayout();
  const { question, total } = round.session;
  const sentence = useOrderQuestion({ example, word: question.wordText, onMiss, onPractice });
  const { state } = sentence;
  const finished = state.outcome !== null;

  const { hideOrderTranslation } = useReviewPreferences();
  const [translationAsked, setTranslationAsked] = useState(false);
  const { hasMore, noteRest, scrollProps } = useScrollHint();

  const sentenceClip = exampleClip(question.id, example);
  useAutoplayClip(wordClip(question), speech);
  useAutoplayClip(finished ? sentenceClip : null, speech, EXAMPLE_AUTOPLAY_DELAY_MS);

  const goOn = round.resolution ? onNext : sentence.report;
  useKeyCommands(
    [
      {
        input: 'enter',
        title: finished ? widePages.keys.next : widePages.keys.check,
        onPress: () => {
          if (!finished) {
            if (state.needsCheck) sentence.check();
          } else if (!round.advancing && !round.submitting) goOn();
        },
      },
      {
        input: 'space',
        title: widePages.keys.play,
        onPress: () => {
          const { id, request, audioUrl } = finished ? sentenceClip : wordClip(question);
          speech.toggle(id, request, audioUrl);
        },
      },
    ],
    { enabled: useScreenFocused() },
  );

  return (
    <View className="flex-1">
      <View className="flex-1">
        <ScrollView
          {...scrollProps}
          contentContainerStyle={{ paddingHorizontal: gutter, paddingTop: 4, paddingBottom: END_PADDING }}
        >
          <ReviewProgress position={question.position} total={total} />
          <ComboBadge streak={round.streak} animate={round.resolution !== null} />
          <LessonColumns
            asked={
              <OrderWordCard
                question={question}
                speech={speech}
                translationShown={finished || translationAsked || !hideOrderTranslation}
                onShowTranslation={() => setTranslationAsked(true)}
              />
            }
            answer={
              <>
                <ShakingView shakeKey={state.mistakes} steps={SHAKE} style={{ marginTop: 16 }}>
                  <ReviewOrderBoard
                    answer={sentence.answer}
                    pool={sentence.pool}
                    state={state}
                    disabled={finished}
                    onPlace={sentence.place}
                    onRemove={sentence.remove}
                    onMove={sentence.move}
                  />
                </ShakingView>
                <View onLayout={noteRest}>
                  <OrderStatus state={state} count={sentence.answer.length} />
                </View>
              </>
            }
          />
          {finished && (
            <Animated.View entering={appears} className="mt-4">
              <SurfaceCard className="p-4">
                <ExampleSentence
                  text={example.textJa}
                  tokens={example.tokens}
                  term={question.wordText}
                  translation={example.translation}
                  audioLabel={review.order.playSentence}
                  audioStatus={speech.statusOf(sentenceClip.id)}
                  onPlay={() => speech.toggle(sentenceClip.id, sentenceClip.request, sentenceClip.audioUrl)}
                />
              </SurfaceCard>
            </Animated.View>
          )}
        </ScrollView>
        {hasMore && !finished && <ScrollHint />}
      </View>
      <OrderFooter
        state={state}
        round={round}
        onClear={sentence.clear}
        onCheck={sentence.check}
        onReveal={sentence.reveal}
        onGoOn={goOn}
      />
    </View>
  );
}

const ScrollHint = () => (
  <View className="pointer-events-none absolute inset-x-0 bottom-0 flex-row items-center justify-center gap-1.5 bg-app/90 py-2 dark:bg-app-dark/90">
    <AppIcon name="chevron-down" size={14} color="muted" />
    <Text className="font-semibold text-[12px] text-muted dark:text-muted-dark">
      {useT().review.order.scrollHint}
    </Text>
  </View>
);
