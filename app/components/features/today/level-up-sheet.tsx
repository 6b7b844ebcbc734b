/*
 * Puts the praise for a new level in a sheet with three ways on: read at the new level, undo the
 * change, or leave it for later. The sheet is visible exactly while there is a moment, so the
 * owner hides it by passing null. Reading and "later" start the closing here, through the sheet's
 * own close function; undoing is just reported, and the owner decides what happens to the sheet.
 */
import type { JlptLevel } from '@wendle/common';
import { useEffect } from 'react';
import { View } from 'react-native';
import { ChunkyButton } from '@/components/shared/button/chunky-button';
import { Pressable } from '@/components/shared/press/pressable';
import { Sheet } from '@/components/shared/sheet/sheet';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { jlptLabel } from '@/lib/articles/jlpt-label';
import { haptics } from '@/lib/audio/haptics';
import { useSfx } from '@/lib/audio/sound-effects';
import { LevelUpPraise } from './level-up-praise';

/**
 * The step from the level left to the level reached, with what the learner did to earn it.
 */
export interface LevelUpMoment {
  from: JlptLevel;
  to: JlptLevel;
  articlesRead: number;
  /** From 0 to 1; null without quizzes. */
  averageAccuracy: number | null;
}

interface LevelUpSheetProps {
  /** Null hides the sheet. */
  moment: LevelUpMoment | null;
  /**
   * Disables the undo button alone; reading and closing stay possible.
   */
  saving: boolean;
  /** Gets the moment at which the sheet has gone. */
  onRead: (gone: Promise<void>) => void;
  onUndo: () => void;
  onClose: () => void;
}

/** Celebrates a level that the learner has just moved up to. */
export function LevelUpSheet({ moment, saving, onRead, onUndo, onClose }: LevelUpSheetProps) {
  const { levelGrowth, shared } = useT();
  const texts = levelGrowth.celebrate;
  // Without a moment there is no title, and the close label below is then left undefined, too.
  const title = moment ? texts.title(jlptLabel(moment.to)) : undefined;
  // The effect depends on this boolean and not on the moment itself, so a new object with the same
  // content doesn't repeat the sound and the vibration while the sheet is open.
  const shown = moment !== null;
  const playSound = useSfx(['complete']);
  useEffect(() => {
    if (!shown) return;
    haptics.success();
    playSound('complete');
  }, [shown, playSound]);

  // The sheet stays mounted while hidden, so its content has to check for a null moment itself.
  return (
    <Sheet
      visible={shown}
      onClose={onClose}
      closeLabel={title && shared.closeSheet(title)}
      backdropLabel={title}
      share={0.62}
    >
      {({ close }) =>
        moment && (
          <>
            <LevelUpPraise moment={moment} />
            <ChunkyButton
              size="lg"
              icon="book-outline"
              label={texts.primary(jlptLabel(moment.to))}
              onPress={() => onRead(close())}
              className="mt-5"
            />
            <WaysOut from={moment.from} saving={saving} onUndo={onUndo} onLater={close} />
          </>
        )
      }
    </Sheet>
  );
}

interface WaysOutProps {
  from: JlptLevel;
  saving: boolean;
  onUndo: () => void;
  onLater: () => void;
}

/**
 * The undo text names the level that the learner would return to, which is the one they came from.
 */
function WaysOut({ from, saving, onUndo, onLater }: WaysOutProps) {
  const { undo, revert, celebrate } = useT().levelGrowth;
  return (
    <View className="mt-2 flex-row items-center justify-between gap-3">
      <Pressable
        role="button"
        disabled={saving}
        aria-disabled={saving}
        onPress={onUndo}
        className="min-h-11 shrink justify-center active:opacity-60"
      >
        <Text className="text-[13px] text-muted dark:text-muted-dark">
          {`${undo} · ${revert.row(jlptLabel(from))}`}
        </Text>
      </Pressable>
      <Pressable role="button" onPress={onLater} className="min-h-11 justify-center active:opacity-60">
        <Text className="font-semibold text-[13px] text-muted dark:text-muted-dark">{celebrate.later}</Text>
      </Pressable>
    </View>
  );
}
