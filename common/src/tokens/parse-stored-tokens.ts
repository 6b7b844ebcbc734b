/*
 * Checks an unknown value by hand and rebuilds it as a list of stored tokens, all or nothing: each
 * item is parsed alone, and one refused item makes the whole result null. The import is type-only
 * and vanishes at build time, so zod isn't loaded from here. The rules are therefore repeated by
 * hand and have to change together with the schema.
 */
import type { StoredJapaneseToken } from './stored-token-schema';

/**
 * Takes what the stored-token schema takes, for the app, which loads no schema validator. Null unless the
 * value is a list of sound tokens; unknown fields are dropped.
 */
export function parseStoredJapaneseTokens(value: unknown): StoredJapaneseToken[] | null {
  if (!Array.isArray(value)) return null;
  // A refused item adds nothing, so the list comes out shorter: two items with one bad give 1
  // against 2, hence null. An empty list gives 0 against 0 and stays [].
  const tokens = value.flatMap((item) => parseToken(item) ?? []);
  return tokens.length === value.length ? tokens : null;
}

function parseToken(value: unknown): StoredJapaneseToken | null {
  if (typeof value !== 'object' || value === null) return null;
  const { surface, start, reading, pos, posDetail, readingSource, ...rest }: Record<string, unknown> = {
    ...value,
  };
  const { lemma, conjugationType, conjugationForm, analyzedReading } = rest;
  // Kept in a const over const variables, so TypeScript narrows each field after the early return
  // and the result needs no casts.
  const isSound =
    isText(surface) &&
    surface !== '' &&
    isOffset(start) &&
    isText(reading) &&
    isText(pos) &&
    (posDetail === undefined || isTextList(posDetail)) &&
    (readingSource === undefined || readingSource === 'llm' || readingSource === 'editor') &&
    isOptionalText(lemma) &&
    isOptionalText(conjugationType) &&
    isOptionalText(conjugationForm) &&
    isOptionalText(analyzedReading);
  if (!isSound) return null;
  // An absent optional field gets no key at all, rather than one set to undefined. Empty strings
  // and an empty posDetail are kept.
  return {
    surface,
    start,
    reading,
    pos,
    ...(lemma !== undefined && { lemma }),
    ...(posDetail && { posDetail }),
    ...(conjugationType !== undefined && { conjugationType }),
    ...(conjugationForm !== undefined && { conjugationForm }),
    ...(readingSource && { readingSource }),
    ...(analyzedReading !== undefined && { analyzedReading }),
  };
}

function isText(value: unknown): value is string {
  return typeof value === 'string';
}

function isOptionalText(value: unknown): value is string | undefined {
  return value === undefined || isText(value);
}

function isTextList(value: unknown): value is string[] {
  return Array.isArray(value) && value.every(isText);
}

function isOffset(value: unknown): value is number {
  return Number.isSafeInteger(value) && Number(value) >= 0;
}
