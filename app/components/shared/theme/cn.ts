import { classProperties } from './class-properties';

type ClassFragment = string | false | null | undefined;

/** Class names are written out in the source, so the inputs are few and each is settled once. */
const settledClasses = new Map<string, string>();

/**
 * Joins class names. Where two set the same style property the later one wins, so a component puts its
 * caller's classes last. A later fragment's plain class also replaces an earlier fragment's `dark:` class.
 */
export function cn(...fragments: ClassFragment[]): string {
  const texts = fragments.filter((fragment) => typeof fragment === 'string' && fragment.trim() !== '');
  const key = texts.join('\n');
  const known = settledClasses.get(key);
  if (known !== undefined) return known;
  const settled = settleConflicts(key.split('\n'));
  settledClasses.set(key, settled);
  return settled;
}

function settleConflicts(fragments: string[]): string {
  const taken = new Set<string>();
  const kept: string[] = [];
  for (const fragment of fragments.reverse()) {
    const takenInDark: string[] = [];
    for (const name of fragment.split(/\s+/).filter(Boolean).reverse()) {
      const { dark, states, utility } = readClassName(name);
      const targets = classProperties(utility).map((property) => `${states}${property}`);
      const keys = dark ? targets.map((target) => `dark:${target}`) : targets;
      if (keys.every((key) => taken.has(key))) continue;
      kept.push(name);
      for (const key of keys) taken.add(key);
      if (!dark) takenInDark.push(...targets.map((target) => `dark:${target}`));
    }
    for (const key of takenInDark) taken.add(key);
  }
  return kept.reverse().join(' ');
}

function readClassName(name: string) {
  const parts = name.split(/:(?![^[(]*[\])])/);
  const utility = parts.pop() ?? name;
  const states = parts.filter((part) => part !== 'dark').sort();
  return {
    dark: parts.includes('dark'),
    states: states.map((state) => `${state}:`).join(''),
    utility,
  };
}
