/*
 * Fetches the file behind an address as a blob, and either posts it in a form or gives its first
 * bytes.
 */
import { httpFetch } from './http';
import type { FileUpload, UploadAnswer } from './upload';

export type { FileUpload, UploadAnswer } from './upload';

export async function uploadFile(
  uri: string,
  url: string,
  { fieldName, mimeType, parameters, headers, signal }: FileUpload,
): Promise<UploadAnswer> {
  const content = await readBlob(uri);
  const body = new FormData();
  for (const [name, value] of Object.entries(parameters)) body.set(name, value);
  // Set after the parameters, so the file replaces one of the same name.
  body.set(fieldName, new File([content], 'upload', { type: mimeType }));
  const response = await httpFetch(url, { method: 'POST', headers, body, signal });
  return { status: response.status, body: await response.text() };
}

export async function readFileStart(uri: string, length: number): Promise<Uint8Array> {
  // The whole blob is read before it is cut; a shorter file gives fewer bytes than `length`.
  return new Uint8Array(await (await readBlob(uri)).slice(0, length).arrayBuffer());
}

const readBlob = async (uri: string): Promise<Blob> => (await httpFetch(uri)).blob();
