import { readFile } from 'node:fs/promises';
import { fileURLToPath } from 'node:url';
import { type HtsVoice, readHtsVoice, readVoiceLengths, type VoiceLengths } from './hts-voice';

export interface Voices {
  woman: HtsVoice;
  man: HtsVoice;
}

export const readVoices = async (): Promise<Voices> => ({
  woman: readHtsVoice(await readVoiceFile('mei')),
  man: readHtsVoice(await readVoiceFile('m001')),
});

/** How long each sound lasts, whoever speaks. Reads a tenth of the file, so it takes next to no time. */
export const readLengths = async (): Promise<VoiceLengths> => readVoiceLengths(await readVoiceFile('m001'));

const readVoiceFile = (name: string) =>
  readFile(fileURLToPath(new URL(`../../../content/voices/${name}.htsvoice`, import.meta.url)));
