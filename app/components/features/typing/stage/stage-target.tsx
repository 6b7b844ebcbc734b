import type { TypingStageItem } from '../engine/stage-items';
import { isWrittenMode, type StageState } from '../engine/stage-state';
import { characterCount } from '../engine/typing-target';
import { ReadingTargetView } from '../target/reading-target-view';
import { type TargetSize, WrittenTargetView } from '../target/written-target-view';
import type { TypingStageOptions } from './typing-stage';
import { useErrorCount } from './use-error-count';

interface StageTargetProps {
  stage: StageState;
  item: TypingStageItem;
  options: Required<TypingStageOptions>;
  dictation: boolean;
}

/** What is to be typed, and how much of it stands. With tiles the pad shows the progress. */
export function StageTarget({ stage: { mode, session, input }, item, options, dictation }: StageTargetProps) {
  const shakeKey = useErrorCount(session);
  const { inputMode, showReading } = options;
  const byKeyboard = inputMode === 'keyboard';
  const size = targetSize(item, mode !== 'sentence' && mode !== 'text');

  if (isWrittenMode(mode))
    return (
      <WrittenTargetView
        target={item.written}
        ruby={item.ruby}
        position={byKeyboard ? input.reached.written : undefined}
        showReading={showReading && !dictation}
        size={size}
        shakeKey={shakeKey}
        concealed={dictation}
      />
    );

  return (
    <>
      {!dictation && (
        <WrittenTargetView target={item.written} ruby={item.ruby} showReading={false} size={size} />
      )}
      {byKeyboard && (
        <ReadingTargetView
          target={item.kana}
          position={input.reached.reading}
          pending={input.pending}
          showReading={showReading && !dictation}
          size={size}
          shakeKey={shakeKey}
        />
      )}
    </>
  );
}

const targetSize = ({ text, fallback }: TypingStageItem, isWord: boolean): TargetSize =>
  (isWord || fallback) && characterCount(text) <= 5 ? 'word' : 'sentence';
