/*
 * Collects the shortcuts of mounted components in one shared registry and hands the merged list to
 * the system's key bridge. The hook registers its commands under an owner number and queues a
 * flush; several changes in one turn end in a single call to the bridge. A press travels back by
 * id through `presses` to the current handler.
 */
import { useEffect, useRef } from 'react';
import { useT } from '@/i18n/i18n-context';
import { getHardwareKeys } from '@/platform/hardware-keys';
import { type KeyCommand, KeyCommandRegistry } from './key-command-registry';

export type { KeyCommand } from './key-command-registry';

const registry = new KeyCommandRegistry();
let presses = new Map<string, () => void>();
let flushPending = false;
let menuTitle = '';
let listening = false;
let nextOwner = 1;

/** Offers hardware-keyboard shortcuts while enabled; of several screens, the one that came last wins a key. */
export function useKeyCommands(commands: readonly KeyCommand[], { enabled = true } = {}): void {
  const title = useT().wideNav.menuTitle;
  const owner = useRef(0);
  // Numbers start at 1, so 0 can mean that none was given yet.
  if (owner.current === 0) owner.current = nextOwner++;

  const latest = useRef(commands);
  // Runs after each render and before the effect below, which reads `latest`.
  useEffect(() => {
    latest.current = commands;
    if (title === menuTitle) return;
    menuTitle = title;
    queueFlush();
  });

  // Handlers are left out on purpose: a new closure alone must not register the commands again.
  const signature = enabled ? commands.map(describe).join('|') : '';
  useEffect(() => {
    const set = (list: readonly KeyCommand[]) => {
      registry.set(owner.current, list);
      queueFlush();
    };
    if (signature === '') return set([]);
    set(
      latest.current.map((command, index) => ({
        ...command,
        // Looks the handler up at press time, so it sees the state of the latest render.
        onPress: () => latest.current[index]?.onPress(),
      })),
    );
    return () => set([]);
  }, [signature]);
}

/** Hands the active commands to the system's key bridge, where there is one. */
export function flush(): void {
  flushPending = false;
  const bridge = getHardwareKeys();
  if (!bridge) return;
  const active = registry.active();
  presses = new Map(active.map(({ id, command }) => [id, command.onPress]));
  if (!listening) {
    listening = true;
    // Added once; it reads `presses` anew for each event, so replacing the map is enough.
    bridge.addListener('onKeyCommand', ({ id }) => presses.get(id)?.());
  }
  bridge
    .setCommands(
      active.map(({ id, command: { input, modifiers = [], title } }) => ({
        id,
        input,
        modifiers: [...modifiers],
        title,
      })),
      menuTitle,
    )
    .catch(() => {});
}

function queueFlush(): void {
  if (flushPending) return;
  // Set before queueing and cleared by `flush`, so later changes in the same turn join this one.
  flushPending = true;
  queueMicrotask(flush);
}

const describe = ({ modifiers = [], input, title }: KeyCommand) => `${modifiers.join('+')}:${input}:${title}`;
