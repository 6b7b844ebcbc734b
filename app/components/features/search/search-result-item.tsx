/*
 * Draws one row of results inside its piece of a card. SearchResultItem takes the card's edges
 * from the flags on the row, and ResultContent picks the drawing by the row's kind. No row decides
 * what opening means: each hands its hit to the matching handler that the list passes down.
 */
import type {
  SearchArticleHit,
  SearchKanaHit,
  SearchTopicHit,
  SearchVocabularyHit,
} from '@wendle/common/contract';
import { memo } from 'react';
import { View } from 'react-native';
import { AppIcon } from '@/components/shared/icon/app-icon';
import { CardPiece } from '@/components/shared/list/card-piece';
import { ListRow } from '@/components/shared/list/list-row';
import { Pressable } from '@/components/shared/press/pressable';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { jlptLabel } from '@/lib/articles/jlpt-label';
import type { ResultRow } from './search-rows';
import { VocabularyWordRow } from './vocabulary-word-row';

/**
 * One object serves all kinds of rows. The handlers for words and kana ask only for the fields
 * they use, so they can also be called without a full hit.
 */
export interface SearchResultHandlers {
  onOpenVocabulary: (hit: Pick<SearchVocabularyHit, 'written' | 'variantReading'>) => void;
  onOpenKana: (hit: Pick<SearchKanaHit, 'kana'>) => void;
  onOpenArticle: (hit: SearchArticleHit) => void;
  onOpenTopic: (hit: SearchTopicHit) => void;
}

interface SearchResultItemProps {
  row: ResultRow;
  handlers: SearchResultHandlers;
}

/**
 * Drawing is skipped only while both row and handlers are the same objects as before; a new
 * handlers object redraws every mounted row.
 */
export const SearchResultItem = memo(function SearchResultItem({ row, handlers }: SearchResultItemProps) {
  // The pieces of a card touch, so the bottom margin goes only to a row that ends a group.
  return (
    <CardPiece first={row.first} last={row.last} className={row.groupEnd ? 'mb-7' : undefined}>
      <ResultContent row={row} handlers={handlers} />
    </CardPiece>
  );
});

function ResultContent({ row, handlers }: SearchResultItemProps) {
  // The kind narrows the row to its own fields, items for kana and hit for the others. A new kind
  // needs a case here to be drawn.
  switch (row.kind) {
    case 'vocabulary':
      return <VocabularyWordRow item={row.hit} onOpen={handlers.onOpenVocabulary} />;
    case 'kana':
      return <KanaChips items={row.items} onOpen={handlers.onOpenKana} />;
    case 'article':
      return <ArticleRow hit={row.hit} onOpen={handlers.onOpenArticle} />;
    case 'topic':
      return <TopicRow hit={row.hit} onOpen={handlers.onOpenTopic} />;
  }
}

interface KanaChipsProps {
  items: readonly SearchKanaHit[];
  onOpen: SearchResultHandlers['onOpenKana'];
}

/**
 * The kana itself is the key and not its romaji, since か and カ are both "ka". An empty romaji
 * leaves its line out.
 */
function KanaChips({ items, onOpen }: KanaChipsProps) {
  const { rows } = useT().search;
  return (
    <View className="flex-row flex-wrap gap-2 p-4">
      {items.map((hit) => (
        <Pressable
          key={hit.kana}
          role="button"
          aria-label={rows.openKana(hit.kana)}
          onPress={() => onOpen(hit)}
          className="min-w-16 items-center rounded-control bg-surface px-3 py-2 active:opacity-70 dark:bg-surface-dark"
        >
          <Text lang="ja" className="font-bold text-[24px] text-ink leading-[32px] dark:text-ink-dark">
            {hit.kana}
          </Text>
          {hit.romaji !== '' && (
            <Text className="text-[12px] text-muted dark:text-muted-dark">{hit.romaji}</Text>
          )}
        </Pressable>
      ))}
    </View>
  );
}

/** Two spaces, which a browser would draw as one. */
const GAP = '\u00a0 ';

interface ArticleRowProps {
  hit: SearchArticleHit;
  onOpen: SearchResultHandlers['onOpenArticle'];
}

function ArticleRow({ hit, onOpen }: ArticleRowProps) {
  const { rows } = useT().search;
  const { article, versions } = hit;
  // Undefined when there are no versions, hence the optional access below.
  const [version] = versions;
  // An empty title falls through as a missing one does, which ?? would not allow: with titleJa ''
  // and titlePrimary 'Weather' the title is 'Weather'.
  const title = version?.titleJa || version?.titlePrimary || article.originalTitle;
  // The labels cover all versions, although the title comes from the first. Without versions this
  // is an empty string, which filter(Boolean) drops from the detail so that no gap is left at its
  // start.
  const levels = versions.map(({ jlptLevel }) => jlptLabel(jlptLevel)).join(' · ');
  // The title is marked as Japanese only if titleJa is what is shown; for the other two the
  // language is left open.
  return (
    <ListRow
      icon="newspaper-outline"
      tone="success"
      title={title}
      titleLang={version?.titleJa ? 'ja' : undefined}
      titleLines={1}
      detail={[levels, version?.titlePrimary].filter(Boolean).join(GAP)}
      detailLines={1}
      accessibilityLabel={rows.openArticle(title)}
      onPress={() => onOpen(hit)}
    />
  );
}

interface TopicRowProps {
  hit: SearchTopicHit;
  onOpen: SearchResultHandlers['onOpenTopic'];
}

/**
 * Has the link role and an outward icon, so that both a screen reader and the eye can tell it from
 * the article row, which has neither.
 */
function TopicRow({ hit, onOpen }: TopicRowProps) {
  const { rows } = useT().search;
  return (
    <ListRow
      role="link"
      icon="book-outline"
      tone="accent"
      title={hit.title}
      titleLines={1}
      detail={hit.description}
      detailLines={1}
      trailing={<AppIcon name="open-external" size={17} color="subtle" />}
      accessibilityLabel={rows.openTopic(hit.title)}
      onPress={() => onOpen(hit)}
    />
  );
}
