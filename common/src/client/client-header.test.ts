/*
 * Checks how the client header is read and written and how app versions are compared.
 */
import { expect, it } from 'vitest';
import {
  compareAppVersions,
  formatClientHeader,
  isAppVersionSupported,
  parseClientHeader,
} from './client-header';

// Outer blanks are trimmed, but one before the build label spoils the whole header. A version has
// at most four groups.
it.each([
  [' android/1.4(27) ', { platform: 'android', version: '1.4', build: '27' }],
  ['ios/1.4.0', { platform: 'ios', version: '1.4.0', build: null }],
  ['android/1.4 (27)', null],
  ['android/1.2.3.4.5', null],
  ['web/1.4', null],
  [undefined, null],
])('reads the header %j', (value, expected) => expect(parseClientHeader(value)).toEqual(expected));

it('leaves out a build label that holds a blank', () => {
  expect(formatClientHeader({ platform: 'android', version: '1.4.0', build: '27' })).toBe(
    'android/1.4.0(27)',
  );
  expect(formatClientHeader({ platform: 'android', version: '1.4.0', build: 'a b' })).toBe('android/1.4.0');
});

// Groups compare as numbers, so 10 beats 9, and missing groups count as 0.
it.each([
  ['1.10', '1.9', 1],
  ['2', '2.0.0.0', 0],
  ['1.2', '1.2.1', -1],
])('compares %s with %s', (one, other, expected) => expect(compareAppVersions(one, other)).toBe(expected));

// The comparison throws, while the support check lets an unreadable minimum pass.
it('refuses to compare what is no version, and never locks out for it', () => {
  expect(() => compareAppVersions('1.2.3.4.5', '1')).toThrow('Invalid app version: 1.2.3.4.5');
  expect(isAppVersionSupported('1.0', undefined)).toBe(true);
  expect(isAppVersionSupported('1.0', '1.0.1')).toBe(false);
});
