import { StyleSheet, View } from 'react-native';
import type { ReaderTextMetrics, WordFaces } from '../text/reader-text-metrics';
import type { ReaderToken } from '../text/reader-tokens';
import { RubyPart } from '../text/ruby-part';
import { isJapaneseMark, wordParts } from './word-parts';

interface WordGlyphsProps {
  token: ReaderToken;
  metrics: ReaderTextMetrics;
  faces: WordFaces;
  /** Whether a reading may reach over the mark beside the word. */
  overhangLeft: boolean;
  overhangRight: boolean;
}

/** A word's characters, with the readings that the reader wants to see above them. */
export function WordGlyphs({ token, metrics, faces, ...room }: WordGlyphsProps) {
  const latinFamily = isJapaneseMark(token) ? faces.family : faces.latinFamily;
  const glyphs = wordParts(token, metrics, room).map((part, index) => (
    <RubyPart key={index} part={part} metrics={metrics} faces={{ ...faces, latinFamily }} />
  ));
  return glyphs.length === 1 ? glyphs[0] : <View style={styles.parts}>{glyphs}</View>;
}

const styles = StyleSheet.create({
  parts: { flexDirection: 'row', alignItems: 'flex-end' },
});
