import type { FocusEvent, KeyboardEvent } from 'react';

interface ChoiceProps {
  role?: string;
  'aria-selected'?: boolean;
}

/** The roles that the toolkit leaves without the space bar, and what holds a set of them together. */
const groups = new Map([
  ['radio', 'radiogroup'],
  ['tab', 'tablist'],
  ['switch', null],
  ['checkbox', null],
]);

/** Lets keyboard and screen reader use in a browser what is drawn from plain boxes. */
export function choiceProps({ role, 'aria-selected': selected }: ChoiceProps): object | undefined {
  if (role && groups.has(role)) return { onKeyDown: handleKey, onFocus: enterGroup };
  // "Selected" says nothing on these.
  if (selected === undefined || (role !== 'button' && role !== 'link')) return undefined;
  const state = role === 'link' ? 'aria-current' : 'aria-pressed';
  return { 'aria-selected': undefined, [state]: selected };
}

function handleKey(event: KeyboardEvent<HTMLElement>): void {
  const { currentTarget: choice, key, repeat } = event;
  if (event.target !== choice || event.ctrlKey || event.metaKey || event.altKey) return;
  if (key === 'Tab') {
    leaveGroup(choice);
    return;
  }
  const next = neighbour(choice, key);
  if (key !== ' ' && !next) return;
  event.preventDefault();
  if (next) next.focus();
  else if (!repeat) choice.click();
}

/** The arrows move the focus alone: some choices act at once, such as closing their sheet. */
function neighbour(choice: HTMLElement, key: string): HTMLElement | undefined {
  const choices = choicesBeside(choice);
  const last = choices.length - 1;
  const index = choices.indexOf(choice);
  const [first, second] = choices;
  if (!first || !second) return undefined;
  const inRow = first.getBoundingClientRect().top === second.getBoundingClientRect().top;
  const isRadio = choice.getAttribute('role') === 'radio';
  if (key === 'Home') return first;
  if (key === 'End') return choices[last];
  if (key === 'ArrowRight' || (key === 'ArrowDown' && (isRadio || !inRow)))
    return choices[index + 1] ?? first;
  if (key === 'ArrowLeft' || (key === 'ArrowUp' && (isRadio || !inRow))) {
    return choices[index - 1] ?? choices[last];
  }
  return undefined;
}

function choicesBeside(choice: HTMLElement): HTMLElement[] {
  const role = choice.getAttribute('role') ?? '';
  const group = choice.closest(`[role="${groups.get(role)}"]`);
  const choices = group?.querySelectorAll<HTMLElement>(`[role="${role}"]:not([aria-disabled="true"])`);
  return [...(choices ?? [])];
}

/** A group is one stop for the Tab key: while it is pressed, the others can't take the focus. */
function leaveGroup(choice: HTMLElement): void {
  const others = choicesBeside(choice).filter((other) => other !== choice && other.tabIndex === 0);
  for (const other of others) other.tabIndex = -1;
  setTimeout(() => {
    for (const other of others) other.tabIndex = 0;
  });
}

/** Coming by keyboard, one begins at what is chosen. */
function enterGroup({ currentTarget: choice, relatedTarget }: FocusEvent<HTMLElement>): void {
  const choices = choicesBeside(choice);
  if (!choice.matches(':focus-visible') || choices.some((other) => other === relatedTarget)) return;
  choices.find((other) => other.matches('[aria-checked="true"], [aria-selected="true"]'))?.focus();
}
