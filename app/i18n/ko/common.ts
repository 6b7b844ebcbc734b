/*
 * Korean words shared by many screens, such as the labels for going back, closing, loading and
 * trying again later.
 */
import type { Messages } from '../en';

export const common: Messages['common'] = {
  cached: '캐시됨',
  back: '뒤로',
  cancel: '취소',
  close: '닫기',
  continue: '계속',
  done: '완료',
  refresh: '새로고침',
  loading: '불러오는 중',
  loadingMore: '더 불러오는 중',
  // No screen shows this.
  processing: '처리 중…',
  retryLater: '잠시 후 다시 시도해 주세요.',
  pageUnavailable: '지금은 이 페이지를 열 수 없어요',
};
