/*
 * Sets a short Japanese text at the font size and line height of the reader's words, with room
 * above for the ruby and below for the romaji.
 */
import { View } from 'react-native';
import { fontFamilies } from '@/components/shared/text/font-families';
import { Text } from '@/components/shared/text/text';
import type { ReaderTextMetrics } from '../text/reader-text-metrics';

interface ReaderLeadProps {
  text: string;
  className?: string;
  metrics: ReaderTextMetrics;
}

/** The speaker's name, on the words' own base line. */
export function ReaderLead({ text, className, metrics }: ReaderLeadProps) {
  // With romaji shown, a line height of 14 at a font scale of 1.5 keeps 21 points free below;
  // without it, none.
  const { fontSize, fontScale, line, rubyBlock, showRomaji } = metrics;
  return (
    <View
      className="web:inline-flex! web:align-bottom"
      style={{ paddingTop: rubyBlock, paddingBottom: showRomaji ? line.romajiLineHeight * fontScale : 0 }}
    >
      <Text
        lang="ja"
        className={className}
        style={{ fontFamily: fontFamilies.cjkMedium, fontSize, lineHeight: line.lineHeight }}
      >
        {text}
      </Text>
    </View>
  );
}
