import { routeIncomingUrl } from '@/lib/places/deep-link-open';
import { queueDeepLinkTab } from '@/lib/places/deep-link-tabs';
import { getOpenTab, noteOpenPlace, placeToReopen } from './open-place';

/** The router asks this for every address that the system hands to the app. */
export function redirectSystemPath({ path, initial }: { path: string; initial?: boolean }): string {
  const openPlace = initial ? placeToReopen(path) : null;
  if (openPlace !== null) {
    const tab = getOpenTab();
    if (tab) queueDeepLinkTab(tab);
    return openPlace;
  }
  try {
    const place = routeIncomingUrl(path);
    if (initial && place.startsWith('/')) noteOpenPlace(place);
    return place;
  } catch {
    return path;
  }
}
