import { isKanaOnly, lemmaReadingOf, type StoredJapaneseToken, toHiragana } from '@wendle/common';
import { joinLongVowels, type Mora, toMorae } from './morae';

/** A token as it is said. */
export interface SpokenToken {
  token: StoredJapaneseToken;
  morae: Mora[];
  /** How its dictionary form is read. */
  lemmaReading: string;
}

export function toSpokenToken(token: StoredJapaneseToken, next?: StoredJapaneseToken): SpokenToken {
  const morae = soundsOf(token, next?.pos === '記号' ? '' : (next?.reading ?? ''));
  return {
    token,
    morae: endsInWhisper(token, next) ? morae.map(withoutLastVowel) : morae,
    lemmaReading: lemmaReadingOf(token) || token.reading,
  };
}

function soundsOf(token: StoredJapaneseToken, follow: string): Mora[] {
  const { surface, pos } = token;
  const kana = toHiragana(token.reading || surface);
  if (!isKanaOnly(kana)) return toMorae(LATIN_WORDS.get(surface.toLowerCase()) ?? readLetters(surface));
  if (pos === '助詞') return toMorae(readParticle(kana), follow);
  const greeting = GREETINGS[kana];
  if (greeting) return toMorae(greeting);
  // The end of an inflected word is said apart from its stem: 思う is おもう, not おもお.
  if (pos === '動詞') return toMorae(kana === 'いう' ? 'ゆう' : kana, follow);
  return joinLongVowels(toMorae(kana, follow));
}

function readParticle(kana: string): string {
  const alone = { は: 'わ', へ: 'え', を: 'お' }[kana];
  return alone ?? kana.replace(/^(で|に|と|へ|から|まで)は$/, '$1わ');
}

const GREETINGS: Record<string, string> = { こんにちは: 'こんにちわ', こんばんは: 'こんばんわ' };

/** The u of です and ます, and the i of でした and ました, are all but silent. */
function endsInWhisper({ pos, surface }: StoredJapaneseToken, next?: StoredJapaneseToken): boolean {
  if (pos !== '助動詞') return false;
  if (surface === 'です' || surface === 'ます') return !next || next.pos === '記号' || next.surface === 'か';
  return (surface === 'でし' || surface === 'まし') && next?.surface === 'た';
}

const withoutLastVowel = (mora: Mora, index: number, morae: readonly Mora[]): Mora =>
  index === morae.length - 1 ? { ...mora, vowel: '' } : mora;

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
