/*
 * Gives the Korean wording for an address that leads to no page.
 */
import type { Messages } from '../en';

export const notFound: Messages['notFound'] = {
  title: '페이지를 찾을 수 없어요',
  detail: '오래된 링크이거나 페이지가 옮겨졌을 수 있어요.',
  home: '홈으로 돌아가기',
};
