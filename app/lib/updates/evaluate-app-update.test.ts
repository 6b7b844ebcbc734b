/*
 * Checks how an installed build is set beside the releases named in the mobile config, and what
 * follows: a required update, an offer or nothing. Except for the comparison and the key, the
 * tests send a raw config through `parseMobileConfig` first, so they cover parsing and evaluation
 * together. Malformed configs must end in no demand, since a required update shuts the user out.
 */
import { APK_MAX_BYTES, SITE_ORIGIN } from '@wendle/common';
import { expect, it } from 'vitest';
import { compareInstalledToTarget, evaluateAppUpdate, updateTargetKey } from './evaluate-app-update';
import { parseMobileConfig } from './parse-mobile-config';

const release = (version: string, build: number | string | null = null) => ({ version, build });
/**
 * The installed app is 1.4.0 with build 39 on Android unless a test says otherwise.
 */
const evaluate = (config: unknown, version: string | null = '1.4.0', build: string | null = '39') =>
  evaluateAppUpdate(parseMobileConfig(config), version, 'android', build);

// On Android two known builds outweigh the versions: 1.4.0 with build 39 is older than 1.3.0 with
// build 40. Without an installed build the versions decide, part by part as numbers, so 1.10 is
// newer than 1.9. The order is null when a version can't be read. A build such as `13a` doesn't
// count, which leaves equal versions equal.
it.each([
  ['android', release('1.4.0', '39'), release('1.3.0', 40), -1],
  ['android', release('1.3.0'), release('1.3.0', 40), 0],
  ['android', release('1.2.9'), release('1.3.0', 40), -1],
  ['android', release('1.4'), release('1.4.0'), 0],
  ['android', release('1.10'), release('1.9'), 1],
  ['android', release('beta'), release('1.9'), null],
  ['ios', release('1.4.0', 12), release('1.4.0', 13), -1],
  ['ios', release('1.4.0', 12), release('1.4.0', '13a'), 0],
] as const)('on %s, %j beside %j: %s', (platform, installed, target, order) => {
  expect(compareInstalledToTarget(platform, installed, target)).toBe(order);
});

it('requires, offers or leaves alone', () => {
  const newer = release('1.5.0', 50);
  const policy = (update: object) => evaluate({ android: { update: { prompt: true, ...update } } });
  // A required update silences the offer, though `prompt` is true and `latest` is newer.
  expect(policy({ required: newer, latest: newer })).toMatchObject({
    updateRequired: true,
    promptAvailable: false,
  });
  expect(policy({ required: null, latest: newer })).toMatchObject({
    updateRequired: false,
    promptAvailable: true,
  });
  expect(evaluate({ android: { minSupportedVersion: '2.0' } })).toMatchObject({ updateRequired: true });
  expect(updateTargetKey({ version: '1.5.0', build: 50 })).toBe('1.5.0(50)');
});

// In the last row build 99 is above the installed 39, but without a version the requirement
// doesn't count.
it.each([
  undefined,
  'down for repairs',
  { android: 'new' },
  { android: { update: 'yes', minSupportedVersion: 'all' } },
  { android: { update: { required: { build: 99 }, latest: { version: 5 }, prompt: 'yes', message: 7 } } },
])('locks nobody out by %j', (config) => {
  expect(evaluate(config)).toMatchObject({
    updateRequired: false,
    promptAvailable: false,
    requiredMessage: null,
  });
});

const whole = { url: 'https://files.example/a.apk', size: 5, sha256: 'aB'.repeat(32) };
// The digest's first 16 characters become part of the file name in the installer, so one
// containing `/../` would change the path.
it.each([
  ['a whole one', {}, true],
  ["the app's own server without encryption", { url: `${SITE_ORIGIN}/android/latest.apk` }, true],
  ['another without', { url: 'http://files.example/a.apk' }, false],
  ['a digest that leads out of the folder', { sha256: `${'a'.repeat(8)}/../x` }, false],
  ['no size', { size: 0 }, false],
  ['more than a package may have', { size: APK_MAX_BYTES + 1 }, false],
])('takes a package with %s: %j, %s', (_name, change, taken) => {
  const latest = { version: '2.0.0', build: 60, apk: { ...whole, ...change } };
  const { latest: read } = evaluate({ android: { update: { latest, prompt: true } } });
  // A refused package costs only `apk`; the release itself must still be read. Without it
  // `read?.apk` would be undefined, which isn't null, and the rows with false would fail.
  expect(read?.apk !== null).toBe(taken);
});
