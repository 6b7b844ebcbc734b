import { useInfiniteQuery, useMutation, useQuery, useQueryClient } from '@tanstack/react-query';
import type { AiJob, AiToolAccess, HistoryCursor, HistoryPage } from '@wendle/common/contract';
import { useEffect, useRef, useState } from 'react';
import { appToast } from '@/components/shared/toast/app-toast';
import { getMessages } from '@/i18n';
import { generationErrorMessage, isFinishedStatus } from '@/lib/generation-job';
import { isRetryableNetworkOrServerError } from '@/lib/query-client';
import { createRequestId } from '@/lib/request-id';
import { rpcErrorInfo } from '@/lib/rpc-error-info';

export const JOB_POLL_MS = 2_000;

/** What the server does for a tool. */
export interface ToolCalls<Request, Access extends AiToolAccess, Job extends AiJob, Entry> {
  access: (signal: AbortSignal) => Promise<Access>;
  /** The same id for the same request gives the same job. */
  generate: (request: Request, requestId: string) => Promise<{ id: string }>;
  detail: (id: string, signal?: AbortSignal) => Promise<Job>;
  history: (cursor: HistoryCursor | undefined, signal: AbortSignal) => Promise<HistoryPage<Entry>>;
  remove: (id: string) => Promise<unknown>;
}

interface ToolJobsOptions<Request, Access extends AiToolAccess, Job extends AiJob, Entry> {
  /** Names the tool and the account. */
  key: readonly [tool: string, userId: string | undefined];
  calls: ToolCalls<Request, Access, Job, Entry>;
  /** Why a job came to nothing. */
  failedText: (job: Job) => string;
  /** Why the server refused a request. */
  refusedText?: (error: unknown) => string;
  /** Another result takes the place of the one on screen. */
  onLeave: () => void;
}

/**
 * The jobs that a tool does for an account, one of them on screen. The server keeps them: one that was left is
 * found again, and a request whose answer got lost costs no second run.
 */
export function useToolJobs<Request extends object, Access extends AiToolAccess, Job extends AiJob, Entry>({
  key,
  calls,
  failedText,
  refusedText = generationErrorMessage,
  onLeave,
}: ToolJobsOptions<Request, Access, Job, Entry>) {
  const client = useQueryClient();
  const accessKey = [...key, 'access'];
  const historyKey = [...key, 'history'];
  const detailKey = (id: string | null) => [...key, 'detail', id];
  const [currentId, setCurrentId] = useState<string | null>(null);
  const [historyOpen, setHistoryOpen] = useState(false);
  const [inlineError, setInlineError] = useState<string | null>(null);
  const [opening, setOpening] = useState(false);
  const unanswered = useRef<{ request: Request; requestId: string } | null>(null);
  const seenRunning = useRef(new Set<string>());
  /** Counts what the learner did, so that a late answer can tell that it comes too late. */
  const steps = useRef(0);
  const nextStep = () => {
    setOpening(false);
    setInlineError(null);
    return ++steps.current;
  };
  /** Whether a job that nobody here asked for is shown. */
  const resumes = useRef(true);

  const detail = useQuery({
    queryKey: detailKey(currentId),
    queryFn: ({ signal }) => calls.detail(currentId ?? '', signal),
    enabled: currentId !== null,
    refetchInterval: ({ state: { data, error } }) =>
      isRefused(error) || (data && isFinishedStatus(data.status)) ? false : JOB_POLL_MS,
  });
  const result = detail.data?.id === currentId && !isRefused(detail.error) ? detail.data : null;
  const followedId = isRefused(detail.error) ? null : currentId;

  const access = useQuery({
    queryKey: accessKey,
    queryFn: ({ signal }) => calls.access(signal),
    // A job that runs out of sight ends unseen.
    refetchInterval: ({ state: { data } }) =>
      data?.activeId && data.activeId !== followedId ? JOB_POLL_MS : false,
  });
  const refreshAccess = () => client.invalidateQueries({ queryKey: accessKey });

  const history = useInfiniteQuery({
    queryKey: historyKey,
    queryFn: ({ pageParam, signal }) => calls.history(pageParam, signal),
    initialPageParam: undefined as HistoryCursor | undefined,
    getNextPageParam: ({ nextCursor }) => nextCursor,
    enabled: historyOpen,
  });

  const activeId = access.data?.activeId ?? null;
  const adopt = (id: string) => {
    unanswered.current = null;
    seenRunning.current.add(id);
    setInlineError(null);
    setCurrentId(id);
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: only news of a running job is a reason to show it
  useEffect(() => {
    const isFree = currentId === null && resumes.current;
    if (!activeId || activeId === currentId || !(isFree || unanswered.current)) return;
    if (currentId) onLeave();
    adopt(activeId);
  }, [activeId, currentId, access.dataUpdatedAt]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each state of a job is looked at once
  useEffect(() => {
    if (!result) return;
    if (!isFinishedStatus(result.status)) {
      seenRunning.current.add(result.id);
      return;
    }
    const wasRunning = seenRunning.current.delete(result.id);
    if (!wasRunning && activeId !== result.id) return;
    refreshAccess();
    client.invalidateQueries({ queryKey: historyKey });
    if (wasRunning && result.status === 'failed') appToast.error(failedText(result));
  }, [result]);

  const generate = useMutation({
    mutationFn: (sent: { request: Request; requestId: string }) =>
      calls.generate(sent.request, sent.requestId),
  });
  const remove = useMutation({ mutationFn: calls.remove });

  return {
    access,
    history,
    historyOpen,
    setHistoryOpen,
    currentId,
    result,
    inlineError,
    /** An older job is on its way to the screen. */
    opening,
    requesting: generate.isPending,
    busy:
      generate.isPending ||
      (result !== null && !isFinishedStatus(result.status)) ||
      (currentId !== null && result === null && !isRefused(detail.error)),
    deletingId: remove.isPending ? remove.variables : null,

    /** The learner chose or typed something: what was asked for before no longer replaces it. */
    touch() {
      nextStep();
    },

    /** Takes the job off the screen for good, and with it all that was asked for before. */
    leave() {
      nextStep();
      onLeave();
      unanswered.current = null;
      resumes.current = false;
      setCurrentId(null);
    },

    async start(request: Request): Promise<boolean> {
      const step = nextStep();
      const before = unanswered.current;
      const isSame = before && JSON.stringify(before.request) === JSON.stringify(request);
      const sent = isSame ? before : { request, requestId: createRequestId() };
      unanswered.current = sent;
      try {
        const { id } = await generate.mutateAsync(sent);
        unanswered.current = null;
        client.invalidateQueries({ queryKey: historyKey });
        if (step !== steps.current) return false;
        onLeave();
        adopt(id);
        return true;
      } catch (error) {
        if (rpcErrorInfo(error).code !== '') unanswered.current = null;
        const message = refusedText(error);
        setInlineError(message);
        appToast.error(message);
        return false;
      } finally {
        refreshAccess();
      }
    },

    /** Gives the job, unless the learner went on to something else before it came. */
    async open(id: string): Promise<Job | null> {
      const step = nextStep();
      onLeave();
      setOpening(true);
      try {
        const job = await client.fetchQuery({
          queryKey: detailKey(id),
          queryFn: ({ signal }) => calls.detail(id, signal),
        });
        if (step !== steps.current) return null;
        unanswered.current = null;
        setCurrentId(id);
        return job;
      } catch {
        if (step === steps.current) appToast.error(getMessages().toolScreens.common.openFailed);
        return null;
      } finally {
        if (step === steps.current) setOpening(false);
      }
    },

    async remove(id: string) {
      try {
        await remove.mutateAsync(id);
      } catch {
        appToast.error(getMessages().toolScreens.common.deleteFailed);
        return;
      }
      // An answer from before would bring the deleted job back as the running one.
      await client.cancelQueries({ queryKey: accessKey });
      client.setQueryData<Access>(accessKey, (data) =>
        data?.activeId === id ? { ...data, activeId: null } : data,
      );
      if (id === currentId) onLeave();
      setCurrentId((shown) => (shown === id ? null : shown));
      client.removeQueries({ queryKey: detailKey(id) });
      client.invalidateQueries({ queryKey: historyKey });
      refreshAccess();
    },
  };
}

/** The server knows of no such job, or won't tell: asking again is of no use. */
const isRefused = (error: unknown): boolean => Boolean(error) && !isRetryableNetworkOrServerError(error);
