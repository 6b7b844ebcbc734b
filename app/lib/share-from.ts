import { shareText } from '@/platform/share';

interface SharedContent {
  /** Holds the address too: not every system shares one beside the text. */
  message: string;
  url: string;
}

/** Opens the system's share sheet. The anchor matters only where the sheet points at what opened it. */
export const shareFrom = (_anchor: unknown, { message }: SharedContent): Promise<void> => shareText(message);
