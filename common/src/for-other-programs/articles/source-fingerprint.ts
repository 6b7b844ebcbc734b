/*
 * Turns the parts of a source that matter to a plan into one SHA-256 digest in hexadecimal, so
 * that two sources can be compared by a short string.
 */
import type { AbilityBand } from '../../levels/ability-bands';
import type { ArticleFormat } from '../dialogue/dialogue-format';
import { ARTICLE_GENERATION_POLICY } from './generation-policy';

export type ArticleSource = {
  readonly originalTitle: string;
  readonly originalText: string;
  /** Where the text comes from. */
  readonly source?: string | null;
  readonly abilityBands: readonly AbilityBand[];
  readonly format: ArticleFormat;
};

/** Ties a generation plan to the source that it was made from: another source makes the plan void. */
export async function getArticleSourceFingerprint(article: ArticleSource): Promise<string> {
  const { originalTitle, originalText, source, abilityBands, format } = article;
  // Order and form are part of the digest. JSON keeps the borders between fields unambiguous, and
  // the format is added for dialogues alone, so other formats share a digest.
  const fields = [
    ARTICLE_GENERATION_POLICY,
    originalTitle.trim(),
    originalText.trim(),
    source?.trim() ?? '',
    abilityBands.toSorted(),
    ...(format === 'dialogue' ? [format] : []),
  ];
  const digest = await crypto.subtle.digest('SHA-256', new TextEncoder().encode(JSON.stringify(fields)));
  // Padding keeps two digits per byte: 10 becomes “0a”, and 32 bytes give 64 characters.
  return Array.from(new Uint8Array(digest), (byte) => byte.toString(16).padStart(2, '0')).join('');
}

declare const crypto: {
  readonly subtle: { digest(algorithm: 'SHA-256', data: Uint8Array): Promise<ArrayBuffer> };
};
declare const TextEncoder: new () => { encode(text: string): Uint8Array };
