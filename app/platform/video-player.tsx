import { useEventListener } from 'expo';
import {
  VideoView as ExpoVideoView,
  type VideoPlayer as NativeVideoPlayer,
  useVideoPlayer as useNativeVideoPlayer,
  type VideoPlayerStatus,
} from 'expo-video';
import { type Ref, useImperativeHandle, useMemo, useRef } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type VideoStatus = VideoPlayerStatus;

export interface VideoSource {
  uri: string;
  headers?: Record<string, string>;
}

export interface VideoPlayerEvents {
  onStatus: (status: VideoStatus) => void;
  onPlaying: (playing: boolean) => void;
  /** Every quarter of a second while it plays, in seconds. */
  onTime: (time: number) => void;
  onEnd: () => void;
}

/** Times are in seconds; the duration is 0 until it is known. */
export interface VideoPlayer {
  readonly duration: number;
  /** Settles when playing may begin, which can be before anything is loaded. */
  replace: (source: VideoSource) => Promise<void>;
  /** After the end, seek to 0 first. */
  play: () => void;
  pause: () => void;
  seekTo: (time: number) => void;
  /** The pitch stays. */
  setRate: (rate: number) => void;
  /** For the view. */
  readonly native: NativeVideoPlayer;
}

export interface VideoViewHandle {
  /** A browser allows it only shortly after a press. */
  enterFullscreen: () => void;
}

export interface VideoViewProps {
  ref?: Ref<VideoViewHandle>;
  player: VideoPlayer;
  /** Whether the platform's own controls lie over the picture. */
  nativeControls: boolean;
  onFullscreenEnter: () => void;
  onFullscreenExit: () => void;
  style?: StyleProp<ViewStyle>;
}

const TIME_PERIOD_SECONDS = 0.25;

/** A player without a source, for as long as the calling component is there. */
export function useVideoPlayer({ onStatus, onPlaying, onTime, onEnd }: VideoPlayerEvents): VideoPlayer {
  const native = useNativeVideoPlayer(null, (player) => {
    player.preservesPitch = true;
    player.timeUpdateEventInterval = TIME_PERIOD_SECONDS;
  });
  useEventListener(native, 'statusChange', ({ status }) => onStatus(status));
  useEventListener(native, 'playingChange', ({ isPlaying }) => onPlaying(isPlaying));
  useEventListener(native, 'timeUpdate', ({ currentTime }) => onTime(currentTime));
  useEventListener(native, 'playToEnd', onEnd);

  return useMemo(
    () => ({
      get duration() {
        return native.duration;
      },
      replace: (source) => native.replaceAsync(source),
      play: () => native.play(),
      pause: () => native.pause(),
      seekTo: (time) => {
        native.currentTime = time;
      },
      setRate: (rate) => {
        native.playbackRate = rate;
      },
      native,
    }),
    [native],
  );
}

/** The whole picture, as large as fits. */
export function VideoView({ ref, player, ...rest }: VideoViewProps) {
  const view = useRef<ExpoVideoView>(null);
  useImperativeHandle(ref, () => ({ enterFullscreen: () => view.current?.enterFullscreen() }), []);
  return (
    <ExpoVideoView
      ref={view}
      player={player.native}
      contentFit="contain"
      allowsPictureInPicture={false}
      fullscreenOptions={{ enable: true }}
      {...rest}
    />
  );
}
