import { useState } from 'react';
import { View } from 'react-native';
import { AppIcon } from '@/components/shared/icon/app-icon';
import { Pressable } from '@/components/shared/press/pressable';
import { sentenceTextWidth } from '@/components/shared/ruby/glyph-widths';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { useFontScale } from '@/platform/font-scale';
import { READER_GUTTER, useReaderArea } from '../reader-area';

const CARD_CLASS =
  'mt-4 rounded-control border border-line bg-elevated px-4 py-3 dark:border-line-dark dark:bg-elevated-dark';
const TEXT_CLASS = 'text-[14px] leading-[21px] text-muted dark:text-muted-dark';
const FONT_SIZE = 14;
const LINES = 2;
/** Of a line, what its last word may leave free. */
const FILLED = 0.95;
/** Beside the text, with the card's border. */
const CARD_PADDING = 34;

/** What the article is about: the beginning, and the rest of a long one on request. */
export function ArticleSummary({ text }: { text: string }) {
  const { more, less } = useT().readerScreen.description;
  const [expanded, setExpanded] = useState(false);
  const isWhole = useFitsLines(text);
  if (isWhole) {
    return (
      <View className={CARD_CLASS}>
        <Text className={TEXT_CLASS}>{text}</Text>
      </View>
    );
  }
  return (
    <Pressable
      role="button"
      aria-expanded={expanded}
      onPress={() => setExpanded(!expanded)}
      className={`${CARD_CLASS} active:opacity-80`}
    >
      <Text numberOfLines={expanded ? undefined : LINES} className={TEXT_CLASS}>
        {text}
      </Text>
      <View className="mt-1.5 flex-row items-center gap-1">
        <Text className="text-[12px] font-medium text-brand-dark dark:text-brand-light">
          {expanded ? less : more}
        </Text>
        <AppIcon name={expanded ? 'chevron-up' : 'chevron-down'} size={12} color="brandDark" />
      </View>
    </Pressable>
  );
}

/** Estimated, so that nothing moves once it is drawn. */
function useFitsLines(text: string): boolean {
  const { column } = useReaderArea();
  const lineWidth = column - 2 * READER_GUTTER - CARD_PADDING;
  return sentenceTextWidth(text, FONT_SIZE * useFontScale()) <= LINES * lineWidth * FILLED;
}
