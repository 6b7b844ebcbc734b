import { View } from 'react-native';
import { fontFamilies } from '../text/font-families';
import { Text } from '../text/text';

/** A typographic cover for an article without a picture. */
export function CoverPlaceholder({ title }: { title: string }) {
  // Array.from splits by code point, so a rare kanji stored as two UTF-16 units stays whole. A
  // title of 日本の朝 gives 日本, a single character stands alone, and an empty title gives 読書.
  const opening = Array.from(title).slice(0, 2).join('') || '読書';
  return (
    <View className="size-full flex-row items-end justify-between bg-brand-soft p-4 dark:bg-brand-soft-dark">
      <Text
        lang="ja"
        maxFontSizeMultiplier={1.25}
        className="text-[44px] text-brand-dark/70 leading-[52px] dark:text-brand-light/70"
        style={{ fontFamily: fontFamilies.cjkSerif }}
      >
        {opening}
      </Text>
      <Text
        maxFontSizeMultiplier={1.25}
        className="mb-1.5 font-semibold text-[10px] text-brand-dark/50 tracking-[2px] dark:text-brand-light/50"
      >
        WENDLE
      </Text>
    </View>
  );
}
