/** The browser's address bar takes the part of the system's links: rewritten before the router reads it. */
export function rewriteLaunchAddress(rewrite: (path: string) => string): void {
  // Loaded anew, the page has an address of the router's own, which says more than a link may.
  if (window.history.state?.id) return;
  const { pathname, search } = window.location;
  const path = `${pathname}${search}`;
  const next = rewrite(path);
  if (next !== path) window.history.replaceState(window.history.state, '', next);
}
