/** Whether the file's first bytes are those of its declared type. */
export async function hasMatchingImageSignature(file: UploadedFile): Promise<boolean> {
  const signature = SIGNATURES[file.type];
  if (!signature) return false;
  const start = new Uint8Array(await file.slice(0, SIGNATURE_READ_BYTES).arrayBuffer());
  return signature.every(({ offset, bytes }) => bytes.every((byte, index) => start[offset + index] === byte));
}

export interface UploadedFile {
  readonly type: string;
  slice(start: number, end: number): { arrayBuffer(): Promise<ArrayBuffer> };
}

const SIGNATURE_READ_BYTES = 12;

const SIGNATURES: Partial<Record<string, readonly { offset: number; bytes: readonly number[] }[]>> = {
  'image/jpeg': [{ offset: 0, bytes: [0xff, 0xd8, 0xff] }],
  'image/png': [{ offset: 0, bytes: [0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a] }],
  // "RIFF", a size, "WEBP"
  'image/webp': [
    { offset: 0, bytes: [0x52, 0x49, 0x46, 0x46] },
    { offset: 8, bytes: [0x57, 0x45, 0x42, 0x50] },
  ],
};
