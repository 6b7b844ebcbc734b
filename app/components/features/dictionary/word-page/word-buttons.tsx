import { IconButton } from '@/components/shared/button/icon-button';
import { AudioButton } from '@/components/shared/sound/audio-button';
import type { AudioStatus } from '@/components/shared/sound/audio-status-icon';
import { useT } from '@/i18n';

export interface WordButtonsProps {
  word: string;
  saved: boolean;
  speech: { status: AudioStatus; onPress: () => void };
  onToggleSaved: () => void;
}

/** Says a word, and keeps it. */
export function WordButtons({ word, saved, speech, onToggleSaved }: WordButtonsProps) {
  const { play, save, unsave } = useT().vocabulary.detail;
  return (
    <>
      <AudioButton
        label={play(word)}
        status={speech.status}
        onPress={speech.onPress}
        className="bg-elevated dark:bg-elevated-dark"
      />
      <IconButton
        name={saved ? 'bookmark' : 'bookmark-outline'}
        accessibilityLabel={saved ? unsave : save}
        active={saved}
        // Its circle would be lost on the card, which has the colour of what is active.
        variant="surface"
        onPress={onToggleSaved}
      />
    </>
  );
}
