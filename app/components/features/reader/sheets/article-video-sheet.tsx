/*
 * Plays an article's video in a drawer that can be swiped away, with the title below it. The
 * player gets an explicit height, worked out from the width the drawer takes on this page, so the
 * drawer and the body must go by the same wide width.
 */
import { View } from 'react-native';
import { drawerWidth } from '@/components/shared/sheet/drawer-presentation';
import { SheetGrabber } from '@/components/shared/sheet/sheet-header';
import { SwipeDismissDrawer } from '@/components/shared/sheet/swipe-dismiss-drawer';
import {
  useDrawerPresentation,
  useSheetBottomInset,
} from '@/components/shared/sheet/use-drawer-presentation';
import { Text } from '@/components/shared/text/text';
import { InlineVideo } from '@/components/shared/video/inline-video';
import { useT } from '@/i18n';
import { usePageWidth } from '@/platform/page-width';

interface ArticleVideoSheetProps {
  visible: boolean;
  onClose: () => void;
  videoUrl: string;
  title: string;
}

/**
 * Given to the drawer and to the calculation in VideoBody; with two different values the height
 * would no longer fit the width.
 */
const WIDE_WIDTH = 720;
/**
 * Height over width: a drawer 720 wide gives a video 405 high.
 */
const VIDEO_RATIO = 9 / 16;

export function ArticleVideoSheet({ visible, onClose, videoUrl, title }: ArticleVideoSheetProps) {
  return (
    <SwipeDismissDrawer
      visible={visible}
      onClose={onClose}
      accessibilityLabel={useT().readerScreen.video.close}
      wideWidth={WIDE_WIDTH}
    >
      <SheetGrabber />
      <VideoBody videoUrl={videoUrl} title={title} />
    </SwipeDismissDrawer>
  );
}

/** Exists only while the sheet is open, and the player with it. */
function VideoBody({ videoUrl, title }: Pick<ArticleVideoSheetProps, 'videoUrl' | 'title'>) {
  const pageWidth = usePageWidth();
  // Where drawerWidth gives no width, the page's is used: a page 400 wide gives a video 225 high.
  const width = drawerWidth(useDrawerPresentation(), pageWidth, WIDE_WIDTH) ?? pageWidth;
  const paddingBottom = useSheetBottomInset();
  return (
    <View style={{ paddingBottom }}>
      <View style={{ height: width * VIDEO_RATIO }}>
        <InlineVideo src={videoUrl} authorized />
      </View>
      <Text
        lang="ja"
        numberOfLines={2}
        className="px-5 pb-5 pt-4 text-[17px] font-bold leading-[26px] text-ink dark:text-ink-dark"
      >
        {title}
      </Text>
    </View>
  );
}
