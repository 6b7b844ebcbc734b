const OPEN_PAGE_KEY = 'wendle-open-page';

/** The browser's address bar takes the part of the system's links: rewritten before the router reads it. */
export function rewriteLaunchAddress(rewrite: (path: string) => string): void {
  if (window.history.state?.id) {
    // Loaded anew, the page has an address of the router's own, which says more than a link may. The main pages
    // share one, so the link of the page that was open comes back beside it.
    const link = readOpenPage();
    if (link) rewrite(link);
    return;
  }
  const { pathname, search } = window.location;
  const path = `${pathname}${search}`;
  const next = rewrite(path);
  if (next !== path) window.history.replaceState(window.history.state, '', next);
}

/** The browser's Back leaves the page for good. */
export function onLeaveByBack(_listener: () => void): void {}

export function keepOpenPage(link: string): void {
  try {
    sessionStorage.setItem(OPEN_PAGE_KEY, link);
  } catch {
    // Without storage a reload leads to the first page.
  }
}

function readOpenPage(): string | null {
  try {
    return sessionStorage.getItem(OPEN_PAGE_KEY);
  } catch {
    return null;
  }
}
