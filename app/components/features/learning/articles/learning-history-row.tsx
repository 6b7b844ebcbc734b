/*
 * Draws one finished article as a piece of a shared card, and the whole piece is a single button
 * that opens it. Title, level and finishing day are worked out once and used for both the visible
 * row and its spoken label.
 */
import type { LearningHistoryEntry } from '@wendle/common/contract';
import { memo } from 'react';
import { AppIcon } from '@/components/shared/icon/app-icon';
import { CardPiece } from '@/components/shared/list/card-piece';
import { Pressable } from '@/components/shared/press/pressable';
import { useI18n } from '@/i18n';
import { formatJlptLevelLabel } from '../../profile/level-format';
import { formatCompletedDate } from './format-completed-date';
import { ListedArticle, shownTitle } from './listed-article';

interface LearningHistoryRowProps {
  entry: LearningHistoryEntry;
  first: boolean;
  last: boolean;
  onOpen: (entry: LearningHistoryEntry) => void;
}

export const LearningHistoryRow = memo(function LearningHistoryRow({
  entry,
  first,
  last,
  onOpen,
}: LearningHistoryRowProps) {
  const { messages, localeTag } = useI18n();
  const texts = messages.learningHistory;
  // A missing or unreadable date still gives the plain finished text, so the note is not left
  // blank.
  const finished = formatCompletedDate(entry.completedAt, localeTag, texts);
  // A level the formatter has no label for is shown as it came.
  const level = formatJlptLevelLabel(entry.jlptLevel) ?? entry.jlptLevel;
  // The title is marked as Japanese only if the entry has a titleJa; otherwise no language is
  // claimed for it.
  return (
    <CardPiece first={first} last={last}>
      <Pressable
        role="button"
        aria-label={texts.rowLabel(shownTitle(entry), level, finished)}
        onPress={() => onOpen(entry)}
        className="flex-row items-center gap-3 px-4 py-3 -outline-offset-2 active:opacity-70"
      >
        <ListedArticle
          article={entry}
          titleLang={entry.titleJa ? 'ja' : undefined}
          level={level}
          note={finished}
        />
        <AppIcon name="chevron-forward" size={17} color="subtle" />
      </Pressable>
    </CardPiece>
  );
});
