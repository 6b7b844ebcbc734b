import { useQueryClient } from '@tanstack/react-query';
import type { JlptLevel, LevelChangeSource } from '@wendle/common';
import type { UserProfile } from '@wendle/common/contract';
import { useMemo, useState } from 'react';
import { appToast } from '@/components/shared/toast/app-toast';
import { getMessages } from '@/i18n';
import { analytics } from '@/lib/analytics/analytics';
import { jlptLabel } from '@/lib/articles/jlpt-label';
import { useAuthState } from '@/lib/auth-state';
import { profileKey, type SaveOptions, useSaveProfile } from '@/lib/profile-changes';
import { invalidateReadingLevel } from '@/lib/stale-answers';
import { useStableCallback } from '@/lib/use-stable-callback';

/** Which words tell of the new level. */
type SavedMessage = 'saved' | 'switched' | 'none';

interface SaveLevelOptions {
  message?: SavedMessage;
  source?: LevelChangeSource;
  /** The message offers the way back to this level. */
  undoTo?: JlptLevel;
}

export interface LevelChoice {
  /** Tells whether the level was saved; the learner has heard of it either way. */
  saveLevel: (level: JlptLevel, options?: SavedMessage | SaveLevelOptions) => Promise<boolean>;
  /** The same for a change back, whose success the caller tells. */
  restoreLevel: (level: JlptLevel, source: LevelChangeSource) => Promise<boolean>;
  /** The same where the level can be seen: it shows before the server has taken it. */
  applyLevel: (level: JlptLevel, source: LevelChangeSource) => Promise<boolean>;
  saving: boolean;
}

export const LEVEL_UNDO_MS = 5_000;

/** Changes the reading level of a signed-in learner. */
export function useLevelChoice(): LevelChoice {
  const [saving, setSaving] = useState(false);
  const change = useLevelChange();

  const save = useStableCallback(async (...levelChange: Parameters<typeof change>) => {
    setSaving(true);
    try {
      await change(...levelChange);
      return true;
    } catch {
      return false;
    } finally {
      setSaving(false);
    }
  });

  const saveLevel = useStableCallback<Parameters<LevelChoice['saveLevel']>, Promise<boolean>>(
    async (level, options = {}) => {
      const {
        message = 'saved',
        source,
        undoTo,
      } = typeof options === 'string' ? { message: options } : options;
      const saved = await save(level, source);
      const { today, levelGrowth } = getMessages();
      if (!saved) {
        appToast.error(message === 'saved' ? today.setLevel.saveFailed : today.levelEvent.switchFailed);
      } else if (message !== 'none') {
        const tell = message === 'saved' ? today.setLevel.saved : levelGrowth.switched;
        appToast.success(
          tell(jlptLabel(level)),
          undoTo && {
            duration: LEVEL_UNDO_MS,
            action: { label: levelGrowth.undo, onClick: () => undo(undoTo) },
          },
        );
      }
      return saved;
    },
  );

  const undo = (level: JlptLevel) =>
    change(level, 'undo').then(
      () => appToast.success(getMessages().levelGrowth.undone(jlptLabel(level))),
      () => appToast.error(getMessages().levelGrowth.switchFailed),
    );

  const restoreLevel = useStableCallback(async (level: JlptLevel, source: LevelChangeSource) => {
    const restored = await save(level, source);
    if (!restored) appToast.error(getMessages().levelGrowth.revert.failed);
    return restored;
  });

  const applyLevel = useStableCallback(async (level: JlptLevel, source: LevelChangeSource) => {
    const applied = await save(level, source, { showAtOnce: true });
    const { saveFailed, retryLater } = getMessages().levelTest;
    if (!applied) appToast.error(saveFailed, { description: retryLater });
    return applied;
  });

  return useMemo(
    () => ({ saveLevel, restoreLevel, applyLevel, saving }),
    [saveLevel, restoreLevel, applyLevel, saving],
  );
}

/** Saves the level and lets go of what was made for the earlier one. */
function useLevelChange() {
  const client = useQueryClient();
  const userId = useAuthState().user?.id;
  const saveProfile = useSaveProfile();
  return useStableCallback(async (level: JlptLevel, source?: LevelChangeSource, options?: SaveOptions) => {
    const earlier = client.getQueryData<UserProfile>(profileKey(userId))?.articleReadingLevel;
    await saveProfile({ articleReadingLevel: level, ...(source && { levelChangeSource: source }) }, options);
    invalidateReadingLevel(client);
    analytics.capture('level_set', {
      level,
      from_level: earlier ?? undefined,
      source: source ?? 'manual',
      guest: false,
    });
  });
}
