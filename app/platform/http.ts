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

/** An abort's error wherever the script engine has no such class of its own. */
export function abortError(message = 'The request was aborted'): Error {
  const error = new Error(message);
  error.name = 'AbortError';
  return error;
}
