/*
 * Shows the phrases of a sentence as tiles and collects the tapped ones in a box above them. The
 * deck supplies the phrases in their right order, the tiles to offer and the check of a tap;
 * useTilePad holds the placed tiles and reports to the parent. Unlike a row of slots, the box
 * doesn't tell how many phrases are still to come.
 */
import type { Token } from '@wendle/common/contract';
import { useMemo } from 'react';
import { View } from 'react-native';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { buildSentenceChunkDeck, checkSentenceChunkTap } from '../engine/sentence-chunk-deck';
import { ControlPill } from './control-pill';
import { PadTile } from './pad-tile';
import { type TilePadReports, useTilePad } from './use-tile-pad';

interface SentenceChunkPadProps extends TilePadReports {
  itemKey: string;
  text: string;
  reading: string;
  tokens: readonly Token[] | null;
  /**
   * Puts a reading above a tile, but only where it differs from the tile's text.
   */
  showReading: boolean;
  onSkip?: () => void;
}

/** Builds a sentence from its phrases, tapped in order. */
export function SentenceChunkPad({
  itemKey,
  text,
  reading,
  tokens,
  showReading,
  onSkip,
  ...reports
}: SentenceChunkPadProps) {
  const { typing } = useT();
  const seed = `${itemKey}:${text}`;
  // Tokens are compared by identity, so an equal but newly made array builds the deck again.
  const deck = useMemo(
    () => buildSentenceChunkDeck(text, tokens, reading, { seed }),
    [text, tokens, reading, seed],
  );
  // The phrases in the right order. The pad measures progress by their lengths and finds the
  // hinted tile by their text.
  const answer = useMemo(() => deck.chunks.map((chunk) => chunk.text), [deck]);
  const pad = useTilePad({
    itemKey: seed,
    answer,
    tiles: deck.tiles,
    // The deck is bound in here, so the pad knows only ids and the result of a tap.
    check: (placed, tapped) => checkSentenceChunkTap(deck, placed, tapped),
    ...reports,
  });
  // While nothing is placed the box shows the prompt and backspace is disabled, which removeLast
  // relies on.
  const empty = pad.placed.length === 0;

  return (
    <View testID="sentence-chunk-pad" className="gap-4">
      <View className="min-h-14 flex-row flex-wrap content-center items-center justify-center gap-2 rounded-[14px] border border-line-strong bg-surface p-2 dark:border-line-strong-dark dark:bg-surface-dark">
        {empty ? (
          <Text className="text-[13px] text-muted dark:text-muted-dark">{typing.tapChunksPrompt}</Text>
        ) : (
          pad.placed.map((chunk) => (
            <View
              key={chunk.id}
              className="rounded-[10px] bg-brand-soft px-2.5 py-1.5 dark:bg-brand-soft-dark"
            >
              <Text lang="ja" className="font-medium text-[16px] text-brand-dark dark:text-brand-light">
                {chunk.text}
              </Text>
            </View>
          ))
        )}
      </View>
      <View className="flex-row flex-wrap justify-center gap-2">
        {deck.tiles.map((chunk) => (
          <PadTile
            key={chunk.id}
            text={chunk.text}
            reading={showReading && chunk.reading !== chunk.text ? chunk.reading : undefined}
            state={pad.stateOf(chunk.id)}
            onPress={() => pad.tap(chunk.id)}
            testID={`sentence-chunk-${chunk.text}`}
            className="min-h-12 max-w-full px-3.5 py-1.5"
            textClassName="text-[16px]"
          />
        ))}
      </View>
      <View className="flex-row flex-wrap justify-center gap-2">
        <ControlPill label={typing.backspace} disabled={empty} onPress={pad.removeLast} />
        <ControlPill label={typing.hintNext} emphasis onPress={pad.showHint} />
        {onSkip && <ControlPill label={typing.skipItem} onPress={onSkip} />}
      </View>
    </View>
  );
}
