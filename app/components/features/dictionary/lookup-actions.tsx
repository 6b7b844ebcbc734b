import { speechRequestForText } from '@wendle/common/speech-client';
import { View } from 'react-native';
import { AudioStatusIcon } from '@/components/shared/audio-status-icon';
import { ChunkyButton } from '@/components/shared/chunky-button';
import type { Speech } from '@/components/shared/use-speech';
import { useT } from '@/i18n';
import { useSafeAreaInsets } from '@/platform/safe-area';
import type { WordLookup, WordLookupResult } from './use-word-lookup';

interface LookupActionsProps {
  word: WordLookup;
  speech: Speech;
  onToggleBookmark: (result: WordLookupResult) => void;
}

export function LookupActions({ word, speech, onToggleBookmark }: LookupActionsProps) {
  const { reader, shared } = useT();
  const text = reader.lookup;
  const { bottom } = useSafeAreaInsets();
  const { lookup, meaning, reading, saved } = word;
  const clip = `lookup-${word.text}`;
  const status = speech.statusOf(clip);
  const waiting = { loading: shared.cancelAudioLoading, error: shared.retryAudio };
  return (
    <View
      className="flex-row gap-3 border-t border-line px-5 pt-3 dark:border-line-dark"
      style={{ paddingBottom: Math.max(bottom, 12) }}
    >
      <ChunkyButton
        variant="outline"
        className="flex-1"
        iconElement={<AudioStatusIcon status={status} size={19} />}
        label={status === 'playing' ? text.pause : text.pronounce}
        accessibilityLabel={status === 'loading' || status === 'error' ? waiting[status] : undefined}
        accessibilityState={{ busy: status === 'loading' }}
        onPress={() => speech.toggle(clip, speechRequestForText(word.text, reading), lookup?.audioUrl)}
      />
      <ChunkyButton
        variant={saved ? 'soft' : 'brand'}
        className="flex-1"
        icon={saved ? 'bookmark' : 'bookmark-outline'}
        label={saved ? text.saved : text.save}
        disabled={!lookup}
        onPress={() =>
          lookup && onToggleBookmark({ ...lookup, definitionEn: meaning || lookup.definitionEn })
        }
      />
    </View>
  );
}
