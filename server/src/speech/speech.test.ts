import { ARTICLE_AUDIO_SPEAKER_IDS, type StoredJapaneseToken } from '@wendle/common';
import { afterAll, beforeAll, describe, expect, test } from 'vitest';
import { loadContent } from '../content/load-content';
import { tokenizeJapanese } from '../content/tokens';
import { type Dictionary, loadDictionary } from '../dictionary/dictionary';
import { startTestServer, type TestServer } from '../testing/start-test-server';
import { record } from './recording';
import { loadSpeechEngine, SAMPLE_RATE, type Say } from './speech-engine';
import { type Beat, type SpokenWord, toUtterance } from './utterance';
import { VOICE_SOUNDS } from './voice-sounds';

const { stories } = await loadContent();
const dictionary: Dictionary = await loadDictionary();

function sentence(text: string): StoredJapaneseToken[] {
  const segments = stories.flatMap(({ versions }) => versions.flatMap((version) => version.segments));
  const segment = segments.find(({ textJa }) => textJa.includes(text));
  const start = segment?.textJa.indexOf(text) ?? 0;
  return (segment?.tokens ?? []).filter((token) => token.start >= start && token.start < start + text.length);
}

/** The sounds of each word, ↓ where the voice falls. */
function spell(tokens: readonly StoredJapaneseToken[]): string {
  const { breaths } = toUtterance(tokens, dictionary.accentOf);
  return breaths.map(({ words }) => spellBreath(words)).join(', ');
}

function spellBreath(words: readonly SpokenWord[]): string {
  let last = 0;
  const spellBeat = ([phonemes, pitch]: Beat) => {
    const falls = last - pitch > 1.5;
    last = pitch;
    return falls ? `↓${phonemes}` : phonemes;
  };
  return words.map(({ beats }) => beats.map(spellBeat).join('')).join(' ');
}

test.each([
  // は, を and へ as particles, a pause at the comma, です and ます with a whispered end.
  ['駅の前に、小さいパン屋があります。', 'e↓ki no ma↓e ni, t_s\\iisa↓i pa↓u~ja ga ar`ima↓s'],
  ['猫はパンを食べません。', 'ne↓ko wa pa↓u~ o tabemase↓N\\'],
  // Long vowels, and a stop that runs over from one token into the next.
  ['この方法を本に書こう', 'kono hoohoo o ho↓n ni kako↓u'],
  ['ドアの前に座って', 'do↓a no ma↓e ni suwatte'],
  // Inflected words fall elsewhere than their dictionary forms: 早い, 遅い.
  ['五分早く駅に着く', 'go ↓p\\uu~ ha↓jaku e↓ki ni t_su↓ku'],
  ['遅かった', 'oso↓katta'],
])('%s', (text, said) => {
  expect(spell(sentence(text))).toBe(said);
});

test.each([
  ['1,200円です、OK', 'senniCaku ↓en des, ookee'],
  ['3時〜5時(笑)', 'san ↓d_z\\i kar`a go ↓d_z\\i, war`ai'],
  ['楽しかった😀(´;ω;`)', 'tano↓s\\ikatta'],
])('signs and numbers in %s', async (text, said) => {
  expect(spell(await tokenizeJapanese(text))).toBe(said);
});

describe('every voice', () => {
  let say: Say;
  beforeAll(async () => {
    say = await loadSpeechEngine();
  });

  test.each(ARTICLE_AUDIO_SPEAKER_IDS)(
    '%s speaks as loud as the others, clearly and without a click',
    (id) => {
      const utterance = toUtterance(sentence('猫はパンを食べません。'), dictionary.accentOf);
      const { samples, words } = record(utterance, VOICE_SOUNDS[id], say);
      const voiced = samples.filter((sample) => Math.abs(sample) > 200);
      const level = Math.sqrt(voiced.reduce((sum, sample) => sum + sample * sample, 0) / voiced.length);
      expect(Math.abs(20 * Math.log10(level / 32_768) + 18)).toBeLessThan(1.5);
      expect(Math.max(...samples.map(Math.abs))).toBeLessThan(32_768 * 0.85);
      expect(words.map(({ text }) => text)).toEqual(['猫', 'は', 'パン', 'を', '食べません']);
      // Silence at both ends is short, so that a tap is answered at once.
      expect(samples.findIndex((sample) => Math.abs(sample) > 200)).toBeLessThan(SAMPLE_RATE * 0.08);
      expect(samples.length / SAMPLE_RATE).toBeLessThan(3);
    },
  );
});

test('a text sounds the same whatever was said before', async () => {
  const say = await loadSpeechEngine();
  const voice = VOICE_SOUNDS.ja_female_bv522_uranus_bigtts;
  const first = say(['s\\i', 't_su'], voice);
  say(['ka', 'ki', 'ku'], voice);
  expect(say(['s\\i', 't_su'], voice)).toEqual(first);
});

describe('an article', () => {
  let server: TestServer;
  beforeAll(async () => {
    server = await startTestServer();
  });
  afterAll(() => server.stop());

  test.each([undefined, 'ja_male_bv524_uranus_bigtts'] as const)('is read aloud by %s', async (speakerId) => {
    const { version, segments } = await server.as().app.article.detail({ slug: 'bakery-cat-n5' });
    const sounds = speakerId
      ? (await server.as().app.article.ensureAudio({ articleVersionId: version.id, speakerId })).segments
      : segments;
    expect(sounds).toHaveLength(segments.length);

    const [segment] = segments;
    const [chunk] = sounds[0]?.audioChunks ?? [];
    const words = chunk?.words ?? [];
    expect(words.map(({ text }) => text).join('')).toBe(segment?.textJa.replace(/[、。]/g, ''));
    expect(words.every(({ startTimeMs, endTimeMs }) => startTimeMs < endTimeMs)).toBe(true);
    expect(words.at(-1)?.endTimeMs).toBeLessThan(chunk?.durationMs ?? 0);

    const file = await fetch(chunk?.audioUrl ?? '');
    expect(file.headers.get('content-type')).toBe('audio/mpeg');
    expect(playingTimeMs(Buffer.from(await file.arrayBuffer()))).toBe(chunk?.durationMs);
  });

  test('has sounds at addresses that nobody can make up', async () => {
    for (const name of ['0'.repeat(32), '..%2f..%2fwendle.sqlite', 'times-0']) {
      expect((await fetch(`${server.address}/speech/${name}.mp3`)).status).toBe(404);
    }
  });

  test('can be heard in every voice beforehand', async () => {
    const sample = await fetch(`${server.address}/audio-previews/${ARTICLE_AUDIO_SPEAKER_IDS[3]}.mp3`, {
      headers: { range: 'bytes=0-99' },
    });
    expect(sample.status).toBe(206);
    expect((await fetch(`${server.address}/audio-previews/nobody.mp3`)).status).toBe(404);
  });
});

/** Counts the frames of a file of 22,050 samples a second at 48 kilobits. */
function playingTimeMs(file: Buffer): number {
  let frames = 0;
  for (let start = 0; start < file.length; frames++) {
    expect(file.readUInt16BE(start)).toBe(0xfff3);
    const isPadded = (file.readUInt8(start + 2) & 2) > 0;
    start += 156 + Number(isPadded);
  }
  return Math.round((frames * 576 * 1000) / SAMPLE_RATE);
}
