export const notFound = {
  title: "This page doesn't exist",
  detail: 'The link may be out of date, or the page has moved.',
  home: 'Back to home',
};
