import { isRecord } from '@wendle/common';

type FunctionLeaf = (...values: unknown[]) => string;

/** Numbers do for texts too, but not for the values that a leaf looks up. */
const SAMPLE_VALUES: Record<string, unknown[]> = {
  'toolScreens.common.dateTime': [Date.UTC(2026, 0, 2), 'en-US'],
  'review.option': ['A', '食べる', 'wrong'],
  'vocabulary.detail.partOfSpeech': ['noun'],
};

/** Every text of a tree with its path. Those that take values are filled with different numbers. */
export function leafTexts(tree: unknown, path = ''): [path: string, text: string][] {
  if (typeof tree === 'string') return [[path, tree]];
  if (isFunctionLeaf(tree)) return [[path, tree(...sampleValues(path, tree.length))]];
  const branches = isRecord(tree) || Array.isArray(tree) ? Object.entries(tree) : [];
  return branches.flatMap(([key, value]) => leafTexts(value, path ? `${path}.${key}` : key));
}

const isFunctionLeaf = (leaf: unknown): leaf is FunctionLeaf => typeof leaf === 'function';

const sampleValues = (path: string, count: number): unknown[] =>
  SAMPLE_VALUES[path] ?? Array.from({ length: count }, (_, position) => position + 2);
