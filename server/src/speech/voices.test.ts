import { mkdtemp, readFile, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, test, vi } from 'vitest';
import { createSpeech } from './speech';
import { readHtsVoice } from './voice/hts-voice';

const { readVersion } = vi.hoisted(() => ({ readVersion: vi.fn<() => Promise<string>>() }));
vi.mock('./voice/version', () => ({ readVersion }));

test('sounds keep their names from start to start until the voice changes', async () => {
  const folder = await mkdtemp(join(tmpdir(), 'wendle-speech-'));
  const nameIn = async (version: string) => {
    readVersion.mockResolvedValue(version);
    const speech = await createSpeech(folder, 'secret');
    const name = await speech.name({ sentences: [] }, 'ja_female_bv522_uranus_bigtts');
    await speech.close();
    return name;
  };
  const name = await nameIn('before');
  expect(await nameIn('before')).toBe(name);
  expect(await nameIn('after')).not.toBe(name);
  await rm(folder, { recursive: true });
});

test('a voice of another kind is refused in words', async () => {
  const voice = await readFile(new URL('../../content/voices/mei.htsvoice', import.meta.url), 'latin1');
  const slower = Buffer.from(voice.replace('SAMPLING_FREQUENCY:48000', 'SAMPLING_FREQUENCY:16000'), 'latin1');
  expect(() => readHtsVoice(slower)).toThrow('its SAMPLING_FREQUENCY is 16000, not 48000');
});
