const ANSWER_LIMIT_MS = 3_000;

/** Opens the page anew if the server has replaced its build: what it no longer has belonged to the old one. */
export async function reloadServedApp({ always = false, beforeReload = async () => {} } = {}): Promise<void> {
  try {
    const signal = AbortSignal.timeout(ANSWER_LIMIT_MS);
    const answer = await fetch(location.href, { cache: 'no-store', signal });
    const served = await answer.text();
    const files = [...document.querySelectorAll('body > script[src]')].map((script) =>
      script.getAttribute('src'),
    );
    const isReplaced = files.some((file) => file && !served.includes(file));
    if (!answer.ok || !(isReplaced || always)) return;
    await beforeReload();
    location.reload();
  } catch {
    // The server is out of reach.
  }
}
