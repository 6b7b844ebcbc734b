import type { AiToolAccess } from '@wendle/common/contract';
import { getMessages } from '@/i18n';
import { formatDateTime } from '@/lib/format-date-time';

/** What an account may still do with a tool today, and how that is told. */
export function toolAllowance(access: AiToolAccess | undefined, busy: boolean, perRequest?: string) {
  const { common } = getMessages().toolScreens;
  const left = access?.quota.remainingCount;
  const hasQuota = left !== undefined && left > 0;
  const isOut = access !== undefined && !hasQuota;
  const quota = [common.quotaLine(left, access?.dailyLimit), perRequest].filter(Boolean).join(' · ');
  return {
    hasQuota,
    canStart: !busy && access?.enabled === true && hasQuota && !access.activeId,
    /** What the button says in place of its own label. */
    blockedLabel: busy ? common.generating : isOut ? common.outOfQuota : null,
    quotaSummary: isOut ? `${quota}\n${common.resetsAt(formatDateTime(access.resetsAt))}` : quota,
  };
}
