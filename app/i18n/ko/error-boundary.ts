/*
 * Gives the Korean wording for a failed screen, typed by the English pack's section.
 */
import type { Messages } from '../en';

export const errorBoundary: Messages['errorBoundary'] = {
  title: '문제가 발생했어요',
  detail: '이 화면에 문제가 생겨 자동으로 신고되었어요. 다시 시도해 주세요.',
  retry: '다시 시도',
  home: '홈으로 돌아가기',
};
