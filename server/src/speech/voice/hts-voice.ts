import {
  type Distribution,
  type Model,
  openVoiceFile,
  splitOnce,
  toModel,
  type VoiceFile,
} from './voice-file';

/** A statistical voice: what each fifth of each sound is like, depending on all that stands around it. */
export interface HtsVoice extends VoiceLengths {
  /** How strongly the spectrum's scale is bent towards the ear's; another value moves all formants. */
  alpha: number;
  spectrum: Stream;
  pitch: Stream;
  /** The filter that lets the voice's pulses through; where it stops them, there is breath instead. */
  voicing: Float32Array;
}

/** Enough to know when each word is said. */
export interface VoiceLengths {
  frameMs: number;
  /** How many frames each fifth of a sound has. */
  lengths: Model;
}

/** Values that change from frame to frame. */
export interface Stream {
  model: Model;
  /** Weights of the frames around one whose sum is the value itself, its slope and its bend. */
  windows: number[][];
  ranges: Range[];
}

/** How a value ranges in the speaker's own sentences. */
export interface Range {
  middle: number;
  /** How much further it goes than in the model, whose means are averages and so lie closer together. */
  stretch: number;
}

export const readVoiceLengths = (bytes: Uint8Array): VoiceLengths => readLengths(openVoice(bytes));

export function readHtsVoice(bytes: Uint8Array): HtsVoice {
  const file = openVoice(bytes);
  return {
    ...readLengths(file),
    alpha: Number(splitOnce(file.field('OPTION[MCP]'), 'ALPHA=')[1]),
    spectrum: readStream(file, 'MCP'),
    pitch: readStream(file, 'LF0'),
    // The format allows another filter for each state. Both our voices have one for all.
    voicing:
      file.distributions('STREAM_PDF[LPF]', Number(file.field('VECTOR_LENGTH[LPF]')))[0]?.[0]?.means ??
      new Float32Array(),
  };
}

/** What voices need in common to be blended, and to understand our labels. */
const KIND = {
  FULLCONTEXT_FORMAT: 'HTS_TTS_JPN',
  FULLCONTEXT_VERSION: '1.0',
  SAMPLING_FREQUENCY: '48000',
  FRAME_PERIOD: '240',
  NUM_STATES: '5',
};

function openVoice(bytes: Uint8Array): VoiceFile {
  const file = openVoiceFile(bytes);
  for (const [name, needed] of Object.entries(KIND)) {
    const value = file.field(name);
    if (value !== needed)
      throw new Error(`This voice can't speak here: its ${name} is ${value}, not ${needed}.`);
  }
  return file;
}

function readLengths(file: VoiceFile): VoiceLengths {
  const [trees = ''] = file.texts('DURATION_TREE');
  return {
    frameMs: (Number(file.field('FRAME_PERIOD')) * 1000) / Number(file.field('SAMPLING_FREQUENCY')),
    lengths: toModel(trees, file.distributions('DURATION_PDF', Number(file.field('NUM_STATES')))),
  };
}

function readStream(file: VoiceFile, name: string): Stream {
  const size = Number(file.field(`VECTOR_LENGTH[${name}]`));
  const windows = file
    .texts(`STREAM_WIN[${name}]`)
    .map((line) => line.trim().split(/\s+/).slice(1).map(Number));
  const hasLikelihood = file.field(`IS_MSD[${name}]`) === '1';
  const distributions = file.distributions(`STREAM_PDF[${name}]`, size * windows.length, hasLikelihood);
  const [trees = ''] = file.texts(`STREAM_TREE[${name}]`);
  return {
    windows,
    model: toModel(trees, distributions),
    ranges: measureRanges(distributions.flat(), file.distributions(`GV_PDF[${name}]`, size).flat()),
  };
}

function measureRanges(model: readonly Distribution[], sentences: readonly Distribution[]): Range[] {
  const likely = model.filter(({ likelihood }) => likelihood > 0.5);
  return Array.from(sentences[0]?.means ?? [], (_, index) => {
    const values = likely.map(({ means }) => means[index] ?? 0);
    const middle = average(values);
    const variance = average(values.map((value) => (value - middle) ** 2));
    const wanted = average(sentences.map(({ means }) => means[index] ?? 0));
    return { middle, stretch: Math.max(1, Math.sqrt(wanted / variance)) };
  });
}

const average = (values: readonly number[]) => values.reduce((sum, value) => sum + value, 0) / values.length;
