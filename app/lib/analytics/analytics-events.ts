/*
 * Lists the events that the app may send and filters their properties down to what the list
 * allows. Each property has a rule that returns an accepted value or undefined, and
 * `sanitizeEvent` applies the rules of one event to whatever the caller passed. The event type and
 * the filter both come from the same catalogue, so a new event or property has to be entered there
 * before it can pass.
 */
import { isJlptLevel } from '@wendle/common';

/** Gives the value when it may be sent, else nothing. */
type ValueRule = (value: unknown) => string | number | boolean | undefined;

/**
 * Unchecked input from callers; `SentProperties` is what is left after the rules.
 */
export type AnalyticsProperties = Record<string, unknown>;
export type SentProperties = Record<string, string | number | boolean>;

export const AUTH_GATE_REASONS = [
  'audio',
  'quiz',
  'translation_compare',
  'word_lookup',
  'vocabulary_detail',
] as const;
export const AUTH_GATE_SCREENS = ['article_reader', 'vocabulary_detail'] as const;
export const LEVEL_SET_SOURCES = [
  'manual',
  'suggestion',
  'undo',
  'revert',
  'test_sync',
  'inferred_confirm',
  'onboarding',
  'guest_picker',
] as const;
export const STORE_REVIEW_CHECK_DECISIONS = [
  'ask',
  'not_engaged',
  'already_asked_this_version',
  'too_soon_since_install',
  'too_soon_since_last_ask',
  'rate_card_today',
  'blocked',
  'version_unknown',
  'unavailable',
  'failed',
  'busy',
] as const;

/**
 * `matching` is a function declaration, so it can be called here, above its definition. The
 * anchors and lengths make a rule refuse a value as a whole: "Daily" fails for its capital and
 * isn't shortened or converted.
 */
export const enumValue = matching(/^[a-z0-9_]{1,40}$/);
export const idValue = matching(/^[A-Za-z0-9_-]{1,100}$/);
export const slugValue = matching(/^[a-z0-9-]{1,120}$/);
export const codeValue = matching(/^[A-Za-z0-9_.:-]{1,64}$/);
export const levelValue: ValueRule = (value) => (isJlptLevel(value) ? value : undefined);
export const boolValue: ValueRule = (value) => (typeof value === 'boolean' ? value : undefined);
/**
 * Accepts whole numbers from 0 to 10,000 inclusive. A count of 10,001 is left out, not capped.
 */
export const countValue: ValueRule = (value) =>
  typeof value === 'number' && Number.isInteger(value) && value >= 0 && value <= 10_000 ? value : undefined;
/**
 * Returns the matching list entry, or undefined when there is none, which is just what a rule has
 * to answer.
 */
export const oneOf =
  (values: readonly string[]): ValueRule =>
  (value) =>
    values.find((allowed) => allowed === value);

const signInMethod = oneOf(['email_password', 'email_otp', 'apple']);

/** Every event that may leave the device, with the rule of each of its properties. */
export const ANALYTICS_EVENTS = {
  auth_step: {
    flow: oneOf(['login', 'signup']),
    method: signInMethod,
    step: oneOf(['failure']),
    error_code: enumValue,
  },
  sign_up: { method: signInMethod },
  login: { method: signInMethod },
  sign_out: {},
  auth_gate_shown: { reason: oneOf(AUTH_GATE_REASONS), screen: oneOf(AUTH_GATE_SCREENS) },
  article_read: { article_id: idValue, step: oneOf(['start', 'complete']) },
  article_audio_complete: { article_id: idValue },
  topic_open: { topic_slug: slugValue, is_new: boolValue },
  story_open: { story_slug: slugValue, source: oneOf(['reader', 'link', 'story']) },
  word_lookup: { source: oneOf(['reader', 'search', 'word_page']) },
  word_saved: { source: oneOf(['reader', 'word_page']) },
  review_session: { step: oneOf(['start', 'complete']), mode: enumValue, count: countValue },
  up_next_view: {
    state: oneOf(['todo', 'done']),
    surface: enumValue,
    tasks_done: countValue,
    task_count: countValue,
  },
  up_next_task_click: {
    task_type: enumValue,
    surface: enumValue,
    position: countValue,
    chain_length: countValue,
  },
  up_next_task_complete: { task_type: enumValue, surface: enumValue },
  level_suggestion: {
    action: oneOf(['shown', 'dismissed', 'accepted']),
    kind: enumValue,
    from_level: levelValue,
    to_level: levelValue,
  },
  level_set: {
    level: levelValue,
    from_level: levelValue,
    source: oneOf(LEVEL_SET_SOURCES),
    guest: boolValue,
  },
  store_review_check: {
    decision: oneOf(STORE_REVIEW_CHECK_DECISIONS),
    trigger: oneOf(['reader', 'today', 'review']),
  },
  rate_app_tap: { source: oneOf(['settings', 'reader_end']) },
  rate_card_view: {},
  notification_opened: { kind: enumValue },
  reminder_prompt: {
    source: enumValue,
    action: oneOf(['shown', 'accepted', 'declined']),
    permission: oneOf(['granted', 'denied', 'undetermined']),
    declines: countValue,
  },
  push_registration: {
    result: oneOf(['registered', 'failed']),
    stage: oneOf(['token', 'register']),
    error_code: codeValue,
  },
} as const satisfies Record<string, Record<string, ValueRule>>;

export type AnalyticsEvent = keyof typeof ANALYTICS_EVENTS;

/** The event with what may be sent of its properties; nothing for an event outside the catalogue. */
export function sanitizeEvent(
  event: string,
  properties: AnalyticsProperties = {},
): { event: AnalyticsEvent; properties: SentProperties } | undefined {
  // The check also narrows the type, which the catalogue lookup below relies on.
  if (!isAnalyticsEvent(event)) return undefined;
  const kept: SentProperties = {};
  const rules: Record<string, ValueRule> = ANALYTICS_EVENTS[event];
  // Goes through the rules, not the passed properties, so a property without a rule can't slip in.
  // For `topic_open`, a `topic_slug` of "food", an `is_new` of "yes" and a `title` leave just the
  // slug.
  for (const [name, rule] of Object.entries(rules)) {
    const value = rule(properties[name]);
    // Compared with undefined because false and 0 are valid values. A refused property doesn't
    // hold back the event.
    if (value !== undefined) kept[name] = value;
  }
  return { event, properties: kept };
}

/** A short code for the `error_code` properties. */
export function analyticsErrorCode(failure: unknown): string {
  // Null and primitives are replaced by an empty object, since destructuring null would throw.
  const { status, code }: { status?: unknown; code?: unknown } =
    typeof failure === 'object' && failure !== null ? failure : {};
  // Comes before the code, so a 429 gives the same result whatever code it carries.
  if (status === 429) return 'rate_limited';
  if (typeof code === 'string') {
    // Shaped to fit `enumValue`: "Invalid OTP!" becomes "invalid_otp_", as each run of other
    // characters turns into one underscore.
    const short = code
      .toLowerCase()
      .replace(/[^a-z0-9_]+/g, '_')
      .slice(0, 40);
    // An empty code says nothing, so the type of the failure decides below.
    if (short !== '') return short;
  }
  if (Number.isInteger(code)) return `code_${code}`;
  // `fetch` rejects with a TypeError when a request can't be made, hence the name.
  return failure instanceof TypeError ? 'network' : 'unknown';
}

/**
 * An own-property check, because `in` would also accept inherited names such as "toString".
 */
const isAnalyticsEvent = (event: string): event is AnalyticsEvent => Object.hasOwn(ANALYTICS_EVENTS, event);

function matching(pattern: RegExp): ValueRule {
  return (value) => (typeof value === 'string' && pattern.test(value) ? value : undefined);
}
