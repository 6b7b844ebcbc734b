/*
 * Draws a thin line across the full width of the box it is positioned in, at the height given by
 * `top`. It takes no touches, so they reach the word.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Line } from 'react-native-svg';
import { colors } from '@/components/shared/theme/theme';
import type { WordRule } from '../word/word-look';

/** The mark under a word: solid while it is spoken, dotted for key words and saved ones. */
export function TokenRule({ rule, top }: { rule: WordRule; top: number }) {
  if (rule === 'spoken') {
    return <View style={[styles.rule, styles.solid, { top, backgroundColor: colors.brand }]} />;
  }
  // Each dash is only 0.1 long, so the round caps turn it into a dot about 1.9 wide, repeated
  // every 3.6.
  return (
    <View style={[styles.rule, { top }]}>
      <Svg width="100%" height={2}>
        <Line
          x1={1}
          y1={1}
          x2="100%"
          y2={1}
          stroke={rule === 'key' ? colors.brand : colors.info}
          strokeWidth={1.8}
          strokeLinecap="round"
          strokeDasharray={[0.1, 3.5]}
        />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  rule: { position: 'absolute', left: 0, right: 0, height: 2, pointerEvents: 'none' },
  solid: { borderRadius: 1 },
});
