import type { StoredJapaneseToken } from './stored-token-schema';

/** A morpheme of a text. Offsets count UTF-16 units. */
export type JapaneseToken = {
  readonly surface: string;
  readonly start: number;
  readonly end: number;
  readonly reading: string;
  readonly lemma: string;
  readonly pos: string;
  readonly posDetail: readonly string[];
  readonly conjugationType?: string;
  readonly conjugationForm?: string;
  /** The analyser did not know the word. What storage gives is always known. */
  readonly unknown: boolean;
};

export function fromStoredJapaneseTokens(stored: readonly StoredJapaneseToken[]): JapaneseToken[] {
  return stored.map(
    ({ surface, start, reading, lemma, pos, posDetail, conjugationType, conjugationForm }) => ({
      surface,
      start,
      end: start + surface.length,
      reading,
      lemma: lemma ?? surface,
      pos,
      posDetail: posDetail ?? [],
      conjugationType,
      conjugationForm,
      unknown: false,
    }),
  );
}

export function toStoredJapaneseTokens(tokens: readonly JapaneseToken[]): StoredJapaneseToken[] {
  return tokens.map(
    ({ surface, start, reading, lemma, pos, posDetail, conjugationType, conjugationForm }) => ({
      surface,
      start,
      reading,
      ...(lemma && lemma !== surface && { lemma }),
      pos,
      ...(posDetail.length > 0 && { posDetail: [...posDetail] }),
      ...(conjugationType && { conjugationType }),
      ...(conjugationForm && { conjugationForm }),
    }),
  );
}

/** Whether the tokens tile the text. Only then do their offsets and readings belong to it. */
export function storedTokensMatchText(
  stored: readonly StoredJapaneseToken[] | null | undefined,
  text: string,
): boolean {
  if (!stored) return false;
  let end = 0;
  for (const { surface, start } of stored) {
    if (start !== end || !text.startsWith(surface, start)) return false;
    end += surface.length;
  }
  return end === text.length;
}

export function readingOfStoredTokens(stored: readonly StoredJapaneseToken[]): string {
  return stored.map(({ surface, reading }) => reading || surface).join('');
}

/** The tokens of one stretch of the text, counted from its start; null when it cuts through a token. */
export function sliceStoredTokens(
  stored: readonly StoredJapaneseToken[],
  start: number,
  end: number,
): StoredJapaneseToken[] | null {
  const inside = stored.filter((token) => token.start >= start && token.start < end);
  const first = inside.at(0);
  const last = inside.at(-1);
  if (!first || !last || first.start !== start || last.start + last.surface.length !== end) return null;
  return inside.map((token) => ({ ...token, start: token.start - start }));
}
