import type { RelatedWord } from '@wendle/common/contract';
import { speechRequestForText } from '@wendle/common/speech-client';
import { View } from 'react-native';
import { StrokeOrderView } from '@/components/features/strokes/stroke-order-view';
import { AppIcon } from '@/components/shared/icon/app-icon';
import { Pressable } from '@/components/shared/press/pressable';
import { AudioButton } from '@/components/shared/sound/audio-button';
import type { Speech } from '@/components/shared/sound/use-speech';
import { Skeleton } from '@/components/shared/status/skeleton';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { WordChip } from './word-chip';

export interface CharacterFacts {
  character: string;
  /** As the word reads it, where that can be told. */
  reading: string;
  meaning: string;
  radical: string | null;
  strokeCount: number | null;
  hasEntry: boolean;
  /** Other words with this kanji. */
  words: readonly RelatedWord[];
}

interface CharacterCardProps {
  facts: CharacterFacts;
  loading: boolean;
  clip: string;
  speech: Speech;
  onOpenWord: (text: string) => void;
  showStrokes: boolean;
  onToggleStrokes: () => void;
}

const CANVAS_SIZE = 176;

export function CharacterCard({
  facts,
  loading,
  clip,
  speech,
  onOpenWord,
  showStrokes,
  onToggleStrokes,
}: CharacterCardProps) {
  const text = useT().reader.lookup;
  const { character, reading, radical, strokeCount, hasEntry, words } = facts;
  const shape = [radical && text.radical(radical), strokeCount && text.strokes(strokeCount)].filter(Boolean);
  return (
    <View className="gap-3 rounded-card border border-line p-3.5 dark:border-line-dark">
      <View className="flex-row items-start gap-3">
        <Pressable
          role="button"
          aria-label={text.openCharacter(character)}
          aria-disabled={!hasEntry || undefined}
          disabled={!hasEntry}
          onPress={() => onOpenWord(character)}
          className="size-12 items-center justify-center rounded-control bg-brand-soft active:opacity-70 dark:bg-brand-soft-dark"
        >
          <Text lang="ja" className="font-bold text-[24px] text-brand-dark dark:text-brand-light">
            {character}
          </Text>
        </Pressable>
        <View className="min-w-0 flex-1 gap-0.5">
          <Text
            lang="ja"
            className="min-h-[20px] font-semibold text-[15px] text-ink leading-[20px] dark:text-ink-dark"
          >
            {reading}
          </Text>
          <CharacterMeaning meaning={facts.meaning} loading={loading} />
          {shape.length > 0 && (
            <Text className="text-[12px] text-muted dark:text-muted-dark">{shape.join(' · ')}</Text>
          )}
        </View>
        <AudioButton
          size="sm"
          label={text.playCharacter(character)}
          status={speech.statusOf(clip)}
          onPress={() => speech.toggle(clip, speechRequestForText(character, reading || undefined))}
        />
      </View>
      {words.length > 0 && (
        <View className="flex-row flex-wrap gap-2">
          {words.map((word) => (
            <WordChip key={word.written} word={word} onOpenWord={onOpenWord} />
          ))}
        </View>
      )}
      <Pressable
        role="button"
        aria-expanded={showStrokes}
        hitSlop={8}
        onPress={onToggleStrokes}
        className="flex-row items-center gap-1.5 self-start active:opacity-70"
      >
        <AppIcon name="stroke" size={15} color="brandDark" />
        <Text className="font-semibold text-[13px] text-brand-dark dark:text-brand-light">
          {showStrokes ? text.hideStrokes : text.showStrokes}
        </Text>
        <AppIcon name={showStrokes ? 'chevron-up' : 'chevron-down'} size={14} color="brandDark" />
      </Pressable>
      {showStrokes && <StrokeOrderView character={character} size={CANVAS_SIZE} />}
    </View>
  );
}

function CharacterMeaning({ meaning, loading }: { meaning: string; loading: boolean }) {
  const { noMeaning } = useT().reader.lookup;
  if (meaning === '' && loading) return <Skeleton className="my-1" width="70%" height={12} />;
  return (
    <Text numberOfLines={2} className="text-[13px] text-muted leading-[19px] dark:text-muted-dark">
      {meaning || noMeaning}
    </Text>
  );
}
