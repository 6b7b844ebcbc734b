import { View } from 'react-native';
import { AppIcon } from '@/components/shared/icon/app-icon';
import { PressableScale } from '@/components/shared/press/pressable-scale';
import { Skeleton } from '@/components/shared/status/skeleton';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import type { NextArticle } from '../visit/use-next-article';

interface NextArticleCardProps {
  next: NextArticle | null;
  loading: boolean;
  open: () => void;
}

export function NextArticleCard({ next, loading, open }: NextArticleCardProps) {
  const text = useT().readerEnd;
  if (loading) {
    return (
      <View
        role="progressbar"
        aria-label={text.loadingNext}
        className="gap-3 rounded-card bg-brand-soft px-5 py-5 dark:bg-brand-soft-dark"
      >
        <Skeleton className="h-3 w-16" />
        <Skeleton className="h-5 w-3/5" />
      </View>
    );
  }
  if (!next) return null;
  const { titleJa, jlptLevel, minutes } = next;
  const meta = jlptLevel && minutes ? text.nextMeta(jlptLevel, minutes) : null;
  return (
    <PressableScale
      role="button"
      aria-label={[text.nextArticle(titleJa), meta].filter(Boolean).join(', ')}
      onPress={open}
      className="flex-row items-center gap-4 rounded-card bg-brand px-5 py-5"
    >
      <View className="min-w-0 flex-1 gap-1">
        <Text className="text-[12px] font-bold text-on-brand">{text.next}</Text>
        <Text lang="ja" numberOfLines={2} className="text-[18px] font-bold leading-[26px] text-on-brand">
          {titleJa}
        </Text>
        {meta && <Text className="text-[12px] text-on-brand">{meta}</Text>}
      </View>
      <View className="size-10 items-center justify-center rounded-pill bg-white/20">
        <AppIcon name="arrow-forward" size={20} color="onBrand" />
      </View>
    </PressableScale>
  );
}
