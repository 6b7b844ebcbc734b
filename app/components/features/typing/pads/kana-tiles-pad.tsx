/*
 * Shows a reading as a row of empty slots, one for each mora, above a grid of kana tiles to fill
 * them with. The deck supplies morae and tiles and judges a tap, while useTilePad holds what is
 * placed and reports progress, mistakes and completion to the parent. The slots and the buttons
 * below act on that same pad, so nothing about the answer is stored here.
 */
import { useMemo } from 'react';
import { View } from 'react-native';
import { Pressable } from '@/components/shared/press/pressable';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import { useT } from '@/i18n';
import { buildKanaTileDeck, checkKanaTileTap } from '../engine/kana-tile-deck';
import { ControlPill } from './control-pill';
import { PadTile } from './pad-tile';
import { type TilePadReports, useTilePad } from './use-tile-pad';

interface KanaTilesPadProps extends TilePadReports {
  itemKey: string;
  reading: string;
  /** Whether the empty places hint at their kana. */
  showReading: boolean;
  /** Never hints, as in dictation. */
  concealed?: boolean;
  /**
   * Without it there is no skip button.
   */
  onSkip?: () => void;
}

const TILES_IN_ROW = 4;

/** Builds a reading from kana tiles, tapped in order. */
export function KanaTilesPad({
  itemKey,
  reading,
  showReading,
  concealed = false,
  onSkip,
  ...reports
}: KanaTilesPadProps) {
  const { typing } = useT();
  // Made of the item and its reading, so a change of either brings a new deck and an empty pad
  // together. Placed ids refer to the tiles of one deck and mean nothing in another.
  const seed = `${itemKey}:${reading}`;
  const deck = useMemo(() => buildKanaTileDeck(reading, { seed }), [reading, seed]);
  const { morae, tiles } = deck;
  // The reports are passed on untouched; the pad calls them itself.
  const pad = useTilePad({
    itemKey: seed,
    answer: morae,
    tiles,
    check: (placed, tapped) => checkKanaTileTap(deck, placed, tapped),
    ...reports,
  });
  const empty = pad.placed.length === 0;
  // Ten tiles make three rows of 4, 4 and 2. The tiles share the width of their row, so those in a
  // short last row are wider.
  const rows = Array.from({ length: Math.ceil(tiles.length / TILES_IN_ROW) }, (_, row) =>
    tiles.slice(row * TILES_IN_ROW, (row + 1) * TILES_IN_ROW),
  );

  return (
    <View testID="kana-tiles-pad" className="gap-4">
      <View className="flex-row flex-wrap justify-center gap-2">
        {morae.map((mora, place) => (
          <AnswerSlot
            key={place}
            text={pad.placed[place]?.text ?? null}
            guide={showReading && !concealed ? mora : '・'}
            current={place === pad.placed.length}
            onPress={pad.removeLast}
          />
        ))}
      </View>
      <Text className="text-center text-[13px] text-muted dark:text-muted-dark">{typing.tapKanaPrompt}</Text>
      <View className="gap-2">
        {rows.map((row) => (
          <View key={row[0]?.id} className="flex-row gap-2">
            {row.map(({ id, text }) => (
              <PadTile
                key={id}
                text={text}
                state={pad.stateOf(id)}
                onPress={() => pad.tap(id)}
                testID={`kana-tile-${text}`}
                className="h-[52px] flex-1"
                textClassName="text-[22px]"
              />
            ))}
          </View>
        ))}
      </View>
      <View className="flex-row flex-wrap justify-center gap-2">
        <ControlPill label={typing.backspace} disabled={empty} onPress={pad.removeLast} />
        <ControlPill label={typing.clearInput} disabled={empty} onPress={pad.clear} />
        <ControlPill label={typing.hintNext} emphasis onPress={pad.showHint} />
        {onSkip && <ControlPill label={typing.skipItem} onPress={onSkip} />}
      </View>
    </View>
  );
}

/**
 * A place in the answer. It can be pressed only when filled, and the pad passes removeLast to each
 * slot, so a press takes off the last tile whichever slot was hit.
 */
interface AnswerSlotProps {
  /** Null while nothing is placed here. */
  text: string | null;
  /**
   * Stands in the empty slot: the kana itself, or a dot when readings are off or concealed.
   */
  guide: string;
  /**
   * True for the first empty slot, which gets the brand border; once all are filled it is true for
   * none.
   */
  current: boolean;
  onPress: () => void;
}

const AnswerSlot = ({ text, guide, current, onPress }: AnswerSlotProps) => (
  <Pressable
    role={text === null ? undefined : 'button'}
    disabled={text === null}
    onPress={onPress}
    className={cn(
      'min-h-11 min-w-11 items-center justify-center rounded-[12px] border px-2 active:opacity-75',
      text === null
        ? 'bg-surface dark:bg-surface-dark'
        : 'border-transparent bg-brand-soft dark:bg-brand-soft-dark',
      text === null &&
        (current
          ? 'border-brand dark:border-brand-light'
          : 'border-line-strong dark:border-line-strong-dark'),
    )}
  >
    <Text
      lang="ja"
      maxFontSizeMultiplier={1.2}
      className={cn(
        'text-[20px]',
        text === null
          ? 'text-subtle opacity-60 dark:text-subtle-dark'
          : 'font-medium text-brand-dark dark:text-brand-light',
      )}
    >
      {text ?? guide}
    </Text>
  </Pressable>
);
