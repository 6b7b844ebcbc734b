/*
 * Holds clips in a map by key, asks for the addresses that are missing and, if a download is set,
 * fetches files for them. `warm` tags entries with a scope and starts that work, then cancels and
 * trims what no scope wants; `lookup` and `wait` read what has come of it. The map's order serves
 * as the order of age. A request or download may end after its entry was given up, so its result
 * is checked against the abort signal or the map before it is kept.
 */
import type { SpeechRequest } from '@wendle/common/speech-client';

export interface SpeechClip {
  request: SpeechRequest;
  /** An address that is known without asking. */
  audioUrl?: string | null;
}

interface PrefetcherSettings {
  resolve: (request: SpeechRequest, signal: AbortSignal) => Promise<string | null | undefined>;
  /** Gives the address of a local file. */
  download?: (url: string) => Promise<string>;
  discard?: (local: string) => void;
  maxClips?: number;
  urlTtlMs?: number;
  now?: () => number;
}

interface Entry {
  readonly key: string;
  url: string | null;
  local: string | null;
  /**
   * Set when the entry is made and again when an address arrives; the age of the address counts
   * from here.
   */
  resolvedAt: number;
  resolution: { readonly cancel: AbortController; readonly result: Promise<string | null> } | null;
  downloading: boolean;
  /**
   * An entry with an empty set may stay for later use, but it can be trimmed.
   */
  readonly scopes: Set<string>;
}

/** Keeps speech at hand that is likely to be heard next. Each scope names the clips that it wants. */
export class SpeechPrefetcher {
  /** Least recently wanted first. */
  private readonly entries = new Map<string, Entry>();
  private readonly settings;

  constructor(settings: PrefetcherSettings) {
    this.settings = { maxClips: 30, urlTtlMs: 30 * 60_000, now: Date.now, ...settings };
  }

  /** The scope wants these clips, and no others any more. */
  warm(scope: string, clips: readonly SpeechClip[]): void {
    const wanted = new Set<string>();
    for (const clip of clips) {
      const key = speechClipKey(clip);
      // A clip listed twice is taken once.
      if (wanted.has(key)) continue;
      wanted.add(key);
      const entry = this.take(key, clip);
      entry.scopes.add(scope);
      // With an address at hand only the file may be lacking, and `store` returns at once if it is
      // there or on its way. Without one, a request that already runs is shared.
      if (entry.url) this.store(entry);
      else if (!entry.resolution) this.resolve(entry, clip.request);
    }
    for (const entry of [...this.entries.values()]) {
      // `delete` is true only if the scope was in the set, so entries that had already been left
      // are not cancelled again.
      const isLeft = !wanted.has(entry.key) && entry.scopes.delete(scope) && entry.scopes.size === 0;
      if (isLeft) this.cancel(entry);
    }
    // Comes last, when the new wishes are marked and the old ones removed, so it drops nothing
    // that was just wanted.
    this.trim();
  }

  release(scope: string): void {
    this.warm(scope, []);
  }

  /** An address that can be played now. */
  lookup(clip: SpeechClip): string | null {
    const entry = this.entries.get(speechClipKey(clip));
    if (!entry) return null;
    // A local file is good whatever the age of the address it came from.
    if (entry.local || !this.isOutdated(entry, clip)) return entry.local ?? entry.url;
    this.forget(entry);
    return null;
  }

  /** Also waits for an address that is being asked for, but asks for none itself. */
  async wait(clip: SpeechClip, signal: AbortSignal): Promise<string | null> {
    const known = this.lookup(clip);
    // Read after `lookup`, which may have removed an outdated entry; then there is nothing to wait
    // for.
    const resolution = this.entries.get(speechClipKey(clip))?.resolution;
    if (known || !resolution || signal.aborted) return known;
    return new Promise((settle) => {
      const giveUp = () => settle(null);
      signal.addEventListener('abort', giveUp, { once: true });
      resolution.result.then((url) => {
        signal.removeEventListener('abort', giveUp);
        settle(url);
      });
    });
  }

  snapshot() {
    return Array.from(this.entries.values(), ({ key, url, local, resolution, scopes }) => ({
      key,
      url,
      local,
      pending: resolution !== null,
      scopes: [...scopes],
    }));
  }

  private take(key: string, clip: SpeechClip): Entry {
    const known = this.entries.get(key);
    // An outdated address without a file is thrown away here, so that the new entry below has no
    // address and `warm` asks again.
    if (known && !known.local && this.isOutdated(known, clip)) this.forget(known);
    const entry = this.entries.get(key) ?? {
      key,
      url: clip.audioUrl || null,
      local: null,
      resolvedAt: this.settings.now(),
      resolution: null,
      downloading: false,
      scopes: new Set<string>(),
    };
    // Setting a key that exists would keep its old place in the map; deleting it first moves the
    // entry to the end, as the latest wanted.
    this.entries.delete(key);
    this.entries.set(key, entry);
    return entry;
  }

  /** The service's addresses serve for a while only. */
  private isOutdated({ url, resolvedAt }: Entry, { audioUrl }: SpeechClip): boolean {
    return url !== null && !audioUrl && this.settings.now() - resolvedAt > this.settings.urlTtlMs;
  }

  private resolve(entry: Entry, request: SpeechRequest): void {
    const cancel = new AbortController();
    const ask = async () => {
      // Puts the call of the resolver off until the running `warm` has finished its bookkeeping.
      await null;
      const url = await this.settings.resolve(request, cancel.signal).catch(() => null);
      // After a cancel the field is null or belongs to a newer request, which must not be wiped.
      if (entry.resolution?.cancel === cancel) entry.resolution = null;
      if (!url || cancel.signal.aborted) {
        // Without an address the entry is of no use, and removing it lets the next `warm` ask
        // again. The check spares a newer entry under the same key.
        if (!entry.url && this.isCurrent(entry)) this.entries.delete(entry.key);
        return null;
      }
      entry.url = url;
      entry.resolvedAt = this.settings.now();
      if (entry.scopes.size > 0) this.store(entry);
      return url;
    };
    entry.resolution = { cancel, result: ask() };
  }

  private async store(entry: Entry): Promise<void> {
    const { url } = entry;
    const { download } = this.settings;
    if (!download || !url || entry.local || entry.downloading) return;
    entry.downloading = true;
    try {
      const local = await download(url);
      // During the download the entry may have been forgotten or replaced; then the file has no
      // owner and goes.
      if (this.isCurrent(entry) && entry.url === url) entry.local = local;
      else this.discard(local);
    } catch {
      // The next wish for the clip tries again.
    } finally {
      entry.downloading = false;
    }
  }

  private cancel(entry: Entry): void {
    if (!entry.resolution) return;
    entry.resolution.cancel.abort();
    entry.resolution = null;
    // An entry that has its address stays for reuse until `trim` needs the room.
    if (!entry.url) this.entries.delete(entry.key);
  }

  private forget(entry: Entry): void {
    entry.resolution?.cancel.abort();
    // Must come before the discard, which would otherwise find this very entry and take the file
    // for shared.
    this.entries.delete(entry.key);
    if (entry.local) this.discard(entry.local);
  }

  /** Two clips may have come to the same file. */
  private discard(local: string): void {
    const isShared = [...this.entries.values()].some((entry) => entry.local === local);
    if (!isShared) this.settings.discard?.(local);
  }

  private trim(): void {
    for (const entry of [...this.entries.values()]) {
      // Walks from the oldest entry and stops as soon as the count fits. If all entries are
      // wanted, the map stays above the limit.
      if (this.entries.size <= this.settings.maxClips) return;
      if (entry.scopes.size === 0) this.forget(entry);
    }
  }

  private isCurrent(entry: Entry): boolean {
    return this.entries.get(entry.key) === entry;
  }
}

export function speechClipKey({ request, audioUrl }: SpeechClip): string {
  // A given address outranks the request, so the same word with and without an address makes two
  // entries.
  if (audioUrl) return `url:${audioUrl}`;
  switch (request.kind) {
    case 'example':
      return `example:${request.exampleId}:${request.audioRevision ?? ''}`;
    case 'vocabulary':
      return `vocabulary:${request.pronunciationId}`;
    case 'kana':
      return `kana:${request.kana}`;
    default:
      return `${request.kind}:${request.text}:${request.reading ?? ''}`;
  }
}
