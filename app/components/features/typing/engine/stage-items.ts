import type { Token } from '@wendle/common/contract';
import type { TypingDeckItem, TypingMode } from '@wendle/common/typing-practice';
import { type ExpectedAnswer, expectAnswer } from './expected-answer';
import {
  buildKanaTarget,
  buildRubyParts,
  buildWrittenTarget,
  displayReading,
  isKatakanaWord,
  kanaTargetText,
  type TypingRubyPart,
  type TypingTarget,
} from './typing-target';

/** One item of a deck, prepared for typing. */
export interface TypingStageItem {
  readonly item: TypingDeckItem;
  /** What is typed. */
  readonly text: string;
  readonly tokens: readonly Token[] | null;
  readonly written: TypingTarget;
  readonly kana: TypingTarget;
  /** The kana to type, in hiragana. */
  readonly kanaText: string;
  readonly isKatakana: boolean;
  readonly ruby: readonly TypingRubyPart[];
  readonly answer: ExpectedAnswer;
  /** Its example sentence was asked for, and it has none. */
  readonly fallback: boolean;
}

export const buildStageItems = (items: readonly TypingDeckItem[], mode: TypingMode): TypingStageItem[] =>
  items.map((item) => {
    const example = mode === 'sentence' ? item.example : null;
    const text = example?.textJa ?? item.text;
    const { reading, tokens } = example ?? item;
    const kana = buildKanaTarget(displayReading(text, reading));
    const kanaText = kanaTargetText(kana);
    const ruby = buildRubyParts(text, tokens, reading);
    return {
      item,
      text,
      tokens,
      written: buildWrittenTarget(text),
      kana,
      kanaText,
      isKatakana: isKatakanaWord(text),
      ruby,
      answer: expectAnswer({ written: text, reading: kanaText, ruby }),
      fallback: mode === 'sentence' && !example,
    };
  });
