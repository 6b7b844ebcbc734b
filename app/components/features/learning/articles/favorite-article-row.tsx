/*
 * Draws one saved article as a piece of a shared card, with a button beside it that removes the
 * article from the list. Whether the article can still be opened decides the note, the muted look
 * and whether the row reacts to a press. Being memoized, the row skips rendering only as long as
 * the parent passes the same article and the same callbacks.
 */
import type { FavoriteArticle } from '@wendle/common/contract';
import { memo } from 'react';
import { View } from 'react-native';
import { IconButton } from '@/components/shared/button/icon-button';
import { CardPiece } from '@/components/shared/list/card-piece';
import { Pressable } from '@/components/shared/press/pressable';
import { useI18n } from '@/i18n';
import { formatCalendarDate, localDateOf } from '@/lib/local-date';
import { formatJlptLevelLabel } from '../../profile/level-format';
import { ListedArticle, shownTitle } from './listed-article';

interface FavoriteArticleRowProps {
  article: FavoriteArticle;
  first: boolean;
  last: boolean;
  onOpen: (article: FavoriteArticle) => void;
  onRemove: (article: FavoriteArticle) => void;
}

export const FavoriteArticleRow = memo(function FavoriteArticleRow({
  article,
  first,
  last,
  onOpen,
  onRemove,
}: FavoriteArticleRowProps) {
  const { messages, localeTag } = useI18n();
  const texts = messages.favorites;
  const title = shownTitle(article);
  const level = formatJlptLevelLabel(article.jlptLevel);
  const savedOn = localDateOf(article.createdAt);
  // A saved article without a versionSlug stays in the list but cannot be opened.
  const isOpenable = article.versionSlug !== undefined;
  // If no day can be read from createdAt, there is no saved text, and the spoken label below drops
  // the empty part instead of leaving a stray comma.
  const saved = savedOn && texts.savedOn(formatCalendarDate(savedOn, localeTag));
  const note = isOpenable ? saved : texts.unavailable;
  // The bookmark button lies outside the disabled Pressable, so an article that is no longer
  // available can still be removed.
  return (
    <CardPiece first={first} last={last}>
      <View className="flex-row items-center pr-3">
        <Pressable
          role="button"
          aria-label={[title, level, note].filter(Boolean).join(', ')}
          aria-disabled={!isOpenable || undefined}
          disabled={!isOpenable}
          onPress={() => onOpen(article)}
          className="min-w-0 flex-1 flex-row items-center gap-3 py-3 pr-3 pl-4 -outline-offset-2 active:opacity-70"
        >
          <ListedArticle article={article} titleLang="ja" level={level} note={note} muted={!isOpenable} />
        </Pressable>
        <IconButton
          name="bookmark"
          size="small"
          iconColor="brand"
          accessibilityLabel={texts.removeLabel(title)}
          onPress={() => onRemove(article)}
        />
      </View>
    </CardPiece>
  );
});
