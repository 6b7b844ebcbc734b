export const vocabularyExtrasEn = {
  articlesLoading: 'Finding related reading…',
  articlesFailed: "Related articles couldn't be loaded.",
  retry: 'Try again',
  relatedBlogs: 'Related blog posts',
};
