export const tabs = {
  articles: 'Articles',
  vocabulary: 'Dictionary',
  me: 'Me',
  search: 'Search',
  searchHint: 'Search words, readings and articles',
};
