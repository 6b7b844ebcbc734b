import { analytics } from '@/lib/analytics/analytics';
import { deviceLocalDate } from '@/lib/local-date';

const viewedOn = new Set<string>();

/** Once a day in each run. */
export function trackGuestPlanViewed(
  finishedToday: boolean,
  pickReadToday: boolean,
  date = deviceLocalDate(),
): void {
  if (viewedOn.has(date)) return;
  viewedOn.add(date);
  analytics.capture('up_next_view', {
    state: finishedToday ? 'done' : 'todo',
    surface: 'guest_today',
    tasks_done: pickReadToday ? 1 : 0,
    task_count: 1,
  });
}

/** The pick of the day stands at position 0, the further articles after it. */
export function trackGuestPick(position: number): void {
  analytics.capture('up_next_task_click', {
    task_type: position === 0 ? 'today_article' : 'next_article',
    surface: 'guest_today',
    position,
  });
}
