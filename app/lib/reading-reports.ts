import type { ArticleProgress, ContractInputs } from '@wendle/common/contract';
import { createEmitter } from '@/platform/emitter';
import type { FastStore } from '@/platform/fast-store';
import { currentUserId } from './current-user';
import { reportError } from './error-reporting';
import { fastPreferenceStore } from './fast-preference-store';
import { growingPauses } from './growing-pauses';
import { isWhole } from './kept-records';
import { mobileRpc } from './mobile-rpc';
import { isNetworkError, isRefusedForGood } from './query-client';
import { askInTime } from './timed-request';

type Inputs = ContractInputs['app']['learning'];

/** What the server is to know of somebody's reading. */
export type ReadingReport =
  | { kind: 'time'; input: Inputs['recordReading'] }
  | { kind: 'audio'; input: Inputs['recordAudio'] }
  | { kind: 'summary'; input: Inputs['recordReadingSummary'] };

type OwnReport = ReadingReport & { userId: string };

/** Gets the version's marks where the server tells them. */
type OnTaken = (marks: ArticleProgress | null) => void;

/** The server takes no more in one call. */
const MOST_SECONDS = 15;
/** The marks of an open story wait meanwhile, and to send a report twice does little harm. */
const ANSWER_LIMIT_MS = 15_000;

const PLACE = { articleId: 'string', articleVersionId: 'string', localDate: 'string' } as const;
const areWhole = isWhole<OwnReport[]>([
  { kind: 'time', userId: 'string', input: { ...PLACE, seconds: 'number' } },
  { kind: 'audio', userId: 'string', input: PLACE },
  {
    kind: 'summary',
    userId: 'string',
    input: {
      ...PLACE,
      activeSeconds: 'number',
      progressRatio: 'number',
      reachedEnd: 'boolean',
      lookupCount: 'number',
      distinctLookups: 'number',
    },
  },
]);

/** Each report lies here until the server has answered: the line may be dead, and the app may be stopped. */
const store = fastPreferenceStore<{ reports: readonly OwnReport[] }>({
  key: 'wendle.reading-reports.v1',
  defaults: { reports: [] },
  parse: ({ reports }) => ({
    reports: Array.isArray(reports) ? reports.filter((report) => areWhole([report])) : [],
  }),
});

const caughtUp = createEmitter();
/** Accounts of which the server doesn't know everything that it could. */
const behind = new Set<string>();
/** Who waits for the answer, by the report's name. */
const waiting = new Map<string, OnTaken>();
const nextTry = growingPauses(() => {
  send();
});
let sending: Promise<void> | null = null;

export function installReadingReportStorage(storage: Pick<FastStore, 'getString' | 'set'>): void {
  store.install(storage);
  behind.clear();
  for (const { userId } of store.get().reports) behind.add(userId);
}

/** Tells the server what somebody has read: at once, or as soon as it can be reached. */
export const readingReports = {
  /** For whoever is signed in. Nobody is called once the app was stopped. */
  add(report: ReadingReport, onTaken?: OnTaken): void {
    const userId = currentUserId();
    if (userId === null) return;
    const own = { ...report, userId };
    if (onTaken) waiting.set(nameOf(own), onTaken);
    change((reports) => withReport(reports, own));
    send();
  },
  /** Sends what waits of whoever is signed in. Resolves when that was tried. */
  send,
  /** An account that is gone takes its reading along. */
  forget: (userId: string): void => change((reports) => reports.filter((report) => report.userId !== userId)),
  /** Hears when the server knows everything again after some of it had to wait. */
  onCaughtUp: caughtUp.add,
};

function send(): Promise<void> {
  if (!nextReport()) return Promise.resolve();
  sending ??= sendWaiting();
  return sending;
}

/** One by one, the oldest first: a story counts as read on the day on which enough of it was. */
async function sendWaiting(): Promise<void> {
  let isReached = true;
  for (let report = nextReport(); report && isReached; report = nextReport())
    isReached = await deliver(report);
  sending = null;
  if (!isReached) return nextTry.wait();
  nextTry.end();
  const userId = currentUserId();
  if (userId !== null && behind.delete(userId)) caughtUp.emit();
}

/** False when it has to wait, and the others with it. */
async function deliver(whole: OwnReport): Promise<boolean> {
  const report = withSeconds(whole, Math.min(secondsOf(whole), MOST_SECONDS));
  let marks: ArticleProgress | null;
  try {
    marks = await askInTime((signal) => tell(report, signal), undefined, ANSWER_LIMIT_MS);
  } catch (error) {
    if (isRefusedForGood(error)) {
      change((reports) => withoutReport(reports, whole));
      return true;
    }
    behind.add(report.userId);
    // The server may stumble over this one alone.
    if (!isNetworkError(error)) change((reports) => withReportLast(reports, report));
    return false;
  }
  const onTaken = waiting.get(nameOf(report));
  change((reports) => withoutReport(reports, report));
  try {
    onTaken?.(marks);
  } catch (error) {
    // Whoever fails at an answer holds up no other report.
    reportError(error, { source: 'app.global' });
  }
  return true;
}

async function tell(report: OwnReport, signal: AbortSignal): Promise<ArticleProgress | null> {
  const { learning } = mobileRpc.app;
  if (report.kind === 'time') return learning.recordReading(report.input, { signal });
  if (report.kind === 'audio') await learning.recordAudio(report.input, { signal });
  else await learning.recordReadingSummary(report.input, { signal });
  return null;
}

function nextReport(): OwnReport | undefined {
  const userId = currentUserId();
  return store.get().reports.find((report) => report.userId === userId);
}

function change(rule: (reports: readonly OwnReport[]) => readonly OwnReport[]): void {
  store.update(({ reports }) => ({ reports: rule(reports) }));
  const names = new Set(store.get().reports.map(nameOf));
  for (const name of waiting.keys()) if (!names.has(name)) waiting.delete(name);
}

/** Time at the same place on the same day adds up, and one report is enough of a narration heard to its end. */
function withReport(reports: readonly OwnReport[], report: OwnReport): readonly OwnReport[] {
  if (!reports.some((other) => isSame(other, report))) return [...reports, report];
  return reports.map((other) =>
    isSame(other, report) ? withSeconds(other, secondsOf(other) + secondsOf(report)) : other,
  );
}

/** What remains once the server has taken a report, which may be a part of one here. */
const withoutReport = (reports: readonly OwnReport[], report: OwnReport): readonly OwnReport[] =>
  reports.flatMap((other) => {
    if (!isSame(other, report)) return other;
    const seconds = secondsOf(other) - secondsOf(report);
    return seconds > 0 ? withSeconds(other, seconds) : [];
  });

const withReportLast = (reports: readonly OwnReport[], report: OwnReport): readonly OwnReport[] => [
  ...reports.filter((other) => !isSame(other, report)),
  ...reports.filter((other) => isSame(other, report)),
];

/** Each summary stands for itself. */
const isSame = (one: OwnReport, other: OwnReport): boolean =>
  one === other || (one.kind !== 'summary' && nameOf(one) === nameOf(other));

const nameOf = ({ userId, kind, input }: OwnReport): string =>
  [userId, kind, input.articleVersionId, input.localDate].join(' ');

const secondsOf = (report: OwnReport): number => (report.kind === 'time' ? report.input.seconds : 0);

const withSeconds = (report: OwnReport, seconds: number): OwnReport =>
  report.kind === 'time' ? { ...report, input: { ...report.input, seconds } } : report;
