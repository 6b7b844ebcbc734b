import { JLPT_LEVEL_LONG_LABELS, type VocabularySessionKind } from '@wendle/common';
import type { VocabularyOverviewCard } from '@wendle/common/contract';
import { View } from 'react-native';
import { Pressable } from '@/components/shared/press/pressable';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import { toneClasses } from '@/components/shared/theme/tone';
import { type Messages, useT } from '@/i18n';
import { availableWords } from './collection';

interface CollectionCardProps {
  card: VocabularyOverviewCard;
  kind: VocabularySessionKind;
  title: string;
  onOpen: () => void;
}

/** A set of words, with what there is to do in it. */
export function CollectionCard({ card, kind, title, onOpen }: CollectionCardProps) {
  const { vocab } = useT().widePages;
  const { source, jlptLevel, progress } = card;
  const { totalCount, learnedCount, masteredCount } = progress;
  const status = statusOf(card, kind, vocab);
  const share = totalCount === 0 ? 0 : Math.round((100 * learnedCount) / totalCount);
  return (
    <Pressable
      role="button"
      aria-label={`${title}, ${status.text}`}
      onPress={onOpen}
      className="min-h-24 flex-1 justify-between gap-3 rounded-card border border-line bg-elevated p-4 active:opacity-80 dark:border-line-dark dark:bg-elevated-dark"
    >
      <View className="flex-row items-start gap-3">
        <View className="min-w-0 flex-1">
          <Text
            numberOfLines={1}
            className="font-bold text-[16px] text-ink leading-[23px] dark:text-ink-dark"
          >
            {title}
          </Text>
          {source.type === 'article' && jlptLevel && (
            <Text className="text-[12px] text-muted dark:text-muted-dark">
              {JLPT_LEVEL_LONG_LABELS[jlptLevel]}
            </Text>
          )}
        </View>
        <View className={cn('rounded-pill px-2.5 py-1', status.fill)}>
          <Text maxFontSizeMultiplier={1.25} className={cn('font-semibold text-[12px]', status.look)}>
            {status.text}
          </Text>
        </View>
      </View>
      {source.type !== 'all' && (
        <View className="gap-1.5">
          <Text className="text-[12px] text-muted dark:text-muted-dark">
            {vocab.progress(learnedCount, totalCount, masteredCount)}
          </Text>
          <View className="h-1 overflow-hidden rounded-pill bg-line dark:bg-line-dark">
            <View
              className="h-full rounded-pill bg-brand dark:bg-brand-mode-dark"
              style={{ width: `${share}%` }}
            />
          </View>
        </View>
      )}
    </Pressable>
  );
}

function statusOf(
  card: VocabularyOverviewCard,
  kind: VocabularySessionKind,
  texts: Messages['widePages']['vocab'],
): { text: string; fill: string; look: string } {
  const count = availableWords(card, kind);
  const { brand, success } = toneClasses;
  if (kind === 'review' && count > 0)
    return { text: texts.due(count), fill: brand.solid, look: 'text-on-brand dark:text-on-brand-dark' };
  if (count > 0) return { text: texts.newLeft(count), fill: brand.soft, look: brand.text };
  if (kind === 'learn' && card.progress.totalCount > 0)
    return { text: texts.completed, fill: success.soft, look: success.text };
  return {
    text: kind === 'learn' ? texts.newLeft(0) : texts.nothingDue,
    fill: 'bg-surface dark:bg-surface-dark',
    look: 'text-muted dark:text-muted-dark',
  };
}
