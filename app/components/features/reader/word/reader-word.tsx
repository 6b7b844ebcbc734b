import { memo, useSyncExternalStore } from 'react';
import { StyleSheet } from 'react-native';
import { PlainText, PlainView } from '@/components/shared/text/plain-elements';
import { colors } from '@/components/shared/theme/theme';
import type { ReaderTextMetrics } from '../text/reader-text-metrics';
import type { ReaderToken } from '../text/reader-tokens';
import { TokenRule } from '../text/token-rule';
import type { SpokenWords } from './spoken-words';
import { WordButton } from './word-button';
import { WordGlyphs } from './word-glyphs';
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
  const { highlightSaved, showRomaji } = metrics;
  const look = wordLook(token, { isSpoken, isInSpokenSentence, isSelected: selected, highlightSaved });

  const style = [
    look.inBand ? { backgroundColor: colors.brandSoft } : styles.rounded,
    showRomaji && styles.centred,
    look.selected && styles.ownLayers,
  ];
  const content = (
    <>
      {look.selected && (
        <PlainView
          style={[
            styles.tint,
            { top: metrics.tintTop, height: metrics.tintHeight, backgroundColor: colors.brandSoft },
          ]}
        />
      )}
      <WordGlyphs
        token={token}
        metrics={metrics}
        faces={look.emphasised ? metrics.medium : metrics.regular}
        overhangLeft={overhangLeft}
        overhangRight={overhangRight}
      />
      {showRomaji && (
        <PlainText style={metrics.romajiStyle}>
          {token.word.kind === 'symbol' || !token.word.romaji ? ' ' : token.word.romaji}
        </PlainText>
      )}
      {look.rule && <TokenRule rule={look.rule} top={metrics.ruleTop} />}
    </>
  );

  if (!token.isLookupCandidate) return <PlainView style={style}>{content}</PlainView>;
  return (
    <WordButton
      label={lookUp(token.text)}
      onPress={() => onSelectToken(token)}
      onLongPress={onLongPress}
      style={style}
    >
      {content}
    </WordButton>
  );
});

const styles = StyleSheet.create({
  rounded: { borderRadius: 6 },
  centred: { alignItems: 'center' },
  ownLayers: { zIndex: 0 },
  tint: { position: 'absolute', left: -2, right: -2, zIndex: -1, borderRadius: 5, pointerEvents: 'none' },
});
