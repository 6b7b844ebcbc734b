import { StyleSheet, Text, View } from 'react-native';
import { FontRunText } from '@/components/shared/text/font-run-text';
import type { WordPart } from '../word/word-parts';
import type { ReaderTextMetrics, WordFaces } from './reader-text-metrics';

interface RubyPartProps {
  part: WordPart;
  metrics: ReaderTextMetrics;
  faces: WordFaces;
}

/** One part of a word, with its reading centred above it. */
export function RubyPart({ part: { text, reading, overhang }, metrics, faces }: RubyPartProps) {
  const base = (
    <FontRunText text={text} latinFamily={faces.latinFamily} otherFamily={faces.family} style={faces.style} />
  );
  if (reading === null) return base;
  const { padding, shift } = overhang ?? { padding: 0, shift: 0 };
  return (
    <View style={padding > 0 && { paddingHorizontal: padding }}>
      {base}
      <Text
        style={[
          styles.reading,
          metrics.rubyStyle,
          { top: metrics.rubyTop },
          shift !== 0 && { left: shift - READING_REACH, right: -shift - READING_REACH },
        ]}
      >
        {reading}
      </Text>
    </View>
  );
}

/** How far the box of a reading reaches beyond its part, so that none ever wraps. */
const READING_REACH = 100;

const styles = StyleSheet.create({
  reading: {
    position: 'absolute',
    left: -READING_REACH,
    right: -READING_REACH,
    textAlign: 'center',
    pointerEvents: 'none',
  },
});
