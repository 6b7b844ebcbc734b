import { mkdir, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { ARTICLE_AUDIO_SPEAKER_IDS, type StoredJapaneseToken } from '@wendle/common';
import { afterAll, beforeAll, describe, expect, test } from 'vitest';
import { tokenizeJapanese } from '../content/analysis/tokenize-japanese';
import { loadContent } from '../content/load-content';
import { loadDictionary } from '../dictionary/dictionary';
import { startTestServer, type TestServer } from '../testing/start-test-server';
import { toBreaths } from './breaths';
import type { Sound } from './labels';
import { readRequest } from './spoken-request';
import { toUtterance, type Utterance } from './utterance';
import { SAMPLE_RATE } from './voice/mp3';
import { record } from './voice/recording';
import { SPEAKERS } from './voice/speakers';
import { readVoices } from './voice/voice-files';

const { stories } = await loadContent();
const dictionary = await loadDictionary();
const { accentOf } = dictionary;
const voices = await readVoices();

const say = async (text: string) => toUtterance(await tokenizeJapanese(text), accentOf);

function sentence(text: string): StoredJapaneseToken[] {
  const segments = stories.flatMap(({ versions }) => versions.flatMap((version) => version.segments));
  const segment = segments.find(({ textJa }) => textJa.includes(text));
  const start = segment?.textJa.indexOf(text) ?? 0;
  return (segment?.tokens ?? []).filter((token) => token.start >= start && token.start < start + text.length);
}

/** The sounds of each word, ↓ where the voice falls, and a comma for a silence. */
function spell({ sentences }: Utterance): string {
  return sentences
    .map(({ sounds, words }) =>
      words
        .map(({ start, end }, index) => {
          const isPaused = words[index + 1] && words[index + 1]?.start !== end;
          return sounds.slice(start, end).map(spellSound).join('') + (isPaused ? ',' : '');
        })
        .join(' '),
    )
    .join('. ');
}

function spellSound({ label }: Sound): string {
  const [, sound = '', fromFall, beatsLeft] = /-(\w+)\+.*\/A:(-?\d+)\+\d+\+(\d+)/.exec(label) ?? [];
  const falls = /^([aiueoIU]|N|cl)$/.test(sound) && fromFall === '0' && beatsLeft !== '1';
  return falls ? `${sound}↓` : sound;
}

test.each([
  // は, を and へ as particles, a pause at the comma, です and ます with a whispered end.
  ['駅の前に、小さいパン屋があります。', 'e↓ki no ma↓e ni, chiisa↓i pa↓Nya ga arima↓sU'],
  ['猫はパンを食べません。', 'ne↓ko wa pa↓N o tabemase↓N'],
  // The は in words that an author marked as one.
  ['茶碗にしては、線が', 'chawaN nishIte↓wa, se↓N ga'],
  // A long vowel in 方法, none at the end of 思う.
  ['この方法を本に書こう', 'kono hoohoo o ho↓N ni kako↓o'],
  ['ドアの前に座って', 'do↓a no ma↓e ni suwaclte'],
  // Inflected words fall elsewhere than their dictionary forms: 早い, 遅い.
  ['五分早く駅に着く', 'go↓ fuN ha↓yaku e↓ki ni tsu↓ku'],
  ['遅かった', 'oso↓kaclta'],
])('%s', (text, said) => {
  expect(spell(toUtterance(sentence(text), accentOf))).toBe(said);
});

test.each([
  ['1,200円です、OK', 'se↓Nnihyaku↓ eN desU, ooke↓e'],
  ['3時〜5時(笑)', 'sa↓N ji kara go↓ ji, warai'],
  ['楽しかった😀(´;ω;`)', 'tano↓shIkaclta'],
  ['猫（三歳）', 'ne↓ko, sa↓N sai'],
  ['犬・猫です', 'inu, ne↓ko desU'],
  ['menuを見る', 'menyuu o mi↓ru'],
  ['2026年、25分', 'nise↓Nni↓juuroku↓ neN, ni↓juugo↓ fuN'],
  ['三人で、十年ぶりに', 'saN ni↓N de, juu neN buri ni'],
  // は at the end of other words, いう, and vowels of two words side by side.
  ['それでは、実は', 'sorede↓wa, jitsu↓wa'],
  ['そういう手入れ', 'sooyuu teire'],
  ['水を飲みましょう', 'mizu o nomimasho↓o'],
  // Two falls after a word that has one, and one after a flat word.
  ['立っています。座っています。', 'ta↓clteima↓sU. suwaclteima↓sU'],
  ['食べておこう。行きたくない。', 'ta↓beteokoo. ikItakuna↓i'],
  ['やって来た。謝りなさい。', 'yaclteki↓ta. ayamarinasa↓i'],
  ['日本の本と昨日の夢', 'nihoN no ho↓N to kinoo no yume'],
  // Compounds whose accent nobody listed, and one that the dictionary has.
  ['アメリカ人の記者会見', 'amerika↓jiN no kIshaka↓ikeN'],
  ['郵便番号、田中先生', 'yuubiNba↓Ngoo, tanaka seNse↓e'],
  ['新聞記者、東京駅、労働時間、世界史', 'shiNbuN ki↓sha, tookyo↓o eki, roodoo ji↓kaN, seka↓i shi'],
  ['アイスコーヒー、大変残念', 'aisUkoohi↓i, taiheN zaNne↓N'],
  ['卒業式、不合格', 'sotsugyo↓oshIki, fugo↓okaku'],
  // What counts, and what is counted from.
  ['何曜日、何時間、何階、何回、何人', 'naN yo↓obi, naN ji↓kaN, naN gai, na↓N kai, na↓N niN'],
  ['六時半、一時間半、三日前、二年後', 'roku jiha↓N, ichi jikaN ha↓N, miclka ma↓e, ni neN go'],
  [
    '二つの湖、次の日、六月の花、女の人',
    'fUtatsu↓ no mizuu↓mi, tsugi↓ no hi, rokugatsu↓ no hana, oNna no hIto',
  ],
  ['一番です。一番青い。そうです。そう思う。', 'ichi↓baN desU. ichibaN ao↓i. so↓o desU. soo omo↓u'],
  // A noun keeps its fall before every form of する.
  ['評価された。招待されました。料理しながら', 'hyo↓oka sareta. sho↓otai sarema↓shIta. ryo↓ori shi nagara'],
  ['猫じゃありません。高すぎます。', 'ne↓ko ja arimase↓N. takasugima↓sU'],
  ['働きすぎです。食べ過ぎです。食べすぎた。', 'hatarakIsugide↓sU. tabe sugi de↓sU. tabesu↓gita'],
  ['お邪魔します。今行くところです。', 'ojamashima↓sU. i↓ma ikU tokoro↓ desU'],
  ['家具付きの部屋、偏差値', 'kagutsUki no heya, heNsa↓chi'],
  ['ありがとうございます。知ってる。', 'ari↓gatoo gozai ma↓sU. shiclteru'],
  // Two words side by side, and one more.
  ['毎日水を飲む。二つお願いします。', 'ma↓inichi mizu o no↓mu. fUtatsu onegai shima↓sU'],
  ['今駅です。もう一時です。もう一つ', 'i↓ma e↓ki desU. mo↓o ichi↓ ji desU. moo hIto↓tsu'],
  ['お会計お願いします。待ってて。', 'okaikee onegai shima↓sU. ma↓cltete'],
  // A word and what leans on it, though they are one token.
  ['だれもいません。いつでもいいです。', 'daremo imase↓N. i↓tsudemo i↓idesU'],
  ['いかがですか。大家さんのお葬式', 'ika↓gadesUka. o↓oyasaN no osooshIki'],
  ['ご覧になる。お返事する。', 'goraNnina↓ru. o heNji suru'],
  // Inflected words whose accent nobody listed.
  ['乗り過ごした。気まずい。', 'norisugo↓shIta. kimazu↓i'],
  // Words in kana whose accent nobody listed.
  ['みりんとペトリコール', 'miriN to petoriko↓oru'],
  ['しっとり、JR', 'shiclto↓ri, jeea↓aru'],
  ['10円で、そこへ', 'juu eN de, sokoe'],
  // What one hears, and what one sees.
  ['青いそうです。行くそうです。降りそうです。', 'ao↓i soo desU. ikU so↓o desU. ori so↓o desU'],
  ['残った分は、だれにも、だれかに', 'noko↓clta bu↓N wa, darenimo, da↓reka ni'],
  [
    '学校へ行くかもしれない。弟さんが来るかもしれない。',
    'gaclkoo e ikU kamoshirenai. otooto saN ga ku↓ru kamoshirenai',
  ],
])('%s is said right', async (text, said) => {
  expect(spell(await say(text))).toBe(said);
});

test('a word by itself falls where its page says', async () => {
  const analyser = { read: () => Promise.reject(new Error('no text')), close: () => Promise.resolve() };
  const wrong = dictionary.entries.map(async ({ id, written, readings: [{ accent }] }) => {
    if (accent === null) return [];
    const request = { kind: 'vocabulary', pronunciationId: id } as const;
    const tokens = await readRequest(request, { analyser, dictionary, sentences: [] });
    const [phrase, ...others] = toBreaths(tokens ?? [], accentOf).flatMap(({ phrases }) => phrases);
    // What falls at its end sounds like what never falls.
    const end = phrase?.morae.length;
    return phrase && others.length === 0 && phrase.accent === (accent || end) ? [] : [written];
  });
  expect((await Promise.all(wrong)).flat()).toEqual([]);
});

test.each([
  ['本当は', 'ほんとうは', 'hoNtoowa'],
  ['それでは', 'それでは', 'sorede↓wa'],
  ['は', 'は', 'wa'],
  ['いろは', 'いろは', 'iro↓ha'],
  ['つき', 'つき', 'tsUki'],
  ['じゃ', 'じゃ', 'ja'],
  ['持っていく', 'もっていく', 'mo↓clteiku'],
  ['メイク落とし', 'メイクおとし', 'meikuo↓toshi'],
])('%s by itself sounds as in a sentence', async (text, reading, said) => {
  const analyser = { read: (text: string) => tokenizeJapanese(text), close: () => Promise.resolve() };
  const request = { kind: 'word', text, reading } as const;
  const tokens = await readRequest(request, { analyser, dictionary, sentences: [] });
  expect(spell(toUtterance(tokens ?? [], accentOf))).toBe(said);
});

test('the words are those of the text, also around a quote', async () => {
  const { sentences } = await say('「お願いします」である。');
  expect(sentences[0]?.words.map(({ text }) => text)).toEqual(['お願い', 'します', 'で', 'ある']);
});

/** How strongly each hundredth of a second sounds, where 1 is the loudest that a file can hold. */
function measure(samples: Int16Array): number[] {
  const length = SAMPLE_RATE / 100;
  return Array.from({ length: Math.floor(samples.length / length) }, (_, moment) => {
    const piece = samples.subarray(moment * length, (moment + 1) * length);
    return piece.reduce((sum, sample) => sum + (sample / 32_768) ** 2, 0) / length;
  });
}

const toDecibels = (energy: number) => 10 * Math.log10(energy);

test.each(ARTICLE_AUDIO_SPEAKER_IDS)('%s speaks as loud as the others, clearly and at once', async (id) => {
  for (const text of ['猫はパンを食べません。', '雨', 'か']) {
    const samples = record(voices, await say(text), SPEAKERS[id]);
    const moments = measure(samples);
    const loud = moments.filter((energy) => energy > Math.max(...moments) / 100);
    const average = loud.reduce((sum, energy) => sum + energy, 0) / loud.length;
    expect(Math.abs(toDecibels(average) + 17.5)).toBeLessThan(1);
    expect(Math.max(...samples.map(Math.abs))).toBeLessThan(32_768 * 0.95);
    // Silence at both ends, and so little in front that a tap is answered at once.
    const isHeard = (energy: number) => toDecibels(energy) > -42;
    const start = moments.findIndex(isHeard);
    expect(start).toBeGreaterThan(1);
    expect(start).toBeLessThan(15);
    expect(moments.slice(-3).some(isHeard)).toBe(false);
  }
});

test.each([0, 1])('a kana of voice %i is heard long enough, alone and at the end', async (number) => {
  const speaker = SPEAKERS[ARTICLE_AUDIO_SPEAKER_IDS[number] ?? 'ja_female_bv522_uranus_bigtts'];
  for (const kana of ['え', 'ん', 'る']) {
    const moments = measure(record(voices, await say(kana), speaker));
    expect(moments.filter((energy) => toDecibels(energy) > -25).length).toBeGreaterThan(10);
  }
  const end = measure(record(voices, await say('雨が降りました。'), speaker)).slice(-30);
  expect(end.filter((energy) => toDecibels(energy) > -20).length).toBeGreaterThan(4);
});

test('questions rise at their end', async () => {
  const endOf = async (text: string) =>
    measureLastPitch(record(voices, await say(text), SPEAKERS.ja_male_bv524_uranus_bigtts));
  expect(await endOf('これは何？')).toBeGreaterThan((await endOf('これは何。')) * 1.3);
});

/** In hertz: how soon the last sound repeats itself. */
function measureLastPitch(samples: Int16Array): number {
  const moments = measure(samples);
  const end = (moments.findLastIndex((energy) => toDecibels(energy) > -25) * SAMPLE_RATE) / 100;
  const piece = samples.subarray(end - SAMPLE_RATE / 20, end);
  const likeness = (lag: number) =>
    piece.subarray(lag).reduce((sum, sample, index) => sum + sample * (piece[index] ?? 0), 0) /
    (piece.length - lag);
  const lags = Array.from({ length: 250 }, (_, index) => index + 100);
  return SAMPLE_RATE / lags.reduce((best, lag) => (likeness(lag) > likeness(best) ? lag : best));
}

test('a text sounds the same whatever was said before', async () => {
  const speaker = SPEAKERS.ja_female_bv522_uranus_bigtts;
  const first = record(voices, await say('猫'), speaker);
  record(voices, await say('傘を持って行きますか？'), speaker);
  expect(record(voices, await say('猫'), speaker)).toEqual(first);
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
    expect(words.every(({ startTimeMs }, index) => startTimeMs >= (words[index - 1]?.endTimeMs ?? 0))).toBe(
      true,
    );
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

  test('no longer has sounds that earlier voices were to make, but those that they had made', async () => {
    const folder = join(server.dataFolder, 'cache/speech');
    await mkdir(folder, { recursive: true });
    const [wanted, made] = ['1'.repeat(32), '2'.repeat(32)];
    for (const name of [wanted, made]) {
      await writeFile(join(folder, `${name}.json`), '{"utterance":{"breaths":[]},"sound":{"pitch":212}}');
    }
    await writeFile(join(folder, `${made}.mp3`), 'sound');
    expect((await fetch(`${server.address}/speech/${wanted}.mp3`)).status).toBe(404);
    expect((await fetch(`${server.address}/speech/${made}.mp3`)).status).toBe(200);
  });

  test('can be heard in every voice beforehand', async () => {
    const sample = await fetch(`${server.address}/audio-previews/${ARTICLE_AUDIO_SPEAKER_IDS[3]}.mp3`, {
      headers: { range: 'bytes=0-99' },
    });
    expect(sample.status).toBe(206);
    expect((await fetch(`${server.address}/audio-previews/nobody.mp3`)).status).toBe(404);
  });
});

/** Counts the frames of a file of 24,000 samples a second at 48 kilobits. */
function playingTimeMs(file: Buffer): number {
  const frameLength = 144;
  for (let start = 0; start < file.length; start += frameLength) {
    expect(file.readUInt16BE(start)).toBe(0xfff3);
  }
  return Math.round(((file.length / frameLength) * 576 * 1000) / SAMPLE_RATE);
}
