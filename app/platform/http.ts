/** A request that neither follows a redirect nor carries cookies: the app signs in with bearer tokens only. */
export async function httpFetch(request: string | Request, init: RequestInit = {}): Promise<Response> {
  const signal = init.signal ?? (typeof request === 'string' ? null : request.signal);
  if (signal?.aborted) throw signal.reason ?? abortError();
  try {
    return await fetch(request, { redirect: 'manual', credentials: 'omit', ...init });
  } catch (error) {
    // An abort ends as a plain error on Android; taken for a network failure it would be tried again.
    throw signal?.aborted ? (signal.reason ?? abortError()) : error;
  }
}

/**
 * The whole text of an answer. `onPiece` hears of each piece that comes, and an abort ends the wait at once: a phone
 * doesn't always tell that the connection was cut.
 */
export async function readText(
  { body }: Response,
  signal?: AbortSignal | null,
  onPiece: () => void = () => {},
): Promise<string> {
  if (!body) return '';
  const reader = body.getReader();
  // A phone decodes in script: better while the rest is on its way than all of it at the end.
  const decoder = new TextDecoder();
  let text = '';
  let giveUp = () => {};
  const aborted = new Promise<never>((_, reject) => {
    giveUp = () => reject(signal?.reason ?? abortError());
    if (signal?.aborted) giveUp();
    else signal?.addEventListener('abort', giveUp, { once: true });
  });
  try {
    while (true) {
      const { done, value } = await Promise.race([reader.read(), aborted]);
      if (done) return text + decoder.decode();
      onPiece();
      text += decoder.decode(value, { stream: true });
    }
  } finally {
    signal?.removeEventListener('abort', giveUp);
  }
}

/** An abort's error wherever the script engine has no such class of its own. */
export function abortError(message = 'The request was aborted'): Error {
  const error = new Error(message);
  error.name = 'AbortError';
  return error;
}
