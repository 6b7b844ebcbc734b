import { TOOL_HANDOFF_SOURCES, type ToolHandoffSource } from './tool-targets';

/** What a screen reads of the parameters with which a hand-off opens it. */
export interface HandoffSearch {
  /** Words, joined. */
  w?: string;
  /** The chosen pronunciation and reading of a single word. */
  p?: string;
  r?: string;
  /** A stored result. */
  rid?: string;
  from?: ToolHandoffSource;
  h?: string;
}

export const HANDOFF_WORD_SEPARATOR = ',';

/** A word as the sentence builder takes it. */
export const SENTENCE_BUILDER_WORD =
  /^[\p{Script=Han}\p{Script=Hiragana}\p{Script=Katakana}ー々〆ヵヶ]{1,12}$/u;

const UUID = /^[0-9a-f]{8}(?:-[0-9a-f]{4}){3}-[0-9a-f]{12}$/i;
const HANDLE = /^[\w-]{8,64}$/;
const MAX_JOINED_LENGTH = 200;

/** A parameter that breaks its rule counts as absent. Without the schema validator, which the app leaves out. */
export const handoffSearchSchema = {
  parse(parameters: Readonly<Record<string, unknown>>): HandoffSearch {
    const { w, p, r, rid, from, h } = parameters;
    const search: HandoffSearch = {
      w: trimmed(w, 0, MAX_JOINED_LENGTH),
      p: trimmed(p, 1, 100),
      r: trimmed(r, 1, 60),
      rid: matching(rid, UUID),
      from: TOOL_HANDOFF_SOURCES.find((source) => source === from),
      h: matching(h, HANDLE),
    };
    return Object.fromEntries(Object.entries(search).filter(([, value]) => value !== undefined));
  },
};

/** The words of a joined list, however they were separated. */
export function parseHandoffWords(joined: string | null | undefined, maximum = 8): string[] {
  const words = (joined ?? '').split(/[,，、\s]+/u).filter((word) => SENTENCE_BUILDER_WORD.test(word));
  return [...new Set(words)].slice(0, maximum);
}

/** Of these words, those that arrive: what no receiver takes is left out, and so is what the parameter can't hold. */
export function wordsThatArrive(words: readonly string[], maximum: number): string[] {
  const arriving: string[] = [];
  let length = 0;
  for (const word of new Set(words)) {
    if (!SENTENCE_BUILDER_WORD.test(word)) continue;
    length += word.length + (arriving.length > 0 ? HANDOFF_WORD_SEPARATOR.length : 0);
    if (arriving.length === maximum || length > MAX_JOINED_LENGTH) break;
    arriving.push(word);
  }
  return arriving;
}

function trimmed(value: unknown, minimum: number, maximum: number): string | undefined {
  const text = typeof value === 'string' ? value.trim() : null;
  return text !== null && text.length >= minimum && text.length <= maximum ? text : undefined;
}

const matching = (value: unknown, pattern: RegExp): string | undefined =>
  typeof value === 'string' && pattern.test(value) ? value : undefined;
