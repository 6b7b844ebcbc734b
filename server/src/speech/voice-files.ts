import { readFile } from 'node:fs/promises';
import { fileURLToPath } from 'node:url';
import type { VoiceName } from './speakers';
import { type HtsVoice, readHtsVoice, readVoiceLengths, type VoiceLengths } from './voice/hts-voice';

export type Voices = Record<VoiceName, HtsVoice>;

export const readVoices = (): Promise<Voices> => readAll(readHtsVoice);

/** Reads a tenth of the files, so it takes next to no time. */
export const readAllLengths = (): Promise<Record<VoiceName, VoiceLengths>> => readAll(readVoiceLengths);

async function readAll<Voice>(read: (file: Uint8Array) => Voice): Promise<Record<VoiceName, Voice>> {
  const open = async (name: VoiceName) =>
    read(await readFile(fileURLToPath(new URL(`../../content/voices/${name}.htsvoice`, import.meta.url))));
  return { mei: await open('mei'), m001: await open('m001') };
}
