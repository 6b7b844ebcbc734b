import { launchCameraAsync, launchImageLibraryAsync } from 'expo-image-picker';
import { httpFetch } from './http';
import type { ImageSource, PickedImage } from './image-picker';

export type { ImageSource, PickedImage } from './image-picker';

const QUALITY = 0.85;
/** In pixels. A photo as it is may be more than the server takes. */
const MAX_SIDE = 1024;

/** A browser asks by itself. */
export const requestImageAccess = async (_source: ImageSource): Promise<boolean> => true;

export async function pickSquareImage(source: ImageSource): Promise<PickedImage | null> {
  const launch = source === 'camera' ? launchCameraAsync : launchImageLibraryAsync;
  const { assets } = await launch({ mediaTypes: ['images'] });
  const picked = assets?.[0];
  if (!picked) return null;
  const square = await cutSquare(await (await httpFetch(picked.uri)).blob());
  return { uri: URL.createObjectURL(square), mimeType: square.type };
}

/** The middle of a picture, since a browser has no editor in which to choose a part. */
async function cutSquare(picture: Blob): Promise<Blob> {
  const bitmap = await createImageBitmap(picture);
  const { width, height } = bitmap;
  const cut = Math.min(width, height);
  const side = Math.min(cut, MAX_SIDE);
  const canvas = new OffscreenCanvas(side, side);
  canvas
    .getContext('2d')
    ?.drawImage(bitmap, (width - cut) / 2, (height - cut) / 2, cut, cut, 0, 0, side, side);
  bitmap.close();
  // Only this type keeps what is transparent.
  const type = picture.type === 'image/png' ? 'image/png' : 'image/jpeg';
  return canvas.convertToBlob({ type, quality: QUALITY });
}
