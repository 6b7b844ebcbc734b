/*
 * Plays video through one HTML video element, which the player makes by itself and keeps across
 * sources. The hook turns the element's events into calls for status, playing, time and end, and
 * closes the player when the component goes. The view takes that same element into its frame. A
 * new source first closes the former one, and is loaded into a blob beforehand if it needs request
 * headers.
 */
import { useEffect, useEffectEvent, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { fetchMedia } from './fetch-media.web';
import type { VideoPlayer, VideoPlayerEvents, VideoSource, VideoViewProps } from './video-player';

export type {
  VideoPlayer,
  VideoPlayerEvents,
  VideoSource,
  VideoStatus,
  VideoViewHandle,
} from './video-player';

export function useVideoPlayer(events: VideoPlayerEvents): BrowserVideoPlayer {
  const [player] = useState(() => new BrowserVideoPlayer());
  const onStatus = useEffectEvent(events.onStatus);
  const onPlaying = useEffectEvent(events.onPlaying);
  const onTime = useEffectEvent(events.onTime);
  const onEnd = useEffectEvent(events.onEnd);

  useEffect(() => {
    const { native } = player;
    const listening = new AbortController();
    const listen = (events: (keyof HTMLMediaElementEventMap)[], listener: () => void) => {
      for (const event of events) native.addEventListener(event, listener, { signal: listening.signal });
    };
    listen(['loadstart', 'waiting'], () => onStatus('loading'));
    listen(['canplay', 'playing'], () => onStatus('readyToPlay'));
    listen(['error'], () => onStatus('error'));
    listen(['playing'], () => onPlaying(true));
    listen(['pause', 'waiting', 'emptied'], () => onPlaying(false));
    listen(['timeupdate'], () => onTime(native.currentTime));
    listen(['ended'], () => onEnd());
    return () => {
      // The listeners go first, so the emptying that `close` sets off is no longer told to a
      // component that is leaving.
      listening.abort();
      player.close();
    };
  }, [player]);

  return player;
}

export function VideoView({
  ref,
  player: { native },
  nativeControls,
  onFullscreenEnter,
  onFullscreenExit,
  style,
}: Omit<VideoViewProps, 'player'> & { player: BrowserVideoPlayer }) {
  const frame = useRef<HTMLDivElement>(null);
  useLayoutEffect(() => {
    // React doesn't know this element as a child, so it is put in and taken out by hand, before
    // the browser paints.
    frame.current?.append(native);
    return () => native.remove();
  }, [native]);

  useEffect(() => {
    native.controls = nativeControls;
  }, [native, nativeControls]);

  const onFullscreenChange = useEffectEvent(() => {
    if (document.fullscreenElement === native) onFullscreenEnter();
    else onFullscreenExit();
  });
  useEffect(() => {
    const listener = () => onFullscreenChange();
    native.addEventListener('fullscreenchange', listener);
    return () => native.removeEventListener('fullscreenchange', listener);
  }, [native]);

  useImperativeHandle(ref, () => ({
    enterFullscreen: () => {
      // A refused request brings no `fullscreenchange`, so it is told as an exit here.
      native.requestFullscreen().catch(onFullscreenExit);
    },
  }));

  return (
    <View style={style}>
      <div ref={frame} style={{ width: '100%', height: '100%' }} />
    </View>
  );
}

class BrowserVideoPlayer implements Omit<VideoPlayer, 'native'> {
  readonly native = createVideoElement();
  private replacements = 0;
  private blobAddress: string | null = null;

  get duration(): number {
    // The element says NaN before it knows the length and Infinity for a stream without an end;
    // both become 0.
    return Number.isFinite(this.native.duration) ? this.native.duration : 0;
  }

  async replace({ uri, headers }: VideoSource): Promise<void> {
    this.close();
    // `close` has just raised the count, so this call holds a number of its own. If a first call
    // holds 1 and a second raises the count to 2 while the first still fetches, the first finds 1
    // against 2 and drops its file. A `close` in the meantime does the same.
    const replacement = this.replacements;
    const file = headers && (await fetchMedia(uri, headers));
    if (replacement !== this.replacements) return;
    if (file) this.blobAddress = URL.createObjectURL(file);
    // `close` has cleared the blob's address, so without headers the element loads the plain
    // address by itself.
    this.native.src = this.blobAddress ?? uri;
  }

  play(): void {
    // Refused before anybody has touched the page, and cut short by a new source: it just stays paused.
    this.native.play().catch(() => {});
  }

  pause(): void {
    this.native.pause();
  }

  seekTo(time: number): void {
    this.native.currentTime = time;
  }

  /** The element goes back to its default rate with every source. */
  setRate(rate: number): void {
    this.native.defaultPlaybackRate = rate;
    this.native.playbackRate = rate;
  }

  close(): void {
    this.replacements++;
    this.native.removeAttribute('src');
    // Taking away `src` alone changes nothing in the element; only `load` makes it let go of its
    // media. The blob's address is given up after that, which lets the browser free the file.
    this.native.load();
    if (this.blobAddress) URL.revokeObjectURL(this.blobAddress);
    this.blobAddress = null;
  }
}

function createVideoElement(): HTMLVideoElement {
  const element = document.createElement('video');
  element.playsInline = true;
  element.disablePictureInPicture = true;
  element.style.cssText = 'display: block; width: 100%; height: 100%; object-fit: contain';
  return element;
}
