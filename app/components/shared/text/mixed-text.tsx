import { type AppLocale, useI18n } from '@/i18n';
import { fontFamilies } from './font-families';
import { FontRunText } from './font-run-text';
import { readFontStyle } from './font-style';
import { Text, type TextProps } from './text';

interface MixedTextProps extends TextProps {
  children: string;
  /** The words in it that are Japanese, in their order, beside all that is in kana. */
  japanese?: string | readonly string[];
  /** Whether it names languages, each in itself: then its characters are Chinese. */
  namesLanguage?: boolean;
}

/** A text of the interface with other languages in it, which keep letter shapes of their own. */
export function MixedText({ japanese, namesLanguage = false, children: text, ...props }: MixedTextProps) {
  const { locale } = useI18n();
  const { medium } = readFontStyle(props.className, props.style);
  if (namesLanguage) {
    return (
      <Text {...props}>
        <FontRunText
          text={text}
          latinFamily={medium ? fontFamilies.latinMedium : fontFamilies.latin}
          otherFamily={medium ? fontFamilies.cjkZhMedium : fontFamilies.cjkZh}
        />
      </Text>
    );
  }
  const pieces = japanese === undefined ? [text] : splitJapanese(text, [japanese].flat(), locale);
  const isJapanese = pieces[1] === text;
  if (isJapanese || pieces.length === 1) {
    return (
      <Text {...props} lang={isJapanese ? 'ja' : props.lang}>
        {text}
      </Text>
    );
  }
  return (
    <Text {...props}>
      {pieces.map(
        (piece, index) =>
          piece !== '' && (
            <Text
              key={index}
              lang={index % 2 === 1 ? 'ja' : undefined}
              className={medium ? 'font-medium' : undefined}
            >
              {piece}
            </Text>
          ),
      )}
    </Text>
  );
}

/**
 * Every second piece is Japanese: the words, in their order, and whatever is in kana. Only beside Chinese they need to
 * be told apart; elsewhere a text is one piece, unless it is nothing but the word.
 */
export function splitJapanese(text: string, words: readonly string[], locale: AppLocale): string[] {
  if (text === words[0]) return ['', text, ''];
  if (!locale.startsWith('zh')) return [text];
  const pieces: string[] = [];
  let rest = text;
  for (const word of words) {
    const start = word === '' ? -1 : rest.indexOf(word);
    if (start < 0) continue;
    pieces.push(...rest.slice(0, start).split(KANA), word);
    rest = rest.slice(start + word.length);
  }
  return [...pieces, ...rest.split(KANA)];
}

const KANA = /([\u3041-\u30FA\u30FC-\u30FF]+)/;
