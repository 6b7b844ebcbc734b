/**
 * Short words for buttons and states that belong to no single screen, all of them fixed strings.
 */
export const common = {
  cached: 'Cached',
  back: 'Back',
  cancel: 'Cancel',
  close: 'Close',
  continue: 'Continue',
  done: 'Done',
  refresh: 'Refresh',
  loading: 'Loading',
  loadingMore: 'Loading more',
  // No screen shows this.
  processing: 'Working…',
  retryLater: 'Please try again later.',
  pageUnavailable: "This page can't be opened right now",
};
