import { useQueryClient } from '@tanstack/react-query';
import type { AchievementItem, ArticleDetail, ArticleProgress } from '@wendle/common/contract';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  achievementBadges,
  announceAchievements,
  claimNewAchievements,
} from '@/components/features/achievements/announce-achievements';
import type {
  CelebrationContent,
  CelebrationStat,
} from '@/components/features/celebration/celebration-content';
import { getMessages } from '@/i18n';
import { currentUserId } from '@/lib/current-user';
import { deviceLocalDate, deviceTimeZone } from '@/lib/local-date';
import { mobileRpc } from '@/lib/mobile-rpc';
import { monotonicNow } from '@/platform/clock';
import type { QuizScore } from '../sheets/use-article-quiz';
import { cachedStreak, checkedInBefore } from './cached-streak';
import { useStoreReviewMoment } from './use-store-review-moment';

interface CelebrationInput {
  detail: ArticleDetail | null;
  progress: ArticleProgress | null;
  signedIn: boolean;
  savedWords: ReadonlySet<string>;
  /** Opens the next article, where there is one. */
  onNext: (() => void) | undefined;
  /** Something lies over the reader, and the celebration comes after it. */
  waits: boolean;
}

/** One version's visit: what the celebration compares with. */
interface Visit {
  versionId: string | undefined;
  openedAt: number;
  savedWords: ReadonlySet<string>;
  read: boolean | null;
  allDone: boolean | null;
  checkedInBefore: boolean | undefined;
  quizScore: QuizScore | null;
}

/** Celebrates the moment in which an article is read, heard and quizzed in front of the reader. */
export function useArticleCelebration({
  detail,
  progress,
  signedIn,
  savedWords,
  onNext,
  waits,
}: CelebrationInput) {
  const client = useQueryClient();
  const versionId = detail?.version.id;
  const [content, setContent] = useState<CelebrationContent | null>(null);
  const visit = useRef<Visit | null>(null);
  const review = useStoreReviewMoment();
  /** Nobody else tells what was claimed for the celebration. */
  const untold = useRef<readonly AchievementItem[]>([]);

  const begin = useEffectEvent(() => {
    visit.current = {
      versionId,
      openedAt: monotonicNow(),
      savedWords,
      read: null,
      allDone: null,
      checkedInBefore: checkedInBefore(client),
      quizScore: null,
    };
  });
  useEffect(() => {
    if (versionId === undefined) return;
    begin();
    return () => {
      visit.current = null;
      announceAchievements(untold.current);
      untold.current = [];
    };
  }, [versionId]);

  const celebrate = useEffectEvent(async (current: Visit) => {
    const userId = currentUserId();
    const [streak, unlocked] = await Promise.all([
      fetchStreak(current.checkedInBefore),
      userId ? claimNewAchievements(client, userId) : [],
    ]);
    // The learner may have left, or gone on to another level, meanwhile.
    if (visit.current !== current) return announceAchievements(unlocked);
    untold.current = unlocked;
    review.noteFinished(streak?.days);
    const text = getMessages();
    setContent({
      icon: 'trophy',
      tone: 'success',
      title: text.celebrate.article,
      detail: text.celebrate.articleDetail,
      stats: statsOf(current, savedWords),
      streak,
      badges: achievementBadges(unlocked),
      ...(onNext ? { primary: { label: text.readerEnd.next, icon: 'arrow-forward', onPress: goOn } } : {}),
    });
  });
  const goOn = useEffectEvent(() => {
    setContent(null);
    onNext?.();
  });

  useEffect(() => {
    const current = visit.current;
    if (!progress || !current) return;
    const wasDone = current.allDone;
    if (current.read === false && progress.read) review.noteFinished(cachedStreak(client));
    current.read = progress.read;
    current.allDone = progress.read && progress.audio && progress.quiz;
    if (signedIn && wasDone === false && current.allDone) celebrate(current);
  }, [progress, signedIn, review, client]);

  const shown = waits ? null : content;
  useEffect(() => {
    if (shown) untold.current = [];
  }, [shown]);

  return {
    content: shown,
    close() {
      setContent(null);
      review.ask();
    },
    recordQuizScore(score: QuizScore) {
      if (visit.current) visit.current.quizScore = score;
    },
  };
}

function statsOf(
  { openedAt, quizScore, savedWords: before }: Visit,
  savedWords: ReadonlySet<string>,
): CelebrationStat[] {
  const text = getMessages().celebrate;
  const seconds = Math.round((monotonicNow() - openedAt) / 1_000);
  const newWords = [...savedWords].filter((word) => !before.has(word)).length;
  const stats: CelebrationStat[] = [
    { key: 'time', icon: 'time-outline', tone: 'info', label: text.time, value: text.duration(seconds) },
  ];
  if (quizScore && quizScore.total > 0) {
    const value = `${Math.round((quizScore.correct / quizScore.total) * 100)}%`;
    stats.unshift({ key: 'accuracy', icon: 'target', tone: 'success', label: text.accuracy, value });
  }
  if (newWords > 0) {
    stats.push({
      key: 'words',
      icon: 'word-book',
      tone: 'accent',
      label: text.newWords,
      value: String(newWords),
    });
  }
  return stats;
}

/** The streak as this article leaves it; a failure costs the celebration no more than this row. */
async function fetchStreak(before: boolean | undefined): Promise<CelebrationContent['streak']> {
  try {
    const { streak } = await mobileRpc.app.today.get({
      localDate: deviceLocalDate(),
      timeZone: deviceTimeZone(),
    });
    const increased = streak.checkedInToday && before === false;
    return streak.current > 0 ? { days: streak.current, increased } : null;
  } catch {
    return null;
  }
}
