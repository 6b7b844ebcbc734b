import type { HardwareKeyBridge } from './hardware-keys';

type KeyListener = Parameters<HardwareKeyBridge['addListener']>[1];

/** What the browser calls the keys that have a name. */
const NAMES: Readonly<Record<string, string>> = { space: ' ', left: 'arrowleft', right: 'arrowright' };

/** By the browser's name of the key. */
let commandIds = new Map<string, string>();

/**
 * Keys pressed alone. Those with a modifier are the browser's own shortcuts, and Escape goes to whatever it can
 * close.
 */
const bridge: HardwareKeyBridge = {
  async setCommands(commands) {
    const offered = commands.filter(({ input, modifiers }) => modifiers.length === 0 && input !== 'escape');
    commandIds = new Map(offered.map(({ id, input }) => [NAMES[input] ?? input, id]));
  },
  addListener(_event, listener) {
    const press = (event: KeyboardEvent) => runCommand(event, listener);
    window.addEventListener('keydown', press);
    return { remove: () => window.removeEventListener('keydown', press) };
  },
};

export const getHardwareKeys = (): HardwareKeyBridge => bridge;

function runCommand(event: KeyboardEvent, listener: KeyListener): void {
  const id = commandIds.get(event.key.toLowerCase());
  const isPlain = !(event.ctrlKey || event.metaKey || event.altKey || event.repeat || event.isComposing);
  if (id === undefined || !isPlain || event.defaultPrevented || isWanted(event)) return;
  event.preventDefault();
  listener({ id });
}

/** Whether something else on the page waits for the key: a field, a control in focus or a drawer over the screen. */
function isWanted({ key, target }: KeyboardEvent): boolean {
  if (document.querySelector('[role="dialog"], dialog[open]')) return true;
  if (!(target instanceof Element)) return false;
  if (target.closest('input, textarea, select, [contenteditable="true"]')) return true;
  const isCharacter = key.length === 1 && key !== ' ';
  return !isCharacter && target.closest('a, button, [tabindex="0"]:not([aria-disabled="true"])') !== null;
}
