import { preferenceStore, usePreferences, usePreferencesLoaded } from '@/lib/preference-store';
import { DICTIONARY_TOOLS, type ToolKey } from './dictionary-tools';

/** How the learner has arranged the tools of the vocabulary tab. It belongs to the device. */
export interface ToolLayout {
  /** Every tool once; a hidden one keeps its place. */
  order: readonly ToolKey[];
  hidden: readonly ToolKey[];
}

/** The shelf's tools in their order. */
export const HUB_TOOL_KEYS: readonly ToolKey[] = DICTIONARY_TOOLS.flatMap(({ key, shelf }) =>
  shelf === null ? [] : { key, shelf },
)
  .sort((a, b) => a.shelf - b.shelf)
  .map(({ key }) => key);

export const DEFAULT_TOOL_LAYOUT: ToolLayout = { order: HUB_TOOL_KEYS, hidden: [] };

const store = preferenceStore<ToolLayout>({
  key: 'wendle.mobile.dictionary-tools.v1',
  defaults: DEFAULT_TOOL_LAYOUT,
  parse: (stored) => resolveToolLayout(stored),
});

export function useToolLayout() {
  return { layout: usePreferences(store), ready: usePreferencesLoaded(store), update: store.update };
}

export const visibleToolKeys = ({ order, hidden }: ToolLayout): ToolKey[] =>
  order.filter((key) => !hidden.includes(key));

export const isDefaultToolLayout = ({ order, hidden }: ToolLayout): boolean =>
  hidden.length === 0 &&
  order.length === HUB_TOOL_KEYS.length &&
  order.every((key, index) => key === HUB_TOOL_KEYS[index]);

/** Places beyond the ends count as the ends. A move that leads nowhere gives the same layout. */
export function moveTool(layout: ToolLayout, from: number, to: number): ToolLayout {
  const clamp = (index: number) => Math.min(Math.max(index, 0), layout.order.length - 1);
  if (clamp(from) === clamp(to)) return layout;
  const order = [...layout.order];
  order.splice(clamp(to), 0, ...order.splice(clamp(from), 1));
  return { ...layout, order };
}

export function setToolHidden(layout: ToolLayout, key: ToolKey, isHidden: boolean): ToolLayout {
  const others = layout.hidden.filter((hidden) => hidden !== key);
  return { ...layout, hidden: isHidden ? [...others, key] : others };
}

/** A tool that the stored order doesn't know yet comes after the one that it follows by default. */
export function resolveToolLayout(
  stored: { order?: unknown; hidden?: unknown },
  keys: readonly ToolKey[] = HUB_TOOL_KEYS,
): ToolLayout {
  const known = (value: unknown): ToolKey[] => {
    const entries = Array.isArray(value) ? [...new Set<unknown>(value)] : [];
    return entries.flatMap((entry) => keys.find((key) => key === entry) ?? []);
  };
  const order = known(stored.order);
  keys.forEach((key, index) => {
    if (order.includes(key)) return;
    const before = keys.slice(0, index).findLast((earlier) => order.includes(earlier));
    order.splice(before === undefined ? 0 : order.indexOf(before) + 1, 0, key);
  });
  return { order, hidden: known(stored.hidden) };
}
