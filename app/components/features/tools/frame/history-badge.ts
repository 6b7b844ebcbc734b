import type { AiJobStatus } from '@wendle/common/contract';
import { getMessages } from '@/i18n';
import type { ToolHistoryItem } from './tool-history-row';

/** Marks a record that came to nothing or is still being made. */
export function historyBadge(status: AiJobStatus): Pick<ToolHistoryItem, 'badge'> {
  const { failed, inProgress } = getMessages().toolScreens.common;
  if (status === 'succeeded') return {};
  return {
    badge: status === 'failed' ? { label: failed, tone: 'danger' } : { label: inProgress, tone: 'warning' },
  };
}
