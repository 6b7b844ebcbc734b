import { store } from 'expo-router/build/global-state/store';
import { takeOverStep, takeStepBack } from './close-on-back.web';

interface Route {
  key?: string;
  name: string;
  params?: object;
  state?: RouterState;
}

interface RouterState {
  index?: number;
  routes: readonly Route[];
}

interface Entry {
  id: string;
  path: string;
  /** Unknown for what was visited before the page was loaded anew. */
  state?: RouterState;
}

const STORAGE_KEY = 'wendle-history';
const ENTRY_LIMIT = 100;
/** The browser doesn't tell when there is nowhere to go. */
const MOVE_LIMIT_MS = 100;

/**
 * What the router knows of the tab's history. It stands in for the package's own one, which takes a step back
 * for a new page and forgets the way forward, and which knows nothing after a reload: in both cases the router
 * would then draw the whole app anew.
 */
export function createMemoryHistory() {
  let entries: Entry[] = readEntries();
  const moves = new Set<(interrupted: boolean) => void>();
  window.addEventListener('popstate', takeStepBack, true);

  const place = () => entries.findIndex(({ id }) => id === window.history.state?.id);
  const keep = (next: Entry[]) => {
    entries = next.slice(-ENTRY_LIMIT);
    writeEntries(entries);
  };
  const interrupt = () => {
    for (const end of [...moves]) end(true);
  };

  return {
    get index(): number {
      return Math.max(0, place());
    },

    get(index: number): Entry | undefined {
      const entry = entries[index];
      return entry && { ...entry, state: entry.state ?? stateForPath(entry.path) };
    },

    /** The nearest earlier entry with this path. */
    backIndex(wanted: { path: string }): number {
      const path = addressOf(wanted.path);
      return entries.slice(0, Math.max(0, place())).findLastIndex((entry) => entry.path === path);
    },

    push({ path: routerPath, state }: Omit<Entry, 'id'>): void {
      interrupt();
      const path = addressOf(routerPath);
      const id = newId();
      keep([...entries.slice(0, place() + 1), { id, path, state }]);
      if (window.history.state?.lent) window.history.replaceState({ id }, '', path);
      else window.history.pushState({ id }, '', path);
      takeOverStep();
    },

    replace({ path: routerPath, state }: Omit<Entry, 'id'>): void {
      interrupt();
      const path = addressOf(routerPath);
      const id: string = window.history.state?.id ?? newId();
      const current = place();
      const entry = { id, path, state };
      keep(current < 0 ? [entry] : entries.with(current, entry));
      window.history.replaceState({ ...window.history.state, id }, '', path);
    },

    /** Goes as far as the app's own entries reach, and rejects when another step comes between. */
    go(steps: number): Promise<void> | undefined {
      interrupt();
      const current = Math.max(0, place());
      const way = Math.min(Math.max(current + steps, 0), entries.length - 1) - current;
      if (way === 0) return;
      return new Promise((resolve, reject) => {
        const end = (interrupted: boolean) => {
          clearTimeout(timer);
          window.removeEventListener('popstate', arrive);
          moves.delete(end);
          if (interrupted) reject(new Error('Another step came between.'));
          else resolve();
        };
        const arrive = () => end(false);
        const timer = setTimeout(arrive, MOVE_LIMIT_MS);
        moves.add(end);
        window.addEventListener('popstate', arrive);
        window.history.go(window.history.state?.lent && way < 0 ? way - 1 : way);
      });
    },

    /** Tells the steps that the browser's own buttons take. */
    listen(listener: () => void): () => void {
      const tell = () => {
        if (moves.size > 0) return;
        // A page that had lent a step may have changed its address on that one.
        const entry = entries[place()];
        if (entry) window.history.replaceState(window.history.state, '', entry.path);
        listener();
      };
      window.addEventListener('popstate', tell);
      return () => window.removeEventListener('popstate', tell);
    },
  };
}

/** The main pages take no parameters, but the router gives them those of the screen that the app started with. */
const addressOf = (path: string): string => (path.startsWith('/?') ? '/' : path);

let made = 0;

/** Also unlike those from before a reload. */
const newId = (): string => `${Date.now().toString(36)}-${made++}`;

function stateForPath(path: string): RouterState | undefined {
  const { linking, state } = store;
  const wanted: RouterState | undefined = linking?.getStateFromPath?.(path, linking.config);
  return wanted && state ? keepOpenScreens(wanted, state) : wanted;
}

/**
 * A screen that is open already keeps its key, and with it all that it holds. The first are the main pages, whose
 * parameters are another screen's.
 */
export function keepOpenScreens(wanted: RouterState, open: RouterState): RouterState {
  const routes = wanted.routes.map((route, place) => {
    const standing = open.routes[place];
    const stays = standing?.name === route.name && (place === 0 || hasSameParams(route, standing));
    if (!stays) return { ...route, key: `${route.name}-${newId()}` };
    const inner = route.state && standing.state && keepOpenScreens(route.state, standing.state);
    return { ...standing, state: inner ?? standing.state };
  });
  return { ...open, routes, index: routes.length - 1 };
}

const hasSameParams = (one: Route, other: Route): boolean =>
  JSON.stringify(one.params ?? {}) === JSON.stringify(other.params ?? {});

/** Of what was visited before a reload, only addresses are kept. */
function readEntries(): Entry[] {
  try {
    const stored: unknown = JSON.parse(sessionStorage.getItem(STORAGE_KEY) ?? '[]');
    return Array.isArray(stored) ? stored.filter(isEntry) : [];
  } catch {
    return [];
  }
}

function writeEntries(entries: readonly Entry[]): void {
  try {
    sessionStorage.setItem(STORAGE_KEY, JSON.stringify(entries.map(({ id, path }) => ({ id, path }))));
  } catch {
    // Without storage the history lasts until the next load.
  }
}

const isEntry = (value: unknown): value is Entry =>
  typeof value === 'object' &&
  value !== null &&
  'id' in value &&
  typeof value.id === 'string' &&
  'path' in value &&
  typeof value.path === 'string';
