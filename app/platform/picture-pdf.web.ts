/**
 * Builds a PDF in memory from JPEG pictures, one to a page. Every piece goes through one writer
 * that counts bytes, because the table at the end lists where each object starts. Objects are
 * numbered in the order they are written, so the references computed beforehand hold only while
 * that order stays.
 */
export interface PagePicture {
  jpeg: Uint8Array<ArrayBuffer>;
  /** In pixels. */
  width: number;
  height: number;
}

/** In points. */
const A4 = { width: 595.28, height: 841.89 };

/** A PDF of A4 pages, each filled by one picture. */
export function picturesToPdf(pictures: readonly PagePicture[]): Blob {
  const parts: (string | Uint8Array<ArrayBuffer>)[] = [];
  const offsets: number[] = [];
  // Counts a string's characters as bytes, which holds only while all text written here is ASCII.
  let length = 0;
  const write = (...pieces: (string | Uint8Array<ArrayBuffer>)[]) => {
    for (const piece of pieces) {
      parts.push(piece);
      length += piece.length;
    }
  };
  const writeObject = (...content: (string | Uint8Array<ArrayBuffer>)[]) => {
    offsets.push(length);
    write(`${offsets.length} 0 obj\n`, ...content, '\nendobj\n');
  };

  // The catalogue and the list of pages are objects 1 and 2; then three for each page.
  const pageIds = pictures.map((_, index) => 3 + index * 3);
  write('%PDF-1.4\n');
  writeObject('<</Type/Catalog/Pages 2 0 R>>');
  writeObject(`<</Type/Pages/Count ${pictures.length}/Kids[${pageIds.map((id) => `${id} 0 R`).join(' ')}]>>`);
  for (const [index, { jpeg, width, height }] of pictures.entries()) {
    // The second picture has index 1: page 6, drawing commands 7, image 8.
    const id = 3 + index * 3;
    // Stretches the picture over the whole sheet, whatever its own proportions.
    const draw = `${A4.width} 0 0 ${A4.height} 0 0 cm /P Do`;
    writeObject(
      `<</Type/Page/Parent 2 0 R/MediaBox[0 0 ${A4.width} ${A4.height}]`,
      `/Resources<</XObject<</P ${id + 2} 0 R>>>>/Contents ${id + 1} 0 R>>`,
    );
    writeObject(`<</Length ${draw.length}>>stream\n${draw}\nendstream`);
    writeObject(
      `<</Type/XObject/Subtype/Image/Width ${width}/Height ${height}/ColorSpace/DeviceRGB`,
      `/BitsPerComponent 8/Filter/DCTDecode/Length ${jpeg.length}>>stream\n`,
      jpeg,
      '\nendstream',
    );
  }
  const start = length;
  // Each entry must be exactly 20 bytes long, hence the padding and the space before the line
  // break.
  const entries = offsets.map((offset) => `${String(offset).padStart(10, '0')} 00000 n \n`);
  // One more for the free entry 0: two pages make 8 objects and a size of 9.
  const size = offsets.length + 1;
  write(`xref\n0 ${size}\n0000000000 65535 f \n`, ...entries);
  write(`trailer\n<</Size ${size}/Root 1 0 R>>\nstartxref\n${start}\n%%EOF\n`);
  return new Blob(parts, { type: 'application/pdf' });
}
