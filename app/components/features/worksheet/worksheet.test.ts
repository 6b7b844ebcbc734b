import { QueryClient } from '@tanstack/react-query';
import type { StrokeData } from '@wendle/common';
import { beforeEach, expect, it, vi } from 'vitest';
import { strokeDataQueryOptions } from '../strokes/use-stroke-data';
import { exportWorksheetPdf } from './export-worksheet-pdf';
import { prepareWritingWorksheet } from './writing-worksheet-query';

const files = vi.hoisted(() => new Map<string, string>());
const steps = vi.hoisted(() => ({ print: vi.fn(), share: vi.fn() }));

vi.mock('@/platform/files', () => ({
  cacheFiles: {
    sizeOf: async (path: string) => files.get(path)?.length ?? 0,
    addressOf: async (path: string) => `file:///${path}`,
    remove: async (path: string) => files.delete(path),
  },
}));
vi.mock('@/platform/print', () => ({
  printToCache: async (_: unknown, name: string) => files.set(name, (await steps.print()) ?? '%PDF'),
  printFile: async () => {},
}));
vi.mock('@/platform/share', () => ({ shareFile: steps.share }));

const labels = { writing: 'Writing', credit: 'KanjiVG' };

function preparedWith(s: string[]) {
  const client = new QueryClient();
  const data: StrokeData = { v: 1, c: '一', s, n: s.map(() => null) };
  client.setQueryData(strokeDataQueryOptions('一').queryKey, data);
  return prepareWritingWorksheet(client, { text: '一', reading: 'いち', definition: 'one' }, labels);
}
const worksheet = await preparedWith(['M1,2h3']);

beforeEach(() => {
  files.clear();
  steps.print.mockReset();
  steps.share.mockReset();
});

it('refuses strokes that are no paths', async () => {
  await expect(preparedWith(['M1,2"/><script>'])).rejects.toThrow('Malformed worksheet stroke paths: 一');
  await expect(preparedWith([' '])).rejects.toThrow('Malformed');
});

it('shares a PDF under the name of its words', async () => {
  const entries = [worksheet.entry, { ...worksheet.entry, text: '二' }];
  const result = await exportWorksheetPdf({ ...worksheet, entries }, new AbortController().signal);
  const [name] = [...files.keys()];
  expect(name).toMatch(/^wendle-一-2-words-\d+-worksheet\.pdf$/);
  expect(result).toEqual({ status: 'shared', uri: `file:///${name}` });
  expect(steps.share).toHaveBeenCalledWith(expect.objectContaining({ name }), {
    dialogTitle: '一、二 · Wendle',
  });
});

it.each([
  ['is printed', () => undefined],
  ['fails to print', () => Promise.reject(new Error('No printer'))],
])('leaves no file behind when the sheet closes while it %s', async (_, outcome) => {
  const controller = new AbortController();
  steps.print.mockImplementation(() => {
    controller.abort();
    return outcome();
  });
  expect(await exportWorksheetPdf(worksheet, controller.signal)).toEqual({ status: 'cancelled' });
  expect(files.size).toBe(0);
  expect(steps.share).not.toHaveBeenCalled();
});

it('tells of a PDF that came out empty', async () => {
  steps.print.mockResolvedValue('');
  await expect(exportWorksheetPdf(worksheet, new AbortController().signal)).rejects.toThrow(
    'Empty worksheet PDF',
  );
});
