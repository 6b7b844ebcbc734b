import type { JlptLevel } from '@wendle/common';
import { useRouter } from 'expo-router';
import { useT } from '@/i18n';
import { jlptLabel } from '@/lib/articles/jlpt-label';
import { SettingsRow } from '../settings-row';

/** The reading level, and the way to another one. Undefined while it isn't known. */
export function LevelRow({ level }: { level: JlptLevel | null | undefined }) {
  const { myLevel, levelUntested } = useT().settings;
  const router = useRouter();
  return (
    <SettingsRow
      icon="level-test"
      iconTone="accent"
      label={myLevel}
      value={level === undefined ? '—' : level ? jlptLabel(level) : levelUntested}
      onPress={() => router.push('/level-test')}
    />
  );
}
