import { JLPT_LEVEL_LABELS, JLPT_LEVEL_LONG_LABELS, JLPT_LEVELS, type JlptLevel } from '@wendle/common';
import { useMemo } from 'react';
import { View } from 'react-native';
import { CARD_GAP, chunkRows } from '@/components/shared/list/card-grid-layout';
import { Pressable } from '@/components/shared/press/pressable';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import { useI18n } from '@/i18n';
import { byLevel, type LearnLevelCard, progressShare } from './hub-figures';
import { LevelProgressBar } from './level-progress-bar';

interface LevelGridProps {
  /** Null for a guest and until the figures are known. */
  levels: readonly LearnLevelCard[] | null;
  /** Of the whole grid, in points. */
  width: number;
  onLearn: (level: JlptLevel) => void;
}

const FIVE_COLUMNS_FROM = 856;

/** The levels from the easiest on. */
export function LevelGrid({ levels, width, onLearn }: LevelGridProps) {
  const cards = useMemo(() => levels && byLevel(levels), [levels]);
  const columns = width >= FIVE_COLUMNS_FROM ? 5 : 3;
  const shown = cards?.map(({ level }) => level) ?? JLPT_LEVELS;
  return (
    <View style={{ gap: CARD_GAP }}>
      {chunkRows(shown, columns).map((row) => (
        <View key={row[0]} className="flex-row" style={{ gap: CARD_GAP }}>
          {Array.from({ length: columns }, (_, place) => {
            const level = row[place];
            const card = cards?.find((one) => one.level === level);
            return (
              <View key={place} className="min-w-0 flex-1">
                {level && <LevelCard level={level} card={card} onLearn={onLearn} />}
              </View>
            );
          })}
        </View>
      ))}
    </View>
  );
}

interface LevelCardProps {
  level: JlptLevel;
  card: LearnLevelCard | undefined;
  onLearn: (level: JlptLevel) => void;
}

function LevelCard({ level, card, onLearn }: LevelCardProps) {
  const { messages, localeTag } = useI18n();
  const texts = messages.vocabulary.hub.learn;
  const label = JLPT_LEVEL_LONG_LABELS[level];
  return (
    <Pressable
      role="button"
      aria-label={texts.startLabel(label)}
      accessibilityHint={card && texts.mastered(card.masteredCount, card.totalCount)}
      onPress={() => onLearn(level)}
      className={cn(
        'min-h-[132px] grow rounded-card border bg-elevated p-4 active:opacity-70 dark:bg-elevated-dark',
        card?.current
          ? 'border-brand/60 dark:border-brand-mode-dark/60'
          : 'border-line dark:border-line-dark',
      )}
    >
      <View className="flex-row items-center justify-between gap-2">
        <Text className="font-bold text-[26px] text-brand leading-[34px] dark:text-brand-light">
          {JLPT_LEVEL_LABELS[level]}
        </Text>
        {card && (
          <View className="shrink rounded-pill bg-surface px-2.5 py-1 dark:bg-surface-dark">
            <Text numberOfLines={1} className="text-[11px] text-muted dark:text-muted-dark">
              {texts.words(card.totalCount.toLocaleString(localeTag))}
            </Text>
          </View>
        )}
      </View>
      <Text className="mt-1 font-semibold text-[14px] text-ink dark:text-ink-dark">{label}</Text>
      <Text numberOfLines={2} className="mt-0.5 text-[12px] text-muted leading-[17px] dark:text-muted-dark">
        {messages.widePages.dictionary.levelTopics[level]}
      </Text>
      {card && (
        <View className="mt-auto pt-3">
          <LevelProgressBar
            learned={progressShare(card.learnedCount, card.totalCount)}
            mastered={progressShare(card.masteredCount, card.totalCount)}
          />
        </View>
      )}
    </Pressable>
  );
}
