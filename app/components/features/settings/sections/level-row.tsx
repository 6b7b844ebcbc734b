import type { JlptLevel } from '@wendle/common';
import { useState } from 'react';
import { useT } from '@/i18n';
import { levelLabel } from '@/lib/articles/level-label';
import { SetLevelDrawer } from '../../today/set-level-drawer';
import { useLevelChoice } from '../../today/use-level-choice';
import { SettingsRow } from '../settings-row';

/** The reading level, and the choice of another one. */
export function LevelRow({ level }: { level: JlptLevel | null }) {
  const { myLevel, levelUntested } = useT().settings;
  const { saving, saveLevel } = useLevelChoice();
  const [choosing, setChoosing] = useState(false);
  return (
    <>
      <SettingsRow
        icon="level-test"
        iconTone="accent"
        label={myLevel}
        value={level ? levelLabel(level) : levelUntested}
        onPress={() => setChoosing(true)}
      />
      <SetLevelDrawer
        visible={choosing}
        selectedLevel={level}
        saving={saving}
        showTest={false}
        onSelect={async (chosen) => {
          if (await saveLevel(chosen, { source: 'manual' })) setChoosing(false);
        }}
        onClose={() => setChoosing(false)}
      />
    </>
  );
}
