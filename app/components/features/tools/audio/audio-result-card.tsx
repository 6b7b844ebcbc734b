/*
 * Draws one audio job according to how far it has come: a skeleton while it is unfinished, a
 * notice when it failed, and otherwise the play bar, the text and a line with voice and date. The
 * caller owns the playback state and passes it in. The current time goes two ways, to the play bar
 * and to SpokenText, which turns it into the index of the word to light. SpokenText then picks the
 * layout with readings above the words or the plain one.
 */
import { audioVoice } from '@wendle/common';
import type { AudioJob } from '@wendle/common/contract';
import { memo } from 'react';
import { View } from 'react-native';
import { SurfaceCard } from '@/components/shared/card/surface-card';
import { AudioPlayBar } from '@/components/shared/sound/audio-play-bar';
import { Skeleton, SkeletonGroup } from '@/components/shared/status/skeleton';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import { toneClasses } from '@/components/shared/theme/tone';
import { useT } from '@/i18n';
import { activeWordIndex } from '@/lib/active-word-index';
import { formatDateTime } from '@/lib/format-date-time';
import { isFinishedStatus } from '@/lib/generation-job';
import { ToolStatusText } from '../frame/tool-status-text';
import { RubyWords } from './ruby-words';

interface AudioResultCardProps {
  result: AudioJob;
  /**
   * Together with the other playback props this is gathered into `player` and spread onto the play
   * bar, so the names here have to match the ones AudioPlayBar takes.
   */
  playing: boolean;
  loading: boolean;
  /** In seconds; -1 while another sound is loaded. */
  currentTime: number;
  duration: number;
  onToggle: () => void;
}

/** A text that was or is being read aloud. */
export const AudioResultCard = memo(function AudioResultCard({ result, ...player }: AudioResultCardProps) {
  const texts = useT().toolScreens.audio;
  // Whatever passes this check and the one for 'failed' is drawn as a success, so a further
  // finished status would land in the success card unless it gets its own branch.
  if (!isFinishedStatus(result.status)) {
    return (
      <View className={cn('gap-4 rounded-card p-4', toneClasses.brand.soft)}>
        <ToolStatusText
          icon="soundwave"
          tone="brand"
          title={texts.generatingTitle}
          detail={texts.generatingDetail}
        />
        <SkeletonGroup label={texts.generatingLabel} className="gap-2.5">
          <Skeleton round height={44} width="100%" />
          <Skeleton height={13} width="70%" />
          <Skeleton height={22} width="88%" />
        </SkeletonGroup>
      </View>
    );
  }
  if (result.status === 'failed') {
    return (
      <View className={cn('rounded-card p-4', toneClasses.danger.soft)}>
        <ToolStatusText
          icon="close-circle"
          tone="danger"
          title={texts.failedTitle}
          detail={texts.failedDetail}
        />
      </View>
    );
  }
  // Without an audioUrl only the play bar is left out; the text and the line below it still show.
  const { input, audioUrl, durationMs, createdAt } = result;
  // The name kept with the job comes first, then the one in the shared voice list, then the bare
  // id, so a job whose voice is no longer listed still names something.
  const voiceName = input.voiceName ?? audioVoice(input.voiceId)?.name ?? input.voiceId;
  return (
    <SurfaceCard className="gap-4 p-4">
      {audioUrl && <AudioPlayBar {...player} label={texts.resultLabel} fallbackDurationMs={durationMs} />}
      <SpokenText result={result} currentTime={player.currentTime} />
      <Text className="text-[12px] text-muted dark:text-muted-dark">
        {[voiceName, formatDateTime(createdAt)].filter(Boolean).join(' · ')}
      </Text>
    </SurfaceCard>
  );
});

/** The text with the word that is being spoken lit, under its readings where it has any. */
function SpokenText({
  result: { input, output },
  currentTime,
}: Pick<AudioResultCardProps, 'result' | 'currentTime'>) {
  // With no output or no timings this is empty: no word can be lit, and the plain layout shows
  // input.text as a whole.
  const words = output?.wordTimings ?? [];
  const activeIndex = activeWordIndex(words, currentTime);
  // One non-empty reading in one word is enough for the ruby layout. Pieces with a missing or
  // empty reading don't count, and output.reading isn't shown there because the readings stand
  // above the words.
  if (words.some(({ ruby }) => ruby?.some(({ reading }) => reading))) {
    return <RubyWords text={input.text} words={words} activeIndex={activeIndex} />;
  }
  // The words are nested inside one Text so they wrap as running text and can be selected
  // together. They are keyed by position because the same word may occur twice.
  return (
    <View className="gap-2">
      {output?.reading && (
        <Text selectable lang="ja" className="text-[13px] leading-[20px] text-muted dark:text-muted-dark">
          {output.reading}
        </Text>
      )}
      <Text
        selectable
        lang="ja"
        accessibilityLanguage="ja-JP"
        className="text-[22px] leading-[34px] text-ink dark:text-ink-dark"
      >
        {words.length === 0
          ? input.text
          : words.map(({ text }, index) => (
              <Text
                key={index}
                lang="ja"
                className={
                  index === activeIndex
                    ? 'bg-brand-soft text-brand-dark dark:bg-brand-soft-dark dark:text-brand-light'
                    : undefined
                }
              >
                {text}
              </Text>
            ))}
      </Text>
    </View>
  );
}
