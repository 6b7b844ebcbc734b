/*
 * Describes how the question list of a session is fetched and cached, with the session id in the
 * key so that two rounds do not share a list.
 */
import { queryOptions } from '@tanstack/react-query';
import { mobileRpc } from '@/lib/mobile-rpc';

/**
 * Five minutes in milliseconds, counted from when nothing uses the list any longer.
 */
const KEPT_MS = 300_000;

const reviewQuestionsKey = (sessionId: string) => ['review-questions', sessionId] as const;

/** Every question of a round. They never change. */
export const reviewQuestionsQuery = (sessionId: string) =>
  queryOptions({
    queryKey: reviewQuestionsKey(sessionId),
    queryFn: async ({ signal }) =>
      (await mobileRpc.app.learning.review.questions({ sessionId }, { signal })).questions,
    staleTime: Number.POSITIVE_INFINITY,
    gcTime: KEPT_MS,
  });
