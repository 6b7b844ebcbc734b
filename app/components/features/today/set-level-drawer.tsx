import type { JlptLevel } from '@wendle/common';
import { useRouter } from 'expo-router';
import { ScrollView, useWindowDimensions, View } from 'react-native';
import { ChunkyButton } from '@/components/shared/button/chunky-button';
import { SheetHeader } from '@/components/shared/sheet/sheet-header';
import { SwipeDismissDrawer } from '@/components/shared/sheet/swipe-dismiss-drawer';
import { useSheetBottomInset } from '@/components/shared/sheet/use-drawer-presentation';
import { useT } from '@/i18n';
import { LevelChoiceGrid } from './level-choice-grid';

interface SetLevelDrawerProps {
  visible: boolean;
  selectedLevel: JlptLevel | null;
  saving?: boolean;
  /** Whether the level test is offered, too. */
  showTest?: boolean;
  /** The drawer stays open until its owner closes it. */
  onSelect: (level: JlptLevel) => void;
  onClose: () => void;
}

const SHEET_HEIGHT_SHARE = 0.86;
const TEST_DELAY_MS = 280;

export function SetLevelDrawer({
  visible,
  selectedLevel,
  saving = false,
  showTest = true,
  onSelect,
  onClose,
}: SetLevelDrawerProps) {
  const texts = useT().today.setLevel;
  const { height } = useWindowDimensions();
  const bottomInset = useSheetBottomInset('card');
  const { push } = useRouter();
  return (
    <SwipeDismissDrawer
      visible={visible}
      onClose={onClose}
      accessibilityLabel={texts.title}
      maxHeight={SHEET_HEIGHT_SHARE * height}
      wide="card"
    >
      {({ close }) => (
        <>
          <SheetHeader title={texts.title} subtitle={texts.detail} />
          <ScrollView
            bounces={false}
            className="shrink"
            contentContainerStyle={{ paddingBottom: bottomInset + 16 }}
          >
            <View className="gap-4 px-5">
              <LevelChoiceGrid selectedLevel={selectedLevel} disabled={saving} onSelect={onSelect} />
              {showTest && (
                <ChunkyButton
                  variant="outline"
                  icon="level-test"
                  label={texts.takeTest}
                  onPress={() => {
                    close();
                    // The test slides in once the drawer is out of its way.
                    setTimeout(() => push('/level-test'), TEST_DELAY_MS);
                  }}
                />
              )}
            </View>
          </ScrollView>
        </>
      )}
    </SwipeDismissDrawer>
  );
}
