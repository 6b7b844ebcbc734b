/** Whether the file's first bytes are those of its declared type. */
export async function hasMatchingImageSignature(file: UploadedFile): Promise<boolean> {
  const start = new Uint8Array(await file.slice(0, IMAGE_SIGNATURE_BYTES).arrayBuffer());
  return imageTypeOf(start) === file.type;
}

/** The type of picture that a file's first bytes tell, null when they are none's. */
export function imageTypeOf(start: Uint8Array): string | null {
  const known = SIGNATURES.find(({ parts }) =>
    parts.every(({ offset, bytes }) => bytes.every((byte, index) => start[offset + index] === byte)),
  );
  return known?.type ?? null;
}

export interface UploadedFile {
  readonly type: string;
  slice(start: number, end: number): { arrayBuffer(): Promise<ArrayBuffer> };
}

/** How much of a file tells its type. */
export const IMAGE_SIGNATURE_BYTES = 12;

const SIGNATURES: readonly {
  type: string;
  parts: readonly { offset: number; bytes: readonly number[] }[];
}[] = [
  { type: 'image/jpeg', parts: [{ offset: 0, bytes: [0xff, 0xd8, 0xff] }] },
  { type: 'image/png', parts: [{ offset: 0, bytes: [0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a] }] },
  {
    type: 'image/webp',
    parts: [
      // "RIFF", a size, "WEBP"
      { offset: 0, bytes: [0x52, 0x49, 0x46, 0x46] },
      { offset: 8, bytes: [0x57, 0x45, 0x42, 0x50] },
    ],
  },
];
