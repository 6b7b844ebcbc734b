import { View } from 'react-native';
import { Text } from '@/components/shared/text/text';
import { readingLabel } from '@/lib/reading-label';
import type { TypingStageItem } from '../engine/stage-items';

interface ItemDetailsProps {
  stageItem: TypingStageItem;
  mode: 'kana' | 'word' | 'sentence' | 'text';
  showMeaning: boolean;
  /** In dictation the example would give the word away. */
  withExample: boolean;
}

const quiet = 'text-center text-[13px] text-muted leading-[19px] dark:text-muted-dark';

/** What helps to know the item that is typed: its meaning, and the word or the example that goes with it. */
export function ItemDetails({ stageItem, mode, showMeaning, withExample }: ItemDetailsProps) {
  const { item, fallback } = stageItem;
  const meaning = showMeaning ? item.definition : '';
  const translation = showMeaning ? (item.example?.translation ?? '') : '';

  if (mode === 'text') return meaning ? <Text className={quiet}>{meaning}</Text> : null;

  if (mode === 'sentence' && !fallback) {
    const reading = readingLabel(item.text, item.reading);
    return (
      <View className="max-w-[560px] gap-1">
        <Text className={quiet}>
          <Text lang="ja" className="font-bold text-ink dark:text-ink-dark">
            {item.text}
          </Text>
          {reading && <Text lang="ja">{`  ${reading}`}</Text>}
          {meaning && ` · ${meaning}`}
        </Text>
        {translation ? <Text className={quiet}>{translation}</Text> : null}
      </View>
    );
  }

  const example = withExample ? item.example : null;
  return (
    <View className="max-w-[560px] gap-1.5">
      {meaning ? (
        <Text className="text-center text-[16px] text-ink leading-[22px] dark:text-ink-dark">{meaning}</Text>
      ) : null}
      {example && <HighlightedSentence text={example.textJa} word={item.text} />}
      {example && translation ? <Text className={quiet}>{translation}</Text> : null}
    </View>
  );
}

/** An example with its word in colour, where it stands there as written. */
export function HighlightedSentence({ text, word }: { text: string; word: string }) {
  const start = word === '' ? -1 : text.indexOf(word);
  const className = 'text-center text-[14px] text-ink leading-[21px] dark:text-ink-dark';
  if (start < 0)
    return (
      <Text lang="ja" className={className}>
        {text}
      </Text>
    );
  return (
    <Text lang="ja" className={className}>
      {text.slice(0, start)}
      <Text lang="ja" className="font-bold text-brand-dark dark:text-brand-light">
        {word}
      </Text>
      {text.slice(start + word.length)}
    </Text>
  );
}
