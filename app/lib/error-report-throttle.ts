export const DEDUPE_WINDOW_MS = 600_000;
export const MAX_REPORTS_PER_MINUTE = 5;
export const MAX_REPORTS_PER_RUN = 40;

const MINUTE_MS = 60_000;
const REMEMBERED_SIGNATURES = 100;

/** Lets an error through once in ten minutes, and only so many in a minute and in a run. */
export class ErrorReportThrottle {
  private sentThisRun = 0;
  private sentTimes: number[] = [];
  private readonly signatures = new Map<string, { sentAt: number; held: number }>();

  /** Null holds the report back; else it tells how many like it were held back before. */
  admit(signature: string, now: number): { repeats: number } | null {
    const known = this.signatures.get(signature);
    this.sentTimes = this.sentTimes.filter((sentAt) => now - sentAt < MINUTE_MS);
    const recent = known !== undefined && now - known.sentAt < DEDUPE_WINDOW_MS;
    const full = this.sentTimes.length >= MAX_REPORTS_PER_MINUTE || this.sentThisRun >= MAX_REPORTS_PER_RUN;
    if (recent || full) {
      if (known) known.held += 1;
      return null;
    }
    this.signatures.delete(signature);
    this.signatures.set(signature, { sentAt: now, held: 0 });
    const [oldest] = this.signatures.keys();
    if (this.signatures.size > REMEMBERED_SIGNATURES && oldest !== undefined) this.signatures.delete(oldest);
    this.sentTimes.push(now);
    this.sentThisRun += 1;
    return { repeats: known?.held ?? 0 };
  }
}
