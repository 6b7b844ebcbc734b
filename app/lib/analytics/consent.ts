import { ANALYTICS_ORIGIN } from '@/lib/build-settings';
import { timedRequest } from '@/lib/timed-request';
import { httpFetch } from '@/platform/http';

export type AnalyticsChoice = 'on' | 'off' | 'unset';

/** Age up to which the analytics host's word on consent counts. */
export const EDGE_ANSWER_TTL_MS = 7 * 24 * 60 * 60 * 1_000;

const CONSENT_REQUEST_TIMEOUT_MS = 3_000;

/** The European Union, the European Economic Area, the United Kingdom and Switzerland. */
export const CONSENT_REQUIRED_REGIONS: ReadonlySet<string> = new Set(
  'AT BE BG HR CY CZ DK EE FI FR DE GR HU IE IT LV LT LU MT NL PL PT RO SK SI ES SE IS LI NO GB CH'.split(
    ' ',
  ),
);

export const parseAnalyticsChoice = (value: unknown): AnalyticsChoice =>
  value === 'on' || value === 'off' ? value : 'unset';

export const regionRequiresConsent = (region: string | null | undefined): boolean =>
  typeof region === 'string' && CONSENT_REQUIRED_REGIONS.has(region.toUpperCase());

/** Without a choice, measuring needs a region that doesn't ask for consent and a host that says the same. */
export function analyticsEnabled(
  choice: AnalyticsChoice,
  region: string | null | undefined,
  consentRequired: boolean | undefined,
): boolean {
  if (choice !== 'unset') return choice === 'on';
  return !regionRequiresConsent(region) && consentRequired === false;
}

/** Whether the analytics host asks for consent; undefined when it doesn't say. */
export async function fetchEdgeAnswer(): Promise<boolean | undefined> {
  const timed = timedRequest(CONSENT_REQUEST_TIMEOUT_MS);
  try {
    const response = await httpFetch(`${ANALYTICS_ORIGIN}/consent`, { signal: timed.signal });
    const body: unknown = response.ok ? await response.json() : null;
    const answer =
      typeof body === 'object' && body !== null && 'consentRequired' in body
        ? body.consentRequired
        : undefined;
    return typeof answer === 'boolean' ? answer : undefined;
  } catch {
    return undefined;
  } finally {
    timed.done();
  }
}

export function readEdgeAnswer(text: string | undefined, now: number): boolean | undefined {
  try {
    const { required, at } = JSON.parse(text ?? 'null') ?? {};
    const fresh = typeof at === 'number' && now - at <= EDGE_ANSWER_TTL_MS;
    return fresh && typeof required === 'boolean' ? required : undefined;
  } catch {
    return undefined;
  }
}
