import { isFinishedStatus } from '@/lib/generation-job';
import { isRetryableNetworkOrServerError } from '@/lib/query-client';
import { createRequestId } from '@/lib/request-id';
import { rpcErrorInfo } from '@/lib/rpc-error-info';
import { monotonicNow } from '@/platform/clock';

export const READ_ALOUD_TIMEOUT_MS = 130_000;
export const READ_ALOUD_POLL_MS = 1_500;

interface ReadAloudCalls {
  generate: (requestId: string) => Promise<{ id: string }>;
  status: (id: string) => Promise<{ status: string; audioUrl?: string }>;
}

/**
 * The sound of one text, which costs a run of the day: whoever asks again while it is made, after a cancel or
 * after a lost answer, gets the same one. Answers with its address.
 */
export function createReadAloudJob({ generate, status }: ReadAloudCalls): () => Promise<string> {
  let requestId = createRequestId();
  let jobId: string | null = null;
  let running: Promise<string> | null = null;

  const start = async () => {
    try {
      return (await generate(requestId)).id;
    } catch (error) {
      // Without an answer the server may have taken the request all the same.
      if (rpcErrorInfo(error).code !== '') requestId = createRequestId();
      throw error;
    }
  };

  const forget = () => {
    jobId = null;
    requestId = createRequestId();
  };

  const follow = async (id: string) => {
    const deadline = monotonicNow() + READ_ALOUD_TIMEOUT_MS;
    for (;;) {
      const answer = await status(id).catch((error: unknown) => {
        if (isRetryableNetworkOrServerError(error)) return null;
        forget();
        throw error;
      });
      if (answer && isFinishedStatus(answer.status)) {
        if (answer.status === 'succeeded' && answer.audioUrl) return answer.audioUrl;
        forget();
        throw new Error('FAILED');
      }
      if (monotonicNow() > deadline) throw new Error('TIMEOUT');
      await new Promise((resolve) => setTimeout(resolve, READ_ALOUD_POLL_MS));
    }
  };

  const run = async () => {
    jobId ??= await start();
    return follow(jobId);
  };

  return () => {
    running ??= run().finally(() => {
      running = null;
    });
    return running;
  };
}
