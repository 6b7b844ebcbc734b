import { File, Paths } from 'expo-file-system';
import * as Print from 'expo-print';

export interface PrintDocument {
  /** All pages, with the style for paper. */
  html: string;
  /** The same pages one by one, for a browser, which prints only through its own dialog. */
  pages: { svg: string; width: number; height: number }[];
}

/** Android cuts both to whole points; one less, and a blank page would follow each page. */
const A4 = { width: 596, height: 842 };

/** Puts the document as a PDF on A4 into the cache folder, under that name. */
export async function printToCache({ html }: PrintDocument, name: string): Promise<void> {
  const { uri } = await Print.printToFileAsync({ html, ...A4 });
  const printed = new File(uri);
  try {
    await printed.move(new File(Paths.cache, name), { overwrite: true });
  } catch (error) {
    printed.delete();
    throw error;
  }
}

/** Opens the system's print dialog for a PDF. */
export async function printFile(uri: string): Promise<void> {
  await Print.printAsync({ uri });
}
