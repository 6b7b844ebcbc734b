import { isKanaOnly, lemmaReadingOf, type StoredJapaneseToken, toHiragana } from '@wendle/common';
import { joinLongVowels, type Mora, toMorae } from './morae';

/** A token as it is said. */
export interface SpokenToken {
  token: StoredJapaneseToken;
  morae: Mora[];
  /** How its dictionary form is read. */
  lemmaReading: string;
}

export const toSpokenToken = (token: StoredJapaneseToken): SpokenToken => ({
  token,
  // The う of 行こう only makes the vowel before it longer.
  morae: token.pos === '助動詞' && token.surface === 'う' ? toMorae('お') : soundsOf(token),
  lemmaReading: lemmaReadingOf(token) || token.reading,
});

function soundsOf({ surface, pos, reading }: StoredJapaneseToken): Mora[] {
  const kana = toHiragana(reading || surface);
  if (!isKanaOnly(kana)) return toMorae(LATIN_WORDS.get(surface.toLowerCase()) ?? readLetters(surface));
  if (pos === '助詞') return toMorae(readParticle(kana));
  const greeting = GREETINGS[kana];
  if (greeting) return toMorae(greeting);
  if (kana === 'とはいえ') return toMorae('とわいえ');
  const morae = toMorae(kana.replace(/(?<=.)は$/, /副詞|接続詞/.test(pos) ? 'わ' : 'は'));
  if (pos !== '動詞') return joinLongVowels(morae);
  // The end of an inflected word is said apart from its stem: 思う is おもう, not おもお. But 申す is もおす.
  if (kana === 'いう') return toMorae('ゆう');
  return [...joinLongVowels(morae.slice(0, -1)), ...morae.slice(-1)];
}

function readParticle(kana: string): string {
  const alone = { は: 'わ', へ: 'え', を: 'お' }[kana];
  return alone ?? kana.replace(/^(で|に|と|へ|から|まで)は$/, '$1わ');
}

const GREETINGS: Record<string, string> = { こんにちは: 'こんにちわ', こんばんは: 'こんばんわ' };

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
function readLetters(text: string): string {
  const letters = text.normalize('NFKD').toUpperCase();
  return Array.from(letters, (letter) => LETTER_NAMES[letter.charCodeAt(0) - 65] ?? '').join('');
}

const LETTER_NAMES =
  'えー びー しー でぃー いー えふ じー えいち あい じぇー けー える えむ えぬ おー ぴー きゅー あーる えす てぃー ゆー ぶい だぶりゅー えっくす わい ぜっと'.split(
    ' ',
  );
