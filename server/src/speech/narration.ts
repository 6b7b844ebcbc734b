import {
  type ArticleAudioSpeakerId,
  DEFAULT_ARTICLE_AUDIO_SPEAKER_ID,
  JAPANESE_VOICE_CATALOG,
  VOICE_AGES,
} from '@wendle/common';
import type { Sound } from '@wendle/common/contract';
import type { Story, StorySegment } from '../content/story';
import type { Dictionary } from '../dictionary/dictionary';
import type { Speech } from './speech';
import { speechUrl } from './speech-files';
import { toUtterance } from './utterance';

/** What narration needs of the server. */
export interface Narrator {
  speech: Speech;
  dictionary: Dictionary;
  origin: string;
}

/** A segment's sound in that voice, with the time of every word. */
export async function narrate(
  { speech, dictionary, origin }: Narrator,
  story: Story,
  segment: StorySegment,
  speakerId?: ArticleAudioSpeakerId,
): Promise<Sound> {
  const voice = castVoice(story, segment, speakerId);
  const utterance = toUtterance(segment.tokens, dictionary.accentOf);
  const { durationMs, words } = speech.time(utterance, voice);
  const audioUrl = speechUrl(origin, await speech.name(utterance, voice));
  return {
    audioUrl,
    audioDurationMs: durationMs,
    mediaDurationMs: durationMs,
    audioChunks: [
      {
        index: 0,
        text: segment.textJa,
        audioUrl,
        mediaDurationMs: durationMs,
        durationMs,
        timingSource: 'provider',
        words,
      },
    ],
  };
}

/**
 * The default voice lets every speaker of a dialogue have their own: the one nearest in age among those of the gender
 * that no earlier speaker has taken.
 */
function castVoice(
  { speakers }: Story,
  { speakerKey }: StorySegment,
  chosen: ArticleAudioSpeakerId = DEFAULT_ARTICLE_AUDIO_SPEAKER_ID,
): ArticleAudioSpeakerId {
  if (chosen !== DEFAULT_ARTICLE_AUDIO_SPEAKER_ID) return chosen;
  const taken: ArticleAudioSpeakerId[] = [];
  for (const { key, gender, age } of speakers ?? []) {
    const distance = (voice: (typeof JAPANESE_VOICE_CATALOG)[number]) =>
      (voice.gender === gender ? 0 : 10) +
      (taken.includes(voice.speakerId) ? 5 : 0) +
      Math.abs(VOICE_AGES.indexOf(voice.age) - VOICE_AGES.indexOf(age));
    const [voice] = JAPANESE_VOICE_CATALOG.filter(({ dialogue }) => dialogue).sort(
      (a, b) => distance(a) - distance(b),
    );
    if (!voice) break;
    if (key === speakerKey) return voice.speakerId;
    taken.push(voice.speakerId);
  }
  return DEFAULT_ARTICLE_AUDIO_SPEAKER_ID;
}
