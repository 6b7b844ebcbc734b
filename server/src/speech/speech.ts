import { createHash, createHmac } from 'node:crypto';
import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import type { ArticleAudioSpeakerId } from '@wendle/common';
import { ensureMadeFile } from '../media/made-file';
import { createWorkThread } from '../threads/work-thread';
import type { KnownTimes } from './known-times';
import type { SpeechOrder, SpeechResult, SpeechTimes } from './speech-orders';
import type { Utterance } from './utterance';
import { VOICE_SOUNDS, type VoiceSound } from './voice-sounds';

export interface Speech {
  /** Names the sound of a text: the same name for the same text and voice, and none that others could guess. */
  name(utterance: Utterance, voice: ArticleAudioSpeakerId): Promise<string>;
  /** When the words of a text are said. */
  time(utterance: Utterance, voice: ArticleAudioSpeakerId): Promise<SpeechTimes>;
  /** Says a text that is nobody else's: its sound is kept by whoever asked, and nowhere else. */
  say(utterance: Utterance, voice: ArticleAudioSpeakerId): Promise<SpeechResult>;
  /** The sound of that name, made when it is first asked for; null when nothing has that name. */
  findFile(name: string): Promise<string | null>;
  close(): Promise<void>;
}

/** What a name stands for, kept so that the sound can be made at any time. */
interface Note {
  utterance: Utterance;
  sound: VoiceSound;
}

export function createSpeech(folder: string, secret: string, known: KnownTimes): Speech {
  const thread = createWorkThread<SpeechOrder, SpeechResult>(new URL('./speech-worker.mjs', import.meta.url));

  return {
    async name(utterance, voice) {
      const note = JSON.stringify({ utterance, sound: VOICE_SOUNDS[voice] } satisfies Note);
      const name = createHmac('sha256', secret).update(note).digest('hex').slice(0, 32);
      await ensureMadeFile(join(folder, `${name}.json`), async () => Buffer.from(note));
      return name;
    },

    async time(utterance, voice) {
      const sound = VOICE_SOUNDS[voice];
      const key = timesKey(utterance, sound);
      const times = known.get(key);
      if (times) return times;
      const path = join(folder, `times-${key}.json`);
      await ensureMadeFile(path, async () => {
        const { times } = await thread.run({ utterance, voice: sound, wants: 'times' });
        return Buffer.from(JSON.stringify(times));
      });
      return JSON.parse(await readFile(path, 'utf8'));
    },

    say: (utterance, voice) => thread.run({ utterance, voice: VOICE_SOUNDS[voice], wants: 'file' }),

    async findFile(name) {
      if (!/^[0-9a-f]{32}$/.test(name)) return null;
      const text = await readFile(join(folder, `${name}.json`), 'utf8').catch(() => null);
      if (text === null) return null;
      const path = join(folder, `${name}.mp3`);
      await ensureMadeFile(path, async () => {
        const { utterance, sound }: Note = JSON.parse(text);
        return (await thread.run({ utterance, voice: sound, wants: 'file' })).file;
      });
      return path;
    },

    close: () => thread.close(),
  };
}

export const timesKey = (utterance: Utterance, sound: VoiceSound): string =>
  createHash('sha256')
    .update(JSON.stringify([utterance, sound]))
    .digest('hex')
    .slice(0, 20);
