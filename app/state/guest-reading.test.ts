import { beforeEach, expect, it, vi } from 'vitest';
import {
  EMPTY_GUEST_READING,
  GUEST_READ_LIMIT,
  guestNewcomerDay,
  guestReadingStore,
  installGuestReadingStorage,
  withRead,
} from './guest-reading';

const opened = { date: '2026-03-08', articleId: 'fox', level: 'N5' } as const;

beforeEach(() => installGuestReadingStorage({ getString: () => undefined, set: vi.fn() }));

it('keeps the first article of a day and the first day of an article', () => {
  expect(guestReadingStore.noteOpened(opened)).toBe(true);
  expect(guestReadingStore.noteOpened({ ...opened, articleId: 'rain' })).toBe(false);
  expect(guestReadingStore.noteRead('fox', '2026-03-08')).toBe(true);
  expect(guestReadingStore.noteRead('fox', '2026-03-09')).toBe(false);
  expect(guestReadingStore.get()).toMatchObject({ opened: [opened], read: { fox: '2026-03-08' } });
});

it('tells its listeners even when the device refuses to write', () => {
  installGuestReadingStorage({
    getString: () => undefined,
    set: () => {
      throw new Error('full');
    },
  });
  const heard = vi.fn();
  const stop = guestReadingStore.subscribe(heard);
  expect(guestReadingStore.noteFirstDay('2026-03-08', false)).toBe(true);
  expect(heard).toHaveBeenCalledOnce();
  stop();
});

it('forgets the oldest article beyond the limit', () => {
  let reading = EMPTY_GUEST_READING;
  for (let index = 0; index <= GUEST_READ_LIMIT; index += 1)
    reading = withRead(reading, `a${index}`, opened.date);
  const articles = Object.keys(reading.read);
  expect([articles.length, articles[0], articles.at(-1)]).toEqual([GUEST_READ_LIMIT, 'a1', 'a400']);
});

it.each([
  ['no JSON', 'x{', {}],
  ['null', 'null', {}],
  ['a list', '[]', {}],
  [
    'broken members',
    '{"firstDay":"2026-3-8","legacy":"true","read":{"a.b":"2026-03-08","fox":"2026-03-08"}}',
    { read: { fox: '2026-03-08' } },
  ],
  [
    'ten opened, one of no level',
    JSON.stringify({ opened: [...Array(10).fill(opened), { ...opened, level: 'N9' }] }),
    { opened: Array(7).fill(opened) },
  ],
])('reads a stored record with %s', (_name, text, expected) => {
  installGuestReadingStorage({ getString: () => text, set: vi.fn() });
  expect(guestReadingStore.get()).toEqual({ ...EMPTY_GUEST_READING, ...expected });
});

it.each([
  ['2026-03-08', 0],
  ['2026-03-10', 2],
  ['2026-03-11', null],
  ['2026-03-07', null],
])('counts %s as newcomer day %s', (date, day) => {
  expect(guestNewcomerDay({ ...EMPTY_GUEST_READING, firstDay: '2026-03-08' }, date)).toBe(day);
  expect(guestNewcomerDay({ ...EMPTY_GUEST_READING, firstDay: '2026-03-08', legacy: true }, date)).toBeNull();
});
