/*
 * Tests the upload schemas with files built in memory: a few opening bytes, a declared type and a
 * chosen size. Each case goes through `outcomeAsync`, because the image check returns a promise,
 * and is compared with either the accepted value or the messages listed per field.
 */
import { expect, test } from 'vitest';
import { outcomeAsync, Refused } from '../testing/outcome';
import { MAX_SIZE_USER } from '../uploads/upload-limits';
import { imageSchema } from './fields';
import { adminUploadSchema, getFileUrlSchema, publicUploadSchema, userUploadSchema } from './upload';

const PNG = [0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a];
const JPEG = [0xff, 0xd8, 0xff, 0xe0];
/**
 * The four bytes between the two words are arbitrary filler, so the format name begins at offset
 * 8; `webp('WE')` ends after ten bytes, in the middle of that name.
 */
const webp = (format: string) => [...text('RIFF'), 1, 2, 3, 4, ...text(format)];

/**
 * Matches a `file` that is neither null nor undefined, without comparing its bytes.
 */
const accepted = { file: expect.anything() };
const wrongContent = 'Image content does not match its file type';
const wrongType = 'Only JPEG, PNG and WebP images are allowed';

// The large GIF expects three messages in order: a failed size check does not stop the type and
// content checks after it. An SVG passes for the staff because that schema has no content check.
test.each([
  ['a PNG of the full size', userUploadSchema, file('image/png', PNG, MAX_SIZE_USER), accepted],
  [
    'a byte more',
    userUploadSchema,
    file('image/png', PNG, MAX_SIZE_USER + 1),
    new Refused({ file: ['File size exceeds 5MB limit'] }),
  ],
  ['a JPEG', userUploadSchema, file('image/jpeg', JPEG), accepted],
  ['a WebP', userUploadSchema, file('image/webp', webp('WEBP')), accepted],
  [
    'another RIFF file called WebP',
    userUploadSchema,
    file('image/webp', webp('WAVE')),
    new Refused({ file: [wrongContent] }),
  ],
  [
    'a WebP cut off in its signature',
    userUploadSchema,
    file('image/webp', webp('WE')),
    new Refused({ file: [wrongContent] }),
  ],
  ['a JPEG called PNG', userUploadSchema, file('image/png', JPEG), new Refused({ file: [wrongContent] })],
  [
    'a large GIF',
    publicUploadSchema,
    file('image/gif', text('GIF89a'), 3_000_000),
    new Refused({ file: ['File size exceeds 2MB limit', wrongType, wrongContent] }),
  ],
  ['an SVG from the staff', adminUploadSchema, file('image/svg+xml', text('<svg/>')), accepted],
])('%s', async (_name, schema, upload, expected) => {
  expect(await outcomeAsync(schema, { file: upload })).toEqual(expected);
});

// The limit is 5,000,000 bytes, not 5 × 1024 × 1024 = 5,242,880; one byte more is refused.
test('an image field counts its five megabytes in decimals', async () => {
  expect(await outcomeAsync(imageSchema, file('image/png', PNG, 5_000_000))).toBeTruthy();
  expect(await outcomeAsync(imageSchema, file('image/png', PNG, 5_000_001))).toEqual(
    new Refused({ '': ['Image size must be less than 5MB'] }),
  );
});

test("a file's address holds for an hour unless asked otherwise", async () => {
  expect(await outcomeAsync(getFileUrlSchema, { fileName: 'a' })).toEqual({ fileName: 'a', expiresIn: 3600 });
});

/**
 * Bytes after `start` stay zero. `size` must not be below the length of `start`, or `set` throws a
 * RangeError.
 */
function file(type: string, start: number[], size = start.length): object {
  const bytes = new Uint8Array(size);
  bytes.set(start);
  const { File } = globalThis as unknown as {
    File: new (parts: Uint8Array[], name: string, options: { type: string }) => object;
  };
  return new File([bytes], 'picture', { type });
}

/**
 * Suits ASCII only: a larger character code would be cut to its low eight bits when stored in the
 * byte array.
 */
function text(characters: string): number[] {
  return [...characters].map((character) => character.charCodeAt(0));
}
