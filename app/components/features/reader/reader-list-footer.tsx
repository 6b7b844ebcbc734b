/*
 * Frames the article's end for the list: `bottomPadding` is kept for the frame itself, which is
 * drawn at once, and the remaining props go on to `ReaderEnd` unchanged.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { AfterFirstDraw } from './after-first-draw';
import { ReaderEnd, type ReaderEndProps } from './end/reader-end';

/** The end of the article on a phone. */
export const ReaderListFooter = memo(function ReaderListFooter({
  bottomPadding,
  ...end
}: ReaderEndProps & { bottomPadding: number }) {
  return (
    <View className="gap-7 bg-app pt-7 web:-mt-px dark:bg-app-dark" style={{ paddingBottom: bottomPadding }}>
      <AfterFirstDraw>
        <ReaderEnd {...end} />
      </AfterFirstDraw>
    </View>
  );
});
