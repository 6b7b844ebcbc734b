declare module '@echogarden/espeak-ng-emscripten' {
  export interface SpeechEvent {
    type: 'word' | 'sentence' | 'mark' | 'play' | 'end' | 'phoneme' | 'msg_terminated' | 'samplerate';
    /** In milliseconds from the start of the sound. */
    audio_position: number;
    id: string | number | undefined;
  }

  export interface SpeechEngine {
    rate: number;
    range: number;
    readonly samplerate: number;
    set_voice(name: string, language: string): void;
    /** Calls back with piece after piece of the sound. */
    synthesize(text: string, hear: (samples: Int16Array | null, events: SpeechEvent[]) => void): void;
  }

  interface Module {
    /** The engine's whole memory. */
    HEAPU8: Uint8Array;
    FS: { writeFile(path: string, content: string): void };
    eSpeakNGWorker: new () => SpeechEngine;
  }

  export default function load(): Promise<Module>;
}
