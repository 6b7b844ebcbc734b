import { hashKey, useIsMutating, useMutation, useQuery, useQueryClient } from '@tanstack/react-query';
import type { PrimaryLanguageCode } from '@wendle/common';
import type { SegmentComparisonAnswer } from '@wendle/common/contract';
import { useEffect, useRef } from 'react';
import { appToast } from '@/components/shared/toast/app-toast';
import { getMessages } from '@/i18n';
import { mobileRpc } from '@/lib/mobile-rpc';
import { isRetryableNetworkOrServerError } from '@/lib/query-client';
import { rpcErrorInfo } from '@/lib/rpc-error-info';

interface SegmentComparisonOptions {
  visible: boolean;
  signedIn: boolean;
  userId: string | undefined;
  articleVersionId: string;
  segmentId: string | null;
  language: PrimaryLanguageCode;
}

export type SegmentComparisonState = ReturnType<typeof useSegmentComparison>;

const POLL_INTERVAL_MS = 2_500;

/** The comparison of a paragraph with its translation. One that doesn't exist yet is asked for once. */
export function useSegmentComparison({
  visible,
  signedIn,
  userId,
  articleVersionId,
  segmentId,
  language,
}: SegmentComparisonOptions) {
  const client = useQueryClient();
  const input = segmentId === null ? null : { articleVersionId, segmentId, language };
  const key = input
    ? ['article-segment-comparison', userId, articleVersionId, segmentId, language]
    : ['article-segment-comparison', userId, 'none'];

  const state = useQuery({
    queryKey: key,
    queryFn: ({ signal }) => {
      if (!input) throw new Error('No paragraph is chosen');
      return mobileRpc.app.article.segmentComparison(input, { signal });
    },
    enabled: visible && signedIn && input !== null,
    retry: false,
    refetchInterval: ({ state: { data, error } }) => isAtWork(data, error) && POLL_INTERVAL_MS,
  });

  // Under a key of its own each paragraph knows its request, and forgets a refusal when the account changes.
  const generation = useMutation({
    mutationKey: key,
    mutationFn: (request: { key: typeof key; input: NonNullable<typeof input> }) =>
      mobileRpc.app.article.generateSegmentComparison(request.input),
    onSuccess: async (answer, request) => {
      // An answer from before would hide that there is one now.
      await client.cancelQueries({ queryKey: request.key, exact: true });
      client.setQueryData<SegmentComparisonAnswer>(request.key, answer);
    },
    onError: (error) => {
      const { errors } = getMessages().toolScreens.segment;
      const { code } = rpcErrorInfo(error);
      if (code === 'TOO_MANY_REQUESTS') appToast.error(errors.rateLimited);
      else appToast.error(code === 'SERVICE_UNAVAILABLE' ? errors.unavailable : errors.generic);
    },
  });
  const ownGeneration = { mutationKey: key, exact: true };
  const generating = useIsMutating(ownGeneration) > 0;

  const start = () => {
    if (input && client.isMutating(ownGeneration) === 0) generation.mutate({ key, input });
  };

  const started = useRef(new Set<string>());
  useEffect(() => {
    const name = hashKey(key);
    if (!visible || !input || state.data?.status !== 'missing' || started.current.has(name)) return;
    started.current.add(name);
    start();
  });

  const stays = state.data?.status === 'succeeded' || isAtWork(state.data, state.error);
  const failure = stays ? null : state.error;
  const { code: queryCode, message: queryMessage } = rpcErrorInfo(failure);
  const generateCode = rpcErrorInfo(generation.error).code;
  return {
    hasInput: input !== null,
    answer: state.data,
    failed: failure !== null,
    generating,
    queryCode,
    queryMessage,
    needsLogin: !signedIn || queryCode === 'UNAUTHORIZED' || generateCode === 'UNAUTHORIZED',
    start,
    /** Reads the answer again, and forgets that a request was refused. */
    retry: () => {
      generation.reset();
      state.refetch();
    },
  };
}

/** A lost connection doesn't end what the server is making. */
const isAtWork = (answer: SegmentComparisonAnswer | undefined, error: Error | null): boolean =>
  answer?.status === 'running' && (error === null || isRetryableNetworkOrServerError(error));
