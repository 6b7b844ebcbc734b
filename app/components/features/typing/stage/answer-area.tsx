/*
 * Picks the input for the current item and turns what it reports into stage actions. Keyboard
 * input uses one free field for all modes; otherwise the mode and the item decide between phrase
 * tiles and kana tiles. Progress lives in the stage's reducer, reached through `dispatch`.
 */
import { preferredRomajiFor } from '../engine/romaji-keys';
import type { TypingStageItem } from '../engine/stage-items';
import { isWrittenMode } from '../engine/stage-state';
import { KanaTilesPad } from '../pads/kana-tiles-pad';
import { SentenceChunkPad } from '../pads/sentence-chunk-pad';
import type { TilePadReports } from '../pads/use-tile-pad';
import { FreeInputField } from './free-input-field';
import type { ItemCardProps } from './item-card';

interface AnswerAreaProps extends ItemCardProps {
  item: TypingStageItem;
  goto: (index: number) => void;
}

/** Tiles for words, phrases for sentences, or the field for everything. */
export function AnswerArea({
  stage: { items, mode, session, input },
  dispatch,
  item,
  options,
  dictation,
  hintsOnDemand,
  speak,
  onInputFocus,
  takesFocus,
  goto,
}: AnswerAreaProps) {
  const { strictKanji, showReading } = options;

  if (options.inputMode === 'keyboard') {
    // Dictation gives no hint. With hints on demand, one appears only after a mistake in the
    // current item.
    const silent = dictation || (hintsOnDemand && !session.itemErrors[session.index]);
    // The hint covers just what is left: `reached.reading` counts the kana already typed, and the
    // slice starts there.
    return (
      <FreeInputField
        itemKey={item.item.key}
        takesFocus={takesFocus}
        input={input}
        onAnswer={(answer) => dispatch({ type: 'answer', at: Date.now(), strictKanji, ...answer })}
        onReplay={dictation && speak ? speak : undefined}
        hint={silent ? '' : preferredRomajiFor(item.kanaText.slice(input.reached.reading))}
        onFocus={onInputFocus}
      />
    );
  }

  // Both pads share these reports. Each action carries its own time, taken when the event happens
  // and not at render.
  const reports: TilePadReports = {
    onProgress: (position) => dispatch({ type: 'setProgress', at: Date.now(), position }),
    onMistake: () => dispatch({ type: 'recordError', at: Date.now() }),
    onHintTaken: () => dispatch({ type: 'takeHint', at: Date.now() }),
    onComplete: (chars) => dispatch({ type: 'completeItem', at: Date.now(), chars }),
  };
  const last = session.index === items.length - 1;
  // The last item has nothing to skip to, so the pads get no handler.
  const onSkip = last ? undefined : () => goto(session.index + 1);
  // Phrases need a written mode other than `word` and an item that isn't a fallback. The kana pad
  // takes the first reading that isn't empty, down to the text itself; `||` is needed there
  // because `??` would accept an empty string.
  return isWrittenMode(mode) && mode !== 'word' && !item.fallback ? (
    <SentenceChunkPad
      {...reports}
      itemKey={item.item.key}
      text={item.text}
      reading={item.kanaText}
      tokens={item.tokens}
      showReading={showReading}
      onSkip={onSkip}
    />
  ) : (
    <KanaTilesPad
      {...reports}
      itemKey={item.item.key}
      reading={item.kana.text || item.kanaText || item.text}
      showReading={showReading}
      concealed={dictation}
      onSkip={onSkip}
    />
  );
}
