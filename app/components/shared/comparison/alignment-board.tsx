/*
 * Lays out the source parts over the target words and draws curves for the links between them.
 * This takes two passes: the words render first and report their widths through `onWidth`, then
 * those widths give the centres from which `linkPaths` builds the curves. The selection lives with
 * the caller, so a tap goes up through `onSelect` and comes back as `highlight`.
 */
import type { ComparisonBlock, PartReading } from '@wendle/common';
import { useCallback, useMemo, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { Path, Svg } from 'react-native-svg';
import { useThemeRefresh } from '../theme/theme';
import { toneColor } from '../theme/tone';
import { type ComparisonDensity, DENSITY } from './comparison-density';
import { type BlockHighlight, type ComparisonSelection, toneFor } from './comparison-highlight';
import { linkPaths, linkStroke, spreadCentres } from './link-paths';
import { type SelectedSourceToken, SourceToken } from './source-token';
import { TargetWord } from './target-word';

interface AlignmentBoardProps {
  block: ComparisonBlock;
  /**
   * In step with `block.source`: entry 2 belongs to source part 2.
   */
  readings: readonly PartReading[];
  /**
   * Indexes into `block.source` of the parts being said.
   */
  active: readonly number[];
  highlight: BlockHighlight;
  /** Something is picked, so that the rest steps back. */
  focused: boolean;
  density: ComparisonDensity;
  onSelect: (tapped: ComparisonSelection) => void;
  onSelectToken?: (token: SelectedSourceToken) => void;
}

type Widths = Readonly<Record<number, number>>;

/**
 * Serves both as the rows' `columnGap` and in `spreadCentres`; if the two differed, the computed
 * centres would drift away from the words.
 */
const SMALLEST_GAP = 4;

/** The Japanese over its translation, and the curves between them. A long block scrolls sideways. */
export function AlignmentBoard({
  block,
  readings,
  active,
  highlight,
  focused,
  density,
  onSelect,
  onSelectToken,
}: AlignmentBoardProps) {
  // Called for the redraw on a theme change: `toneColor` below is given no theme, so the curves
  // could otherwise keep their old colours.
  useThemeRefresh();
  const { band } = DENSITY[density];
  // Becomes the content's `minWidth`, so a short block spreads over the visible width while a long
  // one grows past it and scrolls.
  const [visibleWidth, setVisibleWidth] = useState(0);
  // Measured on the source row alone. Its width serves both rows, which stretch over the same
  // column, and its height is where the curves start: a height of 60 with a `band` of 52 puts them
  // between y 60 and y 112.
  const [row, setRow] = useState({ width: 0, height: 0 });
  const [sourceWidths, measureSource] = useWidths();
  const [targetWidths, measureTarget] = useWidths();

  // A browser doesn't tell when something only moves, so places follow from the widths.
  const paths = useMemo(() => {
    const anchors = (items: readonly unknown[], widths: Widths, y: number) =>
      spreadCentres(
        items.map((_, index) => widths[index]),
        row.width,
        SMALLEST_GAP,
      ).map((x) => (x === undefined ? undefined : { x, y }));
    // Nothing here depends on `highlight`: a pick changes only the strokes, so the curves aren't
    // worked out again.
    return linkPaths(block, {
      source: anchors(block.source, sourceWidths, row.height),
      target: anchors(block.target, targetWidths, row.height + band),
    });
  }, [block, sourceWidths, targetWidths, row, band]);

  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      onLayout={({ nativeEvent }) => setVisibleWidth(nativeEvent.layout.width)}
    >
      <View style={{ minWidth: visibleWidth }}>
        <View aria-hidden className="absolute inset-0" style={{ pointerEvents: 'none' }}>
          <Svg width="100%" height="100%">
            {paths.map(({ link, d }) => {
              const { width, opacity } = linkStroke(link, highlight.links);
              return (
                <Path
                  key={link}
                  d={d}
                  fill="none"
                  stroke={toneColor(toneFor(link))}
                  strokeWidth={width}
                  strokeOpacity={opacity}
                  strokeLinecap="round"
                />
              );
            })}
          </Svg>
        </View>
        <View
          className="flex-row items-end justify-between"
          style={{ columnGap: SMALLEST_GAP }}
          onLayout={({ nativeEvent: { layout } }) => setRow({ width: layout.width, height: layout.height })}
        >
          {block.source.map((part, index) => (
            <SourceToken
              key={part.start}
              block={block}
              index={index}
              part={part}
              reading={readings[index]}
              spoken={active.includes(index)}
              selected={highlight.source.has(index)}
              focused={focused}
              density={density}
              onWidth={measureSource}
              onSelect={onSelect}
              onSelectToken={onSelectToken}
            />
          ))}
        </View>
        <View
          className="flex-row items-start justify-between"
          style={{ columnGap: SMALLEST_GAP, marginTop: band }}
        >
          {block.target.map((piece, index) => (
            <TargetWord
              key={index}
              block={block}
              index={index}
              text={piece.trim()}
              selected={highlight.target.has(index)}
              focused={focused}
              density={density}
              onWidth={measureTarget}
              onSelect={onSelect}
            />
          ))}
        </View>
      </View>
    </ScrollView>
  );
}

/**
 * Collects the widths of one row by position. Entries past the end of a shorter block stay behind
 * but aren't read, since `anchors` goes by the items.
 */
function useWidths() {
  const [widths, setWidths] = useState<Widths>({});
  // Returning `current` for an unchanged width lets React skip the update, so repeated layout
  // events don't redraw the board. The updater form keeps words that report together from
  // overwriting each other, and the empty dependency list keeps `onWidth` stable.
  const measure = useCallback(
    (index: number, width: number) =>
      setWidths((current) => (current[index] === width ? current : { ...current, [index]: width })),
    [],
  );
  return [widths, measure] as const;
}
