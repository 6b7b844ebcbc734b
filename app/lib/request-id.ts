import { type RandomSource, randomSource } from '@/platform/random-source';

/** Names one request to generate something, so that sending it again starts nothing new. */
export function createRequestId(source: RandomSource = randomSource): string {
  const id = source.randomUUID?.();
  if (id) return id;
  const bytes = new Uint8Array(16);
  if (source.getRandomValues) source.getRandomValues(bytes);
  else for (const index of bytes.keys()) bytes[index] = Math.floor(Math.random() * 256);
  return formatUuid(bytes);
}

/** With the marks of a random one. */
function formatUuid(bytes: Uint8Array): string {
  const digits = Array.from(bytes, (byte, index) => {
    const marked = index === 6 ? (byte & 0x0f) | 0x40 : index === 8 ? (byte & 0x3f) | 0x80 : byte;
    return marked.toString(16).padStart(2, '0');
  }).join('');
  return digits.replace(/^(.{8})(.{4})(.{4})(.{4})/, '$1-$2-$3-$4-');
}
