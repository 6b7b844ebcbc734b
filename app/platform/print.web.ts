import { writeCacheFile } from './files.web';
import { type PagePicture, picturesToPdf } from './picture-pdf.web';
import type { PrintDocument } from './print';

export type { PrintDocument } from './print';

/** Some 190 dots an inch: sharp on paper, and twenty pages take seconds. */
const PIXELS_PER_UNIT = 2;

/** A browser can't print into a file, so each page becomes a picture in a PDF of our own. */
export async function printToCache({ pages }: PrintDocument, name: string): Promise<void> {
  const pictures: PagePicture[] = [];
  for (const page of pages) pictures.push(await drawPage(page));
  await writeCacheFile(name, picturesToPdf(pictures));
}

async function drawPage({ svg, width, height }: PrintDocument['pages'][number]): Promise<PagePicture> {
  // A canvas of the page itself would wait for the browser to be idle, page after page.
  const canvas = new OffscreenCanvas(width * PIXELS_PER_UNIT, height * PIXELS_PER_UNIT);
  const image = new Image(canvas.width, canvas.height);
  // Alone, the drawing doesn't have the font of the page's style.
  const drawing = svg.replace('<svg ', '<svg font-family="system-ui, sans-serif" ');
  image.src = `data:image/svg+xml;charset=utf-8,${encodeURIComponent(drawing)}`;
  await image.decode();
  canvas.getContext('2d')?.drawImage(image, 0, 0, canvas.width, canvas.height);
  const jpeg = await canvas.convertToBlob({ type: 'image/jpeg', quality: 0.9 });
  return { jpeg: new Uint8Array(await jpeg.arrayBuffer()), width: canvas.width, height: canvas.height };
}

/** The browser's dialog, for a frame that nobody sees. It goes with the next one, since no event tells of its end. */
export async function printFile(uri: string): Promise<void> {
  const id = 'wendle-print';
  document.getElementById(id)?.remove();
  const frame = document.createElement('iframe');
  frame.id = id;
  frame.ariaHidden = 'true';
  frame.style.cssText = 'position:fixed;width:0;height:0;border:0';
  frame.src = uri;
  frame.addEventListener('load', () => frame.contentWindow?.print());
  document.body.append(frame);
}
