export const bookmarks = {
  articleGate: {
    title: 'Sign in to save articles',
    detail: 'Saved articles sync with your website account.',
  },
  wordGate: {
    title: 'Sign in to save words',
    detail: 'Saved words sync with your website account.',
  },
};
