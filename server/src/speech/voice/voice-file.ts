import { readDecisionTrees } from './decision-tree';

/** Finds what belongs to a state of a labelled sound. */
export interface Model {
  find(label: string, state: number): Distribution;
}

/** How values are distributed in what the voice was made from. */
export interface Distribution {
  means: Float32Array;
  variances: Float32Array;
  /** How likely it is that there are values at all: breath has no pitch. */
  likelihood: number;
}

export interface VoiceFile {
  /** What the head of the file says. */
  field(name: string): string;
  texts(name: string): string[];
  /** First the number of distributions for each tree, then all of them. */
  distributions(name: string, size: number, hasLikelihood?: boolean): Distribution[][];
}

/** An .htsvoice file: a head of text, which tells where each piece stands. */
export function openVoiceFile(file: Uint8Array): VoiceFile {
  const [head = ''] = new TextDecoder('latin1').decode(file.subarray(0, 4096)).split(DATA_MARK);
  const dataStart = head.length + DATA_MARK.length;
  const fields = new Map(head.split('\n').map((line) => splitOnce(line, ':')));
  const field = (name: string) => {
    const value = fields.get(name);
    if (value === undefined) throw new Error(`The voice has no ${name}.`);
    return value;
  };
  const pieces = (name: string) =>
    field(name)
      .split(',')
      .map((place) => {
        const [first, last] = splitOnce(place, '-');
        return file.subarray(dataStart + Number(first), dataStart + Number(last) + 1);
      });
  return {
    field,
    texts: (name) => pieces(name).map((piece) => new TextDecoder().decode(piece)),
    distributions(name, size, hasLikelihood = false) {
      // A copy of its own, since numbers must start at a multiple of four. (`slice` of a Buffer doesn't copy.)
      const { buffer } = new Uint8Array(pieces(name)[0] ?? []);
      return readDistributions(buffer, size, hasLikelihood);
    },
  };
}

const DATA_MARK = '[DATA]\n';

export function splitOnce(text: string, separator: string): [string, string] {
  const place = text.indexOf(separator);
  return place < 0 ? [text, ''] : [text.slice(0, place), text.slice(place + separator.length)];
}

function readDistributions(buffer: ArrayBuffer, size: number, hasLikelihood: boolean): Distribution[][] {
  const length = size * 2 + Number(hasLikelihood);
  const counts = new Uint32Array(buffer);
  const numbers = new Float32Array(buffer);
  // The file doesn't say how many trees there are: as many as make the counts add up.
  let treeCount = 1;
  let total = counts[0] ?? 0;
  while (treeCount + total * length < numbers.length) total += counts[treeCount++] ?? 0;
  let place = treeCount;
  return Array.from(counts.subarray(0, treeCount), (count) =>
    Array.from({ length: count }, () => {
      const values = numbers.subarray(place, place + length);
      place += length;
      return {
        means: values.subarray(0, size),
        variances: values.subarray(size, size * 2),
        likelihood: hasLikelihood ? (values[size * 2] ?? 0) : 1,
      };
    }),
  );
}

/** States of a sound are counted from 2 in the file: 1 and the last one have no sound. */
const FIRST_STATE = 2;

export function toModel(treeText: string, distributions: readonly Distribution[][]): Model {
  const trees = readDecisionTrees(treeText);
  return {
    find(label, state) {
      // What belongs to the whole sound, such as its length, has a single tree.
      const index = Math.max(
        0,
        trees.findIndex((tree) => tree.state === state + FIRST_STATE),
      );
      const found = distributions[index]?.[(trees[index]?.decide(label) ?? 0) - 1];
      if (!found) throw new Error(`The voice has nothing for ${label}`);
      return found;
    },
  };
}
