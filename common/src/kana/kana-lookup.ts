import {
  KANA_CHART,
  KANA_ENTRIES,
  KANA_GRID,
  type KanaChartGroup,
  type KanaEntry,
  type KanaScript,
  type KanaSyllable,
} from './kana-chart';

export function findKanaEntry(text: string): KanaEntry | null {
  entriesByKana ??= new Map(KANA_ENTRIES.map((entry) => [entry.kana, entry]));
  return entriesByKana.get(text.trim().normalize('NFC')) ?? null;
}

let entriesByKana: Map<string, KanaEntry> | undefined;

export function kanaEntriesFor(script: KanaScript): KanaEntry[] {
  return KANA_ENTRIES.filter((entry) => entry.script === script);
}

/** A chart cell, named by its hiragana, as the chart of the given script spells it. */
export function kanaInScript(
  hiragana: string,
  script: KanaScript,
): { kana: string; cell: KanaSyllable } | null {
  const cell = KANA_CHART.find((syllable) => syllable.hiragana === hiragana);
  return cell ? { kana: cell[script], cell } : null;
}

/** The chart syllable that the entry spells, in whichever script. */
export function chartSyllableOf(entry: KanaEntry): KanaSyllable | null {
  return (
    KANA_CHART.find(({ hiragana, katakana }) => hiragana === entry.kana || katakana === entry.kana) ?? null
  );
}

/** The chart row of an entry, spelled in its script; null for kana outside the chart. */
export function kanaRow(entry: KanaEntry): { group: KanaChartGroup; head: string; members: string[] } | null {
  const syllable = chartSyllableOf(entry);
  const row = syllable && KANA_GRID[syllable.group].find((cells) => cells.includes(syllable.hiragana));
  const members = (row ?? []).flatMap((cell) => (cell && kanaInScript(cell, entry.script)?.kana) || []);
  const [head] = members;
  return syllable && head ? { group: syllable.group, head, members } : null;
}

export function adjacentKana(entry: KanaEntry): { previous: KanaEntry | null; next: KanaEntry | null } {
  const entries = kanaEntriesFor(entry.script);
  const place = entries.findIndex(({ kana }) => kana === entry.kana);
  if (place === -1) return { previous: null, next: null };
  return { previous: entries[place - 1] ?? null, next: entries[place + 1] ?? null };
}
