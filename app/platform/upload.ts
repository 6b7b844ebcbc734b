import { File, FileMode, UploadType } from 'expo-file-system';
import { abortError } from './http';

export interface FileUpload {
  fieldName: string;
  mimeType: string;
  /** Text fields that go along with the file. */
  parameters: Record<string, string>;
  headers: Record<string, string>;
  signal?: AbortSignal;
}

export interface UploadAnswer {
  status: number;
  body: string;
}

/** Posts a file of the device as part of a form. Any answer resolves, also a refusal. */
export async function uploadFile(uri: string, url: string, upload: FileUpload): Promise<UploadAnswer> {
  try {
    return await new File(uri).upload(url, {
      ...upload,
      uploadType: UploadType.MULTIPART,
      sessionType: 'foreground',
    });
  } catch (error) {
    throw upload.signal?.aborted ? abortError() : error;
  }
}

export async function readFileStart(uri: string, length: number): Promise<Uint8Array> {
  const handle = new File(uri).open(FileMode.ReadOnly);
  try {
    return handle.readBytes(length);
  } finally {
    handle.close();
  }
}
