import { expect, test } from 'vitest';
import { getMessages } from '@/i18n';
import { greetingFor } from './greeting-for';

test.each([
  ['04:59', 'Good evening, Mio'],
  ['05:00', 'Good morning, Mio'],
  ['11:59', 'Good morning, Mio'],
  ['12:00', 'Good afternoon, Mio'],
  ['17:59', 'Good afternoon, Mio'],
  ['18:00', 'Good evening, Mio'],
])('at %s one says %s', (time, greeting) => {
  const texts = getMessages().widePages.home.greeting;
  expect(greetingFor(new Date(`2026-03-08T${time}:00`), 'Mio', texts)).toBe(greeting);
});
