import { View } from 'react-native';
import { IconButton } from '@/components/shared/button/icon-button';
import { AppIcon } from '@/components/shared/icon/app-icon';
import { goBack } from '@/components/shared/layout/go-back';
import { useWindowControlsInset } from '@/components/shared/layout/window-controls';
import { Pressable } from '@/components/shared/press/pressable';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { useSafeAreaInsets } from '@/platform/safe-area';
import { LESSON_WIDTH } from './lesson/lesson-layout';

const SIDE = 24;

/** Above a round on wide windows, in line with it. */
export function VocabularyBackLink({ onPress }: { onPress: () => void }) {
  const { leading } = useWindowControlsInset();
  return (
    <View
      className="w-full self-center pt-2"
      style={{ maxWidth: LESSON_WIDTH + 2 * SIDE, paddingHorizontal: SIDE }}
    >
      <Pressable
        role="link"
        onPress={onPress}
        hitSlop={8}
        className="h-11 flex-row items-center gap-2 self-start active:opacity-70"
        style={{ marginLeft: Math.max(0, leading - 16) }}
      >
        <AppIcon name="arrow-back" size={18} color="muted" />
        <Text className="font-semibold text-[14px] text-muted dark:text-muted-dark">
          {useT().widePages.vocab.back}
        </Text>
      </Pressable>
    </View>
  );
}

/** Floats over the page on which rounds are chosen. */
export function EntryBackButton() {
  const { top } = useSafeAreaInsets();
  const { leading } = useWindowControlsInset();
  return (
    <View className="absolute z-10" style={{ left: Math.max(16, leading + 8), top: top + 8 }}>
      <IconButton name="chevron-back" accessibilityLabel={useT().common.back} onPress={goBack} />
    </View>
  );
}
