import { toHiragana, toRubySegments } from '@wendle/common';
import { findKanji } from './kanji-facts';

/** How a word reads each of its kanji, where that can be told: 中腹 reads 中 as ちゅう and 腹 as ふく. */
export function characterReadings(written: string, reading: string): Map<string, string> {
  const readings = new Map<string, string>();
  for (const { text, reading: heard } of toRubySegments(written, reading)) {
    if (!heard) continue;
    const characters = Array.from(text);
    const parts = characters.length === 1 ? [heard] : splitReading(characters, heard);
    parts?.forEach((part, index) => {
      const character = characters[index] ?? '';
      if (!readings.has(character)) readings.set(character, part);
    });
  }
  return readings;
}

/** One piece of the reading a character, or null when none of its known readings leads there. */
function splitReading([character, ...others]: readonly string[], reading: string): string[] | null {
  if (character === undefined) return reading === '' ? [] : null;
  // It sounds like the character before: 人々.
  const next = others[0] === '々' ? [character, ...others.slice(1)] : others;
  for (const known of knownReadings(character)) {
    for (const length of [known.length, known.length + 1]) {
      const piece = reading.slice(0, length);
      const rest = matches(piece, known) ? splitReading(next, reading.slice(length)) : null;
      if (rest) return [piece, ...rest];
    }
  }
  return null;
}

/** The longest first. A verb's also as it stands within words: 付ける is つけ in 受付, 引く is ひき in 引出し. */
function knownReadings(character: string): string[] {
  const facts = findKanji(character);
  if (!facts) return [];
  const readings = facts.kunReadings.flatMap((text) => {
    const [stem = '', ending = ''] = text.replace(/-/g, '').split('.');
    const last = ending.slice(-1);
    const within = STEM_ENDINGS[last] ?? '';
    return [stem, stem + ending.slice(0, -1), stem + ending.slice(0, -1) + within];
  });
  const known = new Set([...facts.onReadings, ...readings].map((text) => toHiragana(text.replace(/-/g, ''))));
  return [...known].filter(Boolean).sort((a, b) => b.length - a.length);
}

/** Of a verb that ends in う and its like, as it stands within words and before ます. */
export const STEM_ENDINGS: Readonly<Record<string, string>> = Object.fromEntries(
  Array.from('うくぐすつぬぶむる', (ending, index) => [ending, 'いきぎしちにびみり'[index] ?? '']),
);

/** Within a word the first sound may become voiced and the last one double: てがみ, がっこう, きっぷ. */
function matches(piece: string, known: string): boolean {
  const [heard = '', first = ''] = [piece.slice(0, 1), known.slice(0, 1)];
  // 中 is じゅう in 一年中.
  if (withoutVoice(heard) !== withoutVoice(first) && !/^(?:じち|ずつ)$/.test(heard + first)) return false;
  if (piece.slice(1) === known.slice(1) || piece.slice(1) === `${known.slice(1)}っ`) return true;
  return (
    known.length > 1 &&
    piece.slice(1, -1) === known.slice(1, -1) &&
    piece.endsWith('っ') &&
    /[つくちき]$/.test(known)
  );
}

/** ば and ぱ as は. */
export const withoutVoice = (kana: string): string => kana.normalize('NFD').replace(/[\u3099\u309A]/g, '');
