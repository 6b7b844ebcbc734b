import type { ArticleDetail } from '@wendle/common/contract';
import { View } from 'react-native';
import { IconButton } from '@/components/shared/button/icon-button';
import { goBack } from '@/components/shared/layout/go-back';
import { headerLeadingPadding } from '@/components/shared/layout/stack-screen-layout';
import { useWindowControlsInset } from '@/components/shared/layout/window-controls';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { useSafeAreaInsets } from '@/platform/safe-area';
import { japaneseTitle } from '../header/japanese-title';
import { LevelPills } from '../header/level-pills';
import { useReaderArea } from '../reader-area';

interface ReaderWideBarProps {
  detail: ArticleDetail;
  saved: boolean;
  onToggleSaved: () => void;
  onSwitchVersion: (slug: string) => void;
}

/** Stands still above the article in wide windows. */
export function ReaderWideBar({ detail, saved, onToggleSaved, onSwitchVersion }: ReaderWideBarProps) {
  const text = useT().readerScreen;
  const { gutter } = useReaderArea();
  const { top } = useSafeAreaInsets();
  const { leading } = useWindowControlsInset();
  return (
    <View
      className="border-line border-b bg-app dark:border-line-dark dark:bg-app-dark"
      style={{ paddingTop: top }}
    >
      <View
        className="h-13 flex-row items-center gap-2"
        style={{ paddingLeft: headerLeadingPadding(gutter, leading), paddingRight: gutter }}
      >
        <IconButton size="small" name="chevron-back" accessibilityLabel={text.back} onPress={goBack} />
        <Text
          role="heading"
          lang="ja"
          numberOfLines={1}
          className="min-w-0 flex-1 pl-1 text-[16px] font-bold text-ink dark:text-ink-dark"
        >
          {japaneseTitle(detail)}
        </Text>
        <LevelPills detail={detail} onSwitchVersion={onSwitchVersion} />
        <IconButton
          size="small"
          name={saved ? 'bookmark' : 'bookmark-outline'}
          accessibilityLabel={saved ? text.unsave : text.save}
          active={saved}
          onPress={onToggleSaved}
        />
      </View>
    </View>
  );
}
