import type { SentenceTarget } from '@wendle/common/contract';
import { View } from 'react-native';
import { SurfaceCard } from '@/components/shared/card/surface-card';
import { Pressable } from '@/components/shared/press/pressable';
import { Badge } from '@/components/shared/status/badge';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { jlptLabel } from '@/lib/articles/jlpt-label';
import { readingLabel } from '@/lib/reading-label';

interface SentenceTargetsProps {
  targets: readonly SentenceTarget[];
  onLookUp: (word: string, start: number) => void;
}

/** The picked words with what they mean in the built text. */
export const SentenceTargets = ({ targets, onLookUp }: SentenceTargetsProps) => (
  <SurfaceCard className="py-2">
    <Text role="heading" className="px-4 py-2 text-[15px] font-bold text-ink dark:text-ink-dark">
      {useT().sentenceBuilder.wordsUsed}
    </Text>
    {targets.map(({ word, start, reading, sense, jlptLevel }) => {
      const label = readingLabel(word, reading);
      return (
        <Pressable
          key={word}
          role="button"
          aria-label={[word, label, sense].filter(Boolean).join(', ')}
          onPress={() => onLookUp(word, start)}
          className="min-h-12 flex-row items-center gap-3 px-4 py-2 rounded-card -outline-offset-2 active:opacity-70"
        >
          <View className="min-w-0 flex-1 gap-0.5">
            <View className="flex-row flex-wrap items-baseline gap-x-2">
              <Text lang="ja" className="text-[17px] font-bold text-brand-dark dark:text-brand-light">
                {word}
              </Text>
              {label !== '' && (
                <Text lang="ja" className="text-[13px] text-muted dark:text-muted-dark">
                  {label}
                </Text>
              )}
            </View>
            {sense !== '' && (
              <Text numberOfLines={2} className="text-[13px] leading-[19px] text-ink dark:text-ink-dark">
                {sense}
              </Text>
            )}
          </View>
          {jlptLevel && <Badge tone="brand" label={jlptLabel(jlptLevel)} />}
        </Pressable>
      );
    })}
  </SurfaceCard>
);
