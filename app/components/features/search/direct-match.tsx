import type { SearchOverview } from '@wendle/common/contract';
import { memo } from 'react';
import { View } from 'react-native';
import { AppIcon } from '@/components/shared/icon/app-icon';
import { ToneIcon } from '@/components/shared/icon/tone-icon';
import { Pressable } from '@/components/shared/press/pressable';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import type { SearchResultHandlers } from './search-result-item';

interface DirectMatchProps extends Pick<SearchResultHandlers, 'onOpenVocabulary' | 'onOpenKana'> {
  direct: NonNullable<SearchOverview['direct']>;
}

/** The one word or kana that was named exactly, above everything else that was found. */
export const DirectMatch = memo(function DirectMatch({
  direct,
  onOpenVocabulary,
  onOpenKana,
}: DirectMatchProps) {
  const text = useT().search.direct;
  const match =
    direct.type === 'kana'
      ? {
          name: direct.kana,
          icon: 'kana-chart' as const,
          eyebrow: text.kana,
          label: text.openKana(direct.kana),
          open: () => onOpenKana({ kana: direct.kana }),
        }
      : {
          name: direct.text,
          icon: 'book-outline' as const,
          eyebrow: text.vocabulary,
          label: text.openVocabulary(direct.text),
          open: () => onOpenVocabulary({ written: direct.text }),
        };
  return (
    <Pressable
      role="button"
      aria-label={match.label}
      onPress={match.open}
      className="mb-6 flex-row items-center gap-3 rounded-card bg-brand-soft px-4 py-3.5 active:opacity-70 dark:bg-brand-soft-dark"
    >
      <ToneIcon size="lg" icon={match.icon} className="bg-elevated dark:bg-elevated-dark" />
      <View className="min-w-0 flex-1">
        <Text className="font-semibold text-[12px] text-brand-dark dark:text-brand-light">
          {match.eyebrow}
        </Text>
        <Text
          lang="ja"
          numberOfLines={1}
          className="font-bold text-[24px] text-ink leading-[34px] dark:text-ink-dark"
        >
          {match.name}
        </Text>
      </View>
      <AppIcon name="arrow-forward" size={20} color="brandDark" />
    </Pressable>
  );
});
