import { type ShareOptions, shareFile } from '@/platform/share';

interface PdfFile {
  uri: string;
  name: string;
}

/** Hands a PDF to the system's share sheet. Android never tells whether somebody picked a target there. */
export const sharePdfFile = (
  file: PdfFile,
  { title, ...options }: Omit<ShareOptions, 'dialogTitle'> & { title: string },
): Promise<void> => shareFile({ ...file, mimeType: 'application/pdf' }, { dialogTitle: title, ...options });
