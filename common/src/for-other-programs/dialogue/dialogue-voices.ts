import type { DialoguePlanSpeaker, DialogueSpeaker } from '../schemas/dialogue';
import {
  DIALOGUE_SPEAKER_AGES,
  DIALOGUE_VOICES,
  type DialogueVoice,
  RETIRED_DIALOGUE_VOICES,
} from './dialogue-format';

export { getArticleAudioPreviewUrl as getDialogueVoicePreviewUrl } from '../../speech/voice-previews';

/** The voice as casts may have it, or null for one that only narrates. */
export function getDialogueVoice(voiceId: string): (DialogueVoice & { readonly retired: boolean }) | null {
  const find = (voices: readonly DialogueVoice[]) => voices.find((voice) => voice.voiceId === voiceId);
  const current = find(DIALOGUE_VOICES);
  const voice = current ?? find(RETIRED_DIALOGUE_VOICES);
  return voice ? { ...voice, retired: !current } : null;
}

export function countDialogueCastVoices(cast: readonly Pick<DialogueSpeaker, 'voiceId'>[]): number {
  return new Set(cast.map(({ voiceId }) => voiceId)).size;
}

/** Keeps the voices that speakers have, and gives the others one that fits them and is still free. */
export function assignDialogueVoices(
  speakers: readonly DialoguePlanSpeaker[],
  existing: readonly DialogueSpeaker[] = [],
): DialogueSpeaker[] {
  const assigned = new Map(existing.map((speaker) => [speaker.key, speaker]));
  const used = new Set(speakers.map(({ key }) => assigned.get(key)?.voiceId));
  return speakers.map((speaker) => {
    const known = assigned.get(speaker.key);
    if (known) return { ...speaker, ...known };
    const voices = fittingVoices(speaker);
    const voice = voices.find(({ voiceId }) => !used.has(voiceId)) ?? voices[0];
    if (!voice) throw new Error(`No dialogue voice is ${speaker.gender}`);
    used.add(voice.voiceId);
    return { ...speaker, voiceId: voice.voiceId };
  });
}

/** Closest in age first. Where there is a choice, children's voices play children and nobody else. */
function fittingVoices({ gender, age }: DialoguePlanSpeaker): DialogueVoice[] {
  const sameGender = DIALOGUE_VOICES.filter((voice) => voice.gender === gender);
  const sameKind = sameGender.filter((voice) => (voice.age === 'child') === (age === 'child'));
  const ageStep = DIALOGUE_SPEAKER_AGES.indexOf(age);
  const distance = (voice: DialogueVoice) => Math.abs(DIALOGUE_SPEAKER_AGES.indexOf(voice.age) - ageStep);
  return (sameKind.length > 0 ? sameKind : sameGender).toSorted((a, b) => distance(a) - distance(b));
}
