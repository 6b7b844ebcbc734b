import { expect, it } from 'vitest';
import { startupFontDiagnostic, waitForStartupFonts } from './startup-fonts';

function clock() {
  let time = 0;
  const sleeps: number[] = [];
  const sleep = async (milliseconds: number) => {
    sleeps.push(milliseconds);
    time += milliseconds;
  };
  return { now: () => time, sleep, sleeps };
}

it('gives up on a missing face at the limit, with a last look right then', async () => {
  const { sleeps, ...time } = clock();
  const isLoaded = (family: string) => family !== 'b';
  const result = await waitForStartupFonts({ ...time, families: ['a', 'b'], isLoaded, timeoutMs: 130 });
  expect(result).toEqual({ status: 'timeout', elapsedMs: 130, missing: ['b'] });
  expect(sleeps).toEqual([50, 50, 30]);
  expect(startupFontDiagnostic(result)).toMatchObject({
    name: 'StartupFontTimeout',
    message: 'startup.fonts timeout after 130ms missing=b',
  });
});

it('counts a face that is there at the deadline, and ends at once when the loader fails', async () => {
  const { now, sleep } = clock();
  const isLoaded = () => now() >= 100;
  expect(await waitForStartupFonts({ now, sleep, families: ['a'], isLoaded, timeoutMs: 100 })).toMatchObject({
    status: 'ready',
  });
  const broken = () => {
    throw new Error('no module');
  };
  expect(await waitForStartupFonts({ families: ['a'], isLoaded: broken })).toMatchObject({
    status: 'failed',
    message: 'no module',
  });
});
