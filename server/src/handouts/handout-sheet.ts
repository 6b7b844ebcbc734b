import PDFDocument from 'pdfkit';
import type { Handout } from './compose-handout';
import { registerFonts, setText, type TextPiece, type TextStyle } from './handout-text';

export const COLORS = {
  brand: '#b33a3a',
  soft: '#f7ede6',
  muted: '#695b50',
  line: '#d3c8b6',
  trace: '#c4beb4',
};

const MARGIN = 44;
const FOOTER_HEIGHT = 28;

export type Sheet = ReturnType<typeof createSheet>;

/** Paper that fills from the top; whoever draws asks for the room first. */
export function createSheet({ paper }: Pick<Handout, 'paper'>, title: string) {
  const document = new PDFDocument({
    size: paper === 'a4' ? 'A4' : 'LETTER',
    margin: 0,
    bufferPages: true,
    info: { Title: title, Author: 'Wendle' },
  });
  registerFonts(document);
  const { width: pageWidth, height: pageHeight } = document.page;
  const bottom = pageHeight - MARGIN - FOOTER_HEIGHT;
  const sheet = {
    document,
    left: MARGIN,
    width: pageWidth - 2 * MARGIN,
    top: MARGIN,
    /** Begins a new page where the height doesn't fit. */
    ensure(height: number) {
      if (sheet.top + height > bottom) sheet.startPage();
    },
    startPage() {
      document.addPage();
      sheet.top = MARGIN;
    },
    set: (pieces: readonly TextPiece[] | string, width: number, style: TextStyle) =>
      setText(document, typeof pieces === 'string' ? [{ text: pieces }] : pieces, width, style),
    /** Puts a text into the whole width and goes on below it. */
    write(pieces: readonly TextPiece[] | string, style: TextStyle, indent = 0) {
      const block = sheet.set(pieces, sheet.width - indent, style);
      sheet.ensure(block.height);
      block.draw(sheet.left + indent, sheet.top);
      sheet.top += block.height;
    },
    rule(x: number, y: number, width: number, color = COLORS.line) {
      document
        .moveTo(x, y)
        .lineTo(x + width, y)
        .lineWidth(0.7)
        .strokeColor(color)
        .stroke();
    },
    async finish(footer: string): Promise<Uint8Array> {
      const { count } = document.bufferedPageRange();
      for (let page = 0; page < count; page++) {
        document.switchToPage(page);
        const y = pageHeight - MARGIN - 6;
        const style = { size: 8, color: COLORS.muted };
        const number = sheet.set(`${page + 1} / ${count}`, sheet.width, style);
        sheet.set(footer, sheet.width, style).draw(sheet.left, y);
        number.draw(sheet.left + sheet.width - number.width, y);
      }
      const chunks: Uint8Array[] = [];
      document.end();
      for await (const chunk of document) chunks.push(chunk as Uint8Array);
      return Buffer.concat(chunks);
    },
  };
  return sheet;
}
