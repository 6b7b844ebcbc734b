import { type VocabularySessionKind, vocabularySourceKey } from '@wendle/common';
import type { VocabularyOverview, VocabularyOverviewCard } from '@wendle/common/contract';
import { View } from 'react-native';
import { chunkRows } from '@/components/shared/list/card-grid-layout';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { collectionTitle } from './collection';
import { CollectionCard } from './collection-card';

interface CollectionsProps {
  overview: VocabularyOverview;
  kind: VocabularySessionKind;
  columns: number;
  onOpen: (card: VocabularyOverviewCard) => void;
}

export function Collections({ overview, ...section }: CollectionsProps) {
  const { vocab } = useT().widePages;
  const { learn, review } = overview;
  if (section.kind === 'review') return <Section title={vocab.reviewSources} cards={review} {...section} />;
  const articles = learn.filter(({ source }) => source.type === 'article');
  return (
    <>
      <Section title={vocab.hsk} cards={learn.filter(({ source }) => source.type === 'jlpt')} {...section} />
      <Section title={vocab.articles} cards={articles} emptyText={vocab.noArticles} {...section} />
    </>
  );
}

interface SectionProps extends Omit<CollectionsProps, 'overview'> {
  title: string;
  cards: readonly VocabularyOverviewCard[];
  emptyText?: string;
}

function Section({ title, cards, kind, columns, onOpen, emptyText }: SectionProps) {
  const { vocab } = useT().widePages;
  return (
    <View className="mt-8 gap-3">
      <Text
        role="heading"
        className="font-semibold text-[12px] text-muted uppercase tracking-[1.2px] dark:text-muted-dark"
      >
        {title}
      </Text>
      {cards.length === 0 && emptyText && (
        <Text className="text-[14px] text-muted dark:text-muted-dark">{emptyText}</Text>
      )}
      {chunkRows(cards, columns).map((row) => (
        <View key={row.map(cardKey).join(',')} className="flex-row gap-3">
          {/* Cells without padding share the row evenly, also with empty ones. */}
          {row.map((card) => (
            <View key={cardKey(card)} className="flex-1">
              <CollectionCard
                card={card}
                kind={kind}
                title={collectionTitle(card, vocab)}
                onOpen={() => onOpen(card)}
              />
            </View>
          ))}
          {Array.from({ length: columns - row.length }, (_, cell) => (
            <View key={cell} className="flex-1" />
          ))}
        </View>
      ))}
    </View>
  );
}

const cardKey = ({ source }: VocabularyOverviewCard): string => vocabularySourceKey(source);
