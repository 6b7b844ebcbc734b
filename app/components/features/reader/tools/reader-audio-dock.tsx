/*
 * Draws the floating bar at the foot of the reader with the playback controls, and the button that
 * opens the tools menu above it. The controls act on the one `audio` object handed in, while
 * whether the menu is open is state of the dock alone. The menu comes before the bar in the tree,
 * so the bar lies over the menu's full-screen backdrop and its button can still close the menu.
 */
import { type Ref, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppIcon } from '@/components/shared/icon/app-icon';
import { DOCK_HEIGHT } from '@/components/shared/layout/dock-height';
import { Pressable } from '@/components/shared/press/pressable';
import { cn } from '@/components/shared/theme/cn';
import { colors } from '@/components/shared/theme/theme';
import { useT } from '@/i18n';
import { useSafeAreaInsets } from '@/platform/safe-area';
import type { ArticleAudioControls } from '../audio/use-article-audio';
import { useReaderArea } from '../reader-area';
import type { ReaderTool } from './build-reader-tools';
import { DockButton } from './dock-button';
import { DockProgress } from './dock-progress';
import { PlayButton } from './play-button';
import { RatePill } from './rate-pill';
import { ReaderToolMenu } from './reader-tool-menu';

interface ReaderAudioDockProps {
  audio: ArticleAudioControls;
  /** Where the share sheet is anchored. */
  toolsButtonRef?: Ref<View>;
  voiceLoading: boolean;
  tools: readonly ReaderTool[];
}

const SIDE_INSET = 12;

export function ReaderAudioDock({ audio, toolsButtonRef, voiceLoading, tools }: ReaderAudioDockProps) {
  const text = useT().readerScreen.dock;
  const insets = useSafeAreaInsets();
  const area = useReaderArea();
  const [menuOpen, setMenuOpen] = useState(false);
  // On a wide area the dock lines up with the text column: half of the room beside it, plus the
  // inset. A width of 1000 with a column of 640 gives 180 + 12 = 192. The `Math.max` keeps 12
  // points where the column is as wide as the area or wider.
  const side = area.wide ? Math.max(SIDE_INSET, (area.width - area.column) / 2 + SIDE_INSET) : SIDE_INSET;
  // An inset of 34 gives 38, and a screen without one still gets 10 + 4 = 14. The menu's own
  // offset is counted from this value.
  const bottom = Math.max(insets.bottom, 10) + 4;
  // Disables the two skip buttons only. The play button, progress and rate pill receive `audio`
  // itself, and the tools stay within reach without any narration.
  const off = !audio.available;
  return (
    <>
      <ReaderToolMenu
        open={menuOpen}
        bottom={bottom + DOCK_HEIGHT + 8}
        right={side}
        tools={tools}
        onClose={() => setMenuOpen(false)}
      />
      <View
        className="absolute flex-row items-center gap-1.5 rounded-[24px] border border-line bg-elevated px-2 dark:border-line-dark dark:bg-elevated-dark"
        style={[styles.raised, { left: side, right: side, bottom, shadowColor: colors.ink }]}
      >
        <PlayButton audio={audio} voiceLoading={voiceLoading} />
        <DockButton
          icon="skip-previous"
          label={text.previous}
          disabled={off}
          onPress={() => audio.skipSegment(-1)}
        />
        <DockProgress audio={audio} />
        <DockButton icon="skip-next" label={text.next} disabled={off} onPress={() => audio.skipSegment(1)} />
        <RatePill audio={audio} />
        <Pressable
          ref={toolsButtonRef}
          role="button"
          aria-label={menuOpen ? text.closeTools : text.openTools}
          aria-expanded={menuOpen}
          onPress={() => setMenuOpen((open) => !open)}
          hitSlop={4}
          className={cn(
            'size-9 items-center justify-center rounded-pill',
            menuOpen ? 'bg-ink dark:bg-ink-dark' : 'bg-surface dark:bg-surface-dark',
          )}
        >
          <AppIcon name={menuOpen ? 'close' : 'apps'} size={18} color={menuOpen ? 'elevated' : 'ink'} />
        </Pressable>
      </View>
    </>
  );
}

/**
 * The height has to stay `DOCK_HEIGHT`, because the menu is placed at `bottom + DOCK_HEIGHT + 8`
 * to leave 8 points between the two.
 */
const styles = StyleSheet.create({
  raised: {
    height: DOCK_HEIGHT,
    shadowOffset: { width: 0, height: 6 },
    shadowOpacity: 0.12,
    shadowRadius: 16,
    elevation: 8,
  },
});
