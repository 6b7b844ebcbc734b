import type { TypingTarget } from '../engine/typing-target';

export interface TargetProgress {
  /** The unit that is due next; none behind the last. */
  readonly current: number | undefined;
  /** Typed, or punctuation between typed characters. */
  readonly isDone: (unit: number) => boolean;
}

/** What a position, counted in typable characters, means for each unit of a target. */
export function targetProgress({ typable }: TypingTarget, position: number): TargetProgress {
  const lastDone = position > 0 ? (typable[position - 1] ?? typable.at(-1) ?? -1) : -1;
  return { current: typable[position], isDone: (unit) => unit <= lastDone };
}
