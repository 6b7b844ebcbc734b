/*
 * Draws every route of the stack as a layer over the same area and shows only the one at
 * `state.index`. The others stay mounted, so a covered screen keeps its state.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface ScreenStackProps {
  state: { index: number; routes: readonly { key: string }[] };
  descriptors: Readonly<
    Record<string, { options: { contentStyle?: StyleProp<ViewStyle> }; render: () => ReactNode }>
  >;
}

/** In place of the router's own, which measures itself for headers that no screen has. */
export const NativeStackView = ({ state, descriptors }: ScreenStackProps) => (
  <View style={{ flex: 1 }}>
    {state.routes.map(({ key }, index) => {
      // With three routes and `index` 2, layers 0 and 1 get `display: none` and `aria-hidden`.
      const focused = index === state.index;
      return (
        <View
          key={key}
          aria-hidden={!focused}
          style={[
            StyleSheet.absoluteFill,
            { display: focused ? 'flex' : 'none' },
            descriptors[key]?.options.contentStyle,
          ]}
        >
          {descriptors[key]?.render()}
        </View>
      );
    })}
  </View>
);
