/*
 * Draws one item of the glass tab bar: a coloured selector behind, the icon with its badge, and a
 * label where the bar is labeled. What is active comes from the parent, and presses only go back
 * up to it. Icon, label and aria state follow active at once, while the selector follows a local
 * copy that is updated after the render, so it has a start to ease from.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ariaState } from '@/components/shared/press/aria-state';
import { Pressable } from '@/components/shared/press/pressable';
import { Text } from '@/components/shared/text/text';
import { EasedView } from '@/platform/eased-view';
import { AnimatedTabIcon } from './animated-tab-icon';
import { badgeText } from './badge-text';
import { DEFAULTS } from './tab-bar-defaults';
import type { TabItem } from './tab-item';

interface GlassTabBarItemProps {
  tab: TabItem;
  active: boolean;
  /** The selection stands here when the bar first shows, whichever item is active. */
  startsSelected: boolean;
  labeled: boolean;
  color: string;
  selectorColor: string;
  onPress: () => void;
  onLongPress: () => void;
}

export function GlassTabBarItem({
  tab,
  active,
  startsSelected,
  labeled,
  color,
  selectorColor,
  onPress,
  onLongPress,
}: GlassTabBarItemProps) {
  // Holds where the selector stands, which may differ from active for the first draw only.
  const [selected, setSelected] = useState(startsSelected);
  // Runs after the first draw too. If the bar opens with the third item active, the first item is
  // drawn selected, then this clears it and sets the third, so the selection seems to travel
  // there. Starting from active would show it in place with no movement.
  useEffect(() => setSelected(active), [active]);
  // Null hides the badge, but a badge of 0 gives '0' and is shown.
  const badge = badgeText(tab.badge);

  return (
    <Pressable
      role="button"
      {...ariaState({ selected: active })}
      aria-label={tab.accessibilityLabel ?? tab.title}
      testID={tab.testID}
      onPress={onPress}
      onLongPress={onLongPress}
      style={styles.item}
    >
      <EasedView
        opacity={selected ? DEFAULTS.SELECTOR_ALPHA : 0}
        scale={selected ? DEFAULTS.SELECTOR_SCALE_TO : DEFAULTS.SELECTOR_SCALE_FROM}
        duration={DEFAULTS.SELECTOR_DURATION}
        style={[styles.selector, { backgroundColor: selectorColor }]}
      />
      <View>
        <AnimatedTabIcon tab={tab} focused={active} color={color} />
        {badge !== null && (
          <View style={styles.badge}>
            <Text style={styles.badgeText}>{badge}</Text>
          </View>
        )}
      </View>
      {labeled && (
        <Text
          numberOfLines={1}
          maxFontSizeMultiplier={1.2}
          style={[styles.label, { color, fontWeight: active ? '500' : '400' }]}
        >
          {tab.title}
        </Text>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  item: { flex: 1, height: '100%', alignItems: 'center', justifyContent: 'center', paddingVertical: 6 },
  selector: { position: 'absolute', top: 6, right: 6, bottom: 6, left: 6, borderRadius: 22 },
  label: { marginTop: 3, fontSize: DEFAULTS.LABEL_FONT_SIZE },
  badge: {
    position: 'absolute',
    top: -6,
    right: -10,
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: DEFAULTS.BADGE_MIN_WIDTH,
    height: DEFAULTS.BADGE_HEIGHT,
    paddingHorizontal: 4,
    borderRadius: DEFAULTS.BADGE_RADIUS,
    backgroundColor: '#FF3B30',
  },
  badgeText: {
    color: '#FFFFFF',
    fontSize: DEFAULTS.BADGE_TEXT_SIZE,
    fontWeight: '600',
    textAlign: 'center',
  },
});
