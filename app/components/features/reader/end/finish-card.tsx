import { View } from 'react-native';
import { ChunkyButton } from '@/components/shared/button/chunky-button';
import { SurfaceCard } from '@/components/shared/card/surface-card';
import { ToneIcon } from '@/components/shared/icon/tone-icon';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { StoreReviewLink } from './store-review-link';

interface FinishCardProps {
  read: boolean;
  quizCount: number;
  quizDone: boolean;
  keyWordCount: number;
  /** Something else asks for a rating already. */
  ratingAsked: boolean;
  onOpenQuiz: () => void;
  onOpenVocabulary: () => void;
}

export function FinishCard({
  read,
  quizCount,
  quizDone,
  keyWordCount,
  ratingAsked,
  onOpenQuiz,
  onOpenVocabulary,
}: FinishCardProps) {
  const text = useT().readerEnd;
  return (
    <SurfaceCard className="items-center gap-3 px-5 py-6">
      <ToneIcon icon="trophy" tone="success" size="lg" />
      <View className="gap-1">
        <Text role="heading" className="text-center text-[18px] font-bold text-ink dark:text-ink-dark">
          {read ? text.finished : text.reachedEnd}
        </Text>
        <Text className="text-center text-[13px] leading-[20px] text-muted dark:text-muted-dark">
          {quizDone ? text.wordsPrompt : text.quizPrompt}
        </Text>
      </View>
      <View className="mt-1 w-full max-w-[360px] gap-2">
        {quizCount > 0 && (
          <ChunkyButton
            icon="list-check"
            label={quizDone ? text.quizResults : text.takeQuiz(quizCount)}
            variant={quizDone ? 'outline' : 'success'}
            onPress={onOpenQuiz}
          />
        )}
        {keyWordCount > 0 && (
          <ChunkyButton
            icon="word-book"
            label={text.keyWords(keyWordCount)}
            variant="outline"
            onPress={onOpenVocabulary}
          />
        )}
      </View>
      {!ratingAsked && <StoreReviewLink read={read} />}
    </SurfaceCard>
  );
}
