/*
 * Lays out the whole glass bar over the bottom edge: a fade behind, a native glass surface, and a
 * row of items on top of it. Colours and sizes come from the props or DEFAULTS, and are packed
 * into two config objects for the native views. The bar keeps no selection of its own: activeIndex
 * marks the active item, and a press reports an index for the caller to act on. The same index
 * serves for colour, selection and both press handlers, so it must follow the order of tabs.
 */
import { useMemo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { type ColorScheme, useColorScheme } from '@/platform/appearance';
import { GlassBarNativeView, GlassFadeNativeView } from '@/platform/glass-views';
import { useSafeAreaInsets } from '@/platform/safe-area';
import { GlassTabBarItem } from './glass-tab-bar-item';
import { DEFAULTS } from './tab-bar-defaults';
import type { TabItem } from './tab-item';

export interface GlassTabBarProps {
  /**
   * Names serve as React keys, so each must be unique within the bar.
   */
  tabs: readonly TabItem[];
  activeIndex: number;
  onTabPress: (index: number) => void;
  /**
   * Without it a long press does nothing.
   */
  onTabLongPress?: (index: number) => void;
  primaryColor?: string;
  inactiveColor?: string;
  backgroundColor?: string;
  darkBackgroundColor?: string;
  screenBackgroundColor?: string;
  darkScreenBackgroundColor?: string;
  opacity?: number;
  cornerRadius?: number;
  blurRadius?: number;
  /**
   * Where false, neither margin is used and the row may reach the sides of its parent.
   */
  floating?: boolean;
  floatingMargin?: number;
  /**
   * Takes the value of floatingMargin when left out.
   */
  horizontalMargin?: number;
  labeled?: boolean;
  /**
   * The row takes the full width up to this, and is centred beyond it.
   */
  maxWidth?: number;
  /** In place of the app's own scheme. */
  colorScheme?: ColorScheme;
  /**
   * Applied last to the row, so it can override the height and maxWidth set here.
   */
  tabBarStyle?: StyleProp<ViewStyle>;
}

/** The space below the bar where the system's own bar takes less. */
const LEAST_BOTTOM_SPACE = 16;

/** Laid over the foot of its parent. What is selected is the caller's to decide. */
export function GlassTabBar({
  tabs,
  activeIndex,
  onTabPress,
  onTabLongPress,
  primaryColor = DEFAULTS.PRIMARY_COLOR,
  inactiveColor = DEFAULTS.INACTIVE_COLOR,
  backgroundColor = DEFAULTS.BACKGROUND_COLOR,
  darkBackgroundColor = DEFAULTS.DARK_BACKGROUND,
  screenBackgroundColor = DEFAULTS.LIGHT_SCREEN_BACKGROUND,
  darkScreenBackgroundColor = DEFAULTS.DARK_SCREEN_BACKGROUND,
  opacity = DEFAULTS.OPACITY,
  cornerRadius = DEFAULTS.CORNER_RADIUS,
  blurRadius = DEFAULTS.BLUR_RADIUS,
  floating = DEFAULTS.FLOATING,
  floatingMargin = DEFAULTS.TAB_BAR_MARGIN,
  horizontalMargin = floatingMargin,
  labeled = DEFAULTS.LABELED,
  maxWidth = DEFAULTS.MAX_TAB_BAR_WIDTH,
  colorScheme,
  tabBarStyle,
}: GlassTabBarProps) {
  const darkMode = useIsDarkMode(colorScheme);
  // An inset of 34 gives 34, and an inset of 0 gives 16. The fade grows by what exceeds 16, so it
  // is 18 higher in the first case and keeps its plain FADE_HEIGHT in the second.
  const bottomSpace = Math.max(LEAST_BOTTOM_SPACE, useSafeAreaInsets().bottom);
  const glassColor = darkMode ? darkBackgroundColor : backgroundColor;
  const screenColor = darkMode ? darkScreenBackgroundColor : screenBackgroundColor;
  // Memoised so that the native view gets the same object until one of its values changes.
  const glassConfig = useMemo(
    () => ({ cornerRadius, opacity, blurRadius, backgroundColor: glassColor, darkMode }),
    [cornerRadius, opacity, blurRadius, glassColor, darkMode],
  );
  const fadeConfig = useMemo(() => ({ backgroundColor: screenColor, darkMode }), [screenColor, darkMode]);

  return (
    <View style={styles.overlay}>
      <GlassFadeNativeView
        fadeConfig={fadeConfig}
        style={[styles.fade, { height: DEFAULTS.FADE_HEIGHT + bottomSpace - LEAST_BOTTOM_SPACE }]}
      />
      <View
        style={[
          styles.wrapper,
          { paddingBottom: bottomSpace },
          floating && { paddingHorizontal: horizontalMargin, paddingBottom: floatingMargin + bottomSpace },
        ]}
      >
        <View style={[styles.row, { maxWidth }, tabBarStyle]}>
          <GlassBarNativeView glassConfig={glassConfig} style={StyleSheet.absoluteFill} />
          {tabs.map((tab, index) => (
            <GlassTabBarItem
              key={tab.name}
              tab={tab}
              active={index === activeIndex}
              startsSelected={index === 0}
              labeled={labeled}
              color={index === activeIndex ? primaryColor : inactiveColor}
              selectorColor={primaryColor}
              onPress={() => onTabPress(index)}
              onLongPress={() => onTabLongPress?.(index)}
            />
          ))}
        </View>
      </View>
    </View>
  );
}

/**
 * The hook is called even when a scheme is given, as hooks must run in the same order at every
 * render. An explicit 'light' therefore wins over a dark app.
 */
function useIsDarkMode(scheme?: ColorScheme): boolean {
  const appScheme = useColorScheme();
  return (scheme ?? appScheme) === 'dark';
}

/**
 * With box-none the overlay and wrapper take no touches themselves, so the space beside the row
 * doesn't block the screen behind, while the items still get their presses.
 */
const styles = StyleSheet.create({
  overlay: { position: 'absolute', right: 0, bottom: 0, left: 0, pointerEvents: 'box-none' },
  fade: { position: 'absolute', right: 0, bottom: 0, left: 0 },
  wrapper: { alignItems: 'center', pointerEvents: 'box-none' },
  row: { flexDirection: 'row', alignItems: 'center', width: '100%', height: DEFAULTS.TAB_BAR_HEIGHT },
});
