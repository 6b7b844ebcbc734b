/*
 * Lists the article voices as a radio group in a drawer, where each can be heard before it is
 * chosen. One remote audio player serves all the rows, so its state is matched to a row by the
 * preview's address. Choosing saves through the caller, and hiding the drawer stops the sound.
 */
import { ARTICLE_AUDIO_VOICES, type ArticleAudioSpeakerId, getArticleAudioPreviewUrl } from '@wendle/common';
import type { UserProfile } from '@wendle/common/contract';
import { useEffect } from 'react';
import { View } from 'react-native';
import { useRemoteAudio } from '@/components/shared/sound/use-remote-audio';
import { useT } from '@/i18n';
import { useStableCallback } from '@/lib/use-stable-callback';
import { SettingsDrawer } from './settings-drawer';
import { VoiceOptionRow } from './voice-option-row';

interface VoiceDrawerProps {
  visible: boolean;
  onClose: () => void;
  profile: UserProfile | null;
  /** Tells whether the choice was saved; only then the drawer closes. */
  onSelect: (speakerId: ArticleAudioSpeakerId) => Promise<boolean>;
}

export function VoiceDrawer({ visible, onClose, profile, onSelect }: VoiceDrawerProps) {
  const { title, subtitle } = useT().settings.voice;
  const { activeUrl, playing, loading, toggle, stop } = useRemoteAudio();
  // The effect below depends on this function; if it changed with every render, the effect would
  // run again each time.
  const silence = useStableCallback(stop);
  // This goes by visibility and not by the close handler, so the sound ends whichever way the
  // drawer was hidden.
  useEffect(() => {
    if (!visible) silence();
  }, [visible, silence]);

  return (
    <SettingsDrawer title={title} subtitle={subtitle} visible={visible} onClose={onClose}>
      {({ close }) => (
        <View role="radiogroup" aria-label={title} className="gap-2">
          {ARTICLE_AUDIO_VOICES.map((voice) => {
            const { speakerId } = voice;
            const previewUrl = getArticleAudioPreviewUrl(speakerId);
            // Without this test the player's playing and loading states would show on all rows at
            // once.
            const isActive = activeUrl === previewUrl;
            return (
              <VoiceOptionRow
                key={speakerId}
                voice={voice}
                selected={speakerId === profile?.articleAudioSpeakerId}
                playing={isActive && playing}
                loading={isActive && loading}
                onPreview={() => toggle(previewUrl)}
                onSelect={async () => {
                  // After a failed save the drawer stays open, so another try is possible. Without
                  // a profile no row is marked as selected.
                  if (await onSelect(speakerId)) close();
                }}
              />
            );
          })}
        </View>
      )}
    </SettingsDrawer>
  );
}
