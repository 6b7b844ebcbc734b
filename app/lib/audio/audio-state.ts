/** What the one player does, and for whom. A changed state is a new record. */
export interface AudioState {
  /** Who holds the player: a kind, a colon and an id. */
  readonly owner: string | null;
  /** The owner's own name for what it loaded. */
  readonly clipId: string | null;
  readonly playing: boolean;
  readonly buffering: boolean;
  readonly loaded: boolean;
  readonly currentTimeMs: number;
  /** 0 until it is known. */
  readonly durationMs: number;
  readonly rate: number;
  readonly error: boolean;
}

export const IDLE: AudioState = {
  owner: null,
  clipId: null,
  playing: false,
  buffering: false,
  loaded: false,
  currentTimeMs: 0,
  durationMs: 0,
  rate: 1,
  error: false,
};
