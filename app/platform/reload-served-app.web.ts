/** Opens the page anew if the server is there: what it no longer has belonged to a build that it has replaced. */
export async function reloadServedApp(): Promise<void> {
  const answer = await fetch(location.href, { cache: 'no-store' }).catch(() => null);
  if (answer?.ok) location.reload();
}
