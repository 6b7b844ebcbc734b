/*
 * Shows a segment's translation under the Japanese text, in a size derived from it: a Japanese
 * size of 22 gives round(14.52) = 15 with a line height of 23, while 18 would give 12 and is
 * raised to the floor of 13. A button that opens the comparison follows when the caller passes a
 * handler and isComparable accepts the tokens together with this translation.
 */
import { AppIcon } from '@/components/shared/icon/app-icon';
import { Pressable } from '@/components/shared/press/pressable';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import type { ReaderToken } from '../text/reader-tokens';
import { isComparable } from './is-comparable';

interface SegmentTranslationProps {
  /**
   * Read for the isComparable test; the Japanese itself is not drawn here.
   */
  tokens: readonly ReaderToken[];
  translation: string;
  /** Of the Japanese text, which the translation's size follows. */
  fontSize: number;
  /**
   * Leaving it out hides the button, however comparable the pair is.
   */
  onCompare?: () => void;
}

export function SegmentTranslation({ tokens, translation, fontSize, onCompare }: SegmentTranslationProps) {
  const { compare, compareInline } = useT().readerScreen.segment;
  return (
    <>
      <Text
        className="mt-2 text-muted dark:text-muted-dark"
        style={{
          fontSize: Math.max(13, Math.round(fontSize * 0.66)),
          lineHeight: Math.round(fontSize * 1.05),
        }}
      >
        {translation}
      </Text>
      {onCompare && isComparable(tokens, translation) && (
        <Pressable
          role="button"
          aria-label={compare}
          onPress={onCompare}
          className="mt-1 min-h-11 flex-row items-center gap-1.5 self-start rounded-pill active:opacity-55"
        >
          <AppIcon name="translation" size={14} color="brandDark" />
          <Text className="text-[13px] font-semibold text-brand-dark dark:text-brand-light">
            {compareInline}
          </Text>
        </Pressable>
      )}
    </>
  );
}
