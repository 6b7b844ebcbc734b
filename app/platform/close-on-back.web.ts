/** What lies over the page, the latest last. */
const overPage = new Set<() => unknown>();
/** The page on whose lent step the tab stands. */
let lender: string | undefined = window.history.state?.lent && window.history.state.id;

/**
 * Back closes what lies over a page before it leaves the page. For that the page lends a step of the tab's history;
 * the next page takes it over, and with nothing left to close Back passes it by.
 */
export function closeOnBack(close: () => unknown): () => void {
  overPage.add(close);
  lendStep();
  return () => overPage.delete(close);
}

function lendStep(): void {
  const { state } = window.history;
  if (state?.lent || !state?.id) return;
  lender = state.id;
  window.history.pushState({ ...state, lent: true }, '');
}

/** Comes before the router's own listeners. */
export function takeStepBack(event: PopStateEvent): void {
  const { id, lent } = window.history.state ?? {};
  const isBack = !lent && id !== undefined && id === lender;
  lender = lent ? id : undefined;
  if (!isBack) return;
  // To the router nothing has happened.
  event.stopImmediatePropagation();
  const open = [...overPage];
  const closed = open.reverse().some((close) => close() !== false);
  if (!closed) window.history.back();
  else if (open.length > 1) lendStep();
}

/** Another page stands on the lent step now. */
export function takeOverStep(): void {
  lender = undefined;
}
