import { memo, useMemo } from 'react';
import type { FuriganaSettings } from '@/components/shared/ruby/furigana-mode';
import type { ReaderWordInfo } from '@/components/shared/ruby/reader-words';
import { RubySentence } from '@/components/shared/ruby/ruby-sentence';
import { Text } from '@/components/shared/text/text';
import type { LookUpWord } from '../../dictionary/lookup-target';
import { lookupContextOf, lookupTerm, plainViewText, wordAt } from './furigana-converter';
import type { FuriganaView } from './furigana-text';
import type { FuriganaConversion } from './use-furigana-conversion';

interface FuriganaResultViewProps {
  conversion: FuriganaConversion;
  words: readonly ReaderWordInfo[];
  view: FuriganaView;
  policy: FuriganaSettings;
  onLookUp: LookUpWord;
}

export const FuriganaResultView = memo(function FuriganaResultView({
  conversion,
  words,
  view,
  policy,
  onLookUp,
}: FuriganaResultViewProps) {
  const plain = useMemo(() => (view === 'furigana' ? '' : plainViewText(view, words)), [view, words]);
  if (view === 'furigana') {
    return (
      <RubySentence
        text={conversion.text}
        tokens={conversion.tokens}
        furigana={policy}
        onPressAt={(offset) => {
          const word = wordAt(words, offset);
          if (word) onLookUp(lookupTerm(word), lookupContextOf(word, conversion.text));
        }}
      />
    );
  }
  if (view === 'romaji') {
    return (
      <Text selectable className="text-[18px] leading-[28px] text-ink dark:text-ink-dark">
        {plain}
      </Text>
    );
  }
  return (
    <Text
      selectable
      lang="ja"
      accessibilityLanguage="ja-JP"
      className="text-[20px] leading-[34px] text-ink dark:text-ink-dark"
    >
      {plain}
    </Text>
  );
});
