export const SEO_PAGE_STATUSES = ['draft', 'published', 'noindex'] as const;

export const SEO_PAGE_TYPES = ['pillar', 'cluster', 'level'] as const;

/** A guide on the website, written to answer one search phrase. */
export interface SeoTopicDefinition {
  readonly slug: string;
  readonly pageType: (typeof SEO_PAGE_TYPES)[number];
  readonly path: string;
  readonly title: string;
  readonly description: string;
  readonly primaryKeyword: string;
  readonly secondaryKeywords: readonly string[];
  /** Answers the search phrase before the sections go into it. */
  readonly directAnswer: string;
  readonly sections: readonly { readonly heading: string; readonly body: string }[];
  readonly faqs: readonly { readonly question: string; readonly answer: string }[];
}
