import type { PlayerStatus } from '@/platform/audio-player';

/** A seek has landed when the position is nearer than this. */
export const SEEK_TOLERANCE_MS = 400;
export const MAX_SEEK_ATTEMPTS = 6;
/** After a replacement, what is loaded within this time is taken for the replaced file. */
export const FRESH_ITEM_TIMEOUT_MS = 1500;

/** What the player should do now: nothing, go to a position, or play. */
export type SeekDecision = { seekToMs?: number; play?: true };

/**
 * Holds the wanted position until a status shows that the player is there, and tells whether the player's
 * statuses speak of the file that was loaded last. Times are milliseconds of one clock.
 */
export class SeekGate {
  private pendingMs: number | null = null;
  private attempts = 0;
  private awaitingFresh = false;
  private replacedAt = 0;
  private playWhenLanded = false;

  replaced(at: number): void {
    this.awaitingFresh = true;
    this.replacedAt = at;
  }

  hold(ms: number, playWhenLanded: boolean): void {
    this.pendingMs = ms;
    this.attempts = 0;
    this.playWhenLanded = playWhenLanded;
  }

  playWhenReady(): void {
    this.playWhenLanded = true;
  }

  clear(): void {
    this.pendingMs = null;
    this.attempts = 0;
    this.playWhenLanded = false;
  }

  cancelPlay(): void {
    this.playWhenLanded = false;
  }

  get pending(): number | null {
    return this.pendingMs;
  }

  get fresh(): boolean {
    return !this.awaitingFresh;
  }

  update({ isLoaded, currentTime, duration }: PlayerStatus, now: number): SeekDecision {
    if (!isLoaded || now - this.replacedAt > FRESH_ITEM_TIMEOUT_MS) this.awaitingFresh = false;
    const target = this.pendingMs;
    if (target === null || !isLoaded || duration <= 0 || this.awaitingFresh) return {};
    const landed = Math.abs(currentTime * 1000 - target) < SEEK_TOLERANCE_MS;
    if (!landed && this.attempts < MAX_SEEK_ATTEMPTS) {
      this.attempts++;
      return { seekToMs: target };
    }
    const play = this.playWhenLanded;
    this.clear();
    return play ? { play } : {};
  }
}
