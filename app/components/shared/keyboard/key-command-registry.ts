export interface KeyCommand {
  /** A character ("k") or a key's name ("space", "escape"). */
  input: string;
  modifiers?: readonly string[];
  title: string;
  onPress: () => void;
}

export interface KeyCommandEntry {
  owner: number;
  order: number;
  command: KeyCommand;
}

export interface ActiveKeyCommand {
  id: string;
  command: KeyCommand;
}

/** Two commands with the same key are the same shortcut. */
export const keyOf = ({ modifiers = [], input }: Pick<KeyCommand, 'input' | 'modifiers'>): string =>
  `${[...modifiers].sort().join('+')}:${input.toLowerCase()}`;

/** Merges the commands of all screens: for a shared key the owner that registered last wins. */
export class KeyCommandRegistry {
  nextOrder = 0;
  entries: KeyCommandEntry[] = [];

  set(owner: number, commands: readonly KeyCommand[]): void {
    const order = this.entries.find((entry) => entry.owner === owner)?.order ?? this.nextOrder++;
    this.entries = [
      ...this.entries.filter((entry) => entry.owner !== owner),
      ...commands.map((command) => ({ owner, order, command })),
    ];
  }

  active(): ActiveKeyCommand[] {
    const byKey = new Map<string, KeyCommand>();
    const ordered = [...this.entries].sort((one, other) => one.order - other.order);
    for (const { command } of ordered) byKey.set(keyOf(command), command);
    return [...byKey].map(([id, command]) => ({ id, command }));
  }
}
