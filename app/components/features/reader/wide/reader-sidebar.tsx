import type { Progress } from '@wendle/common/contract';
import { router } from 'expo-router';
import { View } from 'react-native';
import { SideSection } from '@/components/shared/web-columns';
import { useT } from '@/i18n';
import { ProgressRings } from './progress-rings';
import { SideButton } from './side-button';

interface ReaderSidebarProps {
  progress: Progress | null;
}

/** What goes with the article: how far it is done, and where its words are practised. */
export function ReaderSidebar({ progress }: ReaderSidebarProps) {
  const text = useT().wideNav;
  return (
    <View>
      <SideSection title={text.sideProgress}>
        <ProgressRings progress={progress} />
      </SideSection>
      <SideSection title={text.sidePractice}>
        <View className="flex-row gap-2">
          <SideButton
            icon="repeat"
            label={text.practiceReview}
            onPress={() => router.push('/review')}
            className="flex-1"
          />
          <SideButton
            icon="bookmark-outline"
            label={text.practiceWordBook}
            onPress={() => router.push('/word-book')}
            className="flex-1"
          />
        </View>
      </SideSection>
    </View>
  );
}
