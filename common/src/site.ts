import { SITE_ORIGIN } from './client/origins';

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

declare const process: { readonly env: { readonly EXPO_PUBLIC_SITE_URL?: string } };

/** The server has the website's pages, too. A build whose website lies elsewhere sets EXPO_PUBLIC_SITE_URL. */
const origin = (process.env.EXPO_PUBLIC_SITE_URL || SITE_ORIGIN).replace(/\/+$/, '');

export const site: Site = {
  url: origin,
  name: 'Wendle',
  siteName: 'Wendle',
  description: 'Graded Japanese reading with furigana, translations and narration for every JLPT level.',
  tagline: ['Read Japanese at your level', 'One short story a day'],
  keywords: ['Japanese reading', 'graded reader', 'JLPT', 'furigana', 'Japanese vocabulary'],
  author: 'Wendle',
  authorUrl: `${origin}/about`,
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
  appStoreUrl: `${origin}/app`,
  supportEmail: 'support@wendle.example',
  socialProfiles: [],
  ogImage: `${origin}/share.png`,
  icons: [{ rel: 'icon', url: `${origin}/icon.svg`, type: 'image/svg+xml' }],
};
