/*
 * Draws the article's segments in a virtualised list between the given header and footer. The
 * scroll handler, the list's ref and the viewability props come from the reader, which thereby
 * follows and steers the list. Rows are drawn by a callback that turns the state of the whole
 * reader into the few values that concern one segment. Its identity decides when the rows are
 * drawn again, so its dependencies need care.
 */
import { type ReactElement, useCallback } from 'react';
import type { ListRenderItem } from 'react-native';
import Animated from 'react-native-reanimated';
import { ReaderRow } from './reader-row';
import type { ReaderSegmentItem } from './reader-segments-cache';
import { effectiveReaderTranslation } from './segment-action';
import { SpokenReaderSegment } from './spoken-reader-segment';
import type { ArticleReader } from './use-article-reader';

interface ReaderSegmentListProps {
  reader: ArticleReader;
  header: ReactElement;
  footer: ReactElement;
}

/** The article's paragraphs, of which only those near the screen are drawn. */
export function ReaderSegmentList({ reader, header, footer }: ReaderSegmentListProps) {
  const { segments, scroll, viewability, area } = reader;
  // A window of 7 keeps about three screen heights of rows above and three below the visible one;
  // rows further off are unmounted and lose their own state. A wide reader starts with 8 rows
  // instead of 4.
  return (
    <Animated.FlatList
      // Another version begins at its top, with nothing seen yet.
      key={reader.article.detail?.version.id}
      ref={scroll.listRef}
      data={segments}
      keyExtractor={segmentKey}
      renderItem={useRenderSegment(reader)}
      ListHeaderComponent={header}
      ListFooterComponent={footer}
      initialNumToRender={area.wide ? 8 : 4}
      maxToRenderPerBatch={6}
      windowSize={7}
      scrollEventThrottle={16}
      showsVerticalScrollIndicator={false}
      onScroll={scroll.scrollHandler}
      onScrollToIndexFailed={scroll.onScrollToIndexFailed}
      {...scroll.dragProps}
      {...viewability}
    />
  );
}

/**
 * Keys by id rather than by position. Being outside the component, it is the same function on each
 * render.
 */
const segmentKey = ({ id }: ReaderSegmentItem) => id;

/** Changes only with what the rows show: each change passes through all of them. */
function useRenderSegment({
  settings: { preferences },
  interactions,
  segmentPlayback: { statusFor, playableFor },
  playback,
  furigana,
  typography,
  area: { column, wide },
}: ArticleReader): ListRenderItem<ReaderSegmentItem> {
  // Taken out one by one, so that a change to another preference doesn't make a new callback.
  const { showRomaji, showTranslation, dialogueBubbles } = preferences;
  // These speak of the whole article, and each row gets only its own share. If the word looked up
  // starts at 4 in segment b, row b gets 4 as `selectedStart` and the others undefined; likewise
  // `actionsOpen` is true for one row at most.
  const { lookupTarget, actionsSegmentId, revealed, comparisonEnabled } = interactions;
  const { onSelectToken, onSegmentAction, setActionsSegmentId } = interactions;
  // A new function makes the list draw its rows again, while one that stays the same leaves them
  // alone. Whatever the row reads must therefore be among the dependencies, or rows would keep
  // showing old state; objects and functions among them must keep their identity between renders,
  // or the callback saves nothing.
  return useCallback(
    ({ item: { id, tokens, translation, speaker, hasAudio } }) => (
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
          onSelectToken={onSelectToken}
        />
      </ReaderRow>
    ),
    [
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
      onSelectToken,
    ],
  );
}
