import { isForeground, onAppStateChange } from '@/platform/app-state';
import { APP_PLATFORM } from '@/platform/application';
import {
  type AudioPlayer,
  type AudioSource,
  createAudioPlayer,
  type LockScreenItem,
  type PlayerStatus,
  setAudioSessionActive,
} from '@/platform/audio-player';
import { monotonicNow } from '@/platform/clock';
import { playbackDiagnostic, reportAudioFailure } from './audio-diagnostics';
import { restoreAppAudioMode, setBackgroundPlayback } from './audio-modes';
import { type AudioState, IDLE } from './audio-state';
import { SeekGate } from './seek-gate';

export type { AudioSource, PlayerStatus } from '@/platform/audio-player';

/** What the lock screen shows. */
export type NowPlaying = LockScreenItem;

export interface AudioLoadOptions {
  clipId: string;
  startMs?: number;
  rate?: number;
  autoplay?: boolean;
  /** Its presence also lets the sound go on in the background. */
  nowPlaying?: NowPlaying | null;
}

export interface AudioOwnerCallbacks {
  /** Another owner takes the player; the state still names this one. */
  onPreempt?: () => void;
  onStatus?: (status: PlayerStatus) => void;
  onEnd?: () => void;
}

export const SESSION_RELEASE_MS = 3000;
export const LOCK_SCREEN_OPTIONS = { showSeekForward: true, showSeekBackward: true };

const GATE_WATCH_PERIOD_MS = 250;
const GATE_WATCH_LIMIT_MS = 10_000;
/** To play this near the end starts anew. */
const END_MARGIN_MS = 150;
/** A status from before a jump may still be on its way for this long. */
const JUMP_SETTLE_MS = 400;
/** Farther than sound can have come since. */
const JUMP_RANGE_MS = 1000;

/** The one player of narration and speech, lent to one owner at a time. */
export class AudioController {
  private player: AudioPlayer | null = null;
  private state = IDLE;
  private readonly listeners = new Set<() => void>();
  private readonly handlers = new Map<string, AudioOwnerCallbacks>();
  private loadedKey: string | null = null;
  private readonly gate = new SeekGate();
  private jump = { toMs: 0, at: Number.NEGATIVE_INFINITY };
  private finishHandled = false;
  private gateWatch: ReturnType<typeof setInterval> | null = null;
  private wantsSound = false;
  private externalHolds = 0;
  private releaseTimer: ReturnType<typeof setTimeout> | null = null;
  private nowPlaying: NowPlaying | null = null;
  private lockScreen: NowPlaying | null = null;
  private backgrounded = false;
  private stale = false;

  /** Android keeps the session; elsewhere other apps get the sound back after a quiet while. */
  constructor(private readonly releasesSession: boolean = APP_PLATFORM !== 'android') {}

  readonly getState = (): AudioState => this.state;

  readonly subscribe = (listener: () => void): (() => void) => {
    this.listeners.add(listener);
    return () => {
      this.listeners.delete(listener);
    };
  };

  register(owner: string, callbacks: AudioOwnerCallbacks): void {
    this.handlers.set(owner, callbacks);
  }

  unregister(owner: string): void {
    this.handlers.delete(owner);
    this.stop(owner);
  }

  isOwner(owner: string): boolean {
    return this.state.owner === owner;
  }

  /** Gives the player to the owner. A file that it already holds is not loaded again. */
  load(owner: string, source: AudioSource, options: AudioLoadOptions): void {
    const { clipId, rate = 1, autoplay = true, nowPlaying = null } = options;
    const startMs = Math.max(0, options.startMs ?? 0);
    restoreAppAudioMode();
    this.ensurePlayer();
    const previous = this.state.owner;
    this.safely((player) => player.pause());
    if (previous !== null && previous !== owner) this.handlers.get(previous)?.onPreempt?.();

    this.nowPlaying = nowPlaying;
    setBackgroundPlayback(nowPlaying !== null);
    const key = sourceKey(source);
    const replace = key !== this.loadedKey || this.state.error;
    this.finishHandled = false;
    this.gate.clear();
    if (replace) {
      this.jump.at = Number.NEGATIVE_INFINITY;
      this.safely((player) => player.replace(source));
      this.loadedKey = key;
      this.gate.replaced(monotonicNow());
    }
    this.safely((player) => player.setPlaybackRate(rate));
    this.showOnLockScreen();

    const reusable = !replace && this.state.loaded;
    const emptied = { currentTimeMs: startMs, durationMs: 0, loaded: false };
    this.setState({ owner, clipId, error: false, rate, ...(replace && emptied) });

    const sound = autoplay && this.maySound();
    if (sound) this.intendSound();
    else this.settle();
    if (reusable) this.jumpTo(startMs);
    else if (startMs > 0 || this.state.currentTimeMs > 0) {
      this.gate.hold(startMs, sound);
      this.watchGate();
      return;
    }
    if (sound) this.safely((player) => player.play());
  }

  play(owner: string): void {
    if (!this.isOwner(owner) || !this.player || !this.maySound()) return;
    restoreAppAudioMode();
    const { durationMs, currentTimeMs } = this.state;
    if (durationMs > 0 && currentTimeMs >= durationMs - END_MARGIN_MS) this.requestSeek(0);
    this.intendSound();
    if (this.gate.pending === null) this.safely((player) => player.play());
    else this.gate.playWhenReady();
  }

  /** Without an owner, whoever holds the player. */
  pause(owner?: string): void {
    if (!this.player || (owner !== undefined && !this.isOwner(owner))) return;
    this.gate.cancelPlay();
    this.safely((player) => player.pause());
    this.settle();
  }

  seek(owner: string, ms: number): void {
    if (this.isOwner(owner)) this.requestSeek(Math.max(0, ms));
  }

  setRate(owner: string, rate: number): void {
    if (!this.isOwner(owner)) return;
    this.setState({ rate });
    this.safely((player) => player.setPlaybackRate(rate));
  }

  /** The player keeps its file, so that the next owner may go on with it. */
  stop(owner: string): void {
    if (!this.isOwner(owner)) return;
    this.gate.clear();
    this.unwatchGate();
    this.safely((player) => player.pause());
    this.setState({ owner: null, clipId: null, playing: false, buffering: false });
    if (this.nowPlaying) {
      this.nowPlaying = null;
      setBackgroundPlayback(false);
    }
    this.showOnLockScreen();
    this.settle();
  }

  /** Makes room for a video or another player; the returned function ends that. */
  holdForExternalMedia(): () => void {
    this.pause();
    this.externalHolds++;
    this.cancelRelease();
    let held = true;
    return () => {
      if (!held) return;
      held = false;
      this.externalHolds--;
      if (!this.wantsSound) this.scheduleRelease();
    };
  }

  /** An effect is about to sound: the session stays a whole period longer. */
  deferSessionRelease(): void {
    if (this.releaseTimer !== null) this.scheduleRelease();
  }

  private ensurePlayer(): void {
    if (this.player) return;
    this.player = createAudioPlayer((status) => this.handleStatus(status));
    onAppStateChange((state) => this.handleAppState(state));
  }

  private setState(change: Partial<AudioState>): void {
    const { state } = this;
    if (Object.entries(change).every(([name, value]) => Reflect.get(state, name) === value)) return;
    this.state = { ...state, ...change };
    if (this.backgrounded) this.stale = true;
    else this.notify();
  }

  private notify(): void {
    for (const listener of [...this.listeners]) listener();
  }

  private playsInBackground(): boolean {
    return this.state.owner !== null && this.nowPlaying !== null;
  }

  private maySound(): boolean {
    return this.nowPlaying !== null || isForeground();
  }

  private handleAppState(state: string): void {
    if (state === 'background') {
      this.backgrounded = true;
      if (this.playsInBackground()) restoreAppAudioMode();
    } else if (state === 'active') {
      this.backgrounded = false;
      this.resync();
    }
    if ((state === 'background' || state === 'inactive') && !this.playsInBackground()) this.pause();
  }

  /** Tells once about all that changed unseen. */
  private resync(): void {
    const { stale, state } = this;
    this.stale = false;
    this.readStatus();
    if (stale && this.state === state) this.notify();
  }

  private showOnLockScreen(): void {
    const { lockScreen: shown, nowPlaying: item } = this;
    if (sameItem(shown, item)) return;
    this.lockScreen = item;
    this.safely((player) => {
      if (!item) player.clearLockScreenControls();
      else if (shown) player.updateLockScreenMetadata(item);
      else player.setActiveForLockScreen(true, item, LOCK_SCREEN_OPTIONS);
    });
  }

  private intendSound(): void {
    this.wantsSound = true;
    this.cancelRelease();
  }

  private settle(): void {
    this.wantsSound = false;
    this.scheduleRelease();
  }

  private scheduleRelease(): void {
    this.cancelRelease();
    if (!this.releasesSession || !this.player || this.externalHolds > 0) return;
    this.releaseTimer = setTimeout(() => {
      this.releaseTimer = null;
      const inUse = this.wantsSound || this.externalHolds > 0 || this.state.playing;
      if (inUse || this.player?.currentStatus.playing) return;
      setAudioSessionActive(false).catch(() => {});
    }, SESSION_RELEASE_MS);
  }

  private cancelRelease(): void {
    if (this.releaseTimer !== null) clearTimeout(this.releaseTimer);
    this.releaseTimer = null;
  }

  private requestSeek(ms: number): void {
    if (this.state.loaded && this.gate.fresh) {
      this.jumpTo(ms);
      return;
    }
    this.gate.hold(ms, false);
    this.watchGate();
  }

  private jumpTo(ms: number): void {
    this.jump = { toMs: ms, at: monotonicNow() };
    this.safely((player) => player.seekTo(ms / 1000));
  }

  /** Taken for the player's word on the new place, it could end a track that has hardly begun. */
  private predatesJump({ currentTime, error }: PlayerStatus): boolean {
    const isSettling = monotonicNow() - this.jump.at < JUMP_SETTLE_MS;
    return isSettling && !error && Math.abs(currentTime * 1000 - this.jump.toMs) > JUMP_RANGE_MS;
  }

  /** A paused player tells nothing by itself. */
  private watchGate(): void {
    if (this.gateWatch !== null) return;
    const startedAt = monotonicNow();
    this.gateWatch = setInterval(() => {
      const settled = this.gate.pending === null && this.gate.fresh;
      if (!this.player || settled || monotonicNow() - startedAt > GATE_WATCH_LIMIT_MS) this.unwatchGate();
      else this.readStatus();
    }, GATE_WATCH_PERIOD_MS);
  }

  private unwatchGate(): void {
    if (this.gateWatch !== null) clearInterval(this.gateWatch);
    this.gateWatch = null;
  }

  private readStatus(): void {
    let status: PlayerStatus | undefined;
    this.safely((player) => {
      status = player.currentStatus;
    });
    if (status) this.handleStatus(status);
  }

  private handleStatus(status: PlayerStatus): void {
    if (this.predatesJump(status)) return;
    const { seekToMs, play } = this.gate.update(status, monotonicNow());
    if (seekToMs !== undefined) this.safely((player) => player.seekTo(seekToMs / 1000));
    if (play) this.safely((player) => player.play());

    if (status.error) {
      if (!this.state.error) this.reportFailure(status.error);
      this.loadedKey = null;
      if (this.wantsSound) this.settle();
    }

    const { fresh, pending } = this.gate;
    this.setState({
      playing: status.playing,
      buffering: status.isBuffering,
      loaded: status.isLoaded && fresh,
      // Until the new file speaks, the position is that of the file before it.
      ...((fresh || pending !== null) && { currentTimeMs: pending ?? Math.round(status.currentTime * 1000) }),
      durationMs: fresh ? Math.round(status.duration * 1000) : 0,
      error: Boolean(status.error),
    });

    if (!fresh) return;
    const callbacks = this.state.owner === null ? undefined : this.handlers.get(this.state.owner);
    if (pending === null) callbacks?.onStatus?.(status);
    if (!status.didJustFinish) this.finishHandled = false;
    else if (!this.finishHandled) {
      this.finishHandled = true;
      this.settle();
      callbacks?.onEnd?.();
    }
  }

  /** The player's word on whether a command worked is its next status. */
  private safely(command: (player: AudioPlayer) => unknown): void {
    if (!this.player) return;
    try {
      const result = command(this.player);
      if (result instanceof Promise) result.catch(() => {});
    } catch (error) {
      this.reportFailure(`native call threw: ${error instanceof Error ? error.message : String(error)}`);
    }
  }

  private reportFailure(detail: string): void {
    reportAudioFailure(playbackDiagnostic(this.state.owner ?? 'none', detail, this.loadedKey));
  }
}

export const audioController = new AudioController();

/** Tells whether two sources are the same file. */
export const sourceKey = (source: AudioSource): string => (typeof source === 'string' ? source : source.uri);

const sameItem = (a: NowPlaying | null, b: NowPlaying | null): boolean =>
  a?.title === b?.title && a?.artist === b?.artist && a?.artworkUrl === b?.artworkUrl && !a === !b;
