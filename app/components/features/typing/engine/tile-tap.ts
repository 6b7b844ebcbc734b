export interface TileTapResult {
  correct: boolean;
  /** The tiles placed so far, this one too when it was right. */
  selectedIds: string[];
  /** The answer is whole. */
  completed: boolean;
}

interface Tile {
  id: string;
  text: string;
}

/** Whether a tapped tile is the next piece of the answer. Any tile that says the same is right. */
export function checkTileTap(
  answer: readonly string[],
  tiles: readonly Tile[],
  selectedIds: readonly string[],
  tappedId: string,
  comparable: (text: string) => string = (text) => text,
): TileTapResult {
  const next = answer[selectedIds.length];
  const tapped = tiles.find(({ id }) => id === tappedId);
  if (
    selectedIds.includes(tappedId) ||
    next === undefined ||
    !tapped ||
    comparable(tapped.text) !== comparable(next)
  )
    return { correct: false, selectedIds: [...selectedIds], completed: false };
  const placed = [...selectedIds, tappedId];
  return { correct: true, selectedIds: placed, completed: placed.length >= answer.length };
}
