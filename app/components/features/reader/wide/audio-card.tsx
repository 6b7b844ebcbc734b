import type { Ref } from 'react';
import { View } from 'react-native';
import { useT } from '@/i18n';
import type { ArticleAudioControls } from '../audio/use-article-audio';
import { DockButton } from '../tools/dock-button';
import { DockProgress } from '../tools/dock-progress';
import { PlayButton } from '../tools/play-button';
import { RatePill } from '../tools/rate-pill';

interface AudioCardProps {
  ref?: Ref<View>;
  audio: ArticleAudioControls;
  voiceLoading: boolean;
}

/** The narration's controls where there is no dock. */
export function AudioCard({ ref, audio, voiceLoading }: AudioCardProps) {
  const { previous, next } = useT().readerScreen.dock;
  const off = !audio.available;
  return (
    <View
      ref={ref}
      collapsable={false}
      className="h-15 flex-row items-center gap-1.5 rounded-card border border-line bg-elevated px-2.5 dark:border-line-dark dark:bg-elevated-dark"
    >
      <PlayButton audio={audio} voiceLoading={voiceLoading} size="small" />
      <DockButton
        icon="skip-previous"
        label={previous}
        disabled={off}
        onPress={() => audio.skipSegment(-1)}
      />
      <DockProgress audio={audio} />
      <DockButton icon="skip-next" label={next} disabled={off} onPress={() => audio.skipSegment(1)} />
      <RatePill audio={audio} />
    </View>
  );
}
