import type { ExpectedAnswer } from './expected-answer';
import { kanaVariants } from './kana-variants';
import { canPendingLeadTo } from './romaji-keys';
import type { TypingStageItem } from './stage-items';
import { convertTypedAnswer, judgeAnswer, type TypingEvaluation } from './typed-answer';
import type { TypingSessionAction } from './typing-session';
import { characterCount } from './typing-target';

/** The field that takes an answer in whatever way it is typed. */
export interface FreeInputState {
  readonly text: string;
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
  /** Such an n was kept, since the item can begin with it. */
  readonly keptN: boolean;
}

export interface AnswerNotice {
  readonly kind: 'readingCorrect' | 'convertToKanji';
  readonly written: string;
}

export interface AnswerInput {
  text: string;
  at: number;
  /**
   * "compose" while a keyboard still offers other characters for what was typed, which only browsers tell;
   * "settle" when it has stopped doing so.
   */
  kind: 'change' | 'submit' | 'compose' | 'settle';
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
  mismatch: false,
  notice: null,
  flash: null,
  errorMark: 0,
  reached: { written: 0, reading: 0 },
  pending: '',
  swallowUntil: 0,
  keptN: false,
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
  { text: typed, at, kind }: AnswerInput,
  item: TypingStageItem,
  { expectWritten, strictKanji }: AnswerRules,
): AnswerStep {
  // Settling brings no new text.
  const keystrokes: TypingSessionAction[] = kind === 'settle' ? [] : [{ type: 'keystroke', at }];
  const habit = kind === 'change' ? secondN(before, typed, at, item.kanaText) : null;
  if (habit === 'drop')
    return { input: { ...before, text: before.text, swallowUntil: 0, keptN: false }, actions: keystrokes };

  const input = { ...before, keptN: habit === 'keep' };

  if (kind === 'compose') {
    const { status, reached } = judgeAnswer(typed, item.answer, expectWritten);
    const shown = { ...input, text: typed };
    if (status === 'mismatch' || status === 'empty') return { input: shown, actions: keystrokes };
    return {
      input: { ...shown, reached, pending: '' },
      actions: [
        ...keystrokes,
        { type: 'setProgress', at, position: expectWritten ? reached.written : reached.reading },
      ],
    };
  }

  const submitted = kind === 'submit';
  const { text, pending } = convertTypedAnswer(typed, item.answer, item.isKatakana ? 'katakana' : 'hiragana');
  const evaluation = judgeAnswer(text, item.answer, expectWritten);
  const { status, reached } =
    submitted || text !== typed ? evaluation : (finishableKana(text, item.answer, evaluation) ?? evaluation);
  const target = expectWritten ? item.written : item.kana;
  const complete: TypingSessionAction = {
    type: 'completeItem',
    at,
    chars: Math.max(1, target.typable.length),
  };
  const progress: TypingSessionAction = {
    type: 'setProgress',
    at,
    position: expectWritten ? reached.written : reached.reading,
    pending,
  };
  const fine = {
    ...input,
    text,
    mismatch: false,
    notice: null,
    errorMark: 0,
    reached,
    pending,
  };

  switch (status) {
    case 'exact': {
      const mayRepeatN = item.kanaText.endsWith('ん') && typed.toLowerCase().endsWith('n');
      return {
        input: { ...fine, text: '', swallowUntil: mayRepeatN ? at + SWALLOW_N_MS : input.swallowUntil },
        actions: [...keystrokes, complete],
      };
    }
    case 'reading_match': {
      const notice: AnswerNotice = {
        kind: strictKanji ? 'convertToKanji' : 'readingCorrect',
        written: item.text,
      };
      return submitted && !strictKanji
        ? { input: { ...fine, text: '', flash: notice }, actions: [...keystrokes, progress, complete] }
        : { input: { ...fine, notice }, actions: [...keystrokes, progress] };
    }
    case 'mismatch': {
      const length = characterCount(text);
      const wrong = submitted || length > input.errorMark;
      return {
        input: { ...fine, mismatch: true, errorMark: wrong ? length : input.errorMark },
        actions: [...keystrokes, ...(wrong ? [{ type: 'recordError', at } as const] : []), progress],
      };
    }
    default:
      return { input: fine, actions: [...keystrokes, progress] };
  }
}

/**
 * A final ん is complete with one n, and many type a second. Where the next item begins with an n, the first is
 * kept, and the one right after it is dropped.
 */
function secondN(
  { text, swallowUntil, keptN }: FreeInputState,
  typed: string,
  at: number,
  kanaText: string,
): 'drop' | 'keep' | null {
  const letters = typed.toLowerCase();
  if (letters === 'nn' && keptN) return kanaText.startsWith('ん') ? null : 'drop';
  if (letters !== 'n' || text !== '' || at >= swallowUntil) return null;
  return canPendingLeadTo('n', kanaText, 0) ? 'keep' : 'drop';
}

/** A kana keyboard is on the way to the right kana when only marks or a small form are missing at the end. */
function finishableKana(
  text: string,
  answer: ExpectedAnswer,
  { status, reached }: TypingEvaluation,
): Pick<TypingEvaluation, 'status' | 'reached'> | null {
  if (status !== 'mismatch') return null;
  const characters = Array.from(text);
  const last = characters.pop() ?? '';
  const before = characters.join('');
  const finishable = kanaVariants(last).some(
    (kana) => judgeAnswer(before + kana, answer, false).status !== 'mismatch',
  );
  return finishable ? { status: 'prefix', reached } : null;
}
