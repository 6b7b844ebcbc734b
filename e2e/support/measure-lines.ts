import type { Page } from '@playwright/test';

export interface Glyphs {
  text: string;
  left: number;
  right: number;
  /** Where the characters stand, from the page's top. */
  baseLine: number;
}

export interface ReadingOverKanji extends Glyphs {
  kanji: Glyphs;
}

export interface MeasuredLine {
  texts: Glyphs[];
  readings: ReadingOverKanji[];
}

/** The Japanese text on the page line by line, as it was really drawn. */
export function measureLines(page: Page, fontSize: number): Promise<MeasuredLine[][]> {
  return page.evaluate(async (textSize) => {
    await document.fonts.ready;
    const pen = document.createElement('canvas').getContext('2d');
    if (!pen) throw new Error('This browser draws no text on a canvas');

    const measure = (node: Node): Glyphs & { size: number } => {
      const style = getComputedStyle(node.parentElement ?? document.body);
      pen.font = `${style.fontWeight} ${style.fontSize} ${style.fontFamily}`;
      const { fontBoundingBoxAscent, fontBoundingBoxDescent } = pen.measureText('永');
      const range = document.createRange();
      range.selectNodeContents(node);
      const { left, right, top, bottom } = range.getBoundingClientRect();
      return {
        text: node.textContent ?? '',
        left,
        right,
        baseLine: (top + bottom + fontBoundingBoxAscent - fontBoundingBoxDescent) / 2,
        size: Number.parseFloat(style.fontSize),
      };
    };

    const paragraphs = [...document.querySelectorAll('[lang=ja]')].filter((element) =>
      element.querySelector('button'),
    );
    return paragraphs.map((paragraph) => {
      const lines: MeasuredLine[] = [];
      const walker = document.createTreeWalker(paragraph, NodeFilter.SHOW_TEXT);
      const readings: ReadingOverKanji[] = [];
      let last: Glyphs | undefined;
      for (let node = walker.nextNode(); node; node = walker.nextNode()) {
        const glyphs = measure(node);
        if (glyphs.size === textSize) {
          last = glyphs;
          const line = lines.find(({ texts: [first] }) => {
            return first && Math.abs(first.baseLine - glyphs.baseLine) < textSize / 2;
          });
          if (line) line.texts.push(glyphs);
          else lines.push({ texts: [glyphs], readings: [] });
        } else if (last && glyphs.baseLine < last.baseLine) {
          readings.push({ ...glyphs, kanji: last });
        }
      }
      for (const reading of readings) {
        lines.find(({ texts }) => texts.includes(reading.kanji))?.readings.push(reading);
      }
      return lines;
    });
  }, fontSize);
}
