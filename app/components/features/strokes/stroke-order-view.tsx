/*
 * Loads the strokes of a character and chooses what to show: practice, animation, a skeleton while
 * loading, the plain character when its data is missing, or a button to load again. Strokes are
 * tested first, so once there are some they are shown whatever the loading state says. The views
 * without strokes share a placeholder with the same side and grid as the canvas, so the square
 * keeps its size when the strokes arrive.
 */
import { memo, type ReactNode } from 'react';
import { View } from 'react-native';
import { Svg } from 'react-native-svg';
import { AppIcon } from '@/components/shared/icon/app-icon';
import { Pressable } from '@/components/shared/press/pressable';
import { Skeleton, SkeletonGroup } from '@/components/shared/status/skeleton';
import { Text } from '@/components/shared/text/text';
import { useThemeRefresh } from '@/components/shared/theme/theme';
import { useT } from '@/i18n';
import { StrokeAnimation } from './stroke-animation';
import { STROKE_BOX } from './stroke-grid-geometry';
import { StrokeGrid } from './stroke-layers';
import { StrokePractice } from './stroke-practice';
import { useStrokeData } from './use-stroke-data';

interface StrokeOrderViewProps {
  character: string;
  /** The side of the square, in points. */
  size?: number;
  /** In "practice" the learner writes the character. */
  mode?: 'animate' | 'practice';
  showControls?: boolean;
  /**
   * Used by the animation alone. In practice the numbers appear as strokes are completed.
   */
  showNumbers?: boolean;
  /** Once every stroke has been traced. */
  onComplete?: () => void;
}

/** How a character is written. */
export const StrokeOrderView = memo(function StrokeOrderView({
  character,
  size = 240,
  mode = 'animate',
  showControls = true,
  showNumbers = true,
  onComplete,
}: StrokeOrderViewProps) {
  useThemeRefresh();
  const { strokeOrder } = useT();
  const { strokes, loading, missing, retry } = useStrokeData(character);
  if (strokes.length > 0 && mode === 'practice') {
    // The key mounts a new view for another character, so progress and trace of the one before
    // don't carry over.
    return (
      <StrokePractice
        key={character}
        strokes={strokes}
        size={size}
        showControls={showControls}
        onComplete={onComplete}
      />
    );
  }
  if (strokes.length > 0) {
    // Keyed for the same reason: playback begins afresh with each character.
    return (
      <StrokeAnimation
        key={character}
        strokes={strokes}
        size={size}
        showControls={showControls}
        showNumbers={showNumbers}
      />
    );
  }
  if (loading) {
    // At the default size of 240 this gives 110.
    const side = Math.round(size * 0.46);
    return (
      <Placeholder size={size}>
        <SkeletonGroup label={strokeOrder.loading(character)}>
          <Skeleton width={side} height={side} style={{ borderRadius: 24 }} />
        </SkeletonGroup>
      </Placeholder>
    );
  }
  // Nothing is loading and there are no strokes. `missing` decides between a note without a button
  // and an offer to try again. The press handler is wrapped so that `retry` doesn't receive the
  // press event as an argument.
  return (
    <Placeholder size={size}>
      {missing ? (
        <>
          <Text
            lang="ja"
            className="text-ink opacity-25 dark:text-ink-dark"
            style={{ fontSize: size * 0.5, lineHeight: size * 0.62 }}
          >
            {character}
          </Text>
          <Text className="px-3 text-center text-[12px] text-muted dark:text-muted-dark">
            {strokeOrder.missing}
          </Text>
        </>
      ) : (
        <Pressable
          role="button"
          aria-label={strokeOrder.reload}
          onPress={() => retry()}
          className="items-center gap-2 px-4 active:opacity-70"
        >
          <AppIcon name="refresh-outline" size={22} color="brand" />
          <Text className="text-center text-[13px] text-muted dark:text-muted-dark">
            {strokeOrder.loadFailed}
          </Text>
        </Pressable>
      )}
    </Placeholder>
  );
});

/**
 * The grid is positioned absolutely, which takes it out of the layout: the children are centered
 * as if it weren't there, and are drawn over it.
 */
function Placeholder({ size, children }: { size: number; children: ReactNode }) {
  return (
    <View
      className="items-center justify-center self-center rounded-card bg-elevated dark:bg-elevated-dark"
      style={{ width: size, height: size }}
    >
      <View className="absolute inset-0">
        <Svg width={size} height={size} viewBox={`0 0 ${STROKE_BOX} ${STROKE_BOX}`} aria-hidden>
          <StrokeGrid size={size} />
        </Svg>
      </View>
      {children}
    </View>
  );
}
