/*
 * Draws the reader's outline before the article is there. Cover height, overlap, column width and
 * the bar's leading space come from the same helpers as in the real reader, so that little moves
 * when the article replaces it. With a cover address the picture is shown under its shade,
 * otherwise a grey block of the same height. The back button comes last and so lies on top, which
 * lets the reader leave while still waiting.
 */
import { StatusBar } from 'expo-status-bar';
import { StyleSheet, View } from 'react-native';
import { useWindowControlsInset } from '@/components/shared/layout/window-controls';
import { RemoteImage } from '@/components/shared/picture/remote-image';
import { Skeleton, SkeletonGroup } from '@/components/shared/status/skeleton';
import { useT } from '@/i18n';
import { useSafeAreaInsets } from '@/platform/safe-area';
import { ReaderBackButton } from './header/bar-button';
import { CoverShade } from './header/cover-shade';
import { readerCoverPreviewUrl } from './header/known-covers';
import { COVER_OVERLAP, readerBarLeadingStyle, useCoverHeight, useReaderArea } from './reader-area';

/** The widths of the lines of each paragraph. */
const PARAGRAPHS = [
  ['100%', '96%', '72%'],
  ['100%', '96%', '48%'],
  ['100%', '96%', '72%'],
] as const;

/** The reader's shape while the article is on its way, with its cover if a card has shown it. */
export function ReaderSkeleton({ coverUri }: { coverUri?: string | null }) {
  // Names the whole group of grey shapes for a screen reader, as they have no words of their own.
  const { opening } = useT().readerScreen;
  const { column } = useReaderArea();
  const { top } = useSafeAreaInsets();
  const { leading } = useWindowControlsInset();
  // A window 300 wide with a top inset of 40 would give a cover of 195, but the least height is 40
  // + 52 + 80 + 28 = 200, so that is used and the sheet starts at 172. A wide area has only the
  // inset plus 52.
  const coverHeight = useCoverHeight();
  // The status bar is set to light only together with a picture; over the grey block it is left
  // alone. `transition` at 0 shows the picture without a fade. The line widths serve as keys
  // within a paragraph, so two lines of one paragraph must not have the same width; the paragraphs
  // themselves may be alike, since they go by index in a list that doesn't change.
  return (
    <View className="flex-1 bg-app dark:bg-app-dark">
      {coverUri ? (
        <View
          className="absolute inset-x-0 top-0 overflow-hidden bg-surface dark:bg-surface-dark"
          style={{ height: coverHeight }}
        >
          <StatusBar style="light" />
          <RemoteImage
            source={{ uri: readerCoverPreviewUrl(coverUri) }}
            contentFit="cover"
            transition={0}
            accessible={false}
            style={StyleSheet.absoluteFill}
          />
          <CoverShade />
        </View>
      ) : (
        <Skeleton width="100%" height={coverHeight} className="absolute inset-x-0 top-0 rounded-none" />
      )}
      <SkeletonGroup
        label={opening}
        className="flex-1 items-center rounded-t-[28px] bg-app pt-6 dark:bg-app-dark"
        style={{ marginTop: coverHeight - COVER_OVERLAP }}
      >
        <View className="w-full px-reader" style={{ maxWidth: column }}>
          <Skeleton height={30} width="82%" />
          <Skeleton height={16} width="56%" className="mt-3" />
          <View className="mt-4 mb-8 flex-row gap-4">
            <Skeleton height={14} width={64} />
            <Skeleton height={14} width={64} />
          </View>
          {PARAGRAPHS.map((lines, paragraph) => (
            <View key={paragraph} className="mb-7 gap-3">
              {lines.map((width) => (
                <Skeleton key={width} height={22} width={width} />
              ))}
            </View>
          ))}
        </View>
      </SkeletonGroup>
      <View
        className="absolute inset-x-0 h-13 flex-row items-center px-reader"
        style={[{ top }, readerBarLeadingStyle(leading)]}
      >
        <ReaderBackButton />
      </View>
    </View>
  );
}
