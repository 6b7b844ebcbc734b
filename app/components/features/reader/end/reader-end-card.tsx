import type { ArticleDetail, ArticleProgress } from '@wendle/common/contract';
import { useRef } from 'react';
import { View } from 'react-native';
import { ReminderOptInCard } from '@/components/features/notifications/reminder-opt-in-card';
import { useSeenOnce } from '@/components/shared/layout/use-seen-once';
import { useAuthState } from '@/lib/auth-state';
import { deviceLocalDate } from '@/lib/local-date';
import { guestTextStore } from '@/state/guest-texts';
import type { useNextArticle } from '../visit/use-next-article';
import { FinishCard } from './finish-card';
import { guestReachedEnd } from './guest-reached-end';
import { NextArticleCard } from './next-article-card';
import { RateAppCard } from './rate-app-card';
import { useRateCardDue } from './use-rate-card-due';

export interface ReaderEndCardProps {
  detail: ArticleDetail;
  progress: ArticleProgress | null;
  next: ReturnType<typeof useNextArticle>;
  onOpenQuiz: () => void;
  onOpenVocabulary: () => void;
}

/** What follows the last paragraph: first what is left to do here, then where to go on. */
export function ReaderEndCard({ detail, progress, next, onOpenQuiz, onOpenVocabulary }: ReaderEndCardProps) {
  const { article, version, exercises, keyVocabulary } = detail;
  const finish = useRef<View>(null);
  const { status } = useAuthState();
  const noteEnd = () => {
    const date = deviceLocalDate();
    guestTextStore.noteRead({ date, articleId: article.id, level: version.jlptLevel });
    guestReachedEnd(article.id, date);
  };
  useSeenOnce(finish, noteEnd, status === 'anonymous');
  const rateCardDue = useRateCardDue();

  const answered = exercises.filter(({ latestAttempt }) => latestAttempt).length;
  const quizDone = progress?.quiz === true || answered === exercises.length;
  const nextCards = (
    <>
      <NextArticleCard {...next} />
      {rateCardDue && <RateAppCard />}
    </>
  );
  return (
    <View className="gap-3">
      {!rateCardDue && <ReminderOptInCard source="reader_end" />}
      {quizDone && nextCards}
      <View ref={finish} collapsable={false}>
        <FinishCard
          read={progress?.read === true}
          quizCount={exercises.length}
          quizDone={quizDone}
          keyWordCount={keyVocabulary.length}
          ratingAsked={rateCardDue}
          onOpenQuiz={onOpenQuiz}
          onOpenVocabulary={onOpenVocabulary}
        />
      </View>
      {!quizDone && nextCards}
    </View>
  );
}
