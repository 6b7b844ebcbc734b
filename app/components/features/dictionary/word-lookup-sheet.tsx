import type { KeyWord } from '@wendle/common/contract';
import type { LookupTarget } from '@/components/features/reader/lookup-target';
import { SheetGrabber } from '@/components/shared/sheet-header';
import { SwipeDismissDrawer } from '@/components/shared/swipe-dismiss-drawer';
import { useT } from '@/i18n';
import { useSafeAreaInsets } from '@/platform/safe-area';
import type { WordLookupResult } from './use-word-lookup';
import { WordLookupBody } from './word-lookup-body';
import type { LookupSource } from './word-lookup-key';

export interface WordLookupProps {
  target: LookupTarget | null;
  source: LookupSource;
  keyVocabulary?: readonly KeyWord[];
  savedWords: ReadonlySet<string>;
  onToggleBookmark: (result: WordLookupResult) => void;
  /** Runs before any word is spoken. */
  onBeforeSpeak?: () => void;
}

const SHEET_HEIGHT = 360;

/** A tapped word with its reading and meaning, low enough to read on above it. */
export function WordLookupSheet({ onClose, ...lookup }: WordLookupProps & { onClose: () => void }) {
  const { close } = useT().reader.lookup;
  const { bottom } = useSafeAreaInsets();
  return (
    <SwipeDismissDrawer
      visible={lookup.target !== null}
      onClose={onClose}
      accessibilityLabel={close}
      height={SHEET_HEIGHT + bottom}
      wide="bottom"
    >
      {({ close: closeSheet }) => (
        <>
          <SheetGrabber />
          <WordLookupBody {...lookup} close={closeSheet} />
        </>
      )}
    </SwipeDismissDrawer>
  );
}
