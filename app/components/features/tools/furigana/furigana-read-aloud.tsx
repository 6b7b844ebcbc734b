import { router } from 'expo-router';
import { View } from 'react-native';
import { Chip } from '@/components/shared/button/chip';
import { AudioStatusIcon } from '@/components/shared/sound/audio-status-icon';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { useFeatureGate } from '../../auth/use-feature-gate';
import { useFuriganaReadAloud } from './use-furigana-read-aloud';

/** Reads the text aloud, or leads to where that can be done. Made anew for each text. */
export function FuriganaReadAloud({ text }: { text: string }) {
  const texts = useT().toolScreens.furigana;
  const { requireSignIn } = useFeatureGate();
  const { status, toggle, stop, blocked, checking, quota, consentSheet } = useFuriganaReadAloud(text);

  const openTool = () =>
    requireSignIn({ title: texts.audioSignInTitle, detail: texts.audioSignInDetail }, () => {
      stop();
      router.push({ pathname: '/tools/audio', params: { text } });
    });

  const labels = { loading: texts.readAloudPreparing, playing: texts.readAloudStop };
  const note = blocked ?? quota;
  return (
    <View className="items-start gap-2">
      {blocked ? (
        <Chip icon="headphones" label={texts.readAloudOpenTool} onPress={openTool} />
      ) : (
        <Chip
          selected={status !== 'idle'}
          label={status === 'loading' || status === 'playing' ? labels[status] : texts.readAloud}
          accessibilityState={{ busy: checking || status === 'loading' }}
          iconElement={
            <AudioStatusIcon size={15} status={status} color={status === 'idle' ? 'muted' : 'brandDark'} />
          }
          onPress={checking ? undefined : toggle}
        />
      )}
      {note && <Text className="text-[12px] text-muted dark:text-muted-dark">{note}</Text>}
      {consentSheet}
    </View>
  );
}
