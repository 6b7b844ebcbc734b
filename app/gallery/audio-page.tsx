/*
 * Shows the audio components and hooks at work: buttons in their states, sound effects, and
 * samples of narration, remote files and speech. The samples are mounted through a small
 * expo-router tree with a single route, while the buttons and effects stand outside it. Narration
 * and remote sounds also print the state of their hooks as JSON in an element with the role
 * status, so what is heard can be read as well.
 */
import { speechRequestForText } from '@wendle/common/speech-client';
import { Asset } from 'expo-asset';
import { ExpoRoot } from 'expo-router';
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import complete from '@/assets/sfx/complete.wav';
import { useArticleAudio } from '@/components/features/reader/audio/use-article-audio';
import { useArticleClock } from '@/components/features/reader/audio/use-article-clock';
import { ChunkyButton } from '@/components/shared/button/chunky-button';
import { AudioButton } from '@/components/shared/sound/audio-button';
import type { AudioStatus } from '@/components/shared/sound/audio-status-icon';
import { useRemoteAudio } from '@/components/shared/sound/use-remote-audio';
import { useSpeech } from '@/components/shared/sound/use-speech';
import { Text } from '@/components/shared/text/text';
import { type SoundEffect, useSfx } from '@/lib/audio/sound-effects';
import { narratedSample } from './narrated-sample';
import { Specimen } from './specimen';

/** A link may ask for sound before anybody has touched the page. */
const startsUntouched = new URLSearchParams(globalThis.location?.search).has('play');
/**
 * Drawn twice in each row, soft and plain. The two lists are separate arrays, so their equal keys
 * don't clash.
 */
const statuses: AudioStatus[] = ['idle', 'loading', 'playing', 'error'];
/**
 * Goes both to useSfx and to the buttons, so a name added here reaches the hook and gets its
 * button.
 */
const effects: SoundEffect[] = ['correct', 'wrong', 'combo', 'complete'];

export function AudioPage() {
  const play = useSfx(effects);
  return (
    <>
      <Specimen name="AudioButton: soft, soft and small, plain, disabled">
        {(['md', 'sm'] as const).map((size) => (
          <View key={size} className="flex-row gap-3">
            {statuses.map((status) => (
              <AudioButton key={status} size={size} status={status} onPress={() => {}} />
            ))}
            {statuses.map((status) => (
              <AudioButton key={status} size={size} variant="plain" status={status} onPress={() => {}} />
            ))}
            <AudioButton size={size} status="idle" disabled onPress={() => {}} />
          </View>
        ))}
      </Specimen>
      <Specimen name="Sound effects" className="flex-row flex-wrap">
        {effects.map((name) => (
          <ChunkyButton key={name} variant="soft" size="sm" label={name} onPress={() => play(name)} />
        ))}
      </Specimen>
      <View className="h-96">
        <SafeAreaProvider>
          <ExpoRoot context={screenRoute} />
        </SafeAreaProvider>
      </View>
    </>
  );
}

/** These stand on a screen: they fall silent when it is left. */
const screenRoute = Object.assign(() => ({ default: SoundsOfAScreen }), {
  // ExpoRoot takes a context like the one from require.context: a function that loads a module,
  // with keys, resolve and an id. The one key names an index route, and the function gives the
  // same component for whatever name it is called with.
  keys: () => ['./index.tsx'],
  resolve: (name: string) => name,
  id: 'sounds',
});

function SoundsOfAScreen() {
  return (
    <>
      <Narration />
      <RemoteSounds />
      <SpokenWordsSample />
    </>
  );
}

/** Needs a server: `EXPO_PUBLIC_SITE_ORIGIN` names it. */
function SpokenWordsSample() {
  // The word itself is the key, both for starting it and for asking its status.
  const { toggle, statusOf } = useSpeech();
  return (
    <Specimen name="Speech" className="flex-row">
      {['猫', '図書館', 'ありがとう'].map((word) => (
        <View key={word} className="items-center">
          <AudioButton
            status={statusOf(word)}
            label={`Play ${word}`}
            onPress={() => toggle(word, speechRequestForText(word))}
          />
          <Text lang="ja" className="text-ink dark:text-ink-dark">
            {word}
          </Text>
        </View>
      ))}
    </Specimen>
  );
}

function RemoteSounds() {
  // The status text tells only whether an address is active, not which, so it doesn't depend on
  // where the bundled file is served from.
  const { toggle, activeUrl, playing, loading, currentTime, duration } = useRemoteAudio();
  return (
    <Specimen name="Sounds by address">
      <Text role="status" className="text-ink dark:text-ink-dark">
        {JSON.stringify({ active: activeUrl !== null, playing, loading, currentTime, duration })}
      </Text>
      <View className="flex-row gap-2">
        <ChunkyButton
          size="sm"
          label="With a token"
          onPress={() => toggle(Asset.fromModule(complete).uri, { authorized: true })}
        />
        <ChunkyButton size="sm" label="Missing" onPress={() => toggle('/missing.mp3')} />
      </View>
    </Specimen>
  );
}

function Narration() {
  // Held in state so that the hook gets the same narration at each drawing, not a new object that
  // could pass for another article.
  const [detail] = useState(narratedSample);
  // Adds to the previous value, so an end reported through an older callback still counts.
  const [finished, setFinished] = useState(0);
  const audio = useArticleAudio(detail, () => setFinished((times) => times + 1));
  const clock = useArticleClock(audio);
  const { playing, buffering, activeSegmentId, rate, looping, segmentPlayback } = audio;
  // An effect event sees the latest audio without making the effect depend on it. The play
  // parameter counts without a value too, as in ?play; where there is no location, nothing starts
  // by itself.
  const startsByItself = useEffectEvent(() => {
    if (startsUntouched) audio.playArticle();
  });
  useEffect(() => startsByItself(), []);
  // The seconds printed with these go down to quarters: 1900 ms gives floor(7.6) / 4 = 1.75, so
  // small steps of the clock leave the text as it is.
  const shown = { playing, buffering, activeSegmentId, rate, looping, segmentPlayback, finished };
  return (
    <Specimen name="Narration: three segments of four seconds in two files">
      <Text role="status" className="text-ink dark:text-ink-dark">
        {JSON.stringify({ ...shown, seconds: Math.floor(clock.elapsedMs / 250) / 4, total: clock.totalMs })}
      </Text>
      <View className="flex-row flex-wrap gap-2">
        <ChunkyButton size="sm" label="Play or pause" onPress={audio.toggleArticle} />
        <ChunkyButton size="sm" label="Back" onPress={() => audio.skipSegment(-1)} />
        <ChunkyButton size="sm" label="Next" onPress={() => audio.skipSegment(1)} />
        <ChunkyButton size="sm" label="To the middle" onPress={() => audio.seekToFraction(0.5)} />
        <ChunkyButton size="sm" label="Second alone" onPress={() => audio.toggleSegment('s2')} />
        <ChunkyButton size="sm" label="Faster" onPress={() => audio.setRate(1.5)} />
        <ChunkyButton size="sm" label="Loop" onPress={() => audio.setLooping(!looping)} />
      </View>
    </Specimen>
  );
}
