import { memo, type ReactNode } from 'react';
import { View } from 'react-native';
import { useThemeRefresh } from '@/components/shared/theme/theme';
import { AfterFirstDraw } from '../after-first-draw';
import { ReaderEnd, type ReaderEndProps } from '../end/reader-end';
import { useReaderArea } from '../reader-area';
import { ReaderCardRow } from './reader-card-row';

interface ReaderCardBottomProps extends ReaderEndProps {
  /** What a wider window shows beside the text. */
  tools?: ReactNode;
  bottomPadding: number;
}

export const ReaderCardBottom = memo(function ReaderCardBottom({
  tools,
  bottomPadding,
  ...end
}: ReaderCardBottomProps) {
  useThemeRefresh();
  const { gutter } = useReaderArea();
  return (
    <View className="web:overflow-x-clip" style={{ paddingBottom: bottomPadding }}>
      <ReaderCardRow edge="bottom" />
      {tools && <View style={{ marginTop: 24, paddingHorizontal: gutter }}>{tools}</View>}
      <View className="gap-7 pt-7">
        <AfterFirstDraw>
          <ReaderEnd {...end} />
        </AfterFirstDraw>
      </View>
    </View>
  );
});
