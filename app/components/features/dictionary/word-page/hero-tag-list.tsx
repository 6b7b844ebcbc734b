import type { JlptLevel } from '@wendle/common';
import type { VocabularyDetail } from '@wendle/common/contract';
import { View } from 'react-native';
import { Pressable } from '@/components/shared/press/pressable';
import { Badge } from '@/components/shared/status/badge';
import { useT } from '@/i18n';
import { heroTags } from './word-facts';

interface HeroTagListProps {
  detail: VocabularyDetail;
  onPressLevel: (level: JlptLevel) => void;
}

/** What kind of word it is, and how hard. */
export function HeroTagList({ detail, onPressLevel }: HeroTagListProps) {
  const messages = useT();
  return (
    <View className="mt-4 flex-row flex-wrap gap-2">
      {heroTags(detail, messages).map(({ label, tone, level }) => {
        const badge = (
          <Badge
            key={label}
            label={label}
            tone={tone}
            size="md"
            weight="semibold"
            icon={level && 'list'}
            className="bg-elevated/70 dark:bg-elevated-dark/70"
          />
        );
        if (!level) return badge;
        return (
          <Pressable
            key={label}
            role="link"
            aria-label={messages.sentenceBuilder.practice.level(label)}
            hitSlop={{ top: 8, bottom: 8, left: 4, right: 4 }}
            onPress={() => onPressLevel(level)}
            className="rounded-pill active:opacity-70"
          >
            {badge}
          </Pressable>
        );
      })}
    </View>
  );
}
