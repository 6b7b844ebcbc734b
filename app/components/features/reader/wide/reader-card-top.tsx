import type { ArticleDetail } from '@wendle/common/contract';
import { memo } from 'react';
import { View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import type { FuriganaSettings } from '@/components/shared/ruby/furigana-mode';
import { useThemeRefresh } from '@/components/shared/theme/theme';
import { ReaderHeader } from '../header/reader-header';
import { ReaderHint } from '../header/reader-hint';
import { ReaderCardRow } from './reader-card-row';

interface ReaderCardTopProps {
  detail: ArticleDetail;
  furigana: FuriganaSettings;
}

export const ReaderCardTop = memo(function ReaderCardTop({ detail, furigana }: ReaderCardTopProps) {
  useThemeRefresh();
  const neverDocked = useSharedValue(0);
  return (
    <View className="pt-5">
      <ReaderCardRow edge="top">
        <ReaderHeader detail={detail} titleDocked={neverDocked} furigana={furigana} />
        <ReaderHint className="border-line border-t pt-4 dark:border-line-dark" />
      </ReaderCardRow>
    </View>
  );
});
