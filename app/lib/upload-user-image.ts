import { createORPCErrorFromJson, isORPCErrorJson } from '@orpc/client';
import { StandardRPCJsonSerializer } from '@orpc/client/standard';
import { IMAGE_SIGNATURE_BYTES, imageTypeOf, isRecord } from '@wendle/common';
import type { PickedImage } from '@/platform/image-picker';
import { readFileStart, uploadFile } from '@/platform/upload';
import { clientHeaders } from './client-metadata';
import { resolveApiUrl, sessionRefusals } from './mobile-rpc';
import { sessionStore } from './session-store';

export const RPC_UPLOAD_PATH = '/api/rpc/common/upload';
export const RPC_UPLOAD_FILE_FIELD = '0';
export const RPC_UPLOAD_DATA_FIELD = 'data';
/** The procedure's input, in which part "0" of the form takes the place of `file`. */
export const RPC_UPLOAD_DATA = JSON.stringify({ json: { file: {} }, maps: [['file']] });

export class UploadResponseError extends Error {
  override readonly name = 'UploadResponseError';

  constructor(readonly status: number) {
    super(`Unexpected upload response (HTTP ${status})`);
  }
}

/** Gives the signed-in user's picture to the server, which answers where it keeps it. */
export async function uploadUserImage(image: PickedImage, signal?: AbortSignal): Promise<{ url: string }> {
  const token = await sessionStore.getToken();
  const { status, body } = await uploadFile(image.uri, resolveApiUrl(RPC_UPLOAD_PATH), {
    fieldName: RPC_UPLOAD_FILE_FIELD,
    mimeType: image.mimeType || (await readImageType(image.uri)),
    parameters: { [RPC_UPLOAD_DATA_FIELD]: RPC_UPLOAD_DATA },
    headers: { ...clientHeaders(), ...(token ? { Authorization: `Bearer ${token}` } : {}) },
    signal,
  });
  if (status === 401) sessionRefusals.emit();
  return decodeRpcUploadResponse(status, body);
}

export function decodeRpcUploadResponse(status: number, body: string): { url: string } {
  const value = readValue(body);
  if (status >= 200 && status < 300) {
    const url = isRecord(value) ? value.url : null;
    if (typeof url === 'string' && url !== '') return { url };
  } else if (isORPCErrorJson(value)) {
    throw createORPCErrorFromJson(value);
  }
  throw new UploadResponseError(status);
}

/** A picker may not name the type, and the server refuses a picture under the wrong one. */
async function readImageType(uri: string): Promise<string> {
  const start = await readFileStart(uri, IMAGE_SIGNATURE_BYTES).catch(() => new Uint8Array());
  return imageTypeOf(start) ?? 'image/jpeg';
}

function readValue(body: string): unknown {
  try {
    const envelope: unknown = JSON.parse(body);
    if (!isRecord(envelope) || !('json' in envelope)) return undefined;
    return serializer.deserialize(envelope.json, Array.isArray(envelope.meta) ? envelope.meta : []);
  } catch {
    return undefined;
  }
}

const serializer = new StandardRPCJsonSerializer();
