import * as Sharing from 'expo-sharing';
import { Share } from 'react-native';

/** Opens the system's share sheet; the address belongs into the text. */
export async function shareText(message: string, dialogTitle?: string): Promise<void> {
  await Share.share({ message }, dialogTitle ? { dialogTitle } : undefined);
}

export interface SharedFile {
  uri: string;
  name: string;
  mimeType: string;
}

export async function shareFile({ uri, mimeType }: SharedFile, dialogTitle?: string): Promise<void> {
  await Sharing.shareAsync(uri, { mimeType, dialogTitle });
}
