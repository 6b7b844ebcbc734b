/**
 * Takes a list of key commands and tells listeners the id of the one pressed; a null bridge means
 * none.
 */
export interface HardwareKeyBridge {
  setCommands(
    commands: { id: string; input: string; modifiers: string[]; title: string }[],
    menuTitle: string,
  ): Promise<void>;
  addListener(event: 'onKeyCommand', listener: (event: { id: string }) => void): { remove(): void };
}

/** Android has no bridge for hardware-keyboard commands. */
export const getHardwareKeys = (): HardwareKeyBridge | null => null;
