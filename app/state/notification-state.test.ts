import { DEFAULT_PUSH_PREFERENCES } from '@wendle/common';
import { expect, it } from 'vitest';
import { DEFAULT_NOTIFICATION_STATE, parseNotificationState } from './notification-state';

const withTime = (reminderTime: string) => ({ preferences: { ...DEFAULT_PUSH_PREFERENCES, reminderTime } });

it.each([
  ['nothing', {}, {}],
  ['the time that was once the default', withTime('20:00'), {}],
  [
    'the same time once it was chosen',
    { ...withTime('20:00'), reminderTimeChosen: true },
    { ...withTime('20:00'), reminderTimeChosen: true },
  ],
  ['no time of day', withTime('24:00'), {}],
  ['a switch that is no boolean', { preferences: { dailyReminder: 'false' } }, {}],
  ['a refusal without a count', { prompt: 'declined' }, { prompt: 'declined', promptDeclines: 1 }],
  [
    'a refusal from before the acceptance',
    { prompt: 'accepted', promptDeclines: 3.7, promptDeclinedAt: 5 },
    { prompt: 'accepted', promptDeclines: 3 },
  ],
  ['a date in another form', { guestReadDate: '2026-1-05' }, {}],
])('reads %s', (_name, stored, read) => {
  expect(parseNotificationState(stored)).toEqual({ ...DEFAULT_NOTIFICATION_STATE, ...read });
});
