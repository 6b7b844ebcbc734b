export const worksheetEn = {
  button: 'Writing worksheet',
  title: (word: string) => `${word} · Writing worksheet`,
  description:
    'Each kanji or kana stroke by stroke, then light characters to trace and blank squares to practise. Pinch to zoom and scroll through every page. Export a PDF to print or save with the system share sheet.',
  writing: 'Stroke order & writing',
  credit: 'Stroke order data: KanjiVG (CC BY-SA 3.0)',
  zoomIn: 'Zoom in',
  zoomOut: 'Zoom out',
  page: (number: number, count: number) => `Worksheet page ${number} of ${count}`,
  preparing: 'Preparing your worksheet…',
  unavailable: 'Worksheet unavailable',
  unavailableDetail: "The stroke order couldn't be loaded for every character. Try again when you're online.",
  retry: 'Try again',
  export: 'Export PDF',
  exporting: 'Creating PDF…',
  exportFailed: 'PDF export failed. Please try again.',
};
