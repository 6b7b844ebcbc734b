import { expect, it } from 'vitest';
import { getMessages } from '@/i18n';
import { findInputFault, readCode } from './auth-input';
import { type AuthMode, modeAfterSwipe } from './auth-modes';

it.each([
  ['password', -60, 40, 'signup'],
  ['password', -60, 55, null],
  ['password', -55, 0, null],
  ['password', 80, 0, null],
  ['otp', -80, 0, null],
  ['otp', 80, -10, 'signup'],
  ['reset', -80, 0, null],
] as const)(
  'a swipe in %s by %i across and %i down leads to %s',
  (mode, translationX, translationY, next) => {
    expect(modeAfterSwipe(mode, { translationX, translationY })).toBe(next);
  },
);

it.each([
  [' 123456', '123456'],
  ['123 456\n', '123456'],
  ['１２３４５６', '123456'],
  ['1234567', '123456'],
  ['code', ''],
])('reads the code in %j', (text, code) => expect(readCode(text)).toBe(code));

const texts = getMessages().auth.toasts;
const whole = { email: 'mio@example.com', password: 'long enough', otp: '123456' };

it.each<[AuthMode, Partial<typeof whole>, string | null]>([
  ['password', { email: ' ', password: '' }, texts.emailRequired],
  ['password', { password: 'x' }, null],
  ['password', { password: '' }, texts.passwordRequired],
  ['signup', { password: '1234567' }, texts.passwordTooShort(8)],
  ['otp', { password: '' }, null],
  ['otp', { otp: '' }, texts.codeRequired],
  ['reset', { otp: '', password: '' }, texts.codeRequired],
  ['reset', { password: '1234567' }, texts.newPasswordTooShort(8)],
  ['reset', {}, null],
])('in %s with %o says %s', (mode, change, fault) => {
  expect(findInputFault(mode, { ...whole, ...change }, texts)).toBe(fault);
});
