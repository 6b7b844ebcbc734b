/*
 * Runs the keeper together with the real planner against an in-memory system whose calls take
 * random time, so that changes overlap. Each test alters the setup that the keeper reads, asks for
 * a new plan, and compares what the system then holds with what the planner gives for that setup.
 * The date stands still at nine in the morning, while timers stay real because the fake system
 * waits on them.
 */
import { DEFAULT_PUSH_PREFERENCES } from '@wendle/common';
import { beforeEach, expect, it, vi } from 'vitest';
import { MESSAGES } from '@/i18n/messages';
import type { ScheduledNotification } from '@/platform/notifications';
import { deviceLocalDate, momentAt } from '../local-date';
import { guestReminderInput, planReminders } from './plan-reminders';
import { createReminderKeeper, type ReminderSetup } from './reminder-keeper';

/** A system that answers each call after a while of its own. */
const { device } = vi.hoisted(() => {
  // Keyed by identifier, so scheduling one again replaces its title and time.
  const scheduled = new Map<string, { title: string; at: unknown }>();
  const wait = () => new Promise((resolve) => setTimeout(resolve, Math.random() * 3));
  return {
    device: {
      scheduled,
      granted: true,
      createChannel: wait,
      async getPermission() {
        await wait();
        return { granted: device.granted, canAskAgain: true };
      },
      async listScheduled() {
        await wait();
        return [...scheduled.keys()];
      },
      async cancel(identifier: string) {
        await wait();
        scheduled.delete(identifier);
      },
      async schedule({ identifier = '', title, at }: ScheduledNotification) {
        await wait();
        scheduled.set(identifier, { title, at });
      },
    },
  };
});
vi.mock('@/platform/notifications', () => ({ deviceNotifications: device }));

const today = deviceLocalDate();
/**
 * Derived from the same day as the status, so the two agree even if the run crosses midnight.
 */
const morning = momentAt(today, '09:00');
const copy = MESSAGES.en.notifications;
const reading = { localDate: today, goalMet: false, checkedInToday: false, streak: 3 };
const setup: ReminderSetup = {
  userId: 'mio',
  preferences: DEFAULT_PUSH_PREFERENCES,
  serverFollowup: false,
  guestReadDate: null,
  locale: 'en',
  copy,
  status: reading,
};

beforeEach(() => {
  vi.useFakeTimers({ toFake: ['Date'], now: morning });
  localStorage.clear();
  device.scheduled.clear();
  device.granted = true;
});

/**
 * The title is part of the comparison because the streak's text carries its number of days: mio's
 * 3 and ken's 8 share an identifier. Sorting removes the order of insertion.
 */
const shown = () => [...device.scheduled].map(([identifier, { title }]) => `${identifier} ${title}`).sort();
const planOf = ({ userId, preferences, status, guestReadDate }: ReminderSetup) =>
  planReminders({
    now: new Date(),
    copy,
    ...(userId === null
      ? guestReminderInput(preferences, guestReadDate, new Date())
      : { preferences, status }),
  })
    .map(({ identifier, title }) => `${identifier} ${title}`)
    .sort();

/**
 * Each entry replaces whole fields, so the later time and the switched-off streak undo each other,
 * and the one that comes last counts.
 */
const changes = {
  mio: { userId: 'mio', status: reading },
  ken: { userId: 'ken', status: { ...reading, streak: 8 } },
  guest: { userId: null, status: undefined },
  later: { preferences: { ...DEFAULT_PUSH_PREFERENCES, reminderTime: '20:00' } },
  'no streak': { preferences: { ...DEFAULT_PUSH_PREFERENCES, streakReminder: false } },
  read: { status: { ...reading, goalMet: true, checkedInToday: true } },
} satisfies Record<string, Partial<ReminderSetup>>;

/**
 * Six names give 720 orders, 120 for each first name. Every thirtieth leaves 24, four for each
 * first name.
 */
const orders = permute(Object.keys(changes) as (keyof typeof changes)[]).filter(
  (_, index) => index % 30 === 0,
);

it('holds the plan of the last state, in whatever order changes and sign-outs come', async () => {
  for (const order of orders) {
    let current: ReminderSetup = setup;
    // Each order gets a new keeper, but the system still holds the reminders of the order before.
    const keeper = createReminderKeeper(() => current);
    for (const name of order) {
      // Leaving is announced while the old user is still current, and is not awaited, so the next
      // change can overtake it.
      if (current.userId && (name === 'ken' || name === 'guest')) keeper.leave(current.userId);
      current = { ...current, ...changes[name] };
      const planned = keeper.replanReminders();
      // Some changes find the plan of the one before, others come while that is still being made.
      if (Math.random() < 0.5) await planned;
    }
    await keeper.replanReminders();
    expect(shown(), order.join(', ')).toEqual(planOf(current));
  }
}, 60_000);

it('plans nothing more for a user who signs out', async () => {
  const keeper = createReminderKeeper(() => setup);
  await keeper.replanReminders();
  expect(device.scheduled.size).toBeGreaterThan(0);
  await keeper.leave('mio');
  // The setup still names mio, so the keeper goes on treating the user as leaving and cancels
  // instead of planning.
  await keeper.replanReminders();
  expect(shown()).toEqual([]);
});

it("keeps the evening's reminder on a new day without a connection, until the switches change", async () => {
  // Having read today moves the streak's reminder to tomorrow evening, which is the new day below.
  let current: ReminderSetup = { ...setup, status: { ...reading, checkedInToday: true } };
  await createReminderKeeper(() => current).replanReminders();
  const streak = shown().filter((text) => text.includes('streak'));
  expect(streak).toHaveLength(1);

  vi.setSystemTime(morning.getTime() + 24 * 60 * 60_000);
  current = { ...current, status: undefined };
  // A new keeper has no memory of what it applied. It can only recognise the earlier plan by the
  // stored note of user, preferences, locale and time zone.
  const afterRestart = createReminderKeeper(() => current);
  await afterRestart.replanReminders();
  expect(shown()).toEqual(expect.arrayContaining(streak));
  // The week goes on at its end.
  expect(shown()).toEqual(expect.arrayContaining(planOf(current)));

  // The new time no longer matches that note, so the week is planned afresh, but the streak's
  // reminder is spared while today's status is unknown.
  current = { ...current, ...changes.later };
  await afterRestart.replanReminders();
  expect(shown()).toEqual([...planOf(current), ...streak].sort());

  // With the streak switch off nothing spares that reminder any more.
  current = { ...current, ...changes['no streak'] };
  await afterRestart.replanReminders();
  expect(shown()).toEqual(planOf(current));
});

it('leaves no reminder of an earlier user to a guest who may not be notified', async () => {
  let current: ReminderSetup = setup;
  const keeper = createReminderKeeper(() => current);
  await keeper.replanReminders();
  // Without permission a signed-in user's reminders are left alone; only a guest's setup has them
  // cancelled.
  device.granted = false;
  current = { ...setup, userId: null };
  await keeper.replanReminders();
  expect(shown()).toEqual([]);
});

/**
 * Gives every order of the items, n! in all. They must differ from each other, since the filter
 * drops all equal ones at once.
 */
function permute<Item>(items: Item[]): Item[][] {
  if (items.length < 2) return [items];
  return items.flatMap((item) =>
    permute(items.filter((other) => other !== item)).map((rest) => [item, ...rest]),
  );
}
