import { useRef } from 'react';
import { View } from 'react-native';
import { DOCK_HEIGHT } from '@/components/shared/layout/dock-height';
import { useDialogFocus } from '@/components/shared/sheet/use-dialog-focus';
import { lightColors } from '@/components/shared/theme/theme';
import { useT } from '@/i18n';
import { usePageWidth } from '@/platform/page-width';
import { useSafeAreaInsets, useWindowSize } from '@/platform/safe-area';
import { WordLookupBody } from './word-lookup-body';
import type { WordLookupProps } from './word-lookup-sheet';

interface FloatingWordCardProps extends WordLookupProps {
  onClose: () => void;
  /** Leaves the narration's controls free where there is room. */
  aboveDock?: boolean;
}

const LARGEST = { width: 352, height: 448 };
const EDGE_GAP = 16;
const DOCK_GAP = 12;
/** Kept free above the card. */
const TOP_ROOM = 120;
/** A lower card would show a word without its meaning, as on a phone held sideways. */
const LEAST_HEIGHT = 300;

/** On wide windows a tapped word shows in a corner, and the text stays in use. Each word is a card of its own. */
export function FloatingWordCard(props: FloatingWordCardProps) {
  const { text, segmentId, start } = props.target ?? {};
  return <WordCard key={JSON.stringify([text, segmentId, start])} {...props} />;
}

function WordCard({ aboveDock = false, ...lookup }: FloatingWordCardProps) {
  const card = useRef<View>(null);
  useDialogFocus(card, true);
  const { height } = useWindowSize();
  const pageWidth = usePageWidth();
  const { top, bottom } = useSafeAreaInsets();
  const dockRoom = aboveDock ? DOCK_HEIGHT + DOCK_GAP : 0;
  const usualHeight = height - top - bottom - TOP_ROOM - dockRoom;
  const takesAllHeight = usualHeight < LEAST_HEIGHT;
  const gapBelow = Math.max(bottom, EDGE_GAP);
  return (
    <View
      ref={card}
      role="dialog"
      aria-label={lookup.target?.text}
      className="absolute overflow-hidden rounded-control border border-line bg-elevated pt-4 dark:border-line-dark dark:bg-elevated-dark"
      style={{
        width: Math.min(LARGEST.width, pageWidth - 2 * EDGE_GAP),
        height: Math.min(LARGEST.height, takesAllHeight ? height - top - gapBelow - EDGE_GAP : usualHeight),
        right: EDGE_GAP,
        bottom: takesAllHeight ? gapBelow : gapBelow + dockRoom,
        boxShadow: `0 18px 30px ${lightColors.ink}2E`,
      }}
    >
      <WordLookupBody {...lookup} expanded closeLabel={useT().wideNav.keyCloseWord} />
    </View>
  );
}
