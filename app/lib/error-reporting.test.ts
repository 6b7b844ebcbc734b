import { expect, it } from 'vitest';
import { failureParts } from './diagnostics';
import { buildErrorReport, errorSignature, normalizeError } from './error-report';
import { ErrorReportThrottle } from './error-report-throttle';

const cyclic: Record<string, unknown> = {};
cyclic.self = cyclic;

it.each([
  ['broken', { name: 'Error', message: 'broken' }],
  [{ code: 3 }, { name: 'NonErrorThrown', message: '{"code":3}' }],
  [undefined, { name: 'NonErrorThrown', message: 'undefined' }],
  [cyclic, { name: 'NonErrorThrown', message: '[object Object]' }],
  [Object.assign(new RangeError(''), { stack: '' }), { name: 'RangeError', message: 'RangeError' }],
])('reads the thrown value %#', (thrown, expected) => expect(normalizeError(thrown)).toEqual(expected));

it('cuts a report to its size, and leaves out what it lacks', () => {
  const error = new Error('x'.repeat(600));
  error.stack = Array.from({ length: 40 }, (_, line) => `at line ${line}`).join('\n');
  const context = {
    source: 'app.global',
    path: 'p'.repeat(400),
    componentStack: '\n  in App',
    isFatal: false,
  } as const;
  const report = buildErrorReport(error, context, { isDev: false, now: 0 });
  expect(report.error.message).toHaveLength(500);
  expect(report.error.stack?.split('\n')).toHaveLength(15);
  expect(report.path).toHaveLength(300);
  expect(report).toMatchObject({
    componentStack: '  in App',
    isFatal: false,
    occurredAt: '1970-01-01T00:00:00.000Z',
  });
  const bare = buildErrorReport('x', { source: 'app.audio' }, { isDev: false, now: 0 });
  expect(Object.keys(bare)).toEqual(['level', 'source', 'error', 'occurredAt']);
});

it('takes a fatal error and the same one before it for one', () => {
  const error = { name: 'Error', message: 'x', stack: 'Error: x\n  at a\n  at b' };
  const other = { ...error, stack: 'Error: x\n  at a\n  at c' };
  expect(errorSignature('app.fatal', error)).toBe(errorSignature('app.global', other));
});

it('holds back repeats, floods and whatever comes after forty', () => {
  const throttle = new ErrorReportThrottle();
  expect(throttle.admit('a', 0)).toEqual({ repeats: 0 });
  expect(throttle.admit('a', 599_999)).toBeNull();
  expect(throttle.admit('a', 600_000)).toEqual({ repeats: 1 });
  for (const signature of ['b', 'c', 'd', 'e']) expect(throttle.admit(signature, 600_000)).not.toBeNull();
  expect(throttle.admit('f', 659_999)).toBeNull();
  for (let count = 0; count < 34; count += 1)
    expect(throttle.admit(`later ${count}`, 700_000 + count * 60_000)).not.toBeNull();
  expect(throttle.admit('too many', 10_000_000)).toBeNull();
});

it('tells no address, path or e-mail of a failure', () => {
  const message = 'GET https://a.example/b/c?d=1 from /data/user/0 by mio@example.com';
  expect(failureParts({ message, code: 7, status: 500 })).toEqual({
    name: 'Error',
    message: 'GET <url> from <path> by <email>',
    code: '7',
    status: 500,
  });
});
