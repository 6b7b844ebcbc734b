/**
 * What a screen shows after it has crashed, with labels for retrying and for going home.
 */
export const errorBoundary = {
  title: 'Something went wrong',
  detail: 'This screen ran into a problem and it has been reported. Please try again.',
  retry: 'Try again',
  home: 'Back to home',
};
