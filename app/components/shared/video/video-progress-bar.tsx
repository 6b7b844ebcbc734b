/*
 * Turns touches on a bar into a place in the video. While a finger is down, its share of the width
 * is kept in dragged and drawn instead of the played share. Release clears it and calls onSeek
 * once, in seconds; a gesture that is taken away clears it without seeking.
 */
import { useState } from 'react';
import { type GestureResponderEvent, View } from 'react-native';
import { useT } from '@/i18n';
import type { ArticleVideoState } from './use-article-video';

const THUMB_RADIUS = 6;

interface VideoProgressBarProps {
  video: ArticleVideoState;
  onSeek: (seconds: number) => void;
}

/** Follows the finger; the video jumps when it leaves. */
export function VideoProgressBar({ video: { time, duration }, onSeek }: VideoProgressBarProps) {
  const text = useT().reader.video;
  const [width, setWidth] = useState(0);
  const [dragged, setDragged] = useState<number | null>(null);
  // Avoids a division by 0 while the duration is unknown.
  const reached = duration > 0 ? Math.min(1, time / duration) : 0;
  const fraction = dragged ?? reached;

  // The width is 0 until the layout is known. On a bar 200 wide, a touch at 50 gives 0.25, which
  // is second 15 of 60; beyond the edges it is cut to 0 or 1.
  const fractionAt = ({ nativeEvent }: GestureResponderEvent) =>
    width > 0 ? Math.min(1, Math.max(0, nativeEvent.locationX / width)) : 0;
  const follow = (event: GestureResponderEvent) => setDragged(fractionAt(event));
  return (
    <View
      role="slider"
      aria-label={text.progress}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(fraction * 100)}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      onStartShouldSetResponder={() => true}
      onMoveShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      onResponderGrant={follow}
      onResponderMove={follow}
      onResponderRelease={(event) => {
        setDragged(null);
        onSeek(fractionAt(event) * duration);
      }}
      onResponderTerminate={() => setDragged(null)}
      className="h-8 min-w-0 flex-1 justify-center"
    >
      <View className="pointer-events-none h-1 overflow-hidden rounded-pill bg-on-media/30">
        <View className="h-full bg-brand" style={{ width: `${fraction * 100}%` }} />
      </View>
      <View
        className="pointer-events-none absolute size-3 rounded-full bg-on-media"
        style={{ left: Math.max(0, fraction * width - THUMB_RADIUS) }}
      />
    </View>
  );
}
