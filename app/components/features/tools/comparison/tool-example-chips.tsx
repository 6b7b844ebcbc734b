/*
 * Offers the furigana tool's example texts as chips and hands the full text of a pressed one to
 * onPick. The content width decides between a scrolling row and a wrapping block.
 */
import { memo } from 'react';
import { ScrollView, View } from 'react-native';
import { Chip } from '@/components/shared/button/chip';
import { useStackScreenLayout } from '@/components/shared/layout/stack-screen-layout';
import { TOOL_TWO_COLUMN_MIN } from '../frame/tool-columns';
import { FURIGANA_EXAMPLE_KEYS, FURIGANA_EXAMPLES } from '../furigana/furigana-converter';

/**
 * The texts also serve as React keys, so no two may be the same.
 */
const TOOL_EXAMPLES = FURIGANA_EXAMPLE_KEYS.map((key) => FURIGANA_EXAMPLES[key]);

/** Texts to try: in a row from edge to edge, or in full where two columns leave no edge. */
export const ToolExampleChips = memo(function ToolExampleChips({
  onPick,
}: {
  onPick: (text: string) => void;
}) {
  const isWide = useStackScreenLayout().contentWidth >= TOOL_TWO_COLUMN_MIN;
  // In the row a chip is cut to one line and 260 wide; pressing it still picks the whole text.
  const chips = TOOL_EXAMPLES.map((text) => (
    <View key={text} style={{ maxWidth: isWide ? '100%' : 260 }}>
      <Chip lang="ja" label={text} numberOfLines={isWide ? undefined : 1} onPress={() => onPick(text)} />
    </View>
  ));
  if (isWide) return <View className="flex-row flex-wrap gap-2">{chips}</View>;
  // "handled" lets a chip take the first tap while the keyboard is open, instead of that tap only
  // closing the keyboard.
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      className="-mx-5 -mt-2 grow-0"
      contentContainerClassName="gap-2 px-5"
    >
      {chips}
    </ScrollView>
  );
});
