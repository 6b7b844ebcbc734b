/*
 * Shows one block of a comparison as a card: the board with its curves and, if there are any, the
 * rows for its links. It holds the reader's pick, turns the pick and the spoken parts into one
 * `highlight`, and gives that to both children. A tap in either goes through the same `select`, so
 * they stay in step.
 */
import type { ComparisonBlock, PartReading } from '@wendle/common';
import { memo, useMemo, useState } from 'react';
import { SurfaceCard } from '../card/surface-card';
import { AlignmentBoard } from './alignment-board';
import { type ComparisonDensity, DENSITY } from './comparison-density';
import {
  blockHighlight,
  type ComparisonSelection,
  correspondenceRows,
  toggleSelection,
} from './comparison-highlight';
import { ComparisonLinkRows } from './comparison-link-rows';
import type { SelectedSourceToken } from './source-token';

interface ComparisonBlockCardProps {
  block: ComparisonBlock;
  readings: readonly PartReading[];
  /** The source parts being said, as text: a card whose parts stay the same isn't drawn again. */
  activeKey: string;
  density: ComparisonDensity;
  onSelectToken?: (token: SelectedSourceToken) => void;
}

export const ComparisonBlockCard = memo(function ComparisonBlockCard({
  block,
  readings,
  activeKey,
  density,
  onSelectToken,
}: ComparisonBlockCardProps) {
  const [picked, setPicked] = useState<{ block: ComparisonBlock; selection: ComparisonSelection | null }>();
  // A pick made for an earlier block counts as none, so a new `block` needs no effect to reset it.
  // The comparison is by identity: an equal copy also clears the pick.
  const selection = picked?.block === block ? picked.selection : null;
  // `'0,2'` becomes `[0, 2]`. The check for an empty key matters: `''.split(',')` gives `['']`,
  // and `Number('')` is 0, which would light up the first part.
  const active = useMemo(() => (activeKey ? activeKey.split(',').map(Number) : []), [activeKey]);
  const highlight = blockHighlight(block, selection, active);
  const rows = correspondenceRows(block, highlight, selection !== null && selection.side !== 'link');
  const select = (tapped: ComparisonSelection) =>
    setPicked({ block, selection: toggleSelection(selection, tapped) });
  return (
    <SurfaceCard className={`${DENSITY[density].inset} ${DENSITY[density].gap}`}>
      <AlignmentBoard
        block={block}
        readings={readings}
        active={active}
        highlight={highlight}
        focused={selection !== null}
        density={density}
        onSelect={select}
        onSelectToken={onSelectToken}
      />
      {rows.length > 0 && <ComparisonLinkRows rows={rows} highlight={highlight} onSelect={select} />}
    </SurfaceCard>
  );
});
