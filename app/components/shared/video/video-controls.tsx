/*
 * Draws a touch layer, a play button and a bottom bar over a video, from the state that
 * useArticleVideo returns. Two things decide whether the controls show: a flag that the timer and
 * a press on the picture change, and whether the video plays. Presses on play, the jumps, the
 * speed and the progress bar pass through one wrapper that restarts the timer. A failed load puts
 * a message with a retry button in place of it all.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useT } from '@/i18n';
import { formatClock } from '@/lib/format-clock';
import { ChunkyButton } from '../button/chunky-button';
import { AppIcon, type AppIconName } from '../icon/app-icon';
import { Pressable } from '../press/pressable';
import { LoadingIndicator } from '../status/loading-indicator';
import { Text } from '../text/text';
import type { ArticleVideoState } from './use-article-video';
import { VideoProgressBar } from './video-progress-bar';

/**
 * Counts from the last touch: a jump pressed after 2 seconds of playing keeps the controls until
 * second 5.
 */
const HIDE_DELAY_MS = 3000;

interface VideoControlsProps {
  video: ArticleVideoState;
  onFullscreen: () => void;
}

/** Lies over the whole picture. While the video plays, the controls leave after a moment. */
export function VideoControls({ video, onFullscreen }: VideoControlsProps) {
  const text = useT().reader.video;
  const { status, playing } = video;
  const [visible, setVisible] = useState(true);
  const [touches, setTouches] = useState(0);
  // A video that stands still keeps its controls, even when the timer has already cleared the
  // flag.
  const shown = visible || !playing;

  // biome-ignore lint/correctness/useExhaustiveDependencies: each touch starts the time anew.
  useEffect(() => {
    // No timer runs while the video is paused or the flag is off. The cleanup drops the old timer
    // before a new one starts, so an earlier touch can't hide the controls too soon.
    if (!visible || !playing) return;
    const timer = setTimeout(() => setVisible(false), HIDE_DELAY_MS);
    return () => clearTimeout(timer);
  }, [visible, playing, touches]);

  // Stands after the hooks, since React needs them called in the same order on each drawing.
  if (status === 'error') return <VideoError onRetry={video.retry} />;

  // Wraps an action into a press handler. The count is not shown; its change alone makes the
  // effect above run again.
  const touched = (act: () => void) => () => {
    setTouches(touches + 1);
    act();
  };
  return (
    <View className="absolute inset-0">
      <Pressable
        role="button"
        aria-label={shown ? text.hideControls : text.showControls}
        onPress={touched(() => setVisible(!shown))}
        className="absolute inset-0"
      />
      {status === 'loading' && !playing && (
        <View className="pointer-events-none absolute inset-0 items-center justify-center">
          <LoadingIndicator size="large" color="onMedia" />
        </View>
      )}
      {shown && status !== 'loading' && <PlayButton video={video} onPress={touched(video.toggle)} />}
      {shown && <BottomBar video={video} touched={touched} onFullscreen={onFullscreen} />}
    </View>
  );
}

function PlayButton({
  video: { ended, playing },
  onPress,
}: {
  video: ArticleVideoState;
  onPress: () => void;
}) {
  const text = useT().reader.video;
  // The end is asked about before playing, so a video that has ended offers a replay even if
  // playing is still true. This matches toggle, which then seeks to 0 and plays.
  const [icon, label]: [AppIconName, string] = ended
    ? ['refresh-outline', text.replay]
    : playing
      ? ['pause-solid', text.pause]
      : ['play-solid', text.play];
  return (
    <View className="pointer-events-box-none absolute inset-0 items-center justify-center">
      <Pressable
        role="button"
        aria-label={label}
        onPress={onPress}
        className="size-14 items-center justify-center rounded-full bg-cover-shade/60 active:opacity-70"
      >
        <AppIcon name={icon} size={24} color="onMedia" />
      </Pressable>
    </View>
  );
}

interface BottomBarProps extends VideoControlsProps {
  touched: (act: () => void) => () => void;
}

function BottomBar({ video, touched, onFullscreen }: BottomBarProps) {
  const text = useT().reader.video;
  // The jumps start from the time last drawn and are cut to the video by the hook: 10 seconds back
  // from second 4 gives 0.
  const { time, duration, rate, seekBy, seekTo, cycleRate } = video;
  return (
    <View className="absolute inset-x-0 bottom-0 flex-row items-center gap-1.5 bg-cover-shade/60 px-2.5 py-1.5">
      <BarButton icon="rewind-back" label={text.back10} onPress={touched(() => seekBy(-10))} />
      <BarButton icon="rewind-forward" label={text.forward10} onPress={touched(() => seekBy(10))} />
      <Text
        maxFontSizeMultiplier={1.25}
        className="text-[11px] text-on-media"
        style={{ fontVariant: ['tabular-nums'] }}
      >
        {`${formatClock(time)} / ${formatClock(duration)}`}
      </Text>
      <VideoProgressBar video={video} onSeek={(seconds) => touched(() => seekTo(seconds))()} />
      <Pressable
        role="button"
        aria-label={text.rate(`${rate}`)}
        hitSlop={4}
        onPress={touched(cycleRate)}
        className="h-8 min-w-11 items-center justify-center rounded-pill px-1.5 active:opacity-70"
      >
        <Text maxFontSizeMultiplier={1.25} className="font-semibold text-[12px] text-on-media">
          {`${rate}x`}
        </Text>
      </Pressable>
      <BarButton icon="full-screen" label={text.fullscreen} onPress={onFullscreen} />
    </View>
  );
}

function BarButton({ icon, label, onPress }: { icon: AppIconName; label: string; onPress: () => void }) {
  return (
    <Pressable
      role="button"
      aria-label={label}
      hitSlop={4}
      onPress={onPress}
      className="size-8 items-center justify-center rounded-full active:opacity-70"
    >
      <AppIcon name={icon} size={17} color="onMedia" />
    </Pressable>
  );
}

/**
 * Takes the place of the touch layer as well. Retrying sets the status back to loading, and that
 * alone brings the controls back.
 */
function VideoError({ onRetry }: { onRetry: () => void }) {
  const text = useT().reader.video;
  return (
    <View className="absolute inset-0 items-center justify-center gap-3 bg-cover-shade/80 px-6">
      <Text className="text-center text-[14px] text-on-media">{text.unavailable}</Text>
      <ChunkyButton size="sm" icon="refresh-outline" label={text.retry} onPress={onRetry} />
    </View>
  );
}
