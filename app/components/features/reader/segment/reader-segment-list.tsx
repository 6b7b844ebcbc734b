import { type ReactElement, useMemo, useState } from 'react';
import { FlatList, type ListRenderItem, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { MeasuredRow } from '@/platform/measured-row';
import { ReaderRow } from '../reader-row';
import type { ArticleReader } from '../use-article-reader';
import type { ReaderSegmentItem } from './reader-segments-cache';
import { DRAWN_AT_ONCE, rowsPerDraw } from './rows-per-draw';
import { effectiveReaderTranslation } from './segment-action';
import { SpokenReaderSegment } from './spoken-reader-segment';

interface ReaderSegmentListProps {
  reader: ArticleReader;
  header: ReactElement;
  footer: ReactElement;
}

/** The library's own animated list would wrap every row once more. */
const AnimatedList = Animated.createAnimatedComponent(FlatList<ReaderSegmentItem>);

/** In screens: an article of usual length is drawn whole ahead of time, and nobody waits for it while scrolling. */
const WINDOW_SIZE = 21;

/** The article's paragraphs, of which only those near the screen are drawn. */
export function ReaderSegmentList({ reader, header, footer }: ReaderSegmentListProps) {
  const { segments, viewability } = reader;
  const { listRef, scrollHandler, dragProps, place, onLayout, onScrollToIndexFailed } = reader.scroll;
  const { onContentSizeChange, onEndLayout } = reader.scroll;
  const { startsAt } = place;
  const [viewabilityPairs] = useState(() => [viewability, place.viewability]);
  const firstRows = reader.area.wide
    ? rowsPerDraw(segments, DRAWN_AT_ONCE.firstOnWide, 8)
    : rowsPerDraw(segments, DRAWN_AT_ONCE.firstOnPhone, 4);
  const nextRows = rowsPerDraw(segments, DRAWN_AT_ONCE.later, 6);
  const renderItem = useRenderSegment(reader);
  // Much happens around the text while it is read. The list draws again only for what concerns it.
  return useMemo(
    () => (
      <AnimatedList
        ref={listRef}
        data={segments}
        keyExtractor={segmentKey}
        renderItem={renderItem}
        CellRendererComponent={MeasuredRow}
        ListHeaderComponent={header}
        ListFooterComponent={<View onLayout={onEndLayout}>{footer}</View>}
        initialNumToRender={startsAt + firstRows}
        maxToRenderPerBatch={nextRows}
        windowSize={WINDOW_SIZE}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        onScroll={scrollHandler}
        onScrollToIndexFailed={onScrollToIndexFailed}
        onLayout={onLayout}
        onContentSizeChange={onContentSizeChange}
        viewabilityConfigCallbackPairs={viewabilityPairs}
        {...dragProps}
      />
    ),
    [
      listRef,
      segments,
      renderItem,
      header,
      footer,
      startsAt,
      firstRows,
      nextRows,
      scrollHandler,
      onScrollToIndexFailed,
      onLayout,
      onContentSizeChange,
      onEndLayout,
      viewabilityPairs,
      dragProps,
    ],
  );
}

const segmentKey = ({ id }: ReaderSegmentItem) => id;

/** Draws a paragraph. It changes only with what the paragraphs show, for each change passes through all of them. */
function useRenderSegment({
  textPreferences: { showRomaji, showTranslation, dialogueBubbles },
  interactions,
  segmentPlayback: { statusFor, playableFor },
  playback,
  furigana,
  typography,
  area: { column, wide },
  scroll: { showActions },
}: ArticleReader): ListRenderItem<ReaderSegmentItem> {
  const { lookupTarget, actionsSegmentId, revealed, comparisonEnabled } = interactions;
  const { onSelectToken, onSegmentAction, setActionsSegmentId } = interactions;
  return useMemo(() => {
    // The list asks for its rows again whenever it draws: the same element lets React skip the row.
    const drawn = new WeakMap<ReaderSegmentItem, ReactElement>();
    const draw = ({ id, tokens, translation, speaker, hasAudio }: ReaderSegmentItem) => (
      <ReaderRow column={column} wide={wide}>
        <SpokenReaderSegment
          segmentId={id}
          tokens={tokens}
          translation={translation}
          speaker={speaker}
          hasAudio={hasAudio}
          playback={playback}
          furigana={furigana}
          typography={typography}
          showRomaji={showRomaji}
          dialogueBubbles={dialogueBubbles}
          showComparison={comparisonEnabled}
          showTranslation={effectiveReaderTranslation(showTranslation, comparisonEnabled, revealed.has(id))}
          actionsOpen={actionsSegmentId === id}
          selectedStart={lookupTarget?.segmentId === id ? lookupTarget.start : undefined}
          segmentStatus={statusFor(id)}
          segmentPlayable={playableFor(hasAudio)}
          onAction={onSegmentAction}
          onOpenActions={setActionsSegmentId}
          onActionsLaidOut={showActions}
          onSelectToken={onSelectToken}
        />
      </ReaderRow>
    );
    return ({ item }) => {
      const row = drawn.get(item) ?? draw(item);
      drawn.set(item, row);
      return row;
    };
  }, [
    column,
    wide,
    playback,
    furigana,
    typography,
    showRomaji,
    dialogueBubbles,
    showTranslation,
    comparisonEnabled,
    revealed,
    actionsSegmentId,
    lookupTarget,
    statusFor,
    playableFor,
    onSegmentAction,
    setActionsSegmentId,
    showActions,
    onSelectToken,
  ]);
}
