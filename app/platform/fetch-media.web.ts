import { httpFetch } from './http';

/** The whole file, for sources that need headers: a media element can't send any. */
export async function fetchMedia(address: string, headers: Record<string, string>): Promise<Blob> {
  const response = await httpFetch(address, { headers, redirect: 'follow' });
  if (!response.ok) throw new Error(`The server answered ${response.status}`);
  return response.blob();
}
