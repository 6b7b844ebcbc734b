/*
 * Puts together the page of saved articles: screen frame, gate, then the list with its open and
 * remove actions. The list's data is loaded in a child of the gate, so that hook runs only once
 * the gate renders its children. Removing goes through the list's own hook and ends in a toast
 * either way.
 */
import type { FavoriteArticle } from '@wendle/common/contract';
import { StackScreen } from '@/components/shared/layout/stack-screen';
import { appToast } from '@/components/shared/toast/app-toast';
import { getMessages, useT } from '@/i18n';
import { useStableCallback } from '@/lib/use-stable-callback';
import { useOpenArticle } from '../../library/use-open-article';
import { FavoriteArticleRow } from './favorite-article-row';
import { ListedArticles } from './listed-articles';
import { ListedArticlesSkeleton } from './listed-articles-skeleton';
import { OwnListGate } from './own-list-gate';
import { useFavoriteArticles } from './use-favorite-articles';

export function FavoritesScreen() {
  const { title, subtitle } = useT().favorites;
  return (
    <StackScreen title={title} subtitle={subtitle} scroll={false}>
      <FavoritesBody />
    </StackScreen>
  );
}

/** The saved articles without a header, also for a wider page. */
export const FavoritesBody = () => (
  <OwnListGate texts={useT().profile.prompts.favorites} icon="bookmark-outline">
    <FavoritesList />
  </OwnListGate>
);

const FavoritesSkeleton = () => <ListedArticlesSkeleton label={useT().favorites.loading} />;

function FavoritesList() {
  // Only remove is used here; the rest of the hook's result goes on to ListedArticles as the list.
  const { remove, ...list } = useFavoriteArticles();
  const openArticle = useOpenArticle();
  // Both callbacks keep their identity between renders, which the memoized rows need in order to
  // skip rendering.
  const open = useStableCallback(({ articleId, versionSlug, coverImageUrl }: FavoriteArticle) => {
    openArticle({ id: articleId, slug: versionSlug, coverImageUrl });
  });
  const removeAndTell = useStableCallback(async (article: FavoriteArticle) => {
    const removed = await remove(article);
    // Messages are read after the wait and without a hook, since hooks cannot be called in a
    // callback. The toast thus uses the language in force when the removal ends.
    const texts = getMessages().favorites;
    if (removed) appToast.success(texts.removed);
    else appToast.error(texts.removeFailed);
  });
  return (
    <ListedArticles
      list={list}
      texts={useT().favorites}
      emptyIcon="bookmark-outline"
      emptyPage="path"
      skeleton={<FavoritesSkeleton />}
      renderRow={(article, place) => (
        <FavoriteArticleRow article={article} {...place} onOpen={open} onRemove={removeAndTell} />
      )}
    />
  );
}
