import { toHiragana } from '@wendle/common';

/** One beat of Japanese, in the sounds that the speech engine knows. */
export interface Mora {
  consonant: string;
  /** Empty for ん and っ, and for a vowel that is only whispered. */
  vowel: string;
}

/**
 * Cuts kana into beats as they are said: long vowels, っ and ん take their sound from their neighbours, the last
 * of them from the kana that `follow` without a pause.
 */
export function toMorae(kana: string, follow = ''): Mora[] {
  const morae: Mora[] = [];
  const units = toUnits(kana);
  const [following] = toUnits(follow);
  units.forEach((unit, index) => {
    if (unit === 'ー') {
      morae.push({ consonant: '', vowel: morae.at(-1)?.vowel ?? '' });
    } else if (unit === 'ん') {
      morae.push({ consonant: nasalBefore(soundOf(units[index + 1] ?? following)), vowel: '' });
    } else if (unit === 'っ') {
      morae.push({ consonant: stopBefore(soundOf(units[index + 1] ?? following)), vowel: '' });
    } else {
      const mora = soundOf(unit);
      if (mora) morae.push(mora);
    }
  });
  return morae;
}

const toUnits = (kana: string) => toHiragana(kana).match(/.[ぁぃぅぇぉゃゅょゎ]?/gu) ?? [];

/** おう and えい are one long vowel inside a word's stem: とう is said とお, せい is said せえ. */
export function joinLongVowels(morae: readonly Mora[]): Mora[] {
  return morae.map((mora, index) => {
    const before = morae[index - 1]?.vowel;
    const isLong = mora.consonant === '' && LONG_VOWELS[before ?? ''] === mora.vowel;
    return isLong && before ? { consonant: '', vowel: before } : mora;
  });
}

const LONG_VOWELS: Record<string, string> = { o: 'u', e: 'i' };

function nasalBefore(next: Mora | null): string {
  const start = next?.consonant ?? '';
  if (next === null) return 'N\\';
  if (/^[pbm]/.test(start) && !start.startsWith('p\\')) return 'm';
  if (/^[kg]/.test(start)) return 'N';
  return /^([tdnz]|r`)/.test(start) ? 'n' : 'u~';
}

/** The stop holds the next consonant back, so it is that consonant's first sound once more. */
function stopBefore(next: Mora | null): string {
  const start = next?.consonant ?? '';
  if (start === '') return '?';
  return start.startsWith('t_s') ? 't' : start.replace(/_j$/, '');
}

function soundOf(unit: string | undefined): Mora | null {
  if (unit === undefined) return null;
  const whole = SPECIAL_SOUNDS[unit];
  if (whole) return { consonant: whole.slice(0, -1), vowel: whole.slice(-1) };

  const [first = '', small = ''] = unit;
  const row = ROWS.find(([kana]) => kana.includes(first));
  if (!row) return null;
  const [kana, consonant] = row;
  const vowel = VOWELS[kana.indexOf(first)] ?? '';
  const smallVowel = SMALL_VOWELS[small];
  if (!smallVowel) return { consonant, vowel };
  const isGlide = 'ゃゅょ'.includes(small);
  const softened = PALATAL_CONSONANTS[consonant] ?? `${consonant}_j`;
  return { consonant: isGlide ? softened : consonant, vowel: smallVowel };
}

const VOWELS = 'aiueo';
const SMALL_VOWELS: Record<string, string> = {
  ぁ: 'a',
  ぃ: 'i',
  ぅ: 'u',
  ぇ: 'e',
  ぉ: 'o',
  ゃ: 'a',
  ゅ: 'u',
  ょ: 'o',
  ゎ: 'a',
};

/** Kana in the order of the vowels, and the consonant that they share. */
const ROWS: readonly (readonly [kana: string, consonant: string])[] = [
  ['あいうえお', ''],
  ['ぁぃぅぇぉ', ''],
  ['かきくけこ', 'k'],
  ['がぎぐげご', 'g'],
  ['さしすせそ', 's'],
  ['ざじずぜぞ', 'z'],
  ['たちつてと', 't'],
  ['だぢづでど', 'd'],
  ['なにぬねの', 'n'],
  ['はひふへほ', 'h'],
  ['ばびぶべぼ', 'b'],
  ['ぱぴぷぺぽ', 'p'],
  ['まみむめも', 'm'],
  ['や ゆ よ', 'j'],
  ['らりるれろ', 'r`'],
  ['わゐ ゑを', 'w'],
];

const PALATAL_CONSONANTS: Record<string, string> = {
  s: 's\\',
  z: 'd_z\\',
  t: 't_s\\',
  d: 'd_z\\',
  h: 'C',
};

/** What differs from its row. */
const SPECIAL_SOUNDS: Record<string, string> = {
  し: 's\\i',
  しぇ: 's\\e',
  じ: 'd_z\\i',
  じぇ: 'd_z\\e',
  ち: 't_s\\i',
  ちぇ: 't_s\\e',
  つ: 't_su',
  つぁ: 't_sa',
  つぃ: 't_si',
  つぇ: 't_se',
  つぉ: 't_so',
  ぢ: 'd_z\\i',
  づ: 'zu',
  てぃ: 'ti',
  でぃ: 'di',
  てゅ: 't_ju',
  でゅ: 'd_ju',
  とぅ: 'tu',
  どぅ: 'du',
  ひ: 'Ci',
  ふ: 'p\\u',
  ふぁ: 'p\\a',
  ふぃ: 'p\\i',
  ふぇ: 'p\\e',
  ふぉ: 'p\\o',
  ふゅ: 'p\\_ju',
  うぃ: 'wi',
  うぇ: 'we',
  うぉ: 'wo',
  いぇ: 'je',
  ゐ: 'i',
  ゑ: 'e',
  を: 'o',
  ゔ: 'bu',
  ゔぁ: 'ba',
  ゔぃ: 'bi',
  ゔぇ: 'be',
  ゔぉ: 'bo',
  くぁ: 'kwa',
  くぃ: 'kwi',
  くぇ: 'kwe',
  くぉ: 'kwo',
  ぐぁ: 'gwa',
};
