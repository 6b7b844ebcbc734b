import { StyleSheet, Text, View } from 'react-native';
import { colors } from '@/components/shared/theme/theme';
import type { ReaderTextMetrics } from '../text/reader-text-metrics';
import type { ReaderToken } from '../text/reader-tokens';
import { TokenRule } from '../text/token-rule';
import { WordButton } from './word-button';
import { WordGlyphs } from './word-glyphs';
import type { WordLook } from './word-look';
import { isJapaneseMark, wordRomaji } from './word-parts';

export interface DrawnWordProps {
  token: ReaderToken;
  metrics: ReaderTextMetrics;
  look: WordLook;
  /** What a tap on the word does, in words; null where it does nothing. */
  label: string | null;
  onPress: () => void;
  onLongPress: () => void;
  /** Whether a reading may reach over the mark beside the word. */
  overhangLeft: boolean;
  overhangRight: boolean;
}

/** A word in its look: the tint behind it, its characters and readings, and the rule under it. */
export function DrawnWord({
  token,
  metrics,
  look,
  label,
  onPress,
  onLongPress,
  overhangLeft,
  overhangRight,
}: DrawnWordProps) {
  const { showRomaji } = metrics;
  const style = [
    look.inBand ? { backgroundColor: colors.brandSoft } : styles.rounded,
    showRomaji && styles.centred,
    look.selected && styles.ownLayers,
  ];
  const content = (
    <>
      {look.selected && (
        <View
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
      {showRomaji && <Text style={metrics.romajiStyle}>{wordRomaji(token)}</Text>}
      {look.rule && <TokenRule rule={look.rule} top={metrics.ruleTop} />}
    </>
  );
  if (label === null) {
    // A screen reader would stop at each comma.
    return (
      <View aria-hidden={isJapaneseMark(token)} style={style}>
        {content}
      </View>
    );
  }
  return (
    <WordButton label={label} onPress={onPress} onLongPress={onLongPress} style={style}>
      {content}
    </WordButton>
  );
}

const styles = StyleSheet.create({
  rounded: { borderRadius: 6 },
  centred: { alignItems: 'center' },
  ownLayers: { zIndex: 0 },
  tint: { position: 'absolute', left: -2, right: -2, zIndex: -1, borderRadius: 5, pointerEvents: 'none' },
});
