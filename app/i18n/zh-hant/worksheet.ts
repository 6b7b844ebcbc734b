/*
 * Holds the Traditional Chinese texts of the handwriting sheet: preview, stroke order credit, and
 * PDF export with its failures.
 */
import type { worksheetEn } from '../en/worksheet';
import type { MessagesLike } from '../message-tree';

export const worksheetZhHant: MessagesLike<typeof worksheetEn> = {
  button: '書寫練習紙',
  title: (word) => `${word} · 書寫練習紙`,
  description:
    '每個漢字或假名都有逐筆筆順，後面是可以描寫的淺色字和練習用的空格。雙指縮放，上下捲動檢視每一頁。匯出 PDF 後，可以用系統分享來列印或儲存。',
  writing: '筆順與書寫',
  credit: '筆順資料：KanjiVG（CC BY-SA 3.0）',
  zoomIn: '放大',
  zoomOut: '縮小',
  // Page is printed as given, so it must start at 1: 练習紙第 1 頁，共 3 頁 for 1 and 3.
  page: (page, pageCount) => `練習紙第 ${page} 頁，共 ${pageCount} 頁`,
  preparing: '正在準備練習紙…',
  unavailable: '練習紙暫時無法使用',
  unavailableDetail: '有些字的筆順沒能載入。請連上網路後重試。',
  retry: '重試',
  export: '匯出 PDF',
  exporting: '正在生成 PDF…',
  exportFailed: 'PDF 匯出失敗，請重試。',
};
