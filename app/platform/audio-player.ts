import { createAudioPlayer as createPlayer, setAudioModeAsync, setIsAudioActiveAsync } from 'expo-audio';

/** An address, with the headers to ask with where it needs any. */
export type AudioSource = string | { uri: string; headers?: Record<string, string> };

/** Times are in seconds; the duration is 0 until it is known. */
export interface PlayerStatus {
  playing: boolean;
  isBuffering: boolean;
  isLoaded: boolean;
  currentTime: number;
  duration: number;
  /** Only in the one status that tells the end of the file. */
  didJustFinish: boolean;
  error?: string | null;
}

export interface LockScreenItem {
  title: string;
  artist: string;
  /** Absolute. */
  artworkUrl?: string;
}

export interface LockScreenOptions {
  showSeekForward: boolean;
  showSeekBackward: boolean;
}

export interface AudioPlayer {
  readonly currentStatus: PlayerStatus;
  replace(source: AudioSource): void;
  play(): void;
  pause(): void;
  seekTo(seconds: number): Promise<void>;
  /** The pitch stays. */
  setPlaybackRate(rate: number): void;
  setActiveForLockScreen(active: true, item: LockScreenItem, options: LockScreenOptions): void;
  updateLockScreenMetadata(item: LockScreenItem): void;
  clearLockScreenControls(): void;
}

/** A short sound of the app's own. */
export interface SoundPlayer {
  playFromStart(): Promise<void>;
}

export interface AudioMode {
  playsInSilentMode: boolean;
  mixesWithOthers: boolean;
  playsInBackground: boolean;
}

export const STATUS_PERIOD_MS = 200;

/** Tells its status at every change, and every 200 ms while it plays. */
export function createAudioPlayer(onStatus: (status: PlayerStatus) => void): AudioPlayer {
  const player = createPlayer(null, { updateInterval: STATUS_PERIOD_MS, keepAudioSessionActive: true });
  player.addListener('playbackStatusUpdate', onStatus);
  let lastCommand = 0;
  return {
    get currentStatus() {
      return player.currentStatus;
    },
    replace: (source) => player.replace(source),
    play() {
      const command = ++lastCommand;
      if (!modeChange) player.play();
      else modeChange.then(() => command === lastCommand && player.play());
    },
    pause() {
      lastCommand++;
      player.pause();
    },
    seekTo: (seconds) => player.seekTo(seconds),
    setPlaybackRate: (rate) => player.setPlaybackRate(rate, 'high'),
    setActiveForLockScreen: (active, item, options) => player.setActiveForLockScreen(active, item, options),
    updateLockScreenMetadata: (item) => player.updateLockScreenMetadata(item),
    clearLockScreenControls: () => player.clearLockScreenControls(),
  };
}

export function createSoundPlayer(asset: number, volume: number): SoundPlayer {
  const player = createPlayer(asset);
  player.volume = volume;
  return {
    async playFromStart() {
      await player.seekTo(0);
      player.play();
    },
  };
}

/**
 * A change is still under way when the next command comes. To play before it is made would go by the old
 * mode: with the ringer off, a player that the effects' mode holds back stays silent and says nothing.
 */
let modeChange: Promise<void> | null = null;

export function setAudioMode({ playsInSilentMode, mixesWithOthers }: AudioMode): Promise<void> {
  const applied = setAudioModeAsync({
    playsInSilentMode,
    interruptionMode: mixesWithOthers ? 'mixWithOthers' : 'doNotMix',
    // Where this is off, the package starts paused players by itself when the app comes back.
    shouldPlayInBackground: true,
    allowsRecording: false,
    shouldRouteThroughEarpiece: false,
  });
  const change = applied
    .catch(() => {})
    .then(() => {
      if (modeChange === change) modeChange = null;
    });
  modeChange = change;
  return applied;
}

export const setAudioSessionActive = (active: boolean): Promise<void> => setIsAudioActiveAsync(active);
