import type { TextChange } from '@/platform/text-composition';
import { canPendingLeadTo } from './romaji-keys';
import type { TypingStageItem } from './stage-items';
import { convertTypedAnswer, judgeAnswer, type TypingEvaluation } from './typed-answer';
import type { TypingSessionAction } from './typing-session';
import { characterCount } from './typing-target';

/** The field that takes an answer in whatever way it is typed. */
export interface FreeInputState {
  readonly text: string;
  /** What the keyboard won't replace any more, from the start. */
  readonly settled: string;
  readonly mismatch: boolean;
  /** Under the field: the reading is right, and the written form is still to come. */
  readonly notice: AnswerNotice | null;
  /** Above the next item, for a moment. */
  readonly flash: AnswerNotice | null;
  /** How long the answer was at its last error: only a longer one is another. */
  readonly errorMark: number;
  /** How far the answer has got in the written form and in the reading, and the romaji behind that place. */
  readonly reached: TypingEvaluation['reached'];
  readonly pending: string;
  /** Until then a lone n may be the second one of the item before, in ms. */
  readonly swallowUntil: number;
  /** The n just typed is all that it takes: a second one, typed out of habit, is dropped. */
  readonly singleN: boolean;
}

export interface AnswerNotice {
  readonly kind: 'readingCorrect' | 'convertToKanji';
  readonly written: string;
}

export interface AnswerInput {
  text: string;
  at: number;
  /** A composed text counts only when it settles. */
  kind: TextChange | 'settle' | 'submit';
}

export interface AnswerRules {
  /** The written form is asked for, and not the reading. */
  expectWritten: boolean;
  /** Where it is: a submitted reading doesn't do. */
  strictKanji: boolean;
}

interface AnswerStep {
  input: FreeInputState;
  actions: TypingSessionAction[];
}

export const EMPTY_FREE_INPUT: FreeInputState = {
  text: '',
  settled: '',
  mismatch: false,
  notice: null,
  flash: null,
  errorMark: 0,
  reached: { written: 0, reading: 0 },
  pending: '',
  swallowUntil: 0,
  singleN: false,
};

const SWALLOW_N_MS = 400;

/** For the next item. What was just answered still flashes, and an n may still follow it. */
export const clearFreeInput = ({ flash, swallowUntil }: FreeInputState): FreeInputState => ({
  ...EMPTY_FREE_INPUT,
  flash,
  swallowUntil,
});

/** What an answer does to the field and to the run. */
export function takeAnswer(
  before: FreeInputState,
  answer: AnswerInput,
  item: TypingStageItem,
  rules: AnswerRules,
): AnswerStep {
  const { text, at, kind } = answer;
  const keystroke: TypingSessionAction = { type: 'keystroke', at };
  const habit = kind === 'change' || kind === 'draft' ? habitualN(before, text, at, item.kanaText) : null;
  if (habit === 'extra')
    return { input: { ...before, swallowUntil: 0, singleN: false }, actions: [keystroke] };
  const judge = kind === 'compose' ? showComposed : judgeTyped;
  const step = judge({ ...before, singleN: habit === 'wanted' }, answer, item, rules);
  // Settling brings no new text.
  return kind === 'settle' ? step : { ...step, actions: [keystroke, ...step.actions] };
}

/** Other characters may still take the place of these: they count for nothing, and show how far they lead. */
function showComposed(
  before: FreeInputState,
  { text, at }: AnswerInput,
  item: TypingStageItem,
  { expectWritten }: AnswerRules,
): AnswerStep {
  const { status, reached } = judgeAnswer(text, item.answer, expectWritten);
  const input = { ...before, text };
  return status === 'mismatch' || status === 'empty'
    ? { input, actions: [] }
    : { input: { ...input, reached, pending: '' }, actions: [progressTo(reached, '', at, expectWritten)] };
}

function judgeTyped(
  before: FreeInputState,
  { text: typed, at, kind }: AnswerInput,
  item: TypingStageItem,
  { expectWritten, strictKanji }: AnswerRules,
): AnswerStep {
  const submitted = kind === 'submit';
  const { text, pending } = convertTypedAnswer(typed, item.answer, item.isKatakana ? 'katakana' : 'hiragana');
  const settled = kind === 'draft' ? settledPart(before, typed) : text;
  const { status, reached } = judgeAnswer(text, item.answer, expectWritten);
  const target = expectWritten ? item.written : item.kana;
  const complete: TypingSessionAction = {
    type: 'completeItem',
    at,
    chars: Math.max(1, target.typable.length),
  };
  const progress = progressTo(reached, pending, at, expectWritten);
  const endsInSingleN = item.kanaText.endsWith('ん') && typed.toLowerCase().endsWith('n');
  const input = { ...before, text, settled, mismatch: false, notice: null, errorMark: 0, reached, pending };

  switch (status) {
    case 'exact':
      return {
        input: { ...input, text: '', swallowUntil: endsInSingleN ? at + SWALLOW_N_MS : before.swallowUntil },
        actions: [complete],
      };
    case 'reading_match': {
      const kind = strictKanji ? 'convertToKanji' : 'readingCorrect';
      const notice: AnswerNotice = { kind, written: item.text };
      return submitted && !strictKanji
        ? { input: { ...input, text: '', flash: notice }, actions: [progress, complete] }
        : { input: { ...input, notice, singleN: endsInSingleN }, actions: [progress] };
    }
    case 'mismatch': {
      const length = characterCount(settled);
      const mismatch = judgeAnswer(settled, item.answer, expectWritten).status === 'mismatch';
      const counts = mismatch && (submitted || length > before.errorMark);
      return {
        input: { ...input, mismatch, errorMark: counts ? length : before.errorMark },
        actions: counts ? [{ type: 'recordError', at }, progress] : [progress],
      };
    }
    default:
      return { input, actions: [progress] };
  }
}

const progressTo = (
  { written, reading }: TypingEvaluation['reached'],
  pending: string,
  at: number,
  expectWritten: boolean,
): TypingSessionAction => ({
  type: 'setProgress',
  at,
  position: expectWritten ? written : reading,
  pending,
});

/**
 * One n completes a final ん, and many type a second. It may come late, into the field of the next item: one that
 * this item can begin with is kept, and then the one right after it is the extra one.
 */
function habitualN(
  { text, singleN, swallowUntil }: FreeInputState,
  typed: string,
  at: number,
  kanaText: string,
): 'extra' | 'wanted' | null {
  if (singleN && typed.toLowerCase() === `${text.toLowerCase()}n`) return 'extra';
  if (typed.toLowerCase() !== 'n' || text !== '' || at >= swallowUntil) return null;
  return canPendingLeadTo('n', kanaText, 0) ? 'wanted' : 'extra';
}

/**
 * A phone's keyboard rewrites the last kana with each tap, and a whole word with each candidate: what it has written
 * stands only once something is typed behind it. No key types a kanji, so that one more is a longer candidate.
 */
function settledPart({ text, settled }: FreeInputState, typed: string): string {
  const behind = typed.startsWith(text) ? typed.slice(text.length) : '';
  if (/^\P{Script=Han}/u.test(behind)) return text;
  let kept = settled;
  while (!typed.startsWith(kept)) kept = kept.slice(0, -1);
  return kept;
}
