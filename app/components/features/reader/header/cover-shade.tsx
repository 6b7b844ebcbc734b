import { useId } from 'react';
import { StyleSheet } from 'react-native';
import Svg, { Defs, LinearGradient, Rect, Stop } from 'react-native-svg';
import { colors } from '@/components/shared/theme/theme';
import { useSafeAreaInsets } from '@/platform/safe-area';
import { useReaderArea } from '../reader-area';

const SHADE_BELOW_STATUS_BAR = 44;

/** Keeps the status bar and the buttons readable over a bright picture. */
export function CoverShade() {
  const { width } = useReaderArea();
  const height = useSafeAreaInsets().top + SHADE_BELOW_STATUS_BAR;
  const gradient = useId();
  const shade = colors.coverShade;
  return (
    <Svg width={width} height={height} style={styles.shade} aria-hidden>
      <Defs>
        <LinearGradient id={gradient} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor={shade} stopOpacity={0.3} />
          <Stop offset="0.55" stopColor={shade} stopOpacity={0.12} />
          <Stop offset="1" stopColor={shade} stopOpacity={0} />
        </LinearGradient>
      </Defs>
      <Rect width={width} height={height} fill={`url(#${gradient})`} />
    </Svg>
  );
}

const styles = StyleSheet.create({
  shade: { position: 'absolute', top: 0, left: 0, pointerEvents: 'none' },
});
