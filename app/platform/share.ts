import * as Sharing from 'expo-sharing';
import { Share } from 'react-native';

export interface ShareOptions {
  dialogTitle?: string;
  /** The view that the sheet points at, where the system places it beside one. */
  anchor?: number;
}

/** Opens the system's share sheet; the address belongs into the text. */
export async function shareText(message: string, options?: ShareOptions): Promise<void> {
  await Share.share({ message }, options);
}

export interface SharedFile {
  uri: string;
  name: string;
  mimeType: string;
}

export async function shareFile(
  { uri, mimeType }: SharedFile,
  { dialogTitle }: ShareOptions = {},
): Promise<void> {
  await Sharing.shareAsync(uri, { mimeType, dialogTitle });
}
