/*
 * Sends the home page's requests at launch and keeps each answer for the screen that asks later.
 * startEarlyHome parks one promise; start fills it either with a guest's article list or with the
 * plan and sidebar of the last remembered account, and the takeEarly functions draw from it
 * through take. An answer is handed over only when account, request and session token match those
 * it was asked with; otherwise the caller gets undefined.
 */
import type { PrimaryLanguageCode } from '@wendle/common';
import type { ContractAnswers, ContractInputs } from '@wendle/common/contract';
import type { ArticleListQuery } from './articles/article-filters';
import type { ArticleSummary } from './articles/article-summary';
import type { PaginatedPage } from './articles/fetch-articles';
import { createMemoryStorage } from './local-cache';
import { timedRequest } from './timed-request';

type TodayRequest = ContractInputs['app']['today']['get'];
type TodayAnswer = ContractAnswers['app']['today']['get'];
type SidebarRequest = { localDate: string };
type SidebarAnswer = ContractAnswers['app']['learning']['sidebar'];
type ArticlesAnswer = PaginatedPage<ArticleSummary>;

interface LaunchHintStorage {
  getString(key: string): string | undefined;
  set(key: string, value: string): void;
  remove(key: string): void;
}

export interface EarlyHomeConfiguration {
  readToken: () => Promise<string | null>;
  readAccountLanguage: (userId: string) => PrimaryLanguageCode | null;
  readGuestLanguage: () => Promise<PrimaryLanguageCode | null>;
  /** Told the learning language as soon as it is known. */
  onLanguage: (language: PrimaryLanguageCode) => void;
  todayRequest: (language: PrimaryLanguageCode) => TodayRequest;
  guestArticleParams: (language: PrimaryLanguageCode) => ArticleListQuery;
  fetchToday: (request: TodayRequest, signal: AbortSignal) => Promise<TodayAnswer>;
  fetchSidebar: (request: SidebarRequest, signal: AbortSignal) => Promise<SidebarAnswer>;
  fetchGuestArticles: (params: ArticleListQuery, signal: AbortSignal) => Promise<ArticlesAnswer>;
}

/** A request on its way before any screen has asked for it. */
interface EarlySlot<Answer> {
  /** The request as it was sent. */
  key: string;
  /**
   * Compared with a fresh read in take; null for a guest.
   */
  token: string | null;
  answer: Promise<Answer>;
  taken: boolean;
}

interface EarlyHome {
  userId: string | null;
  today?: EarlySlot<TodayAnswer>;
  sidebar?: EarlySlot<SidebarAnswer>;
  guestArticles?: EarlySlot<ArticlesAnswer>;
}

const LAST_ACCOUNT_KEY = 'wendle.launch.last-account';
/**
 * Holds no slots, so a guest's take finds nothing in it although the user id matches.
 */
const NOTHING: EarlyHome = { userId: null };

/**
 * start looks for the last account in whichever storage is set by then, so a lasting one has to be
 * installed before that.
 */
let hints: LaunchHintStorage = createMemoryStorage();
let parked: Promise<EarlyHome | null> | null = null;
let readToken: EarlyHomeConfiguration['readToken'] = async () => null;

export function installLaunchHintStorage(storage: LaunchHintStorage): void {
  hints = storage;
}

/** Tells the next launch whose home to ask for. */
export function rememberLaunchAccount(userId: string | null): void {
  try {
    if (userId) hints.set(LAST_ACCOUNT_KEY, userId);
    else hints.remove(LAST_ACCOUNT_KEY);
  } catch {
    // The next launch then asks for nothing early.
  }
}

/** Asks for the home page's answers before there is a screen. Only the first call in a run does anything. */
export function startEarlyHome(configuration: EarlyHomeConfiguration): void {
  if (parked) return;
  readToken = configuration.readToken;
  // Turning a failure into null lets take await this without a catch of its own.
  parked = start(configuration).catch(() => null);
}

export const takeEarlyToday = (
  userId: string | null,
  request: TodayRequest,
): Promise<TodayAnswer | undefined> => take(userId, request, ({ today }) => today);

export const takeEarlySidebar = (
  userId: string | null,
  request: SidebarRequest,
): Promise<SidebarAnswer | undefined> => take(userId, request, ({ sidebar }) => sidebar);

export const takeEarlyGuestArticles = (params: ArticleListQuery): Promise<ArticlesAnswer | undefined> =>
  take(null, params, ({ guestArticles }) => guestArticles);

export function resetEarlyHome(): void {
  // Requests under way aren't aborted; later takes just can't reach their answers.
  parked = null;
}

async function start(configuration: EarlyHomeConfiguration): Promise<EarlyHome> {
  // undefined marks a failed read, which must stay apart from null: null means a guest and would
  // start the guest's list.
  const token = await configuration.readToken().catch(() => undefined);
  if (token === undefined) return NOTHING;
  if (token === null) {
    const language = await configuration.readGuestLanguage().catch(() => null);
    if (!language) return NOTHING;
    configuration.onLanguage(language);
    const params = configuration.guestArticleParams(language);
    return { userId: null, guestArticles: send(params, null, configuration.fetchGuestArticles) };
  }
  const userId = readLastAccount();
  const language = userId && configuration.readAccountLanguage(userId);
  if (!userId || !language) return NOTHING;
  configuration.onLanguage(language);
  const request = configuration.todayRequest(language);
  // The sidebar takes its date from the plan's request, so both ask about the same day.
  return {
    userId,
    today: send(request, token, configuration.fetchToday),
    sidebar: send({ localDate: request.localDate }, token, configuration.fetchSidebar),
  };
}

function send<Request, Answer>(
  request: Request,
  token: string | null,
  fetchAnswer: (request: Request, signal: AbortSignal) => Promise<Answer>,
): EarlySlot<Answer> {
  const timed = timedRequest();
  const answer = fetchAnswer(request, timed.signal).finally(timed.done);
  // An answer that nobody takes may fail unheard.
  answer.catch(() => {});
  // take compares this as text, so property order counts: {a, b} and {b, a} with equal values
  // don't match.
  return { key: JSON.stringify(request), token, answer, taken: false };
}

/** The early answer to exactly this request under the same session; handed out once. */
async function take<Answer>(
  userId: string | null,
  request: unknown,
  slotOf: (home: EarlyHome) => EarlySlot<Answer> | undefined,
): Promise<Answer | undefined> {
  const home = await parked;
  // Without a home the left side is undefined, which equals neither a guest's null nor an id.
  const slot = home?.userId === userId ? slotOf(home) : undefined;
  if (!slot || slot.taken) return undefined;
  // Set before the next await, so two callers at once can't both get the answer; a request that
  // differs spends the slot too.
  slot.taken = true;
  if (slot.key !== JSON.stringify(request)) return undefined;
  try {
    if ((await readToken()) !== slot.token) return undefined;
    // The await keeps a rejected request inside this try; returning the bare promise would pass
    // the failure on to the caller.
    return await slot.answer;
  } catch {
    return undefined;
  }
}

function readLastAccount(): string | null {
  try {
    return hints.getString(LAST_ACCOUNT_KEY) ?? null;
  } catch {
    return null;
  }
}
