import { StyleSheet } from 'react-native';
import { classNameOf } from '@/components/shared/text/class-name-of.web';
import type { ReaderTextMetrics } from '../text/reader-text-metrics';

/** What the elements of a text's words are drawn by. All words share them. */
export interface WordClasses {
  readonly regular: string;
  readonly medium: string;
  readonly reading: string;
  readonly romaji: string;
}

/** How far the box of a reading reaches beyond its part, so that none ever wraps. */
export const READING_REACH = 100;

const known = new WeakMap<ReaderTextMetrics, WordClasses>();

export function wordClasses(metrics: ReaderTextMetrics): WordClasses {
  const classes = known.get(metrics) ?? nameClasses(metrics);
  known.set(metrics, classes);
  return classes;
}

function nameClasses(metrics: ReaderTextMetrics): WordClasses {
  const { regular, medium, rubyStyle, romajiStyle, rubyBlock, rubyTop, rowGap, line, fontScale } = metrics;
  // A reading stands in the flow below its characters, rises above them, and takes no room.
  const rise = rubyBlock + line.lineHeight * fontScale - rubyTop;
  const styles = StyleSheet.create({
    regular: { fontFamily: regular.family, marginTop: rowGap },
    medium: { fontFamily: medium.family, marginTop: rowGap },
    reading: {
      marginTop: -rise,
      marginBottom: rise - line.rubyLineHeight * fontScale,
      marginHorizontal: -READING_REACH,
    },
  });
  const word = 'inline-block whitespace-pre rounded-md text-center align-bottom';
  return {
    regular: `${word} ${classNameOf([regular.style, styles.regular])}`,
    medium: `${word} ${classNameOf([medium.style, styles.medium])}`,
    reading: `pointer-events-none block select-none ${classNameOf([rubyStyle, styles.reading])}`,
    romaji: `block ${classNameOf(romajiStyle)}`,
  };
}
