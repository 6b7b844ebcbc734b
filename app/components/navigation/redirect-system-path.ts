import { routeIncomingUrl } from './deep-link-open';

/** The router asks this for every address that the system hands to the app. */
export function redirectSystemPath({ path }: { path: string; initial?: boolean }): string {
  try {
    return routeIncomingUrl(path);
  } catch {
    return path;
  }
}
