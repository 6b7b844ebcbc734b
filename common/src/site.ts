/** The product's public identity. Every value is a setting of the deployment. */
export type Site = {
  /** The website's origin without a trailing slash: an address is the origin and a path. */
  readonly url: string;
  readonly name: string;
  readonly siteName: string;
  readonly description: string;
  readonly tagline: readonly [string, string];
  readonly keywords: readonly string[];
  readonly author: string;
  readonly authorUrl: string;
  readonly contentUpdatedAt: string;
  readonly factsCheckedAt: string;
  readonly maker: {
    readonly name: string;
    readonly nameZh: string;
    readonly nameZhHant: string;
    readonly nameKo: string;
    readonly nameFr: string;
    readonly nameEs: string;
  };
  readonly appStoreUrl: string;
  readonly supportEmail: string;
  readonly socialProfiles: readonly string[];
  /** The share image of pages that have none of their own. */
  readonly ogImage: string;
  readonly icons: readonly { readonly rel: string; readonly url: string; readonly type: string }[];
};

const ORIGIN = 'https://wendle.example';

export const site: Site = {
  url: ORIGIN,
  name: 'Wendle',
  siteName: 'Wendle',
  description: 'Graded Japanese reading with furigana, translations and narration for every JLPT level.',
  tagline: ['Read Japanese at your level', 'One short story a day'],
  keywords: ['Japanese reading', 'graded reader', 'JLPT', 'furigana', 'Japanese vocabulary'],
  author: 'Wendle',
  authorUrl: `${ORIGIN}/about`,
  contentUpdatedAt: '2026-07-14',
  factsCheckedAt: '2026-07-14',
  maker: {
    name: 'Wendle',
    nameZh: 'Wendle',
    nameZhHant: 'Wendle',
    nameKo: 'Wendle',
    nameFr: 'Wendle',
    nameEs: 'Wendle',
  },
  appStoreUrl: `${ORIGIN}/app`,
  supportEmail: 'support@wendle.example',
  socialProfiles: [],
  ogImage: `${ORIGIN}/share.png`,
  icons: [{ rel: 'icon', url: `${ORIGIN}/icon.svg`, type: 'image/svg+xml' }],
};
