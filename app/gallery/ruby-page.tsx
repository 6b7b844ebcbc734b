/*
 * Sets words with their readings in three text sizes, then one word without its reading in a
 * narrow box. Ten characters at the base size don't fit there, so the limit of one line takes
 * effect.
 */
import { View } from 'react-native';
import { JapaneseWordText } from '@/components/shared/ruby/japanese-word-text';
import { Specimen } from './specimen';

/**
 * The pairs differ in where kana stands: after the kanji, before, between, nowhere, or alone. One
 * word is in katakana with a hiragana reading. The text is the key, so no word may appear twice.
 */
const words = [
  ['食べる', 'たべる'],
  ['私の心', 'わたしのこころ'],
  ['承る', 'うけたまわる'],
  ['志', 'こころざし'],
  ['図書館', 'としょかん'],
  ['大人', 'おとな'],
  ['お弁当', 'おべんとう'],
  ['取り替える', 'とりかえる'],
  ['コーヒー', 'こーひー'],
  ['ありがとう', 'ありがとう'],
] as const;

export function RubyPage() {
  // The sizes are written as whole class names because Tailwind finds classes by reading the
  // source; names put together from parts would get no styles.
  return (
    <>
      {['text-base', 'text-2xl', 'text-[40px] leading-[48px] font-semibold'].map((size) => (
        <Specimen
          key={size}
          name={`JapaneseWordText, ${size}`}
          className="flex-row flex-wrap items-end gap-x-5"
        >
          {words.map(([text, reading]) => (
            <JapaneseWordText
              key={text}
              text={text}
              reading={reading}
              className={`${size} text-ink dark:text-ink-dark`}
            />
          ))}
        </Specimen>
      ))}
      <Specimen name="JapaneseWordText without its reading, on one line">
        <View className="w-24">
          <JapaneseWordText
            text="取り替えられなかった"
            reading="とりかえられなかった"
            showReading={false}
            numberOfLines={1}
            className="text-base text-ink dark:text-ink-dark"
          />
        </View>
      </Specimen>
    </>
  );
}
