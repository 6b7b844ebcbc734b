import { deviceNotifications } from '@/platform/notifications';

/** By the device's own token, which the service asks for. */
const serviceTokens = new Map<string, string>();
let lastDeviceToken: string | null = null;
let deviceTokensOnTheWay = 0;
let lastError: unknown = null;

/** Null on a build without one: it gets no pushes, and that is no failure. */
export function pushProjectId(): string | null {
  const id = deviceNotifications.readProjectIds().find((value) => value !== undefined && value !== null);
  return typeof id === 'string' ? id.trim() || null : null;
}

/** Where the push service reaches this device. A failure is kept for `takePushTokenError`. */
export async function getPushToken(): Promise<string | null> {
  const projectId = pushProjectId();
  if (!projectId) return null;
  try {
    const deviceToken = await askForDeviceToken();
    if (!isToken(deviceToken)) return null;
    lastDeviceToken = deviceToken;
    const known = serviceTokens.get(deviceToken);
    if (known) return known;
    const token = await deviceNotifications.getServiceToken(projectId, deviceToken);
    if (!isToken(token)) return null;
    serviceTokens.set(deviceToken, token);
    lastError = null;
    return token;
  } catch (error) {
    lastError = error;
    return null;
  }
}

export function takePushTokenError(): unknown {
  const error = lastError;
  lastError = null;
  return error;
}

/** Tells of a new token, but not of one that the app is just asking for. */
export const onPushTokenChange = (listener: () => void): (() => void) =>
  deviceNotifications.onDeviceToken((token) => {
    if (!isToken(token) || token === lastDeviceToken) return;
    lastDeviceToken = token;
    if (deviceTokensOnTheWay === 0) listener();
  });

async function askForDeviceToken(): Promise<unknown> {
  deviceTokensOnTheWay += 1;
  try {
    return await deviceNotifications.getDeviceToken();
  } finally {
    deviceTokensOnTheWay -= 1;
  }
}

const isToken = (value: unknown): value is string => typeof value === 'string' && value !== '';
