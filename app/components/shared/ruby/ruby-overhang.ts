/** How far a reading reaches over its neighbours, and how much its own column must grow. */
export interface RubyOverhang {
  readonly left: number;
  readonly right: number;
  readonly widen: number;
}

/** A column of ruby text as the sharing of room sees it. */
export interface RubyShare {
  readonly baseWidth: number;
  /** Null for a text without a shown reading, whose room its neighbours may use. */
  readonly readingWidth: number | null;
  /** The farthest that this reading may reach over one neighbour. */
  readonly reach: number;
  readonly isBlank?: boolean;
}

/** Spreads what a reading is wider than its base: evenly when both sides have room, else where there is some. */
export function rubyOverhang(excess: number, leftRoom: number, rightRoom: number): RubyOverhang {
  if (excess <= 0) return NO_OVERHANG;
  const leftMost = Math.max(0, leftRoom);
  const right = Math.min(Math.max(0, rightRoom), excess - Math.min(leftMost, excess / 2));
  const left = Math.min(leftMost, excess - right);
  return { left, right, widen: excess - left - right };
}

/** The overhang of each column in a row. A plain text between two readings is never lent twice. */
export function shareOverhangs(
  columns: readonly RubyShare[],
  edgeRoom = { left: 0, right: 0 },
): RubyOverhang[] {
  const taken = columns.map(() => 0);
  const roomOver = (index: number, reach: number) => {
    const neighbour = columns[index];
    if (!neighbour || neighbour.readingWidth !== null || neighbour.isBlank) return 0;
    return Math.min(reach, neighbour.baseWidth - (taken[index] ?? 0));
  };
  const take = (index: number, width: number) => {
    if (index in taken) taken[index] = (taken[index] ?? 0) + width;
  };

  return columns.map(({ baseWidth, readingWidth, reach }, index) => {
    if (readingWidth === null) return NO_OVERHANG;
    const overhang = rubyOverhang(
      readingWidth - baseWidth,
      index === 0 ? edgeRoom.left : roomOver(index - 1, reach),
      index === columns.length - 1 ? edgeRoom.right : roomOver(index + 1, reach),
    );
    take(index - 1, overhang.left);
    take(index + 1, overhang.right);
    return overhang;
  });
}

const NO_OVERHANG: RubyOverhang = { left: 0, right: 0, widen: 0 };
