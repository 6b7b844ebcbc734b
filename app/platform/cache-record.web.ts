const PREFIX = 'wendle-file:';

export const cacheRecord = (name: string) => ({
  read: (): string | null => localStorage.getItem(PREFIX + name),
  write: (text: string): void => localStorage.setItem(PREFIX + name, text),
  remove: (): void => localStorage.removeItem(PREFIX + name),
});
