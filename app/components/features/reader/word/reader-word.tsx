import { memo, useSyncExternalStore } from 'react';
import type { ReaderTextMetrics } from '../text/reader-text-metrics';
import type { ReaderToken } from '../text/reader-tokens';
import { DrawnWord } from './drawn-word';
import type { SpokenWords } from './spoken-words';
import { wordLook } from './word-look';

interface ReaderWordProps {
  token: ReaderToken;
  /** Its place in the paragraph's tokens. */
  index: number;
  spoken: SpokenWords;
  /** Whether its lookup is open. */
  selected: boolean;
  metrics: ReaderTextMetrics;
  lookUp: (word: string) => string;
  onSelectToken: (token: ReaderToken) => void;
  onLongPress: () => void;
  /** Whether a reading may reach over the mark beside the word. */
  overhangLeft?: boolean;
  overhangRight?: boolean;
}

/** One word of a paragraph. It redraws by itself when the narration reaches or leaves it. */
export const ReaderWord = memo(function ReaderWord({
  token,
  index,
  spoken,
  selected,
  metrics,
  lookUp,
  onSelectToken,
  onLongPress,
  overhangLeft = false,
  overhangRight = false,
}: ReaderWordProps) {
  const isSpoken = useSyncExternalStore(spoken.subscribe, () => spoken.has(index));
  const isInSpokenSentence = useSyncExternalStore(spoken.subscribe, () => spoken.inSentence(index));
  const { highlightSaved } = metrics;
  return (
    <DrawnWord
      token={token}
      metrics={metrics}
      look={wordLook(token, { isSpoken, isInSpokenSentence, isSelected: selected, highlightSaved })}
      label={token.isLookupCandidate ? lookUp(token.text) : null}
      onPress={() => onSelectToken(token)}
      onLongPress={onLongPress}
      overhangLeft={overhangLeft}
      overhangRight={overhangRight}
    />
  );
});
