import {
  type ImagePickerOptions,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
  requestMediaLibraryPermissionsAsync,
} from 'expo-image-picker';

export type ImageSource = 'library' | 'camera';

export interface PickedImage {
  uri: string;
  mimeType?: string;
}

const options: ImagePickerOptions = {
  mediaTypes: ['images'],
  allowsEditing: true,
  aspect: [1, 1],
  quality: 0.85,
};

/** Asks for what the source needs, and tells whether it was allowed. */
export async function requestImageAccess(source: ImageSource): Promise<boolean> {
  const request = source === 'camera' ? requestCameraPermissionsAsync : requestMediaLibraryPermissionsAsync;
  return (await request()).granted;
}

/** A square picture from the library or the camera; null when none was chosen. */
export async function pickSquareImage(source: ImageSource): Promise<PickedImage | null> {
  const { assets } = await (source === 'camera' ? launchCameraAsync : launchImageLibraryAsync)(options);
  return assets?.[0] ?? null;
}
