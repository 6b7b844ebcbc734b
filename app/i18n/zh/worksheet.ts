/*
 * Holds the Chinese texts for the handwriting worksheet, from its button and page view to the PDF
 * export, in the shape of the English object.
 */
import type { worksheetEn } from '../en/worksheet';
import type { MessagesLike } from '../message-tree';

export const worksheetZh: MessagesLike<typeof worksheetEn> = {
  button: '书写练习纸',
  title: (word) => `${word} · 书写练习纸`,
  description:
    '每个汉字或假名都有逐笔笔顺，后面是可以描写的浅色字和练习用的空格。双指缩放，上下滚动查看每一页。导出 PDF 后，可以用系统分享来打印或保存。',
  writing: '笔顺与书写',
  credit: '笔顺数据：KanjiVG（CC BY-SA 3.0）',
  zoomIn: '放大',
  zoomOut: '缩小',
  // The page is printed as passed, so the caller has to count from one.
  page: (page, pageCount) => `练习纸第 ${page} 页，共 ${pageCount} 页`,
  preparing: '正在准备练习纸…',
  unavailable: '练习纸暂时无法使用',
  unavailableDetail: '有些字的笔顺没能加载。请联网后重试。',
  retry: '重试',
  export: '导出 PDF',
  exporting: '正在生成 PDF…',
  exportFailed: 'PDF 导出失败，请重试。',
};
