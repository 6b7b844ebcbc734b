import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';

interface SideRailProps {
  width: number;
  paddingBottom: number;
  children: ReactNode;
}

/** A browser draws the ring of the focus around an element, and what scrolls cuts it off at its edge. */
const RING_ROOM = 4;

/** A column beside a wide page's content that scrolls by itself. */
export const SideRail = ({ width, paddingBottom, children }: SideRailProps) => (
  <ScrollView
    keyboardDismissMode="on-drag"
    keyboardShouldPersistTaps="handled"
    showsVerticalScrollIndicator={false}
    style={{ width: width + 2 * RING_ROOM, marginHorizontal: -RING_ROOM, flexGrow: 0, flexShrink: 0 }}
    contentContainerStyle={{ paddingTop: 20, paddingBottom, paddingHorizontal: RING_ROOM }}
  >
    {children}
  </ScrollView>
);
