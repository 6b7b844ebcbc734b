/*
 * Finds out from today's plan whether a change of level can be undone, and renders the row that
 * does it. The hook decides whether there is anything to offer; the row relies on getting a revert
 * and passes its `to` level to restoreLevel.
 */
import type { JlptLevel } from '@wendle/common';
import type { TodayPlan } from '@wendle/common/contract';
import { appToast } from '@/components/shared/toast/app-toast';
import { getMessages, useI18n } from '@/i18n';
import { jlptLabel } from '@/lib/articles/jlpt-label';
import { formatCalendarDate } from '@/lib/local-date';
import { useLevelChoice } from '../../today/use-level-choice';
import { useTodayPlan } from '../../today/use-today-plan';
import { SettingsRow } from '../settings-row';

type LevelRevert = NonNullable<TodayPlan['levelRevert']>;

/** For some days after a change of level there is a way back from it. */
export function useLevelRevert(signedIn: boolean, currentLevel: JlptLevel | null): LevelRevert | null {
  const revert = useTodayPlan(signedIn).data?.levelRevert;
  // The plan and the profile can be out of step: a revert that starts from another level than the
  // current one is dropped. A missing plan gives null too.
  return revert && revert.from === currentLevel ? revert : null;
}

export function LevelRevertRow({ revert: { to, until } }: { revert: LevelRevert }) {
  const { messages, localeTag } = useI18n();
  const texts = messages.levelGrowth.revert;
  const { saving, restoreLevel } = useLevelChoice();
  const goBack = async () => {
    // A press during a save does nothing, and a falsy answer from restoreLevel ends without the
    // success toast.
    if (saving || !(await restoreLevel(to, 'revert'))) return;
    appToast.success(getMessages().levelGrowth.revert.done(jlptLabel(to)));
  };
  return (
    <SettingsRow
      icon="undo"
      iconTone="info"
      label={texts.row(jlptLabel(to))}
      value={texts.detail(formatCalendarDate(until, localeTag))}
      onPress={goBack}
    />
  );
}
