import { createHmac } from 'node:crypto';
import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import type { ArticleAudioSpeakerId } from '@wendle/common';
import { noteIfRoom } from '../full-disk';
import { ensureMadeFile, isMade } from '../media/made-file';
import { createWorkThread } from '../threads/work-thread';
import type { SpeechOrder } from './speech-orders';
import type { Utterance } from './utterance';
import { SPEAKERS } from './voice/speakers';
import { readVersion } from './voice/version';
import { readLengths } from './voice/voice-files';
import { type SpeechTimes, timeWords } from './word-times';

export interface Speech {
  /**
   * Names the sound of a text: the same name for the same text and voice, and none that others could guess. Players keep
   * a sound for as long as its name lasts, so whatever changes the sound changes the name.
   */
  name(utterance: Utterance, speakerId: ArticleAudioSpeakerId): Promise<string>;
  /** When the words of a text are said. */
  time(utterance: Utterance, speakerId: ArticleAudioSpeakerId): SpeechTimes;
  /** Says a text that is nobody else's: its sound is kept by whoever asked, and nowhere else. */
  say(utterance: Utterance, speakerId: ArticleAudioSpeakerId): Promise<Uint8Array>;
  /** The sound of that name, made when it is first asked for; null when nothing has that name. */
  findFile(name: string): Promise<string | null>;
  close(): Promise<void>;
}

export async function createSpeech(folder: string, secret: string): Promise<Speech> {
  const thread = createWorkThread<SpeechOrder, Uint8Array>(new URL('./speech-worker.mjs', import.meta.url));
  const lengths = await readLengths();
  const version = await readVersion();

  return {
    async name(utterance, speakerId) {
      const note = JSON.stringify({ utterance, speakerId } satisfies SpeechOrder);
      const name = createHmac('sha256', secret)
        .update(version + note)
        .digest('hex')
        .slice(0, 32);
      await noteIfRoom(ensureMadeFile(join(folder, `${name}.json`), async () => Buffer.from(note)));
      return name;
    },

    time: (utterance, speakerId) => timeWords(lengths, utterance, SPEAKERS[speakerId]),

    say: (utterance, speakerId) => thread.run({ utterance, speakerId }),

    async findFile(name) {
      if (!/^[0-9a-f]{32}$/.test(name)) return null;
      const path = join(folder, `${name}.mp3`);
      if (await isMade(path)) return path;
      const order = await readNote(join(folder, `${name}.json`));
      if (order) await ensureMadeFile(path, () => thread.run(order));
      return order && path;
    },

    close: () => thread.close(),
  };
}

/** What a name stands for, kept so that the sound can be made at any time. Earlier voices took other orders. */
async function readNote(path: string): Promise<SpeechOrder | null> {
  const note = await readFile(path, 'utf8').catch(() => null);
  const order: SpeechOrder | null = note && JSON.parse(note);
  return order?.speakerId ? order : null;
}
