/*
 * Keeps the read, audio and quiz marks of the version on screen and reports reading and listening.
 * Reports go through `readingReports`, and what comes of them passes through `apply`, which drops
 * it for another version or user, updates the state and the cached article, and freshens what
 * depends on the marks. `latest` and `shown` are refs because an answer may come before the next
 * render or after the last one.
 */
import { useQueryClient } from '@tanstack/react-query';
import { isJlptLevel } from '@wendle/common';
import type { ArticleDetail, ArticleProgress } from '@wendle/common/contract';
import { useCallback, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { analytics } from '@/lib/analytics/analytics';
import { useAuthState } from '@/lib/auth-state';
import { currentUserId } from '@/lib/current-user';
import { deviceLocalDate } from '@/lib/local-date';
import { readingReports } from '@/lib/reading-reports';
import { runWhenIdle } from '@/lib/run-when-idle';
import { invalidateArticleLists, invalidateArticleProgress } from '@/lib/stale-answers';
import { guestReadingStore } from '@/state/guest-reading';
import { noteArticleCompleted } from '@/state/store-review';
import { keepProgress } from './article-detail-query';
import { useIsReading } from './use-is-reading';

export interface ReadingProgress {
  /** Null until the server has told the marks. */
  readonly progress: ArticleProgress | null;
  readonly recordAudioFinished: () => void;
  readonly markQuizDone: () => void;
}

const HEARTBEAT_SECONDS = 10;
const NO_PROGRESS: ArticleProgress = { read: false, audio: false, quiz: false };

/** The marks of one version; `reported` is what the article came with. */
interface Marks {
  readonly versionId: string | undefined;
  readonly reported: ArticleProgress | null;
  readonly progress: ArticleProgress | null;
}

/** Tells the server of the reading while it happens, and keeps the marks that it answers. */
export function useReadingProgress(detail: ArticleDetail | null, signedIn: boolean): ReadingProgress {
  const client = useQueryClient();
  const { status, user } = useAuthState();
  const isGuest = status === 'anonymous';
  const userId = user?.id ?? null;
  const isReading = useIsReading();
  const articleId = detail?.article.id;
  const versionId = detail?.version.id;
  const level = detail?.version.jlptLevel;
  const reported = detail?.progress ?? null;

  const [marks, setMarks] = useState<Marks>({ versionId, reported, progress: reported });
  // Set while rendering, so that React starts over before the old version's marks are drawn. The
  // comparison is by reference: a reload with a new progress object replaces the marks kept here.
  if (marks.versionId !== versionId || marks.reported !== reported)
    setMarks({ versionId, reported, progress: reported });
  const latest = useRef(marks);
  // Runs before the ordinary effects and before painting, so that `apply` compares an answer with
  // the version now on screen.
  useLayoutEffect(() => {
    latest.current = marks;
  }, [marks]);

  // Also where the mark comes with the article, loaded anew.
  const isRead = marks.progress?.read ?? false;
  const shown = useRef({ versionId, isRead });
  useEffect(() => {
    // Only a change within one version counts. Going from an unread n4 to an n5 that is already
    // read refreshes nothing, and neither does opening a read article.
    const wasUnread = shown.current.versionId === versionId && !shown.current.isRead;
    shown.current = { versionId, isRead };
    if (isRead && wasUnread) invalidateArticleLists(client);
  }, [client, versionId, isRead]);

  const apply = useCallback(
    (change: (current: ArticleProgress) => ArticleProgress) => {
      const current = latest.current;
      // Another version or another learner is here, and the answer is the earlier one's.
      if (current.versionId !== versionId || currentUserId() !== userId) return;
      // Unknown marks count as undone here: a quiz finished before they are known gives read
      // false, audio false, quiz true.
      const progress = change(current.progress ?? NO_PROGRESS);
      // Most beats may bring nothing new, and stopping here spares the refreshes below. Marks that
      // were unknown go on even if all are false, as null becomes a known state.
      if (current.progress && sameProgress(current.progress, progress)) return;
      // Written ahead of the render, so that a second answer arriving before it builds on this one
      // and doesn't count the completion again.
      latest.current = { ...current, progress };
      setMarks(latest.current);
      // Only a known "unread" makes a completion. From null the article may have been read before,
      // so nothing is counted, though the lists below are still refreshed.
      if (current.progress?.read === false && progress.read) {
        noteArticleCompleted();
        analytics.capture('article_read', { article_id: articleId, step: 'complete' });
      }
      // Noting the mark in `shown` also keeps the effect above from refreshing the lists a second
      // time after the render.
      if (progress.read && !current.progress?.read) {
        // The reader may have been left by now, and draws no more.
        shown.current = { versionId, isRead: true };
        invalidateArticleLists(client);
      }
      if (versionId) keepProgress(client, versionId, progress);
      invalidateArticleProgress(client);
    },
    [client, articleId, versionId, userId],
  );

  // A pause or another version clears the timer, and the next one starts from zero: 15 seconds of
  // reading report 10, and the other 5 are dropped.
  useEffect(() => {
    if (!signedIn || !articleId || !versionId || !isReading) return;
    const beat = () => {
      const input = {
        articleId,
        articleVersionId: versionId,
        seconds: HEARTBEAT_SECONDS,
        localDate: deviceLocalDate(),
      };
      // The answer replaces all three marks, where audio and quiz each change one. Without marks
      // in the answer nothing changes.
      readingReports.add({ kind: 'time', input }, (marks) => marks && apply(() => marks));
    };
    const timer = setInterval(beat, HEARTBEAT_SECONDS * 1_000);
    return () => clearInterval(timer);
  }, [signedIn, articleId, versionId, isReading, apply]);

  useEffect(() => {
    if (articleId) analytics.capture('article_read', { article_id: articleId, step: 'start' });
  }, [articleId]);

  useEffect(() => {
    if (!isGuest || !articleId || !isJlptLevel(level)) return;
    // The pages below the reader follow this record; they can wait for the article to be drawn.
    runWhenIdle(() => guestReadingStore.noteOpened({ date: deviceLocalDate(), articleId, level }));
  }, [isGuest, articleId, level]);

  // Remembers the article and not the version, so another level of the same text isn't counted
  // again. It holds only the last one: hearing A, B and A counts three times.
  const heardByGuest = useRef<string | null>(null);
  const recordAudioFinished = useCallback(() => {
    if (!articleId || !versionId) return;
    const tell = () => analytics.capture('article_audio_complete', { article_id: articleId });
    if (isGuest) {
      if (heardByGuest.current === articleId) return;
      heardByGuest.current = articleId;
      tell();
    } else if (signedIn) {
      const input = { articleId, articleVersionId: versionId, localDate: deviceLocalDate() };
      // The event and the mark wait for the report's callback, so a finished audio doesn't show as
      // done before that.
      readingReports.add({ kind: 'audio', input }, () => {
        tell();
        apply((current) => ({ ...current, audio: true }));
      });
    }
  }, [articleId, versionId, isGuest, signedIn, apply]);

  // Adds no report: it changes the marks held here and in the cached article.
  const markQuizDone = useCallback(() => apply((current) => ({ ...current, quiz: true })), [apply]);

  return { progress: marks.progress, recordAudioFinished, markQuizDone };
}

const sameProgress = (a: ArticleProgress, b: ArticleProgress): boolean =>
  a.read === b.read && a.audio === b.audio && a.quiz === b.quiz;
