/*
 * Lists articles as rows in one group, each opening its article on press. The list hands its
 * single handler down unchanged and each row calls it with its own article, so memoised rows are
 * not redrawn by a new closure per row.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { AppIcon, type AppIconName } from '@/components/shared/icon/app-icon';
import { ToneIcon } from '@/components/shared/icon/tone-icon';
import { GroupedList } from '@/components/shared/list/grouped-list';
import { Pressable } from '@/components/shared/press/pressable';
import { Text } from '@/components/shared/text/text';
import type { Tone } from '@/components/shared/theme/tone';
import { useT } from '@/i18n';
import type { ArticleSummary } from '@/lib/articles/article-summary';
import { jlptLabel } from '@/lib/articles/jlpt-label';

/**
 * Article ids must be unique within the list, since they are the row keys.
 */
interface LearningPathListProps {
  articles: readonly ArticleSummary[];
  onOpenArticle: (article: ArticleSummary) => void;
}

export const LearningPathList = memo(function LearningPathList({
  articles,
  onOpenArticle,
}: LearningPathListProps) {
  return (
    <GroupedList>
      {articles.map((article, index) => (
        <LearningPathRow key={article.id} article={article} index={index} onPress={onOpenArticle} />
      ))}
    </GroupedList>
  );
});

interface LearningPathRowProps {
  article: ArticleSummary;
  /**
   * Position in the list, used only to choose the row's look. An article that moves can therefore
   * change its icon.
   */
  index: number;
  onPress: (article: ArticleSummary) => void;
}

export const LearningPathRow = memo(function LearningPathRow({
  article,
  index,
  onPress,
}: LearningPathRowProps) {
  const { read, rowDetail } = useT().articles.next;
  const { title, jlptLevel, minutes, readCompleted } = article;
  // Shown under the title and also read out as part of the row's label.
  const detail = rowDetail(jlptLabel(jlptLevel), minutes);
  // The looks repeat by position: rows 0, 1 and 2 take one each, and row 3 gives 3 % 3 = 0 and
  // starts over. The remainder keeps the index in range for a list of any length.
  const look = rowLooks[index % rowLooks.length];
  return (
    <Pressable
      role="button"
      aria-label={[title, detail, ...(readCompleted ? [read] : [])].join(', ')}
      onPress={() => onPress(article)}
      className="min-h-[68px] flex-row items-center gap-3 px-4 py-2.5 rounded-card -outline-offset-2 active:opacity-70"
    >
      <ToneIcon {...look} iconSize={20} />
      <View className="min-w-0 flex-1">
        <Text
          lang="ja"
          numberOfLines={1}
          className="font-semibold text-[15px] text-ink leading-[22px] dark:text-ink-dark"
        >
          {title}
        </Text>
        <Text numberOfLines={1} className="mt-0.5 text-[12px] text-muted dark:text-muted-dark">
          {detail}
        </Text>
      </View>
      {readCompleted ? (
        <AppIcon name="checkmark-circle" size={20} color="success" />
      ) : (
        <AppIcon name="chevron-forward" size={18} color="subtle" />
      )}
    </Pressable>
  );
});

/**
 * Decoration that says nothing about the article. The array must not become empty, as the
 * remainder by its length would then be NaN and find no look.
 */
const rowLooks: { icon: AppIconName; tone: Tone }[] = [
  { icon: 'chatbubble-ellipses-outline', tone: 'brand' },
  { icon: 'book-outline', tone: 'info' },
  { icon: 'sparkles-outline', tone: 'accent' },
];
