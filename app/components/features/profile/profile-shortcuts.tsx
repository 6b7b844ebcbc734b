import { memo } from 'react';
import { GroupedList } from '@/components/shared/list/grouped-list';
import { ListRow } from '@/components/shared/list/list-row';
import { useT } from '@/i18n';

interface ProfileShortcutsProps {
  articlesRead: number | undefined;
  onOpenHistory: () => void;
  onOpenFavorites: () => void;
  onOpenWords: () => void;
}

/** The ways to the learner's own lists. */
export const ProfileShortcuts = memo(function ProfileShortcuts({
  articlesRead = 0,
  onOpenHistory,
  onOpenFavorites,
  onOpenWords,
}: ProfileShortcutsProps) {
  const texts = useT().profile.shortcuts;
  return (
    <GroupedList>
      <ListRow
        icon="time-outline"
        tone="success"
        title={texts.history}
        detail={texts.historyDetail(articlesRead)}
        onPress={onOpenHistory}
      />
      <ListRow
        icon="bookmark-outline"
        tone="warning"
        title={texts.favorites}
        detail={texts.favoritesDetail}
        onPress={onOpenFavorites}
      />
      <ListRow icon="word-book" title={texts.words} detail={texts.wordsDetail} onPress={onOpenWords} />
    </GroupedList>
  );
});
