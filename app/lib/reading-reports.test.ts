import { beforeEach, expect, test, vi } from 'vitest';
import { setCurrentUserId } from './current-user';
import { reportError } from './error-reporting';
import { createMemoryStorage } from './local-cache';
import { installReadingReportStorage, type ReadingReport, readingReports } from './reading-reports';

const { learning } = vi.hoisted(() => ({
  learning: { recordReading: vi.fn(), recordAudio: vi.fn(), recordReadingSummary: vi.fn() },
}));
vi.mock('./mobile-rpc', () => ({ mobileRpc: { app: { learning } } }));
vi.mock('./error-reporting', () => ({ reportError: vi.fn() }));

const offline = new TypeError('Failed to fetch');
const read = { read: true, audio: false, quiz: true };

const place = (articleVersionId: string, localDate: string) => ({
  articleId: 'fox',
  articleVersionId,
  localDate,
});
const time = (versionId: string, localDate: string, seconds = 10): ReadingReport => ({
  kind: 'time',
  input: { ...place(versionId, localDate), seconds },
});
const summary = (versionId: string, localDate: string, activeSeconds: number): ReadingReport => ({
  kind: 'summary',
  input: {
    ...place(versionId, localDate),
    activeSeconds,
    progressRatio: 1,
    reachedEnd: true,
    lookupCount: 0,
    distinctLookups: 0,
  },
});

/** The seconds, days and versions that reached the server, and failures by their number. */
function serve(...failures: unknown[]) {
  const taken: [string, string, number?][] = [];
  for (const call of Object.values(learning)) {
    call.mockReset().mockImplementation(async ({ articleVersionId, localDate, seconds, activeSeconds }) => {
      const failure = failures.shift();
      if (failure) throw failure;
      taken.push([articleVersionId, localDate, seconds ?? activeSeconds]);
      return call === learning.recordReading ? read : {};
    });
  }
  return taken;
}
const settle = () => vi.advanceTimersByTimeAsync(0);

let storage = createMemoryStorage();
beforeEach(() => {
  vi.useFakeTimers();
  storage = createMemoryStorage();
  installReadingReportStorage(storage);
  setCurrentUserId('mio');
});

test('what was read without a line is sent for its day, also after the app was stopped', async () => {
  serve(...Array(20).fill(offline));
  for (const day of ['2027-01-02', '2027-01-02', '2027-01-02', '2027-01-03']) {
    readingReports.add(time('n4', day));
    await settle();
  }
  readingReports.add({ kind: 'audio', input: place('n4', '2027-01-03') });
  readingReports.add({ kind: 'audio', input: place('n4', '2027-01-03') });
  readingReports.add(summary('n4', '2027-01-03', 41));
  readingReports.add(summary('n4', '2027-01-03', 42));
  await settle();

  const caughtUp = vi.fn();
  readingReports.onCaughtUp(caughtUp);
  installReadingReportStorage(storage);
  const taken = serve();
  await readingReports.send();
  expect(taken).toEqual([
    ['n4', '2027-01-02', 15],
    ['n4', '2027-01-02', 15],
    ['n4', '2027-01-03', 10],
    ['n4', '2027-01-03', undefined],
    ['n4', '2027-01-03', 41],
    ['n4', '2027-01-03', 42],
  ]);
  expect(caughtUp).toHaveBeenCalledOnce();
  readingReports.add(time('n4', '2027-01-03'));
  await settle();
  expect(taken).toHaveLength(7);
  expect(caughtUp).toHaveBeenCalledOnce();
});

test('it belongs to whoever read it, and goes with a deleted account', async () => {
  serve(offline, offline);
  readingReports.add(time('n4', '2027-01-02'));
  await settle();
  setCurrentUserId('ken');
  readingReports.add(time('n5', '2027-01-02'));
  await settle();

  const taken = serve();
  readingReports.forget('ken');
  await readingReports.send();
  expect(taken).toEqual([]);
  setCurrentUserId('mio');
  await readingReports.send();
  expect(taken).toEqual([['n4', '2027-01-02', 10]]);
});

test('what comes while a call is on its way waits for it, and is not lost with its answer', async () => {
  let answer = (_marks: typeof read) => {};
  const taken = serve();
  learning.recordReading.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  const onTaken = vi.fn();
  readingReports.add(time('n4', '2027-01-02'), onTaken);
  readingReports.add(time('n4', '2027-01-02'), onTaken);
  expect(learning.recordReading).toHaveBeenCalledOnce();
  answer(read);
  await settle();
  expect(taken).toEqual([['n4', '2027-01-02', 10]]);
  expect(onTaken.mock.calls).toEqual([[read], [read]]);
});

test('a dead line holds all of it back, tried again by and by; a refusal, a fault and a lost session only their own', async () => {
  const taken = serve(offline, { status: 404 }, { status: 500 }, { status: 401 });
  for (const version of ['n5', 'n4', 'n3']) readingReports.add(time(version, '2027-01-02'));
  await settle();
  expect(learning.recordReading).toHaveBeenCalledOnce();
  await vi.advanceTimersByTimeAsync(5_000);
  expect(learning.recordReading).toHaveBeenCalledTimes(3);
  await vi.advanceTimersByTimeAsync(30_000);
  expect(taken.map(([version]) => version)).toEqual(['n4', 'n3']);
});

test('whoever fails at an answer holds up no other report', async () => {
  const taken = serve();
  const onTaken = vi.fn(() => {
    throw new Error('no such screen');
  });
  readingReports.add(time('n5', '2027-01-02'), onTaken);
  readingReports.add(time('n4', '2027-01-02'));
  await settle();
  expect(taken.map(([version]) => version)).toEqual(['n5', 'n4']);
  expect(onTaken).toHaveBeenCalledOnce();
  expect(reportError).toHaveBeenCalledOnce();
});
