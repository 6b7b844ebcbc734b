/*
 * Plays audio in a browser behind the interface of the phone's player, with one audio element for
 * each player. Commands act on the element, its events lead to `tell`, and that works out a status
 * from the element and a few flags for the listener. A source with headers is fetched first and
 * played from a blob address, as an audio element can't send headers of its own.
 */
import { Asset } from 'expo-asset';
import type {
  AudioMode,
  AudioPlayer,
  AudioSource,
  LockScreenItem,
  LockScreenOptions,
  PlayerStatus,
  SoundPlayer,
} from './audio-player';
import { fetchMedia } from './fetch-media.web';

export type { AudioMode, AudioPlayer, AudioSource, PlayerStatus, SoundPlayer } from './audio-player';

const STATUS_PERIOD_MS = 200;
const LOCK_SCREEN_JUMP_SECONDS = 10;
/** A phone's player gives up a line that is dead but not gone. A browser's waits without end. */
const SILENCE_LIMIT_MS = 30_000;

export function createAudioPlayer(onStatus: (status: PlayerStatus) => void): AudioPlayer {
  return new BrowserAudioPlayer(onStatus);
}

export function createSoundPlayer(asset: number, volume: number): SoundPlayer {
  const element = new Audio(Asset.fromModule(asset).uri);
  element.preload = 'auto';
  element.volume = volume;
  return {
    async playFromStart() {
      // A sound that is still playing starts over instead of being left to run on.
      element.currentTime = 0;
      await element.play();
    },
  };
}

/** A browser settles by itself whose sound is heard. */
export const setAudioMode = async (_mode: AudioMode): Promise<void> => {};

export const setAudioSessionActive = async (_active: boolean): Promise<void> => {};

/** One audio element that behaves as the phone's player does. */
class BrowserAudioPlayer implements AudioPlayer {
  private readonly element = new Audio();
  /**
   * Numbers the sources. Late timers and fetches compare their own number with it and give up once
   * a newer source has come.
   */
  private replacements = 0;
  /** The element may know a file before anybody was told that the one before it is gone. */
  private announced = false;
  /**
   * What the caller last asked for. The element alone can't tell this while a file is being
   * fetched, and buffering is worked out from it.
   */
  private wantsToPlay = false;
  private loadError: string | null = null;
  private blobAddress: string | null = null;
  private ticking: ReturnType<typeof setInterval> | undefined;
  private silence: ReturnType<typeof setTimeout> | undefined;

  constructor(private readonly onStatus: (status: PlayerStatus) => void) {
    this.element.preload = 'auto';
    this.element.preservesPitch = true;
    for (const event of [
      'loadedmetadata',
      'durationchange',
      'playing',
      'pause',
      'waiting',
      'seeked',
      'error',
    ]) {
      this.element.addEventListener(event, () => this.tell());
    }
    this.element.addEventListener('progress', () => this.watchSilence());
    this.element.addEventListener('ended', () => {
      // Has to come before the status is told: an ended element isn't playing, so with the wish
      // still set it would count as buffering.
      this.wantsToPlay = false;
      this.tell({ didJustFinish: true });
    });
  }

  get currentStatus(): PlayerStatus {
    const { paused, ended, readyState, currentTime, duration, error } = this.element;
    // A failure noted here goes before the element's own. A media error with code 4 and no message
    // reads "media error (4)".
    const failure = this.loadError ?? (error && `${error.message || 'media error'} (${error.code})`);
    // An element that isn't paused may still be waiting for data, so `paused` alone isn't enough.
    const playing = !paused && !ended && readyState >= HTMLMediaElement.HAVE_FUTURE_DATA;
    return {
      playing,
      isBuffering: this.wantsToPlay && !playing && !failure,
      isLoaded: this.announced && !failure && readyState >= HTMLMediaElement.HAVE_METADATA,
      currentTime,
      duration: Number.isFinite(duration) ? duration : 0,
      didJustFinish: false,
      error: failure,
    };
  }

  replace(source: AudioSource): void {
    const replacement = ++this.replacements;
    // This also drops the wish to play: a new source starts only after another `play`.
    this.pause();
    this.loadError = null;
    this.announced = false;
    this.releaseBlob();
    if (typeof source === 'string' || !source.headers)
      this.open(typeof source === 'string' ? source : source.uri);
    else this.openFetched(source.uri, source.headers, replacement);
    // The status comes in a later task, not within `replace`. The first one has `isLoaded` false
    // even if the new file's metadata is already there, and a second one then tells that it is
    // loaded. Of two replacements in a row, only the last gets this far.
    setTimeout(() => {
      if (replacement !== this.replacements) return;
      this.tell();
      this.announced = true;
      if (this.element.readyState >= HTMLMediaElement.HAVE_METADATA) this.tell();
    });
  }

  play(): void {
    this.wantsToPlay = true;
    // During a fetch there is no address yet. The wish is kept, and `openFetched` starts the sound
    // when the content has come.
    if (!this.element.src) return;
    // Other refusals are passed over, such as the AbortError when a pause or a new file cuts the
    // start short. A broken file is told through the 'error' event.
    this.element.play().catch((refusal: unknown) => {
      // Nobody has touched the page yet, as after a link that asks for sound.
      if (!(refusal instanceof DOMException) || refusal.name !== 'NotAllowedError') return;
      this.wantsToPlay = false;
      this.tell();
    });
  }

  pause(): void {
    this.wantsToPlay = false;
    this.element.pause();
  }

  async seekTo(seconds: number): Promise<void> {
    this.element.currentTime = seconds;
  }

  /** The element goes back to its default rate with every file. */
  setPlaybackRate(rate: number): void {
    this.element.defaultPlaybackRate = rate;
    this.element.playbackRate = rate;
  }

  setActiveForLockScreen(_active: true, item: LockScreenItem, options: LockScreenOptions): void {
    this.updateLockScreenMetadata(item);
    // The position is read at each press, not when the controls are set. At 4 seconds, a jump back
    // asks for -6, which the browser turns into the start.
    const jump = (seconds: number) => () => this.seekTo(this.element.currentTime + seconds);
    setActions({
      play: () => this.play(),
      pause: () => this.pause(),
      seekforward: options.showSeekForward ? jump(LOCK_SCREEN_JUMP_SECONDS) : null,
      seekbackward: options.showSeekBackward ? jump(-LOCK_SCREEN_JUMP_SECONDS) : null,
    });
  }

  updateLockScreenMetadata({ title, artist, artworkUrl }: LockScreenItem): void {
    if (!navigator.mediaSession) return;
    const artwork = artworkUrl ? [{ src: artworkUrl }] : [];
    navigator.mediaSession.metadata = new MediaMetadata({ title, artist, artwork });
  }

  clearLockScreenControls(): void {
    if (!navigator.mediaSession) return;
    navigator.mediaSession.metadata = null;
    setActions({ play: null, pause: null, seekforward: null, seekbackward: null });
  }

  private open(address: string): void {
    this.element.src = address;
    this.element.load();
  }

  private async openFetched(
    address: string,
    headers: Record<string, string>,
    replacement: number,
  ): Promise<void> {
    // Takes the former file out at once, so that `play` can't start it again during the fetch.
    this.element.removeAttribute('src');
    this.element.load();
    try {
      const content = await fetchMedia(address, headers);
      // Checked before the blob address is made, so that an outdated fetch leaves none behind to
      // be released.
      if (replacement !== this.replacements) return;
      this.blobAddress = URL.createObjectURL(content);
      this.open(this.blobAddress);
      if (this.wantsToPlay) this.play();
    } catch (error) {
      if (replacement !== this.replacements) return;
      this.loadError = error instanceof Error ? error.message : String(error);
      this.tell();
    }
  }

  private releaseBlob(): void {
    // The address keeps the content in memory until it is revoked.
    if (this.blobAddress) URL.revokeObjectURL(this.blobAddress);
    this.blobAddress = null;
  }

  private tell(moment: Partial<PlayerStatus> = {}): void {
    // The extras hold for this one status only, so `didJustFinish` is false again in the next.
    const status = { ...this.currentStatus, ...moment };
    clearInterval(this.ticking);
    // The earlier interval is cleared first, so there is at most one, and it runs only while sound
    // plays.
    if (status.playing) this.ticking = setInterval(() => this.onStatus(this.currentStatus), STATUS_PERIOD_MS);
    this.watchSilence();
    this.onStatus(status);
  }

  /** Counts anew with each piece that comes. */
  private watchSilence(): void {
    clearTimeout(this.silence);
    if (!this.element.src || !this.currentStatus.isBuffering) return;
    this.silence = setTimeout(() => {
      // Set before the status is told: a failure ends the buffering, so no new countdown starts.
      // It stays until `replace` clears it.
      this.loadError = 'The line is silent';
      this.pause();
      this.tell();
    }, SILENCE_LIMIT_MS);
  }
}

function setActions(handlers: Partial<Record<MediaSessionAction, (() => void) | null>>): void {
  if (!navigator.mediaSession) return;
  for (const action of ['play', 'pause', 'seekforward', 'seekbackward'] as const) {
    // An action that is left out is cleared like one given as null, so no earlier handler lingers.
    navigator.mediaSession.setActionHandler(action, handlers[action] ?? null);
  }
}
