import type { TypingDeckItem } from '@wendle/common/typing-practice';
import { View } from 'react-native';
import { ChunkyButton } from '@/components/shared/button/chunky-button';
import { SurfaceCard } from '@/components/shared/card/surface-card';
import { ToneIcon } from '@/components/shared/icon/tone-icon';
import { LatePressGuard } from '@/components/shared/press/late-press-guard';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { formatClock } from '@/lib/format-clock';
import { readingLabel } from '@/lib/reading-label';
import type { TypingRunResult } from '../engine/run-result';
import { MONO } from '../target/mono';

export interface TypingSummaryProps {
  result: TypingRunResult;
  onRestart: () => void;
  /** Without it there is no way on from here. */
  onNext?: () => void;
  nextLabel?: string;
  onPracticeMissed?: (items: TypingDeckItem[]) => void;
}

/** What a finished run came to, and what to do next. */
export function TypingSummary({
  result,
  onRestart,
  onNext,
  nextLabel,
  onPracticeMissed,
}: TypingSummaryProps) {
  const { typing } = useT();
  const missed = result.items.filter(({ errors }) => errors > 0);
  const figures = [
    [typing.cpm, String(result.cpm)],
    [typing.accuracy, `${Math.round(result.accuracy * 100)}%`],
    [typing.bestCombo, `${result.maxCombo}×`],
    [typing.time, formatClock(Math.round(result.durationMs / 1000))],
  ];
  return (
    <SurfaceCard className="items-center gap-5 px-5 py-7">
      <View className="items-center gap-3">
        <ToneIcon icon="trophy" iconSize={26} className="size-14 rounded-[18px]" />
        <Text role="heading" className="text-center font-bold text-[20px] text-ink dark:text-ink-dark">
          {typing.doneTitle}
        </Text>
      </View>
      <View className="w-full flex-row flex-wrap gap-2">
        {figures.map(([label, value]) => (
          <View
            key={label}
            className="min-w-[110px] flex-1 items-center rounded-control bg-surface px-2 py-3 dark:bg-surface-dark"
          >
            <Text
              className="font-semibold text-[24px] text-ink leading-[32px] dark:text-ink-dark"
              style={MONO}
            >
              {value}
            </Text>
            <Text className="text-center text-[12px] text-muted dark:text-muted-dark">{label}</Text>
          </View>
        ))}
      </View>
      <View className="w-full gap-2.5">
        <Text className="font-semibold text-[11px] text-subtle uppercase tracking-[1.2px] dark:text-subtle-dark">
          {typing.missedWords}
        </Text>
        {missed.length === 0 ? (
          <Text className="text-[14px] text-muted dark:text-muted-dark">{typing.noMistakes}</Text>
        ) : (
          <View className="flex-row flex-wrap gap-2">
            {missed.map(({ item, errors }) => (
              <MissedWord key={item.key} item={item} errors={errors} />
            ))}
          </View>
        )}
      </View>
      <LatePressGuard className="w-full flex-row flex-wrap justify-center gap-2">
        {missed.length > 0 && onPracticeMissed && (
          <ChunkyButton
            size="sm"
            variant="outline"
            label={typing.practiceMissed}
            onPress={() => onPracticeMissed(missed.map(({ item }) => item))}
            className="min-w-[150px] flex-1"
          />
        )}
        <ChunkyButton
          size="sm"
          variant="outline"
          label={typing.restart}
          onPress={onRestart}
          className="min-w-[150px] flex-1"
        />
        {onNext && (
          <ChunkyButton
            size="sm"
            label={nextLabel ?? typing.nextGroup}
            onPress={onNext}
            className="min-w-[150px] flex-1"
          />
        )}
      </LatePressGuard>
    </SurfaceCard>
  );
}

function MissedWord({ item, errors }: { item: TypingDeckItem; errors: number }) {
  const reading = readingLabel(item.text, item.reading);
  return (
    <View className="max-w-full flex-row flex-wrap items-center gap-1.5 rounded-pill border border-line px-3 py-1.5 dark:border-line-dark">
      <Text lang="ja" className="shrink font-semibold text-[14px] text-ink dark:text-ink-dark">
        {item.text}
      </Text>
      {reading !== '' && (
        <Text lang="ja" className="shrink text-[12px] text-muted dark:text-muted-dark">
          {reading}
        </Text>
      )}
      <Text className="text-[12px] text-danger dark:text-danger-mode-dark" style={MONO}>
        {`×${errors}`}
      </Text>
    </View>
  );
}
