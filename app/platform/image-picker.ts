import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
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

const QUALITY = 0.85;
/** In pixels. A photo as it is may be more than the server takes. */
const MAX_SIDE = 1024;

const options: ImagePickerOptions = {
  mediaTypes: ['images'],
  allowsEditing: true,
  aspect: [1, 1],
  quality: QUALITY,
};

/** Asks for what the source needs, and tells whether it was allowed. */
export async function requestImageAccess(source: ImageSource): Promise<boolean> {
  const request = source === 'camera' ? requestCameraPermissionsAsync : requestMediaLibraryPermissionsAsync;
  return (await request()).granted;
}

/** A square picture from the library or the camera; null when none was chosen. */
export async function pickSquareImage(source: ImageSource): Promise<PickedImage | null> {
  const { assets } = await (source === 'camera' ? launchCameraAsync : launchImageLibraryAsync)(options);
  const picked = assets?.[0];
  if (!picked) return null;
  // Also a small picture is written anew: a photo says where it was taken.
  const image = await ImageManipulator.manipulate(picked.uri)
    .resize({ width: Math.min(picked.width, MAX_SIDE) })
    .renderAsync();
  // Only this type keeps what is transparent.
  const format = picked.mimeType === 'image/png' ? SaveFormat.PNG : SaveFormat.JPEG;
  const { uri } = await image.saveAsync({ format, compress: QUALITY });
  return { uri, mimeType: `image/${format}` };
}
