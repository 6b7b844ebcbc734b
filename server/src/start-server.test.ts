import { mkdir, readdir, writeFile } from 'node:fs/promises';
import { get } from 'node:http';
import { connect } from 'node:net';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import sharp from 'sharp';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { readRange } from './http/send-file';
import { startTestServer, type TestServer } from './testing/start-test-server';

const HASH = '0123456789abcdef0123456789abcdef';

let server: TestServer;
beforeAll(async () => {
  server = await startTestServer();
  const app = join(server.dataFolder, 'app');
  await mkdir(join(app, '_expo'), { recursive: true });
  await writeFile(join(app, 'index.html'), '<title>App</title>');
  await writeFile(join(app, `_expo/index-${HASH}.js`), 'let a;'.repeat(1000));
});
afterAll(() => server.stop());

const fetchFrom = (path: string, init?: RequestInit) =>
  fetch(server.address + path, { redirect: 'manual', ...init });

test('every path that is no file shows the app, and shared addresses lead into it', async () => {
  const cases: [path: string, status: number, answer: string | RegExp][] = [
    ['/', 200, /App/],
    ['/article/red-umbrella-n5', 200, /App/],
    ['/..%2f..%2fwendle.sqlite', 200, /App/],
    ['/%00', 200, /App/],
    ['/%zz', 200, /App/],
    ['/article/red-umbrella/n5?autoplay=1', 302, '/article/red-umbrella-n5?autoplay=1'],
    ['/zh-tw/kanji/topics/colors', 302, '/topics/colors'],
    ['/fr', 302, '/'],
    ['/es/', 302, '/'],
    ['/privacy', 200, /Privacy/],
    ['/android/latest.apk', 404, /no package/],
    ['/api/unknown', 404, /Not found/],
    ['/strokes?text=%E6%B0%B8', 200, /App/],
    ['/strokes/unknown', 404, /Not found/],
    ['/strokes/kanjivg-20260714/unknown.json', 404, /No strokes/],
  ];
  for (const [path, status, answer] of cases) {
    const response = await fetchFrom(path);
    const answered = status === 302 ? response.headers.get('location') : await response.text();
    expect([path, response.status, answered]).toEqual([
      path,
      status,
      typeof answer === 'string' ? answer : expect.stringMatching(answer),
    ]);
  }
});

test('a hashed file comes compressed and is kept for good', async () => {
  const response = await fetchFrom(`/_expo/index-${HASH}.js`, { headers: { 'accept-encoding': 'gzip, br' } });
  expect(response.headers.get('content-encoding')).toBe('br');
  expect(Number(response.headers.get('content-length'))).toBeLessThan(200);
  expect(response.headers.get('cache-control')).toContain('immutable');
  expect(response.headers.get('content-type')).toContain('javascript');
  expect(await response.text()).toHaveLength(6000);
});

test('strokes come in writing order with the places of their numbers', async () => {
  const strokes = (await (await fetchFrom('/strokes/kanjivg-20260714/06c38.json')).json()) as { s: string[] };
  expect(strokes).toMatchObject({
    v: 1,
    c: '永',
    n: [
      [36.75, 13.5],
      [23.5, 37.5],
      [6.75, 59.5],
      [72.5, 35.5],
      [67.5, 58.5],
    ],
  });
  expect(strokes.s).toHaveLength(5);
  expect(strokes.s[0]).toBe('M45.5,13.25c5.12,2.4,8.62,5.75,10.75,9');
});

test('covers come whole and in the sizes that the app asks for, and in no others', async () => {
  const { items } = await server.as().app.article.list({ limit: 1 });
  const cover = new URL(items[0]?.article.coverImageUrl ?? '').pathname;
  const options = 'format=auto,fit=scale-down,quality=75';
  const widthOf = async (path: string) => {
    const response = await fetchFrom(path);
    return response.ok ? (await sharp(await response.arrayBuffer()).metadata()).width : response.status;
  };
  expect(await widthOf(cover)).toBe(1280);
  expect(await widthOf(`/cdn-cgi/image/width=480,${options}${cover}`)).toBe(480);
  expect(await widthOf(`/cdn-cgi/image/width=32,blur=2,format=auto,fit=scale-down,quality=50${cover}`)).toBe(
    32,
  );
  expect(await widthOf(`/cdn-cgi/image/width=481,${options}${cover}`)).toBe(404);
  expect(await widthOf('/pictures/..%2f..%2fpackage.json')).toBe(404);
});

test('an uploaded picture is kept for its user, without what it says of the place', async () => {
  const token = await server.signUp('painter@example.com');
  const upload = async (file: Blob, as = token) => {
    const form = new FormData();
    form.append('0', file, '../../evil.html');
    form.append('data', '{"json":{"file":{}},"maps":[["file"]]}');
    const headers = { authorization: `Bearer ${as}` };
    const response = await fetchFrom('/api/rpc/common/upload', { method: 'POST', body: form, headers });
    return (await response.json()) as { json: { url: string; code?: string; message?: string } };
  };
  const photo = await sharp({ create: { width: 2000, height: 1000, channels: 3, background: 'teal' } })
    .withExif({ IFD3: { GPSLatitude: '35/1 0/1 0/1' } })
    .jpeg()
    .toBuffer();
  const { url } = (await upload(new Blob([new Uint8Array(photo)], { type: 'image/jpeg' }))).json;
  const kept = await sharp(await (await fetch(url)).arrayBuffer()).metadata();
  expect(kept).toMatchObject({ width: 1024, height: 512 });
  expect(kept.exif).toBeUndefined();

  const html = new Blob(['<script>'], { type: 'image/png' });
  expect((await upload(html)).json).toMatchObject({
    code: 'BAD_REQUEST',
    message: 'Image content does not match its file type',
  });
  const huge = new Blob([new Uint8Array(7_000_000)], { type: 'image/png' });
  expect((await upload(huge)).json.code).toBe('PAYLOAD_TOO_LARGE');
  expect((await upload(html, await server.startGuest())).json.code).toBe('UNAUTHORIZED');

  const { app } = server.as(token);
  expect((await app.user.updateProfile({ image: url })).image).toBe(url);
  const { body } = await server.authenticate('get-session', undefined, token);
  expect(body.user.image).toBe(url);
  const byNumber = server.address.replace('localhost', '127.0.0.1');
  const elsewhere = await fetch(`${byNumber}/api/rpc/app/user/getProfile`, {
    method: 'POST',
    headers: { authorization: `Bearer ${token}` },
  });
  expect(await elsewhere.json()).toMatchObject({ json: { image: byNumber + new URL(url).pathname } });

  const smaller = `/cdn-cgi/image/width=480,format=auto,fit=scale-down,quality=75${new URL(url).pathname}`;
  const madePictures = () => readdir(join(server.dataFolder, 'cache/pictures')).catch(() => []);
  const madeBefore = await madePictures();
  expect((await fetchFrom(smaller)).status).toBe(200);
  expect(await madePictures()).toHaveLength(madeBefore.length + 1);
  await server.authenticate('delete-user', { password: 'correct horse' }, token);
  expect((await fetch(url)).status).toBe(404);
  expect(await madePictures()).toEqual(madeBefore);
});

test('a player gets the piece that it asks for', () => {
  const cases: [header: string | undefined, range: ReturnType<typeof readRange>][] = [
    [undefined, 'whole'],
    ['bytes=0-', { start: 0, end: 99 }],
    ['bytes=10-19', { start: 10, end: 19 }],
    ['bytes=90-200', { start: 90, end: 99 }],
    ['bytes=-10', { start: 90, end: 99 }],
    ['bytes=100-', 'unsatisfiable'],
    ['bytes=0-1,5-6', 'whole'],
    ['bytes=9-3', 'whole'],
  ];
  for (const [header, range] of cases) expect([header, readRange(header, 100)]).toEqual([header, range]);
});

test('reports and events are taken, and what is neither is refused', async () => {
  const post = async (path: string, body: string | Uint8Array<ArrayBuffer>, headers = {}) =>
    (await fetchFrom(path, { method: 'POST', body, headers })).status;
  const report = {
    level: 'error',
    source: 'app.global',
    error: { name: 'Error', message: 'x' },
    occurredAt: '',
  };
  expect(await post('/api/evlog/ingest', JSON.stringify(report))).toBe(202);
  expect(await post('/api/evlog/ingest', '{}')).toBe(400);
  expect(await post('/api/evlog/ingest', JSON.stringify({ ...report, path: 'x'.repeat(70_000) }))).toBe(413);
  const batch = new Uint8Array(gzipSync(JSON.stringify({ api_key: 'k', batch: [{ event: 'level_set' }] })));
  expect(await post('/batch/', batch, { 'content-encoding': 'gzip' })).toBe(200);
  expect(await (await fetchFrom('/consent')).json()).toEqual({ consentRequired: false });
});

test('a connection that is cut leaves nothing in the log', async () => {
  const log = vi.spyOn(console, 'error').mockImplementation(() => {});
  await writeFile(join(server.dataFolder, 'app/large.js'), Buffer.alloc(50_000_000));
  const calls = [
    'POST /api/rpc/app/today/get HTTP/1.1\r\nHost: a\r\nContent-Length: 100\r\n\r\n{',
    'POST /api/mobile-auth/sign-in/email HTTP/1.1\r\nHost: a\r\nContent-Length: 100\r\n\r\n{',
    'GET /large.js HTTP/1.1\r\nHost: a\r\n\r\n',
  ];
  for (const call of calls) {
    const socket = connect(Number(new URL(server.address).port), '127.0.0.1');
    await new Promise<void>((resolve) => socket.write(call, () => resolve()));
    await fetchFrom('/consent');
    socket.destroy();
    await fetchFrom('/consent');
  }
  expect(log.mock.calls).toEqual([]);
  log.mockRestore();
});

test('only a page of this machine reads the outbox', async () => {
  const statusFor = (host: string) =>
    new Promise((resolve, reject) => {
      get(`${server.address}/dev/outbox`, { headers: { host } }, (response) => {
        response.resume();
        resolve(response.statusCode);
      }).on('error', reject);
    });
  expect(await statusFor('localhost')).toBe(200);
  expect(await statusFor('rebound.example.com')).toBe(403);
  expect(await statusFor('re_bound.example.com')).toBe(403);
});
