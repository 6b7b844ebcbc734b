/**
 * Texts for saving: sign-in prompts for articles and for words, and a failure message for
 * articles.
 */
export const bookmarks = {
  articleGate: {
    title: 'Sign in to save articles',
    detail: 'Saved articles sync with your website account.',
  },
  articleFailed: "Couldn't save the article. Please try again later.",
  wordGate: {
    title: 'Sign in to save words',
    detail: 'Saved words sync with your website account.',
  },
};
