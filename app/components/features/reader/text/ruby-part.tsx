import { StyleSheet } from 'react-native';
import { FontRunText } from '@/components/shared/text/font-run-text';
import { PlainText, PlainView } from '@/components/shared/text/plain-elements';
import type { ReaderTextMetrics, WordFaces } from './reader-text-metrics';
import type { ReadingOverhang } from './segment-overhangs';

interface RubyPartProps {
  text: string;
  /** Null where none is shown. */
  reading: string | null;
  /** Null for a reading that its kanji are wide enough for. */
  overhang: ReadingOverhang | null;
  metrics: ReaderTextMetrics;
  faces: WordFaces;
}

/** One part of a word, with its reading centred above it. */
export function RubyPart({ text, reading, overhang, metrics, faces }: RubyPartProps) {
  const base = (
    <FontRunText text={text} latinFamily={faces.latinFamily} otherFamily={faces.family} style={faces.style} />
  );
  if (reading === null) return base;
  const { padding, shift } = overhang ?? { padding: 0, shift: 0 };
  return (
    <PlainView style={padding > 0 && { paddingHorizontal: padding }}>
      {base}
      <PlainText
        style={[
          styles.reading,
          metrics.rubyStyle,
          shift !== 0 && { left: shift - READING_REACH, right: -shift - READING_REACH },
        ]}
      >
        {reading}
      </PlainText>
    </PlainView>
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
