import type { TypingDeckItem, TypingMode } from '@wendle/common/typing-practice';
import {
  type AnswerInput,
  type AnswerRules,
  clearFreeInput,
  EMPTY_FREE_INPUT,
  type FreeInputState,
  takeAnswer,
} from './free-input';
import { buildStageItems, type TypingStageItem } from './stage-items';
import {
  createSessionState,
  reduceTypingSession,
  type TypingSessionAction,
  type TypingSessionState,
} from './typing-session';

/** A deck being typed. */
export interface StageState {
  /** Grows with each deck that is opened. */
  readonly run: number;
  readonly deck: readonly TypingDeckItem[];
  readonly mode: TypingMode;
  readonly items: readonly TypingStageItem[];
  readonly session: TypingSessionState;
  readonly input: FreeInputState;
}

export type StageAction =
  | { type: 'open'; deck: readonly TypingDeckItem[]; mode: TypingMode }
  | ({ type: 'answer' } & AnswerInput & Pick<AnswerRules, 'strictKanji'>)
  | { type: 'endFlash' }
  | Exclude<TypingSessionAction, { type: 'reset' }>;

export function openStage(deck: readonly TypingDeckItem[], mode: TypingMode, run = 1): StageState {
  const items = buildStageItems(deck, mode);
  return { run, deck, mode, items, session: createSessionState(items.length), input: EMPTY_FREE_INPUT };
}

export const isWrittenMode = (mode: TypingMode): boolean => mode !== 'kana';

export function reduceStage(state: StageState, action: StageAction): StageState {
  switch (action.type) {
    case 'open':
      return openStage(action.deck, action.mode, state.run + 1);
    case 'endFlash':
      return { ...state, input: { ...state.input, flash: null } };
    case 'answer': {
      const item = state.items[state.session.index];
      if (!item || state.session.status === 'finished') return state;
      const rules = { expectWritten: isWrittenMode(state.mode), strictKanji: action.strictKanji };
      const { input, actions } = takeAnswer(state.input, action, item, rules);
      return actions.reduce(play, { ...state, input });
    }
    default:
      return play(state, action);
  }
}

/** The field belongs to the item: another one begins with an empty one. */
function play(state: StageState, action: TypingSessionAction): StageState {
  const session = reduceTypingSession(state.session, action);
  const moved = session.index !== state.session.index;
  return { ...state, session, input: moved ? clearFreeInput(state.input) : state.input };
}
