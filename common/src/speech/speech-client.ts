/** What the speech service is asked to say. */
export type SpeechRequest =
  | { kind: 'word' | 'character' | 'text'; text: string; reading?: string }
  | { kind: 'kana'; kana: string }
  | { kind: 'example'; exampleId: string; audioRevision?: number }
  | { kind: 'vocabulary'; pronunciationId: string };

interface SpeechAnswer {
  status: 'generating' | 'ready' | 'failed';
  assetId: string;
  retryAfterMs?: number;
  errorCode?: string;
  audioUrl?: string;
  audioRevision?: number;
}

export interface SpeechProcedures {
  ensure: (request: SpeechRequest) => Promise<SpeechAnswer>;
  status: (asset: { assetId: string }) => Promise<SpeechAnswer>;
}

const DEADLINE_MS = 130_000;
const SHORTEST_WAIT_MS = 1500;

export function speechRequestForText(text: string, reading?: string): SpeechRequest {
  const spoken = text.trim();
  return { kind: /^\p{Script=Han}$/u.test(spoken) ? 'character' : 'word', text: spoken, reading };
}

/** The addresses to play one after the other. */
export async function resolveSpeechPlaylist(
  procedures: SpeechProcedures,
  request: SpeechRequest,
  signal: AbortSignal,
): Promise<(string | undefined)[]> {
  return [await resolveSpeechAudio(procedures, request, signal)];
}

/** The address of the speech, once the service has made it. A passing failure is given one more try. */
export async function resolveSpeechAudio(
  procedures: SpeechProcedures,
  request: SpeechRequest,
  signal: AbortSignal,
): Promise<string | undefined> {
  throwIfAborted(signal);
  let answer = await ensure(procedures, request);
  const deadline = Date.now() + DEADLINE_MS;
  let retried = false;
  while (true) {
    while (answer.status === 'generating') {
      await waitBeforeCall(waitMs(answer), deadline, signal);
      const progress = await procedures.status({ assetId: answer.assetId });
      answer = progress.status === 'ready' ? await ensure(procedures, request) : progress;
    }
    throwIfAborted(signal);
    if (answer.status === 'ready') return answer.audioUrl;
    if (retried || !isPassing(answer.errorCode)) {
      throw new Error('Audio could not be prepared. Please try again shortly.');
    }
    retried = true;
    await waitBeforeCall(Math.min(waitMs(answer), deadline - Date.now()), deadline, signal);
    answer = await ensure(procedures, request);
  }
}

export function throwIfAborted(signal: AbortSignal): void {
  if (signal.aborted) throw abortReason(signal);
}

async function ensure(procedures: SpeechProcedures, request: SpeechRequest): Promise<SpeechAnswer> {
  const answer = await procedures.ensure(request);
  const wanted = request.kind === 'example' ? request.audioRevision : undefined;
  if (wanted !== undefined && answer.audioRevision !== wanted) {
    throw new Error('This example changed. Please refresh it before playing audio.');
  }
  return answer;
}

async function waitBeforeCall(ms: number, deadline: number, signal: AbortSignal): Promise<void> {
  throwIfAborted(signal);
  if (Date.now() >= deadline) throw new Error('Audio is still being prepared. Please try again.');
  await new Promise<void>((resolve, reject) => {
    const abort = () => {
      clearTimeout(timer);
      reject(abortReason(signal));
    };
    const timer = setTimeout(() => {
      signal.removeEventListener('abort', abort);
      resolve();
    }, ms);
    signal.addEventListener('abort', abort, { once: true });
  });
}

const waitMs = ({ retryAfterMs = 0 }: SpeechAnswer): number => Math.max(SHORTEST_WAIT_MS, retryAfterMs);

const passingFailures = new Set([
  'GENERATION_FAILED',
  'GENERATION_INTERRUPTED',
  'PROVIDER_BUSY',
  'RATE_LIMITED',
  'DOUBAO_INVALID_AUDIO',
  'DOUBAO_UNAVAILABLE',
  'DOUBAO_SYNTHESIS_FAILED',
  'DOUBAO_HTTP_429',
]);

const isPassing = (code = ''): boolean => passingFailures.has(code) || /^DOUBAO_HTTP_5\d\d$/.test(code);

function abortReason(signal: AbortSignal): unknown {
  if (signal.reason !== undefined) return signal.reason;
  const error = new Error('The operation was aborted.');
  error.name = 'AbortError';
  return error;
}
