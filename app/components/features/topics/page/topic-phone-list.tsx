/*
 * Shows a whole topic in one FlatList, so that long word lists are rendered in parts and
 * everything scrolls together. The chosen segment and the words of the band are turned into rows,
 * and each row is drawn according to its type. Two hooks share the list's ref: one looks after the
 * word that the route asks for, the other keeps the scroll position sensible when the segment
 * changes. That second hook relies on the measured heights of the rows above the sticky control.
 */
import type { TopicDetail } from '@wendle/common/contract';
import { type ReactNode, useLayoutEffect, useMemo, useRef, useState } from 'react';
import { FlatList, View } from 'react-native';
import { SegmentedControl } from '@/components/shared/button/segmented-control';
import { useStackScreenLayout } from '@/components/shared/layout/stack-screen-layout';
import { CachedNotice } from '@/components/shared/list/cached-notice';
import { RefreshControl } from '@/components/shared/list/refresh-control';
import { useRefresh } from '@/components/shared/list/use-refresh';
import { colors } from '@/components/shared/theme/theme';
import { useT } from '@/i18n';
import { useSafeAreaInsets } from '@/platform/safe-area';
import { CoreWords } from './core-words';
import { ListedWord } from './listed-word';
import { TopicActionChips } from './topic-action-list';
import { TopicDialogue } from './topic-dialogue';
import { Footer } from './topic-footer';
import { TopicHero } from './topic-hero';
import { SEGMENTS_ROW, type TopicListRow, type TopicSegment, topicListRows } from './topic-list-rows';
import { TopicNotes } from './topic-notes';
import type { TopicActions, TopicWordsState } from './topic-page-state';
import { TopicPatternCard } from './topic-pattern-card';
import { TopicSectionTitle } from './topic-prose';
import { SELECTION_BAR_SPACE } from './topic-selection-bar';
import { useFocusWord } from './use-focus-word';
import { useLearnerBand } from './use-learner-band';
import { BandHeading, ListHead } from './word-list-head';

export interface TopicPageProps {
  detail: TopicDetail;
  words: TopicWordsState;
  actions: TopicActions;
  /** The topic was kept from an earlier visit, and the server hasn't answered yet. */
  placeholder: boolean;
  /**
   * Run when the list is pulled down.
   */
  refetch: () => Promise<unknown>;
}

/** A topic on a phone: one list, whose control chooses between its words, its sentences and its notes. */
export function TopicPhoneList({
  detail,
  words,
  actions,
  placeholder,
  refetch,
  focusWord,
}: TopicPageProps & { focusWord?: string }) {
  const { segments, patternsTitle } = useT().vocabularyTopics.detail;
  const { gutter } = useStackScreenLayout();
  const { bottom } = useSafeAreaInsets();
  // Only marks the heading of the learner's own band; it doesn't filter the words.
  const learnerBand = useLearnerBand();
  const refresh = useRefresh(refetch);
  const list = useRef<FlatList<TopicListRow>>(null);
  const [segment, setSegment] = useState<TopicSegment>('words');
  // Selecting, saving or playing a word doesn't alter which rows there are, so the rows are
  // rebuilt only for another topic, segment or set of shown words. Those other changes reach the
  // rows through extraData.
  const rows = useMemo(() => topicListRows(detail, segment, words.shown), [detail, segment, words.shown]);
  // Apart from highlighted, what the hook returns is spread onto the list as props. The spread
  // comes after onScroll, so a prop of that name would replace the handler that useSegmentHead
  // depends on.
  const { highlighted, ...focus } = useFocusWord(list, rows, focusWord, placeholder);
  const head = useSegmentHead(list, segment);

  // Draws one row from its type. It reads the current words and actions from the closure instead
  // of from the row, which is why the list needs words as extraData: the row objects stay the same
  // when only the selection or an audio status changes.
  const content = (row: TopicListRow): ReactNode => {
    switch (row.type) {
      // The space below is padding inside the measured view, so it is part of the height, and so
      // is the notice while it shows. A margin would not be counted.
      case 'hero':
        return (
          <View className="gap-2 pb-3" onLayout={head.measure('hero')}>
            {placeholder && <CachedNotice />}
            <TopicHero detail={detail} />
          </View>
        );
      // Measured like the hero, for the two heights together give the place of the control.
      case 'actions':
        return (
          <View className="pb-2" onLayout={head.measure('actions')}>
            <TopicActionChips actions={actions} detail={detail} shown={words.shown} />
          </View>
        );
      // The negative margin cancels the list's side padding and the padding puts the content back
      // in line. The background has to be opaque, because rows pass underneath once the control
      // sticks.
      case 'segments':
        return (
          // From edge to edge, so that nothing that scrolls shows beside it.
          <View
            className="bg-app pt-1 pb-4 dark:bg-app-dark"
            style={{ marginHorizontal: -gutter, paddingHorizontal: gutter }}
          >
            <SegmentedControl
              fit="content"
              value={segment}
              onChange={setSegment}
              options={[
                { value: 'words', label: segments.words },
                { value: 'patterns', label: segments.patterns },
                { value: 'notes', label: segments.notes },
              ]}
            />
          </View>
        );
      case 'core':
        return (
          <View className="pb-7">
            <CoreWords detail={detail} words={words} />
          </View>
        );
      case 'listHead':
        return <ListHead detail={detail} words={words} />;
      case 'band':
        return (
          <View className="pt-5 pb-2">
            <BandHeading band={row.band} count={row.count} mine={row.band === learnerBand} />
          </View>
        );
      // The row already carries its word and its place in the band, while everything that changes
      // comes from words. The highlight is matched by the word's text.
      case 'word':
        return (
          <ListedWord
            word={row.word}
            words={words}
            first={row.first}
            last={row.last}
            highlighted={row.word.text === highlighted}
          />
        );
      // The row holds just an index, so the pattern is looked up again here, and an index without
      // a pattern draws nothing. The section's title is part of the first pattern's row, so it
      // doesn't appear when there are no patterns.
      case 'pattern': {
        const pattern = detail.patterns[row.index];
        if (!pattern) return null;
        return (
          <View className="pb-3">
            {row.index === 0 && <TopicSectionTitle title={patternsTitle} />}
            <TopicPatternCard pattern={pattern} index={row.index} player={words.player} />
          </View>
        );
      }
      // The row is only made for a topic with a dialogue; the check is repeated because the type
      // still allows none.
      case 'dialogue':
        return (
          detail.dialogue && (
            <View className="pt-4">
              <TopicDialogue dialogue={detail.dialogue} player={words.player} />
            </View>
          )
        );
      case 'notes':
        return <TopicNotes detail={detail} />;
      case 'footer':
        return (
          <View className="pt-8">
            <Footer detail={detail} />
          </View>
        );
    }
  };

  // The space at the end allows for the safe area, at least 16, plus 32, or plus the height set
  // aside for the selection bar while words are being selected. A bottom inset of 34 without
  // selection gives 66, and an inset of 0 gives 48.
  return (
    <FlatList
      ref={list}
      data={rows}
      extraData={words}
      keyExtractor={({ key }) => key}
      renderItem={({ item }) => <>{content(item)}</>}
      stickyHeaderIndices={[SEGMENTS_ROW]}
      initialNumToRender={12}
      windowSize={9}
      removeClippedSubviews={false}
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={head.onScroll}
      {...focus}
      contentContainerStyle={{
        paddingHorizontal: gutter,
        paddingBottom: Math.max(bottom, 16) + (words.selecting ? SELECTION_BAR_SPACE : 32),
      }}
      refreshControl={<RefreshControl {...refresh} colors={[colors.brand]} tintColor={colors.brand} />}
    />
  );
}

/** After a change of segment, the control stays where it is and the new content begins right below it. */
function useSegmentHead(list: React.RefObject<FlatList<TopicListRow> | null>, segment: TopicSegment) {
  // One object for the component's whole life, changed in place by measure. As the setter isn't
  // used, a new height causes no render; it is simply there when the effect next reads it.
  const [above] = useState(() => ({ hero: 0, actions: 0 }));
  // A ref, since the offset changes with each scroll event and nothing drawn depends on it.
  const offset = useRef(0);
  // The segment that the effect last dealt with.
  const shown = useRef(segment);
  // A layout effect runs before the new content is painted, so the reader doesn't see it at the
  // old offset first.
  useLayoutEffect(() => {
    // Returns on the first run, when the two are equal, so opening the page doesn't scroll it.
    if (shown.current === segment) return;
    shown.current = segment;
    // The offset at which the control reaches the top. Nothing but these two rows lies above it,
    // so any further row or top padding would have to be added here.
    const top = above.hero + above.actions;
    // With heights of 260 and 60 the top is 320. From an offset of 900 the list jumps to 320, so
    // the control stays put and the new content starts below it. At 100 the control isn't stuck
    // yet, and the list is left alone.
    if (offset.current > top) list.current?.scrollToOffset({ offset: top, animated: false });
  }, [segment, above, list]);
  return {
    measure:
      (part: 'hero' | 'actions') =>
      ({ nativeEvent }: { nativeEvent: { layout: { height: number } } }) => {
        // onLayout reports again whenever the height changes, for instance when the notice goes
        // away, so the sum stays up to date.
        above[part] = nativeEvent.layout.height;
      },
    // Has to stay attached to the list: without it the offset would remain 0 and a change of
    // segment would not scroll.
    onScroll: ({ nativeEvent }: { nativeEvent: { contentOffset: { y: number } } }) => {
      offset.current = nativeEvent.contentOffset.y;
    },
  };
}
