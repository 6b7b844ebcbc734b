/*
 * Replaces the platform's audio module with a player that makes no sound. Commands are written as
 * text into one list, and `say` passes made-up statuses to the listener of the player created
 * last. Status and listener belong to the module, so only one audio player can be driven at a
 * time.
 */
import type { AudioMode, AudioPlayer, AudioSource, PlayerStatus, SoundPlayer } from '@/platform/audio-player';

const silent: PlayerStatus = {
  playing: false,
  isBuffering: false,
  isLoaded: false,
  currentTime: 0,
  duration: 0,
  didJustFinish: false,
  error: null,
};

let tellStatus: (status: PlayerStatus) => void = () => {};
let status = silent;

/** Stands in for the device's sound: it notes its commands, and says only what a test lets it say. */
export const handDrivenPlayer = {
  /** Such as "replace a.mp3", "seek 12" and "play", since the last look. */
  commands: [] as string[],

  // Empties the list in place and returns what was in it, so a test sees each command once.
  takeCommands: (): string[] => handDrivenPlayer.commands.splice(0),

  say(change: Partial<PlayerStatus>): void {
    status = { ...status, ...change };
    tellStatus(status);
    // The end of a clip is an event: it is told once and is not repeated with the next status.
    status = { ...status, didJustFinish: false };
  },

  /** What a phone says from the replacement of a file until it plays. */
  sayLoaded(duration: number, playing = true): void {
    // The unloaded status goes out first, so the listener sees the change to loaded even if a clip
    // was loaded before.
    handDrivenPlayer.say({ isLoaded: false, playing: false, currentTime: 0, duration: 0, error: null });
    handDrivenPlayer.say({ isLoaded: true, playing, duration });
  },
};

const note = (command: string) => {
  handDrivenPlayer.commands.push(command);
};

export function createAudioPlayer(onStatus: (status: PlayerStatus) => void): AudioPlayer {
  tellStatus = onStatus;
  // A new player starts silent, but commands noted earlier stay in the list.
  status = silent;
  return {
    get currentStatus() {
      return status;
    },
    replace: (source: AudioSource) => note(`replace ${typeof source === 'string' ? source : source.uri}`),
    play: () => note('play'),
    pause: () => note('pause'),
    seekTo: async (seconds) => note(`seek ${seconds}`),
    setPlaybackRate: (rate) => note(`rate ${rate}`),
    setActiveForLockScreen: (_active, { title }) => note(`lock screen ${title}`),
    updateLockScreenMetadata: ({ title }) => note(`lock screen now ${title}`),
    clearLockScreenControls: () => note('lock screen off'),
  };
}

export const createSoundPlayer = (_asset: number, _volume: number): SoundPlayer => ({
  playFromStart: async () => note('effect'),
});

/**
 * Mixing is looked at first: with both flags set the note is "mode effects".
 */
export const setAudioMode = async ({ mixesWithOthers, playsInBackground }: AudioMode): Promise<void> =>
  note(`mode ${mixesWithOthers ? 'effects' : playsInBackground ? 'app in background' : 'app'}`);

export const setAudioSessionActive = async (active: boolean): Promise<void> =>
  note(active ? 'session on' : 'session off');
