/*
 * Lays out a whole topic in a single scroll view, so all the words shown are rendered at once. The
 * width of the content decides between two forms: two columns with the actions and the footer at
 * the side, or one column with the actions as chips under the hero and the footer at the end.
 * Topic, word state and actions come in as props and are passed down to the sections, which share
 * one player for their sound.
 */
import { ScrollView, View } from 'react-native';
import { SurfaceCard } from '@/components/shared/card/surface-card';
import {
  StackScreenLayoutProvider,
  useStackScreenLayout,
} from '@/components/shared/layout/stack-screen-layout';
import { CachedNotice } from '@/components/shared/list/cached-notice';
import { RefreshControl } from '@/components/shared/list/refresh-control';
import { useRefresh } from '@/components/shared/list/use-refresh';
import { colors } from '@/components/shared/theme/theme';
import { useT } from '@/i18n';
import { useSafeAreaInsets } from '@/platform/safe-area';
import { topicWordSections } from '../topic-words';
import { CoreWords } from './core-words';
import { ListedWord } from './listed-word';
import { TopicActionChips, TopicActionList } from './topic-action-list';
import { TopicDialogue } from './topic-dialogue';
import { Footer } from './topic-footer';
import { TopicHero } from './topic-hero';
import { TopicNotes } from './topic-notes';
import { TopicPatternCard } from './topic-pattern-card';
import type { TopicPageProps } from './topic-phone-list';
import { TopicSectionTitle } from './topic-prose';
import { SELECTION_BAR_SPACE } from './topic-selection-bar';
import { useLearnerBand } from './use-learner-band';
import { BandHeading, ListHead } from './word-list-head';

/**
 * Compared with the width of the content, not of the window. At exactly 1000 there are two
 * columns.
 */
const TWO_COLUMNS_FROM = 1000;
const SIDE_WIDTH = 352;
/**
 * Serves both as the gap between the columns and in the sum for `mainWidth`. The two must agree,
 * or the word grid is given a width that its column doesn't have.
 */
const COLUMN_GAP = 24;

/** A topic on a wide window: everything on one page, and what to do with it at the side. */
export function TopicWidePage(page: TopicPageProps) {
  const { shelf } = useT().vocabularyTopics;
  // Read out here, above the provider further down, because the widths and the page's padding need
  // the layout with its gutter still in place.
  const layout = useStackScreenLayout();
  const { bottom } = useSafeAreaInsets();
  const refresh = useRefresh(page.refetch);
  const { detail, words, actions } = page;
  const twoColumns = layout.contentWidth >= TWO_COLUMNS_FROM;
  // A content width of 1200 leaves 1200 - 352 - 24 = 824 for the main column. At 900 there is no
  // side column, and it gets all 900.
  const mainWidth = twoColumns ? layout.contentWidth - SIDE_WIDTH - COLUMN_GAP : layout.contentWidth;
  // The padding at the end grows while words are being chosen, so that the floating bar doesn't
  // cover the last section: with an inset of 34 it is 34 + 120 = 154 instead of 34 + 40 = 74.
  // Without an inset, 16 stands in for it.
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{
        paddingHorizontal: layout.gutter,
        paddingBottom: Math.max(bottom, 16) + (words.selecting ? SELECTION_BAR_SPACE : 40),
      }}
      refreshControl={<RefreshControl {...refresh} colors={[colors.brand]} tintColor={colors.brand} />}
    >
      {/* In a column, what scrolls sideways ends at its edges. */}
      <StackScreenLayoutProvider layout={twoColumns ? { ...layout, gutter: 0 } : layout}>
        <View className="flex-row items-start" style={{ gap: COLUMN_GAP }}>
          <View className="min-w-0 flex-1 gap-8">
            <MainColumn {...page} twoColumns={twoColumns} width={mainWidth} />
          </View>
          {twoColumns && (
            <View className="gap-7" style={{ width: SIDE_WIDTH }}>
              <SurfaceCard className="p-5">
                <TopicSectionTitle title={shelf.title} />
                <View className="flex-row flex-wrap gap-2">
                  <TopicActionList actions={actions} detail={detail} shown={words.shown} />
                </View>
              </SurfaceCard>
              <Footer detail={detail} />
            </View>
          )}
        </View>
      </StackScreenLayoutProvider>
    </ScrollView>
  );
}

/**
 * Returns a fragment, so that its sections are direct children of the column that holds them and
 * take their spacing from its gap. A view around them would leave that gap nothing to separate.
 */
function MainColumn({
  detail,
  words,
  actions,
  placeholder,
  twoColumns,
  width,
}: TopicPageProps & { twoColumns: boolean; width: number }) {
  const { patternsTitle } = useT().vocabularyTopics.detail;
  // Compared with the band of each section, to mark the heading of the learner's own.
  const learnerBand = useLearnerBand();
  // The sections are built from the words shown, so each count covers those alone. `first` and
  // `last` are counted within a band, which makes every band a group with its own ends; a word
  // alone in its band is both. Patterns and dialogue drop out entirely when the topic has none.
  return (
    <>
      <View className="gap-3">
        {placeholder && <CachedNotice />}
        <TopicHero compact detail={detail} />
        {!twoColumns && <TopicActionChips actions={actions} detail={detail} shown={words.shown} />}
      </View>
      <CoreWords detail={detail} words={words} grid={{ width, columns: twoColumns ? 4 : 3 }} />
      <View className="gap-5">
        <ListHead detail={detail} words={words} />
        {topicWordSections(words.shown).map(({ band, words: listed }) => (
          <View key={band} className="gap-2">
            <BandHeading band={band} count={listed.length} mine={band === learnerBand} />
            <View>
              {listed.map((word, index) => (
                <ListedWord
                  key={word.text}
                  word={word}
                  words={words}
                  first={index === 0}
                  last={index === listed.length - 1}
                />
              ))}
            </View>
          </View>
        ))}
      </View>
      {detail.patterns.length > 0 && (
        <View className="gap-3">
          <TopicSectionTitle title={patternsTitle} />
          {detail.patterns.map((pattern, index) => (
            <TopicPatternCard key={pattern.pattern} pattern={pattern} index={index} player={words.player} />
          ))}
        </View>
      )}
      {detail.dialogue && <TopicDialogue dialogue={detail.dialogue} player={words.player} />}
      <TopicNotes detail={detail} />
      {!twoColumns && <Footer detail={detail} />}
    </>
  );
}
