/*
 * Shows the looked-up word in a sheet or a floating card, depending on the window class, and
 * closes the card on Escape. Both draw on the caller's lookup, so a resize moves an open word from
 * one to the other.
 */
import { useKeyCommands } from '@/components/shared/keyboard/key-commands';
import { useScreenFocused } from '@/components/shared/layout/use-screen-focused';
import { useWindowClass } from '@/components/shared/layout/use-window-class';
import { useT } from '@/i18n';
import { useEscapeKey } from '@/platform/escape-key';
import { FloatingWordCard } from '../../dictionary/floating-word-card';
import { DICTIONARY_LOOKUP, type useBlogWordLookup } from '../../dictionary/use-blog-word-lookup';
import { WordLookupSheet } from '../../dictionary/word-lookup-sheet';

/** The word that was tapped: in a sheet on phones, in a card beside the text on wider windows. */
export function PostWordLookup({
  lookup: { target, savedWords, close, toggle },
}: {
  lookup: ReturnType<typeof useBlogWordLookup>;
}) {
  const isWide = useWindowClass() !== 'compact';
  const focused = useScreenFocused();
  const { keyCloseWord } = useT().wideNav;
  // The screen can stay mounted under another one; the focus check keeps Escape from closing a
  // card that is out of sight.
  const cardOpen = focused && isWide && target !== null;
  useKeyCommands([{ input: 'escape', title: keyCloseWord, onPress: close }], { enabled: cardOpen });
  useEscapeKey(close, cardOpen);

  const word = { source: DICTIONARY_LOOKUP, savedWords, onClose: close, onToggleBookmark: toggle };
  // The sheet stays mounted and gets a null target on wide windows, while the card exists only
  // with a target.
  return (
    <>
      <WordLookupSheet {...word} target={isWide ? null : target} />
      {isWide && target && <FloatingWordCard {...word} target={target} />}
    </>
  );
}
