import type { KeyVocabularyItem } from '@wendle/common/contract';
import { useState } from 'react';

import { SheetGrabber } from '@/components/shared/sheet/sheet-header';
import { SwipeDismissDrawer } from '@/components/shared/sheet/swipe-dismiss-drawer';
import { useT } from '@/i18n';
import { useFontScale } from '@/platform/font-scale';
import { useSafeAreaInsets, useWindowSize } from '@/platform/safe-area';
import type { LookupTarget } from './lookup-target';
import type { WordLookupResult } from './use-word-lookup';
import { WordLookupBody } from './word-lookup-body';
import type { LookupSource } from './word-lookup-key';

export interface WordLookupProps {
  target: LookupTarget | null;
  source: LookupSource;
  keyVocabulary?: readonly KeyVocabularyItem[];
  savedWords: ReadonlySet<string>;
  onToggleBookmark: (result: WordLookupResult) => void;
  /** Runs before anything is spoken. */
  onBeforeSpeak?: () => void;
}

const COLLAPSED_HEIGHT = 360;
/** Of a low window, such as a small phone's held sideways. */
const COLLAPSED_SHARE = 0.65;
const EXPANDED_SHARE = 0.82;
/** What the meaning needs to be seen between the word and the buttons; more with larger letters. */
const LEAST_HEIGHT = 240;

/** A tapped word with its reading and meaning, low enough to read on above it until more is asked for. */
export function WordLookupSheet({ onClose, ...lookup }: WordLookupProps & { onClose: () => void }) {
  const { close } = useT().reader.lookup;
  const { height: windowHeight } = useWindowSize();
  const { bottom } = useSafeAreaInsets();
  const fontScale = useFontScale();
  const [expandedFor, setExpandedFor] = useState<LookupTarget | null>(null);
  const expanded = lookup.target !== null && expandedFor === lookup.target;
  const expandedHeight = windowHeight * EXPANDED_SHARE;
  const leastHeight = Math.min(LEAST_HEIGHT * fontScale, expandedHeight);
  const collapsedHeight = Math.min(COLLAPSED_HEIGHT, Math.max(windowHeight * COLLAPSED_SHARE, leastHeight));
  return (
    <SwipeDismissDrawer
      visible={lookup.target !== null}
      onClose={onClose}
      accessibilityLabel={close}
      height={expanded ? expandedHeight : collapsedHeight + bottom}
      wide="bottom"
    >
      {({ close: closeSheet }) => (
        <>
          <SheetGrabber className="pb-3 pt-2" />
          <WordLookupBody
            {...lookup}
            expanded={expanded}
            onExpand={() => setExpandedFor(lookup.target)}
            close={closeSheet}
          />
        </>
      )}
    </SwipeDismissDrawer>
  );
}
