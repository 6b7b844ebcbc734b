import { StyleSheet } from 'react-native';
import { visibleRuby } from '@/components/shared/ruby/furigana-mode';
import { FontRunText } from '@/components/shared/text/font-run-text';
import { PlainView } from '@/components/shared/text/plain-elements';
import type { ReaderTextMetrics, WordFaces } from '../text/reader-text-metrics';
import type { ReaderToken } from '../text/reader-tokens';
import { RubyPart } from '../text/ruby-part';
import { segmentOverhangs } from '../text/segment-overhangs';

interface WordGlyphsProps {
  token: ReaderToken;
  metrics: ReaderTextMetrics;
  faces: WordFaces;
  /** Whether a reading may reach over the mark beside the word. */
  overhangLeft: boolean;
  overhangRight: boolean;
}

/** A word's characters, with the readings that the reader wants to see above them. */
export function WordGlyphs({ token, metrics, faces, overhangLeft, overhangRight }: WordGlyphsProps) {
  const { showFurigana, furigana, fontSize, fontScale, line } = metrics;
  const parts = token.word.ruby.map((part) => ({
    ...part,
    visible: showFurigana && visibleRuby(part, furigana),
  }));
  if (!parts.some((part) => part.visible)) {
    // The Latin face has an ellipsis and quotes too, which aren't those of Japanese.
    const isMark = token.word.kind === 'symbol' && !/[a-z\d]/i.test(token.text);
    return (
      <FontRunText
        text={token.text}
        latinFamily={isMark ? faces.family : faces.latinFamily}
        otherFamily={faces.family}
        style={faces.style}
      />
    );
  }

  const overhangs = segmentOverhangs(parts, {
    fontSize,
    rubySize: line.rubySize,
    fontScale,
    leftRoom: overhangLeft,
    rightRoom: overhangRight,
  });
  const glyphs = parts.map(({ text, reading, visible }, index) => (
    <RubyPart
      key={index}
      text={text}
      reading={visible && reading ? reading : null}
      overhang={overhangs[index] ?? null}
      metrics={metrics}
      faces={faces}
    />
  ));
  return glyphs.length === 1 ? glyphs[0] : <PlainView style={styles.parts}>{glyphs}</PlainView>;
}

const styles = StyleSheet.create({
  parts: { flexDirection: 'row', alignItems: 'flex-end' },
});
