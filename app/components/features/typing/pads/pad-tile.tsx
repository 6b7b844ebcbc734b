/*
 * Draws a tile of a pad as a button, with an optional reading above its text. The pad decides the
 * state, and the table of looks turns it into colours; size and text size come from the caller,
 * since the pads lay out their tiles differently.
 */
import { Pressable } from '@/components/shared/press/pressable';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import type { TileState } from './use-tile-pad';

interface PadTileProps {
  text: string;
  /** Small, above the text. */
  reading?: string;
  /**
   * Only placed disables the tile. A wrong or hinted one can still be tapped.
   */
  state: TileState;
  onPress: () => void;
  testID: string;
  className: string;
  textClassName: string;
}

/** One piece that may belong to the answer. */
export const PadTile = ({
  text,
  reading,
  state,
  onPress,
  testID,
  className,
  textClassName,
}: PadTileProps) => (
  <Pressable
    role="button"
    aria-label={text}
    aria-disabled={state === 'placed' || undefined}
    disabled={state === 'placed'}
    onPress={onPress}
    testID={testID}
    className={cn(
      'items-center justify-center rounded-[14px] border active:opacity-75',
      looks[state].tile,
      className,
    )}
  >
    {reading ? (
      <Text
        lang="ja"
        maxFontSizeMultiplier={1.2}
        className="text-[11px] text-muted leading-[15px] dark:text-muted-dark"
      >
        {reading}
      </Text>
    ) : null}
    <Text
      lang="ja"
      maxFontSizeMultiplier={1.2}
      className={cn('font-medium', textClassName, looks[state].text)}
    >
      {text}
    </Text>
  </Pressable>
);

/**
 * Kept apart because placed builds on it.
 */
const plain = {
  tile: 'border-line-strong bg-elevated dark:border-line-strong-dark dark:bg-elevated-dark',
  text: 'text-ink dark:text-ink-dark',
};

/**
 * The record type demands an entry for each TileState, so a new state won't compile until it has a
 * look here. A placed tile keeps its spot and only fades, so the others don't shift.
 */
const looks: Record<TileState, { tile: string; text: string }> = {
  plain,
  placed: { ...plain, tile: `${plain.tile} opacity-35` },
  wrong: {
    tile: 'border-danger bg-danger-soft dark:border-danger-mode-dark dark:bg-danger-soft-dark',
    text: 'text-danger dark:text-danger-mode-dark',
  },
  hinted: {
    tile: 'border-info bg-info-soft dark:border-info-mode-dark dark:bg-info-soft-dark',
    text: 'text-info dark:text-info-mode-dark',
  },
};
