import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react';
import type { ArticleDetail } from '@wendle/common/contract';
import { createElement } from 'react';
import type { ViewToken } from 'react-native';
import { beforeEach, expect, test, vi } from 'vitest';
import { type ReadingReport, readingReports } from '@/lib/reading-reports';
import { narratedArticle } from '../audio/testing/narrated-article';
import { useReadingSummary } from './use-reading-summary';

const { reading } = vi.hoisted(() => ({ reading: { now: true } }));
vi.mock('@/lib/mobile-rpc', () => ({}));
vi.mock('./use-is-reading', () => ({ useIsReading: () => reading.now }));

function article(versionId: string): ArticleDetail {
  const detail = narratedArticle();
  return { ...detail, version: { ...detail.version, id: versionId } };
}

const client = new QueryClient();

function open(signedIn = true) {
  const initialProps = { versionId: 'n4', signedIn };
  const hook = renderHook(({ versionId, signedIn }) => useReadingSummary(article(versionId), signedIn, 3), {
    initialProps,
    wrapper: ({ children }) => createElement(QueryClientProvider, { client }, children),
  });
  return {
    ...hook,
    see: (...indexes: number[]) =>
      hook.result.current.viewability.onViewableItemsChanged({
        viewableItems: indexes.map((index) => ({ index }) as ViewToken),
      }),
    read: (now: boolean) => {
      reading.now = now;
      hook.rerender(initialProps);
    },
  };
}

const pass = (seconds: number) => act(() => vi.advanceTimersByTime(seconds * 1_000));

const reports: ReadingReport['input'][] = [];
const takeReports = () => reports.splice(0);

beforeEach(() => {
  vi.useFakeTimers();
  reading.now = true;
  vi.spyOn(readingReports, 'add').mockImplementation(({ input }) => void reports.push(input));
});

test('each interruption reports once what happened since the last one', () => {
  const visit = open();
  pass(30);
  visit.see(0, 1);
  visit.see(1, 2);
  for (const word of ['猫', '猫', '犬']) visit.result.current.noteLookup(word);
  visit.read(false);
  expect(takeReports()).toEqual([
    expect.objectContaining({
      articleVersionId: 'n4',
      activeSeconds: 30,
      progressRatio: 1,
      reachedEnd: true,
      lookupCount: 3,
      distinctLookups: 2,
    }),
  ]);

  pass(600);
  visit.read(true);
  pass(10);
  visit.rerender({ versionId: 'n5', signedIn: true });
  expect(takeReports()).toEqual([
    expect.objectContaining({ articleVersionId: 'n4', activeSeconds: 10, progressRatio: 0, lookupCount: 0 }),
  ]);

  pass(7);
  visit.unmount();
  expect(takeReports()).toEqual([
    expect.objectContaining({ articleVersionId: 'n5', activeSeconds: 7, reachedEnd: false }),
  ]);
});

test("the day's plan is asked for again once the server has taken a visit", () => {
  const isStale = () => client.getQueryState(['today-plan'])?.isInvalidated;
  client.setQueryData(['today-plan'], 'plan');
  const visit = open();
  pass(42);
  visit.unmount();
  expect(isStale()).toBe(false);
  const [, onTaken] = vi.mocked(readingReports.add).mock.lastCall ?? [];
  onTaken?.(null);
  expect(isStale()).toBe(true);
  takeReports();
});

test('glances and guests are not reported', () => {
  const glance = open();
  pass(4.4);
  glance.unmount();
  const guest = open(false);
  pass(60);
  guest.unmount();
  expect(takeReports()).toEqual([]);
});
