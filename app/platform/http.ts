/** A request that neither follows a redirect nor carries cookies: the app signs in with bearer tokens only. */
export async function httpFetch(url: string, init: RequestInit = {}): Promise<Response> {
  const { signal } = init;
  if (signal?.aborted) throw abortError();
  try {
    return await fetch(url, { redirect: 'manual', credentials: 'omit', ...init });
  } catch (error) {
    // An abort ends as a plain error on Android; taken for a network failure it would be tried again.
    throw signal?.aborted ? abortError() : error;
  }
}

/** An abort's error wherever the script engine has no such class of its own. */
export function abortError(): Error {
  const error = new Error('The request was aborted');
  error.name = 'AbortError';
  return error;
}
