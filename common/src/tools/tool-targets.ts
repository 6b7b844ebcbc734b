import type { JlptLevel } from '../levels/jlpt-levels';

/** Where something that the learner is looking at can be handed on from. */
export const TOOL_HANDOFF_SOURCES = [
  'word-page',
  'word-book',
  'sentence-builder',
  'translation',
  'audio',
  'furigana',
  'review',
  'typing',
  'article',
  'topic-page',
] as const;

export type ToolHandoffSource = (typeof TOOL_HANDOFF_SOURCES)[number];

/** What a tool's request may name as the place that led to it. */
export const TOOL_HANDOFF_VIA = TOOL_HANDOFF_SOURCES;

export const TOOL_TARGET_IDS = [
  'sentence-builder',
  'translation',
  'audio',
  'typing',
  'worksheet',
  'strokes',
  'learn',
  'jlpt-list',
] as const;

export type ToolTargetId = (typeof TOOL_TARGET_IDS)[number];

export type ToolHandoffPayload =
  /** The chosen pronunciation and reading count for a single word. */
  | { kind: 'words'; words: readonly string[]; pronunciationId?: string; reading?: string }
  /** A stored result of a tool; `characters` is the length of its text. */
  | {
      kind: 'record';
      recordKind: 'sentence.builder' | 'translation.comparison';
      id: string;
      characters?: number;
    }
  | { kind: 'text'; text: string }
  /** A collection of words, by its name. */
  | { kind: 'source'; source: string }
  | { kind: 'level'; level: JlptLevel };

interface ToolTarget {
  labelKey: string;
  accepts: readonly ToolHandoffPayload['kind'][];
  maxWords?: number;
  maxCharacters?: number;
  access: 'signin' | 'free';
  /** Whether it lets an AI write something. */
  ai: boolean;
}

export const TOOL_HANDOFF_MAX_WORDS = { 'sentence-builder': 8, typing: 60, worksheet: 20 } as const;
export const TOOL_HANDOFF_COMPARISON_MAX_CHARACTERS = 50;

export const TOOL_TARGETS: Readonly<Record<ToolTargetId, ToolTarget>> = {
  'sentence-builder': {
    labelKey: 'sentenceBuilder',
    accepts: ['words'],
    maxWords: TOOL_HANDOFF_MAX_WORDS['sentence-builder'],
    access: 'signin',
    ai: true,
  },
  translation: {
    labelKey: 'translation',
    accepts: ['record', 'text'],
    maxCharacters: TOOL_HANDOFF_COMPARISON_MAX_CHARACTERS,
    access: 'signin',
    ai: true,
  },
  audio: { labelKey: 'audio', accepts: ['text'], access: 'signin', ai: true },
  typing: {
    labelKey: 'typing',
    accepts: ['words', 'record', 'source'],
    maxWords: TOOL_HANDOFF_MAX_WORDS.typing,
    access: 'free',
    ai: false,
  },
  worksheet: {
    labelKey: 'worksheet',
    accepts: ['words'],
    maxWords: TOOL_HANDOFF_MAX_WORDS.worksheet,
    access: 'free',
    ai: false,
  },
  strokes: { labelKey: 'strokes', accepts: ['words'], maxWords: 1, access: 'free', ai: false },
  learn: { labelKey: 'learn', accepts: ['source', 'level'], access: 'signin', ai: false },
  'jlpt-list': { labelKey: 'jlptList', accepts: ['level'], access: 'free', ai: false },
};

/** In the order in which a place offers them. */
export const ALLOWED_HANDOFFS: Readonly<Partial<Record<ToolHandoffSource, readonly ToolTargetId[]>>> = {
  'word-page': ['sentence-builder', 'typing', 'worksheet'],
  'word-book': ['sentence-builder'],
  'sentence-builder': ['translation', 'typing'],
  'topic-page': ['typing', 'worksheet', 'sentence-builder'],
};

/** What can be done with something at the place where it is shown. */
export const handoffTargets = (from: ToolHandoffSource, payload: ToolHandoffPayload): ToolTargetId[] =>
  (ALLOWED_HANDOFFS[from] ?? []).filter((target) => targetTakes(target, payload));

export function targetTakes(target: ToolTargetId, payload: ToolHandoffPayload): boolean {
  const { accepts, maxWords = Infinity, maxCharacters = Infinity } = TOOL_TARGETS[target];
  if (!accepts.includes(payload.kind)) return false;
  switch (payload.kind) {
    case 'words':
      return payload.words.length > 0 && payload.words.length <= maxWords;
    case 'record': {
      if (target === 'translation' && payload.recordKind === 'translation.comparison') return false;
      if (target === 'typing' && payload.recordKind !== 'sentence.builder') return false;
      return maxCharacters === Infinity || (payload.characters ?? Infinity) <= maxCharacters;
    }
    case 'text':
      return [...payload.text].length <= maxCharacters;
    default:
      return true;
  }
}

/** What is reported when something was handed on. */
export const toolHandoffEventParams = (handoff: {
  from: ToolHandoffSource;
  to: ToolTargetId;
  payload: ToolHandoffPayload['kind'];
  /** Where on the screen it was offered. */
  surface: string;
}) => ({
  from_tool: handoff.from,
  to_tool: handoff.to,
  payload_kind: handoff.payload,
  surface: handoff.surface,
});
