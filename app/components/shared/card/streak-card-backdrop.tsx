/*
 * Paints two faint glows behind a card's content, one from the top right in the brand colour and
 * one from the bottom left in the success colour, and adds a large flame if given a position.
 * Colours and opacities both depend on the current theme. The layer covers its parent and ignores
 * touches, so presses reach what lies beneath.
 */
import { useId } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { Defs, RadialGradient, Rect, Stop, Svg } from 'react-native-svg';
import { AppIcon } from '../icon/app-icon';
import { getThemeColors, useThemeRefresh } from '../theme/theme';

type FlamePosition = Pick<ViewStyle, 'top' | 'right' | 'bottom' | 'left'>;

const looks = {
  light: { brand: 0.16, success: 0.1, flame: 0.14 },
  dark: { brand: 0.22, success: 0.08, flame: 0.1 },
};

/** The glow behind a streak, in two corners of the card that it fills. */
export function StreakCardBackdrop({ flamePosition }: { flamePosition?: FlamePosition }) {
  const theme = useThemeRefresh();
  const { brand, success } = getThemeColors(theme);
  const look = looks[theme];
  // Gradients are looked up by id, across the whole page on the web, so each backdrop needs ids of
  // its own.
  const id = useId();
  // Each entry serves twice: as a gradient that fades from `opacity` to 0 at radius `r`, and as a
  // full-size rectangle filled with it.
  const glows = [
    { id: `${id}brand`, cx: '100%', cy: '0%', r: '80%', color: brand, opacity: look.brand },
    { id: `${id}success`, cx: '0%', cy: '100%', r: '65%', color: success, opacity: look.success },
  ];
  return (
    <View aria-hidden style={styles.fill}>
      <Svg width="100%" height="100%">
        <Defs>
          {glows.map(({ color, opacity, ...place }) => (
            <RadialGradient key={place.id} {...place}>
              <Stop offset="0" stopColor={color} stopOpacity={opacity} />
              <Stop offset="1" stopColor={color} stopOpacity={0} />
            </RadialGradient>
          ))}
        </Defs>
        {glows.map((glow) => (
          <Rect key={glow.id} width="100%" height="100%" fill={`url(#${glow.id})`} />
        ))}
      </Svg>
      {flamePosition && (
        <View style={[{ position: 'absolute', opacity: look.flame }, flamePosition]}>
          <AppIcon name="flame" size={96} color={brand} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { position: 'absolute', inset: 0, pointerEvents: 'none' } });
