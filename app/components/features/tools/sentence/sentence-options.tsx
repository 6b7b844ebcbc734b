import type { JlptLevel, SentenceLength } from '@wendle/common';
import { View } from 'react-native';
import { SegmentedControl } from '@/components/shared/button/segmented-control';
import { SurfaceCard } from '@/components/shared/card/surface-card';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { LevelChips } from './level-chips';

interface SentenceOptionsProps {
  length: SentenceLength;
  level: JlptLevel | undefined;
  /** There are too many words for one sentence. */
  paragraphOnly: boolean;
  maxWordsInSentence: number;
  busy: boolean;
  onLength: (length: SentenceLength) => void;
  onLevel: (level: JlptLevel) => void;
}

/** How long and how difficult the text should be. */
export function SentenceOptions({
  length,
  level,
  paragraphOnly,
  maxWordsInSentence,
  busy,
  onLength,
  onLevel,
}: SentenceOptionsProps) {
  const texts = useT().sentenceBuilder;
  const heading = 'text-[15px] font-bold text-ink dark:text-ink-dark';
  const note = 'text-[12px] leading-[18px] text-muted dark:text-muted-dark';
  return (
    <SurfaceCard className="gap-5 p-4">
      <View className="gap-2.5">
        <Text className={heading}>{texts.length}</Text>
        <SegmentedControl
          value={paragraphOnly ? 'paragraph' : length}
          onChange={(next) => !busy && !paragraphOnly && onLength(next)}
          options={[
            { value: 'sentence', label: texts.lengthSentence },
            { value: 'paragraph', label: texts.lengthParagraph },
          ]}
        />
        {paragraphOnly && <Text className={note}>{texts.paragraphOnly(maxWordsInSentence)}</Text>}
      </View>
      <View className="gap-2.5">
        <Text className={heading}>{texts.level}</Text>
        <LevelChips label={texts.chooseLevel} level={level} disabled={busy} onChange={onLevel} />
        <Text className={note}>{texts.levelHint}</Text>
      </View>
    </SurfaceCard>
  );
}
