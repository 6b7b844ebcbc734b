/*
 * Sets the same mixed-script line in the app's text components, so that their choice of fonts can
 * be compared by eye. It runs through plain text in five sizes and two weights, text with and
 * without a Japanese language tag, a run of text cut to one line, and input fields with one line
 * and several.
 */
import { View } from 'react-native';
import { TextInput } from '@/components/shared/field/text-input';
import { fontFamilies } from '@/components/shared/text/font-families';
import { FontRunText } from '@/components/shared/text/font-run-text';
import { Text } from '@/components/shared/text/text';
import { colors } from '@/components/shared/theme/theme';
import { Specimen } from './specimen';

/**
 * Latin letters, kanji, kana, Hangul and simplified Chinese share one line, so a script that falls
 * back to another font or weight stands out beside its neighbours.
 */
const sample = 'Reading 読書 means 독서 or 阅读, 直す!';

/**
 * The sizes are listed as whole class names because Tailwind finds classes by scanning the source;
 * a name pieced together from parts would get no style.
 */
export function TextPage() {
  return (
    <>
      <Specimen name="Text, regular and semibold">
        {['text-xs', 'text-sm', 'text-[15px]', 'text-lg', 'text-2xl'].map((size) => (
          <View key={size} className="border-b border-line dark:border-line-dark">
            <Text className={`${size} text-ink dark:text-ink-dark`}>{sample}</Text>
            <Text className={`${size} font-semibold text-ink dark:text-ink-dark`}>{sample}</Text>
          </View>
        ))}
      </Specimen>
      <Specimen name='Text, without and with lang "ja"'>
        <Text className="text-2xl text-ink dark:text-ink-dark">直接 骨 海 角 与 誤</Text>
        <Text lang="ja" className="text-2xl text-ink dark:text-ink-dark">
          直接 骨 海 角 与 誤
        </Text>
      </Specimen>
      <Specimen name="FontRunText, one line">
        <FontRunText
          text={`${sample} ${sample} ${sample}`}
          latinFamily="serif"
          otherFamily={fontFamilies.cjkMedium}
          numberOfLines={1}
          style={{ fontSize: 17, color: colors.ink }}
        />
      </Specimen>
      <Specimen name="TextInput">
        <TextInput
          className="h-11 rounded-control border border-line px-4 text-[15px] text-ink dark:border-line-dark dark:text-ink-dark"
          defaultValue={sample}
        />
        <TextInput
          multiline
          className="h-24 rounded-control border border-line p-4 text-[15px] text-ink dark:border-line-dark dark:text-ink-dark"
          defaultValue={`${sample}\n${sample}`}
        />
      </Specimen>
    </>
  );
}
