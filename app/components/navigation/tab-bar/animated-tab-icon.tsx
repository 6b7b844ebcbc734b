import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EasedView } from '@/platform/eased-view';
import { useLaunchDeferred } from '@/state/use-launch-deferred';
import { ICON_SIZE } from './tab-bar-defaults';
import { resolveIcon, type TabItem } from './tab-item';

const CROSS_FADE_MS = 200;

/** The item's icon, which fades between its two states. */
export function AnimatedTabIcon({ tab, focused, color }: { tab: TabItem; focused: boolean; color: string }) {
  const draw = useMemo(() => resolveIcon(tab.renderIcon), [tab.renderIcon]);
  // Until the item changes for the first time, one of its states is all that can be seen.
  const [firstFocused] = useState(focused);
  const drawsBoth = useLaunchDeferred(focused !== firstFocused);
  const layer = (state: boolean) =>
    (drawsBoth || state === firstFocused) && (
      <EasedView opacity={state === focused ? 1 : 0} duration={CROSS_FADE_MS} style={styles.layer}>
        {draw({ color, size: ICON_SIZE, focused: state })}
      </EasedView>
    );
  return (
    <View style={styles.box}>
      {layer(false)}
      {layer(true)}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { width: ICON_SIZE, height: ICON_SIZE },
  layer: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
