/*
 * Turns short calls such as `error` or `loading` into complete toasts and hands them to
 * `toastPresenter`, which holds the one on show. New toasts go through `present`, which fills in
 * icon, urgency, duration and id by kind. Callers keep the id to change or dismiss their toast
 * later; an update or a promise's outcome takes effect only while that id is still the one shown.
 */
import type { ReactElement } from 'react';
import type { AppIconName } from '../icon/app-icon';
import { appearanceColors, type ThemeColors } from '../theme/theme';
import { type ToastSeverity, toastDuration } from './toast-duration';
import { type ToastAction, toastPresenter } from './toast-presenter';

export interface ToastOptions {
  /** A second, smaller line. */
  description?: string;
  /** In milliseconds; else as long as the texts take to read. */
  duration?: number;
  action?: ToastAction;
  /**
   * Takes the place of the kind's icon altogether, and `iconColor` then has no effect.
   */
  icon?: ReactElement;
  iconColor?: string;
}

/**
 * A function receives the resolved value or the reason of the rejection.
 */
interface PromiseMessages<Result> {
  loading: string;
  success: string | ((result: Result) => string);
  error: string | ((failure: unknown) => string);
}

const AUTH_ERROR_SHORTEST_MS = 4600;

/** Short messages over the screen, one at a time. Every operation that shows one answers its id. */
export const appToast = {
  show: (title: string, options?: ToastOptions): string => present('info', title, options),
  info: (title: string, options?: ToastOptions): string => present('info', title, options),
  success: (title: string, options?: ToastOptions): string => present('success', title, options),
  warning: (title: string, options?: ToastOptions): string => present('warning', title, options),
  error: (title: string, options?: ToastOptions): string => present('error', title, options),
  custom: (title: string, options?: ToastOptions): string => present('custom', title, options),

  authError(title: string, options: ToastOptions = {}): string {
    const readingTime = toastDuration(title, options.description, 'error');
    // A reading time of 3000 is raised to 4600, while one of 5200 stands. The options come last,
    // so a caller's own duration beats both.
    return present('error', title, { duration: Math.max(AUTH_ERROR_SHORTEST_MS, readingTime), ...options });
  },

  /** Stays until it is updated, dismissed or replaced. */
  loading: (title: string, options?: ToastOptions): string => present('loading', title, options),

  /** Shows the loading message until the promise settles, then its outcome. */
  promise<Result>(
    promise: Promise<Result>,
    messages: PromiseMessages<Result>,
    options: ToastOptions = {},
  ): string {
    const id = present('loading', messages.loading, options);
    // The outcome's time is settled here, from the caller's duration or the loading text, and
    // `present` then takes it as given.
    const duration = options.duration ?? toastDuration(messages.loading, options.description);
    const settle = (kind: ToastKind, title: string) => {
      // An outcome never displaces another toast or brings back a dismissed one. Reusing the id
      // keeps the card mounted, because the toaster uses it as the React key.
      if (toastPresenter.getShown()?.id === id) present(kind, title, { ...options, duration }, id);
    };
    // With both handlers in one `then`, the error message answers only a rejection of the promise
    // itself, not an exception thrown by the success message.
    promise.then(
      (result) => settle('success', messageText(messages.success, result)),
      (failure) => settle('error', messageText(messages.error, failure)),
    );
    return id;
  },

  /** Changes a toast that is still shown. */
  update(id: string, { duration, ...change }: Omit<ToastOptions, 'iconColor'> & { title?: string }): void {
    const shown = toastPresenter.getShown();
    if (shown?.id === id) {
      // Fields left out keep their shown values, so an updated loading toast still has no time
      // limit unless a duration is given.
      toastPresenter.show({ ...shown, ...change, durationMs: duration ?? shown.durationMs });
    }
  },

  /** Without an id, whatever is shown. */
  dismiss: (id?: string): void => toastPresenter.dismiss(id),
};

type ToastKind = 'info' | 'success' | 'warning' | 'error' | 'loading' | 'custom';

/**
 * Severity decides two things in `present`: whether the toast is urgent and how its reading time
 * is reckoned. The colour is a palette key, looked up when the toast is presented.
 */
const looks: Record<ToastKind, { icon: AppIconName; color: keyof ThemeColors; severity: ToastSeverity }> = {
  info: { icon: 'information-circle-outline', color: 'brand', severity: 'neutral' },
  success: { icon: 'checkmark-circle', color: 'success', severity: 'neutral' },
  warning: { icon: 'lightbulb-outline', color: 'warning', severity: 'warning' },
  error: { icon: 'close-circle', color: 'danger', severity: 'error' },
  loading: { icon: 'refresh-outline', color: 'brand', severity: 'neutral' },
  custom: { icon: 'sparkles-outline', color: 'brand', severity: 'neutral' },
};

let toastCount = 0;

/**
 * The counter moves only when no id is passed, so a promise's outcome uses up no new number.
 */
function present(
  kind: ToastKind,
  title: string,
  { duration, icon, iconColor, ...rest }: ToastOptions = {},
  id = `toast-${++toastCount}`,
): string {
  const look = looks[kind];
  // A loading toast gets an endless duration even if the options name one.
  const busy = kind === 'loading';
  toastPresenter.show({
    ...rest,
    id,
    title,
    busy,
    urgent: look.severity !== 'neutral',
    icon: icon ?? { name: look.icon, color: iconColor ?? appearanceColors[look.color] },
    durationMs: busy
      ? Number.POSITIVE_INFINITY
      : (duration ?? toastDuration(title, rest.description, look.severity)),
  });
  return id;
}

function messageText<Value>(message: string | ((value: Value) => string), value: Value): string {
  return typeof message === 'string' ? message : message(value);
}
