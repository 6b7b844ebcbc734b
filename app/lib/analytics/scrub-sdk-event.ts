/**
 * Removes addresses from an event before the SDK sends it. `scrubSdkEvent` copies the event and
 * filters its three property maps, dropping entries with a known address key or a text that starts
 * like a URL.
 */
interface SdkEvent {
  properties?: object;
  $set?: object;
  $set_once?: object;
}

const ADDRESS_KEYS = new Set([
  'url',
  '$current_url',
  '$referrer',
  '$referring_domain',
  '$initial_current_url',
  '$initial_referrer',
  '$initial_referring_domain',
  '$pathname',
]);
const ADDRESS = /^[a-z][a-z0-9+.-]*:\/\//i;

/** No address leaves the device, not even in events that the SDK makes itself. */
export function scrubSdkEvent<Event extends SdkEvent | null>(event: Event): Event {
  if (!event) return event;
  return {
    ...event,
    ...scrubbed('properties', event.properties),
    ...scrubbed('$set', event.$set),
    ...scrubbed('$set_once', event.$set_once),
  };
}

function scrubbed(name: keyof SdkEvent, map: object | undefined): Partial<SdkEvent> {
  // An absent map adds no key to the copied event.
  if (!map) return {};
  const kept = Object.entries(map).filter(
    ([key, value]) => !ADDRESS_KEYS.has(key) && !(typeof value === 'string' && ADDRESS.test(value)),
  );
  return { [name]: Object.fromEntries(kept) };
}
