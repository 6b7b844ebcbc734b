/*
 * Gives the Simplified Chinese title, explanation and button labels for a crashed page.
 */
import type { Messages } from '../en';

export const errorBoundary: Messages['errorBoundary'] = {
  title: '出了点问题',
  detail: '这个页面遇到了问题，已自动上报。请重试。',
  retry: '重试',
  home: '返回首页',
};
