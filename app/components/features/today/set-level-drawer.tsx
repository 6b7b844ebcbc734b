/*
 * Offers the level grid in a sheet and, unless turned off, a button to the level test. Picking a
 * level is just reported, whereas the test button closes the sheet itself.
 */
import type { JlptLevel } from '@wendle/common';
import { useRouter } from 'expo-router';
import { ChunkyButton } from '@/components/shared/button/chunky-button';
import { Sheet } from '@/components/shared/sheet/sheet';
import { useT } from '@/i18n';
import { LevelChoiceGrid } from './level-choice-grid';

interface SetLevelDrawerProps {
  visible: boolean;
  selectedLevel: JlptLevel | null;
  /**
   * Disables the grid against a second choice; the test button isn't affected.
   */
  saving?: boolean;
  /** Whether the level test is offered, too. */
  showTest?: boolean;
  /** The drawer stays open until its owner closes it. */
  onSelect: (level: JlptLevel) => void;
  onClose: () => void;
}

export function SetLevelDrawer({
  visible,
  selectedLevel,
  saving = false,
  showTest = true,
  onSelect,
  onClose,
}: SetLevelDrawerProps) {
  const texts = useT().today.setLevel;
  // Called after the promise of close has resolved, so that the test opens once the sheet is out
  // of the way and not during its closing.
  const { push } = useRouter();
  return (
    <Sheet
      visible={visible}
      onClose={onClose}
      title={texts.title}
      subtitle={texts.detail}
      backdropLabel={texts.title}
      className="gap-4"
    >
      {({ close }) => (
        <>
          <LevelChoiceGrid selectedLevel={selectedLevel} disabled={saving} onSelect={onSelect} />
          {showTest && (
            <ChunkyButton
              variant="outline"
              icon="level-test"
              label={texts.takeTest}
              onPress={() => close().then(() => push('/level-test'))}
            />
          )}
        </>
      )}
    </Sheet>
  );
}
