import { routeIncomingUrl } from './deep-link-open';
import { placeToReopen } from './open-place';

/** The router asks this for every address that the system hands to the app. */
export function redirectSystemPath({ path, initial }: { path: string; initial?: boolean }): string {
  const openPlace = initial ? placeToReopen(path) : null;
  if (openPlace !== null) return openPlace;
  try {
    return routeIncomingUrl(path);
  } catch {
    return path;
  }
}
