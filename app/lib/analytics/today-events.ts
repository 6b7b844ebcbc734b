import type { AnalyticsEvent, AnalyticsProperties } from './analytics-events';

/** The fields of a Today tracking event that analytics mirrors. */
export interface TodayTrackEvent {
  event: string;
  goalMet?: boolean;
  surface?: string;
  tasksDone?: number;
  taskTypes?: readonly string[];
  taskType?: string;
  position?: number;
  chainLength?: number;
  kind?: string;
  source?: string;
  action?: string;
  permission?: string;
  declines?: number;
  result?: string;
  stage?: string;
  errorCode?: string;
  from?: string | null;
  to?: string;
}

export function analyticsFromToday(
  today: TodayTrackEvent,
): { event: AnalyticsEvent; properties: AnalyticsProperties } | undefined {
  const { surface, kind } = today;
  switch (today.event) {
    case 'plan_viewed':
      return {
        event: 'up_next_view',
        properties: {
          state: today.goalMet ? 'done' : 'todo',
          surface,
          tasks_done: today.tasksDone,
          task_count: today.taskTypes?.length,
        },
      };
    case 'task_started':
      return { event: 'up_next_task_click', properties: { task_type: today.taskType, surface } };
    case 'task_completed':
      return { event: 'up_next_task_complete', properties: { task_type: today.taskType, surface } };
    case 'next_article_clicked':
      return {
        event: 'up_next_task_click',
        properties: {
          task_type: 'next_article',
          surface,
          position: today.position,
          chain_length: today.chainLength,
        },
      };
    case 'notification_opened':
      return { event: 'notification_opened', properties: { kind } };
    case 'reminder_prompt': {
      const { source, action, permission, declines } = today;
      return { event: 'reminder_prompt', properties: { source, action, permission, declines } };
    }
    case 'push_registration': {
      const { result, stage, errorCode } = today;
      return { event: 'push_registration', properties: { result, stage, error_code: errorCode } };
    }
    case 'level_event_shown':
    case 'level_event_dismissed':
    case 'level_event_accepted':
      return {
        event: 'level_suggestion',
        properties: {
          action: today.event.slice('level_event_'.length),
          kind,
          from_level: today.from,
          to_level: today.to,
        },
      };
    default:
      return undefined;
  }
}
