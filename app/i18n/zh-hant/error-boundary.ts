/*
 * Gives the Traditional Chinese title, explanation and two button labels for a crashed page.
 */
import type { Messages } from '../en';

export const errorBoundary: Messages['errorBoundary'] = {
  title: '出了點問題',
  detail: '這個頁面遇到了問題，已自動回報。請重試。',
  retry: '重試',
  home: '返回首頁',
};
