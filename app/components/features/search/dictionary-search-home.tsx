import type { SearchVocabularyHit } from '@wendle/common/contract';
import { memo, type ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { ChunkyButton } from '@/components/shared/button/chunky-button';
import { SurfaceCard } from '@/components/shared/card/surface-card';
import { AppIcon } from '@/components/shared/icon/app-icon';
import { GroupedList } from '@/components/shared/list/grouped-list';
import { ListCardSkeleton } from '@/components/shared/status/skeleton-shapes';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { useFeatureGate } from '../auth/use-feature-gate';
import { useGutteredStyle } from './search-column';
import { RecentSearches, type RecentSearchesProps, SearchHomeSection } from './search-home-section';
import { SearchErrorState } from './search-states';
import { useRecentLookups } from './use-recent-lookups';
import { VocabularyWordRow } from './vocabulary-word-row';

interface DictionarySearchHomeProps extends RecentSearchesProps {
  onOpenWord: (hit: SearchVocabularyHit) => void;
}

/** Earlier searches and looked-up words, while nothing is typed. */
export const DictionarySearchHome = memo(function DictionarySearchHome({
  onOpenWord,
  ...recent
}: DictionarySearchHomeProps) {
  const { search } = useT().vocabulary;
  const contentStyle = useGutteredStyle({ gap: 28, paddingTop: 8, paddingBottom: 40 });
  return (
    <ScrollView
      keyboardDismissMode="on-drag"
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={contentStyle}
    >
      <RecentSearches {...recent} />
      <SearchHomeSection title={search.recentLookups} detail={search.recentLookupsHint}>
        <RecentLookups onOpenWord={onOpenWord} />
      </SearchHomeSection>
    </ScrollView>
  );
});

function RecentLookups({ onOpenWord }: Pick<DictionarySearchHomeProps, 'onOpenWord'>) {
  const { search } = useT().vocabulary;
  const { signedIn, items, loading, failed, retry } = useRecentLookups();
  if (!signedIn) return <SignInCard />;
  if (loading) return <ListCardSkeleton rows={4} label={search.searching} />;
  if (failed) return <SearchErrorState title={search.recentLookupsFailed} onRetry={retry} />;
  if (items.length === 0) {
    return (
      <NoteCard text={search.recentLookupsEmpty}>
        <AppIcon name="time-outline" size={20} color="subtle" />
      </NoteCard>
    );
  }
  return (
    <GroupedList>
      {items.map((item) => (
        <VocabularyWordRow key={item.id} item={item} onOpen={onOpenWord} />
      ))}
    </GroupedList>
  );
}

function SignInCard() {
  const { vocabulary, dictionary } = useT();
  const { requireSignIn } = useFeatureGate();
  return (
    <SurfaceCard className="items-start gap-4 p-4">
      <Text className="text-[14px] text-muted leading-[21px] dark:text-muted-dark">
        {vocabulary.search.recentLookupsGate}
      </Text>
      <ChunkyButton
        size="sm"
        variant="outline"
        icon="person-outline"
        label={vocabulary.search.signIn}
        onPress={() => requireSignIn(dictionary.gates.wordBook)}
      />
    </SurfaceCard>
  );
}

const NoteCard = ({ text, children }: { text: string; children: ReactNode }) => (
  <SurfaceCard className="flex-row items-center gap-3 p-4">
    {children}
    <Text className="min-w-0 flex-1 text-[14px] text-muted leading-[21px] dark:text-muted-dark">{text}</Text>
  </SurfaceCard>
);
