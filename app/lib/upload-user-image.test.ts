import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { sessionStore } from './session-store';
import { decodeRpcUploadResponse, uploadUserImage } from './upload-user-image';

const refusal = { defined: false, code: 'PAYLOAD_TOO_LARGE', status: 413, message: 'Too large' };

it.each([
  ['no address', 200, '{"json":{}}', { name: 'UploadResponseError', status: 200 }],
  ['an empty address', 200, '{"json":{"url":""}}', { name: 'UploadResponseError', status: 200 }],
  ['no body', 200, '', { name: 'UploadResponseError', status: 200 }],
  ['a redirect', 302, '{"json":{"url":"/a.png"}}', { name: 'UploadResponseError', status: 302 }],
  ['a page in place of an answer', 502, '<html>', { name: 'UploadResponseError', status: 502 }],
  ['a refusal', 413, JSON.stringify({ json: refusal }), { code: 'PAYLOAD_TOO_LARGE', status: 413 }],
])('fails on %s', (_name, status, body, error) => {
  expect(() => decodeRpcUploadResponse(status, body)).toThrow(expect.objectContaining(error));
});

const posts: { headers: Headers; form: FormData }[] = [];
const png = new Uint8Array([0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a, 0, 0, 0, 0]);

beforeEach(() => {
  localStorage.clear();
  posts.length = 0;
  vi.stubGlobal('fetch', async (address: string, { headers, body }: RequestInit) => {
    if (address === 'blob:png') return new Response(png);
    if (address === 'blob:unknown') return new Response('?');
    if (body instanceof FormData) posts.push({ headers: new Headers(headers), form: body });
    return Response.json({ json: { url: 'https://example.com/a.webp' } });
  });
});
afterEach(() => vi.unstubAllGlobals());

it.each([
  [{ uri: 'blob:png' }, 'image/png'],
  [{ uri: 'blob:png', mimeType: 'image/webp' }, 'image/webp'],
  [{ uri: 'blob:unknown' }, 'image/jpeg'],
])('sends %o as %s', async (image, type) => {
  await sessionStore.setToken('secret');
  expect(await uploadUserImage(image)).toEqual({ url: 'https://example.com/a.webp' });
  const [post] = posts;
  expect(post?.form.get('0')).toMatchObject({ type });
  expect(post?.form.get('data')).toBe('{"json":{"file":{}},"maps":[["file"]]}');
  expect(post?.headers.get('authorization')).toBe('Bearer secret');
});
