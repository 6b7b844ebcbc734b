import { memo } from 'react';
import { View } from 'react-native';
import { useThemeRefresh } from '@/components/shared/theme';
import { ReaderEnd, type ReaderEndProps } from './end/reader-end';

/** The end of the article on a phone. */
export const ReaderListFooter = memo(function ReaderListFooter({
  bottomPadding,
  ...end
}: ReaderEndProps & { bottomPadding: number }) {
  useThemeRefresh();
  return (
    <View className="gap-7 bg-app pt-7 dark:bg-app-dark" style={{ paddingBottom: bottomPadding }}>
      <ReaderEnd {...end} />
    </View>
  );
});
