import type { WritingWorksheet } from '@wendle/common/writing-worksheet';
import { sharePdfFile } from '@/lib/share-pdf';
import { cacheFiles } from '@/platform/files';
import { printFile, printToCache } from '@/platform/print';
import type { ShareOptions } from '@/platform/share';

export type WorksheetExportMode = 'share' | 'print';

export type WorksheetExportResult = { status: 'shared'; uri: string } | { status: 'cancelled' };

/** Makes a PDF and hands it on. Whoever aborts it before that leaves no file behind. */
export async function exportWorksheetPdf(
  worksheet: WritingWorksheet,
  signal: AbortSignal,
  options?: ShareOptions,
  mode: WorksheetExportMode = 'share',
): Promise<WorksheetExportResult> {
  if (signal.aborted) return { status: 'cancelled' };
  const name = fileName(worksheet);
  try {
    await printToCache(worksheet, name);
    const uri = (await cacheFiles.sizeOf(name)) > 0 ? await cacheFiles.addressOf(name) : null;
    if (!uri) throw new Error('Empty worksheet PDF');
    if (!signal.aborted) {
      if (mode === 'print') await printFile(uri);
      else await sharePdfFile({ uri, name }, { ...options, title: shareTitle(worksheet) });
      return { status: 'shared', uri };
    }
  } catch (error) {
    if (!signal.aborted) throw error;
  }
  await cacheFiles.remove(name);
  return { status: 'cancelled' };
}

function fileName({ entry, entries = [entry] }: WritingWorksheet): string {
  const words = entries.length > 1 ? `${entry.text}-${entries.length}-words` : entry.text;
  return `wendle-${words}-${Date.now()}-worksheet.pdf`;
}

const shareTitle = ({ entry, entries = [entry] }: WritingWorksheet) =>
  `${entries.map(({ text }) => text).join('、')} · Wendle`;
