import {
  isKanaOnly,
  kanaAsHeard,
  lemmaReadingOf,
  type StoredJapaneseToken,
  toHiragana,
} from '@wendle/common';
import type { AccentOf } from './accent-phrases';
import { joinLongVowels, type Mora, toMorae } from './morae';

/** A token as it is said. */
export interface SpokenToken {
  token: StoredJapaneseToken;
  morae: Mora[];
  /** How its dictionary form is read. */
  lemmaReading: string;
  /** After which beat that form falls, 0 when it never does; null when unknown. */
  lemmaAccent: number | null;
}

export function toSpokenToken(token: StoredJapaneseToken, accentOf: AccentOf): SpokenToken {
  const lemmaReading = lemmaReadingOf(token) || token.reading;
  return {
    token,
    // The う of 行こう only makes the vowel before it longer.
    morae: token.pos === '助動詞' && token.surface === 'う' ? toMorae('お') : soundsOf(token),
    lemmaReading,
    lemmaAccent: /^助/.test(token.pos) ? null : accentOf(token.lemma ?? token.surface, lemmaReading),
  };
}

/**
 * Whether the voice can't fall after that beat: ん, っ, the second half of a long vowel, and the い that ends 案内. But 湖 is
 * みず and うみ, and falls after the second う.
 */
export function isHalfBeat({ token, morae, lemmaAccent }: SpokenToken, index: number): boolean {
  const [before, mora] = [morae[index - 1], morae[index]];
  if (mora?.consonant !== '') return false;
  if (/^(N|cl)$/.test(mora.vowel)) return true;
  if (!before || lemmaAccent === index + 1) return false;
  const endsInGlide = token.pos === '名詞' && index === morae.length - 1 && before.consonant !== '';
  return mora.vowel === before.vowel || (endsInGlide && /^[aou]i$/.test(before.vowel + mora.vowel));
}

/** The すぎる of 高すぎる. */
export const isTooMuch = ({ surface, lemma = surface, posDetail = [] }: StoredJapaneseToken): boolean =>
  /^(すぎる|過ぎる)$/.test(lemma) && posDetail.includes('非自立');

function soundsOf({ surface, pos, reading }: StoredJapaneseToken): Mora[] {
  const kana = toHiragana(reading || surface);
  if (!isKanaOnly(kana)) return toMorae(LATIN_WORDS.get(surface.toLowerCase()) ?? nameLetters(surface));
  const said = kanaAsHeard({ surface, reading: kana, pos }).replace(/(?<=^|[とう]|ああ)いう/, 'ゆう');
  if (pos === '助詞') return toMorae(said);
  // The end of an inflected word is said apart from its stem: 思う is おもう, not おもお. But 申す is もおす.
  const end = pos === '動詞' ? said.length - 1 : said.length;
  // メイク, メイク落とし
  const isForeign = /[ァ-ヺ]イ/.test(surface);
  const parts = cutBeforeVowels(surface, said.slice(0, end)).map(toMorae);
  return [...parts.flatMap((part) => joinLongVowels(part, isForeign)), ...toMorae(said.slice(end))];
}

/** Where a second word begins with a vowel, it keeps it: 手入れ is て and いれ, うろうろ is うろ twice. */
function cutBeforeVowels(surface: string, kana: string): string[] {
  const half = kana.slice(kana.length / 2);
  if (half + half === kana) return [half, half];
  const second = SECOND_WORDS.find(([written]) => surface.indexOf(written) > 0)?.[1];
  const start = second ? kana.search(second) : 0;
  return start > 0 ? [kana.slice(0, start), kana.slice(start)] : [kana];
}

const SECOND_WORDS: readonly (readonly [written: string, said: RegExp])[] = [
  ['入', /い(?:[れりる]|$)/],
  ['ている', /い$/],
  ['ていく', /い$/],
  ['糸', /いと$/],
  ['色', /いろ$/],
  ['息', /いき$/],
  ['犬', /いぬ$/],
  ['痛', /いた/],
  ['打', /うち$/],
  ['上', /うえ$/],
  ['うえ', /うえ$/],
  ['のうち', /うち$/],
  ['売', /う[りる]/],
  ['馬', /うま$/],
  ['牛', /うし$/],
];

/** Words of signs and menus, which nobody spells. */
const LATIN_WORDS = new Map([
  ['closed', 'くろーずど'],
  ['lunch', 'らんち'],
  ['menu', 'めにゅー'],
  ['new', 'にゅー'],
  ['off', 'おふ'],
  ['open', 'おーぷん'],
  ['sale', 'せーる'],
  ['set', 'せっと'],
  ['stop', 'すとっぷ'],
]);

/** Latin letters are said by their Japanese names. */
export function nameLetters(text: string): string {
  const letters = text.normalize('NFKD').toUpperCase();
  return Array.from(letters, (letter) => LETTER_NAMES[letter.charCodeAt(0) - 65] ?? '').join('');
}

const LETTER_NAMES =
  'えー びー しー でぃー いー えふ じー えいち あい じぇー けー える えむ えぬ おー ぴー きゅー あーる えす てぃー ゆー ぶい だぶりゅー えっくす わい ぜっと'.split(
    ' ',
  );
