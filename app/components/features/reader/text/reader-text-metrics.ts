/*
 * Computes the sizes, vertical places, font families and styles that the words of a text share,
 * from the typography, the furigana settings, the romaji switch and the system font scale. The
 * plain line metrics come first, then the scale is applied and the places of tint, rule and
 * readings are derived from where the glyphs end. The last result is held at module level and
 * returned again while the inputs stay the same.
 */
import { StyleSheet, type TextStyle } from 'react-native';
import type { FuriganaSettings } from '@/components/shared/ruby/furigana-mode';
import { fontFamilies } from '@/components/shared/text/font-families';
import { colors } from '@/components/shared/theme/theme';
import { ownTextScale } from '@/platform/text-scaling';
import { glyphBottom, type ReaderLineMetrics, RULE_GAP, readerLineMetrics } from './reader-line-metrics';
import { type ReaderTypography, readerFontFamily } from './reader-typography';

/** How a word's characters are set. */
export interface WordFaces {
  /** For Japanese. */
  readonly family: string;
  readonly latinFamily: string;
  readonly style: TextStyle;
}

/** What all words of a text share: computed once for them. Places count from a word's top. */
export interface ReaderTextMetrics {
  readonly furigana: FuriganaSettings;
  readonly showFurigana: boolean;
  readonly showRomaji: boolean;
  readonly highlightSaved: boolean;
  /**
   * Before the font scale, like the line metrics; the heights and places below already include it.
   */
  readonly fontSize: number;
  readonly fontScale: number;
  readonly line: ReaderLineMetrics;
  /** Between two lines. */
  readonly rowGap: number;
  /** Height of the line of readings, if there is one. */
  readonly rubyBlock: number;
  readonly rubyTop: number;
  readonly ruleTop: number;
  readonly tintTop: number;
  readonly tintHeight: number;
  readonly regular: WordFaces;
  /** For words that stand out. */
  readonly medium: WordFaces;
  readonly rubyStyle: TextStyle;
  /**
   * Its top padding leaves room for the gap and the rule between the word and its romaji: 5 points
   * times the font scale.
   */
  readonly romajiStyle: TextStyle;
}

/**
 * A tuple, so that the inputs can be kept and compared position by position.
 */
type MetricsInputs = [
  typography: ReaderTypography,
  furigana: FuriganaSettings,
  showRomaji: boolean,
  fontScale: number,
];

/**
 * Holds a single entry, so two texts with different settings that take turns displace each other's
 * metrics.
 */
let latest: { inputs: MetricsInputs; metrics: ReaderTextMetrics } | undefined;

/** The paragraphs of an article are set alike, so each finds the metrics of the one before. */
export function readerTextMetrics(...inputs: MetricsInputs): ReaderTextMetrics {
  // Inputs are compared by identity. An equal but newly created typography or furigana object
  // causes a new measurement and a new result object.
  if (!latest || inputs.some((input, index) => input !== latest?.inputs[index])) {
    latest = { inputs, metrics: measureReaderText(...inputs) };
  }
  return latest.metrics;
}

function measureReaderText(
  ...[typography, furigana, showRomaji, systemFontScale]: MetricsInputs
): ReaderTextMetrics {
  const { fontFamily, fontSize, lineSpacing, highlightSaved } = typography;
  // Zero, negative or undefined scales count as 1, which keeps sizes from collapsing.
  const fontScale = systemFontScale > 0 ? systemFontScale : 1;
  const showFurigana = furigana.mode !== 'off';
  const line = readerLineMetrics(fontSize, lineSpacing, { furigana: showFurigana, romaji: showRomaji });

  const rubyBlock = showFurigana ? line.rubyLineHeight * fontScale : 0;
  // With 28 points, readings and scale 1, the readings take 16 and the glyphs end 36.068 into
  // their line, so this is 52.068.
  const glyphBottomY = rubyBlock + glyphBottom(line.lineHeight * fontScale, fontSize * fontScale);
  // A tenth of the font size, but at least 2: 28 points give 3, 18 points give 2.
  const tintPadding = Math.max(2, Math.round(fontSize * 0.1)) * fontScale;
  const tintTop = glyphBottomY - fontSize * fontScale - tintPadding;
  // With romaji the tint covers that line too; without it, the padding below the glyphs equals the
  // one above.
  const tintBottom = showRomaji
    ? rubyBlock + (line.lineHeight + line.romajiLineHeight) * fontScale
    : glyphBottomY + tintPadding;

  const family = readerFontFamily(fontFamily);
  // The serif setting uses one family for Japanese, Latin and medium words alike, so words that
  // stand out differ only in colour.
  const isSerif = fontFamily === 'serif';
  // Font sizes and line heights of text take this scale, while paddings and places take the font
  // scale itself. Mixing them up would shift tint and rule away from the glyphs wherever the two
  // differ.
  const textScale = ownTextScale(fontScale);
  const text = {
    fontSize: fontSize * textScale,
    lineHeight: line.lineHeight * textScale,
    paddingTop: rubyBlock,
  };
  // Registered, because hundreds of words share them.
  const styles = StyleSheet.create({
    regular: { ...text, color: colors.ink },
    medium: { ...text, color: colors.brandDark },
    ruby: {
      color: colors.muted,
      fontFamily: fontFamilies.cjk,
      fontSize: line.rubySize * textScale,
      lineHeight: line.rubyLineHeight * textScale,
    },
    romaji: {
      color: colors.muted,
      fontFamily: fontFamilies.latin,
      fontSize: line.romajiSize * textScale,
      lineHeight: (line.romajiSize + 2) * textScale,
      paddingTop: (line.romajiLineHeight - line.romajiSize - 2) * fontScale,
    },
  });
  return {
    furigana,
    showFurigana,
    showRomaji,
    highlightSaved,
    fontSize,
    fontScale,
    line,
    rowGap: showFurigana || showRomaji ? 4 : 0,
    rubyBlock,
    // A little below their own line: closer to their kanji than to the text above.
    rubyTop: Math.round(fontSize * 0.16) * fontScale,
    ruleTop: glyphBottomY + RULE_GAP,
    tintTop,
    tintHeight: tintBottom - tintTop,
    regular: { family, latinFamily: isSerif ? family : fontFamilies.latin, style: styles.regular },
    medium: {
      family: isSerif ? family : fontFamilies.cjkMedium,
      latinFamily: isSerif ? family : fontFamilies.latinMedium,
      style: styles.medium,
    },
    rubyStyle: styles.ruby,
    romajiStyle: styles.romaji,
  };
}
