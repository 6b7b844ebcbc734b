/*
 * Turns a payload and a target tool into the place to open: a pathname with params in the app, a
 * path with search on the web site. Both functions first ask targetTakes whether the tool accepts
 * the payload, then choose by its kind. An accepted pair without a branch still ends in null, so
 * callers must be ready for null either way. Parameter names belong to each receiver: typing reads
 * words from w in the app but from words on the web.
 */
import { getJlptLevelSlug, type JlptLevel } from '../levels/jlpt-levels';
import { TYPING_PRACTICE_PATH } from '../typing-practice/typing-modes';
import { HANDOFF_WORD_SEPARATOR } from './handoff-search';
import {
  type ToolHandoffPayload,
  type ToolHandoffSource,
  type ToolTargetId,
  targetTakes,
} from './tool-targets';

type Parameters = Record<string, string>;

/** The app's screen that takes something over, or null when it takes no such thing. */
export function appHandoffRoute(
  target: ToolTargetId,
  payload: ToolHandoffPayload,
  from: ToolHandoffSource,
): { pathname: string; params: Parameters } | null {
  if (!targetTakes(target, payload)) return null;
  if (payload.kind === 'words') {
    const words = payload.words.join(HANDOFF_WORD_SEPARATOR);
    if (target === 'sentence-builder')
      return { pathname: '/tools/sentence', params: { w: words, ...singleWordChoice(payload), from } };
    if (target === 'typing') return { pathname: '/tools/typing', params: { w: words, from } };
    // The check above lets strokes have exactly one word, so the joined text holds no separator.
    if (target === 'strokes') return { pathname: '/strokes', params: { text: words } };
  }
  if (payload.kind === 'record') {
    if (target === 'typing') return { pathname: '/tools/typing', params: { rid: payload.id, from } };
    if (target === 'translation')
      return { pathname: '/tools/translation', params: { rid: payload.id, from } };
  }
  // Worksheet accepts words but has no branch above, so a hand-off to it ends here.
  return null;
}

/** The page of the product's web site that takes something over, or null likewise. */
export function webHandoffLink(
  target: ToolTargetId,
  payload: ToolHandoffPayload,
  from: ToolHandoffSource,
): { path: string; search: Parameters } | null {
  if (!targetTakes(target, payload)) return null;
  if (payload.kind === 'words') {
    const words = payload.words.join(HANDOFF_WORD_SEPARATOR);
    if (target === 'sentence-builder')
      return { path: '/words/sentence-builder', search: { w: words, ...singleWordChoice(payload), from } };
    // Typing practice tells its inputs apart by source: words here, sentence for a stored record,
    // and the collection's own name for a source payload.
    if (target === 'typing') return { path: TYPING_PRACTICE_PATH, search: { source: 'words', words, from } };
    if (target === 'worksheet') return { path: '/words/worksheet', search: { words, from } };
  }
  if (payload.kind === 'record') {
    const rid = payload.id;
    if (target === 'typing')
      return { path: TYPING_PRACTICE_PATH, search: { source: 'sentence', rid, mode: 'text', from } };
    if (target === 'translation') return { path: '/words/translation', search: { rid, from } };
  }
  if (payload.kind === 'source' && target === 'typing')
    return { path: TYPING_PRACTICE_PATH, search: { source: payload.source, from } };
  if (payload.kind === 'level' && target === 'jlpt-list')
    return { path: jlptListPath(payload.level), search: {} };
  // The learn target accepts a source or a level, yet matches no branch above and so gives null.
  return null;
}

export const jlptListPath = (level: JlptLevel): string => `/kanji/jlpt/${getJlptLevelSlug(level)}`;

/**
 * A pronunciation and a reading belong to one word, so with two or more words both are dropped.
 * Missing or empty ones get no key, since the parameters hold strings only.
 */
function singleWordChoice({
  words,
  pronunciationId,
  reading,
}: Extract<ToolHandoffPayload, { kind: 'words' }>): Parameters {
  if (words.length !== 1) return {};
  return { ...(pronunciationId && { p: pronunciationId }), ...(reading && { r: reading }) };
}
