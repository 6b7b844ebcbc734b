import type { KanaEntry } from './kana-chart';
import { chartSyllableOf } from './kana-lookup';

/** A note on a kana's page, told in every language of the interface. */
export type KanaNoteKey =
  | 'ha'
  | 'he'
  | 'wo'
  | 'jiZu'
  | 'n'
  | 'shi'
  | 'chi'
  | 'tsu'
  | 'fu'
  | 'r'
  | 'sokuon'
  | 'choon'
  | 'yoon'
  | 'extended';

export function kanaNoteKeys(entry: KanaEntry): KanaNoteKey[] {
  const sound = chartSyllableOf(entry)?.hiragana ?? entry.kana;
  const applies: Record<KanaNoteKey, boolean> = {
    // The particles は and へ are never written in katakana.
    ha: entry.kana === 'は',
    he: entry.kana === 'へ',
    wo: sound === 'を',
    jiZu: sound === 'ぢ' || sound === 'づ',
    n: sound === 'ん',
    shi: sound === 'し',
    chi: sound === 'ち',
    tsu: sound === 'つ',
    fu: sound === 'ふ',
    r: entry.group === 'basic' && entry.romaji.startsWith('r'),
    sokuon: entry.kana === 'っ' || entry.kana === 'ッ',
    choon: entry.kana === 'ー',
    yoon: entry.group === 'yoon',
    extended: entry.group === 'extended',
  };
  return (Object.keys(applies) as KanaNoteKey[]).filter((key) => applies[key]);
}
