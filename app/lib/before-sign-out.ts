type Hook = () => Promise<unknown>;

const LIMIT_MS = 3_000;

const hooks = new Set<Hook>();

/** Work that needs the session once more before it ends. Returns the way to take it back. */
export function onBeforeSignOut(hook: Hook): () => void {
  hooks.add(hook);
  return () => {
    hooks.delete(hook);
  };
}

/** Resolves when all of it is done, failed or not, and after three seconds at the latest. */
export async function runBeforeSignOut(): Promise<void> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const limit = new Promise((resolve) => {
    timer = setTimeout(resolve, LIMIT_MS);
  });
  await Promise.race([limit, Promise.allSettled([...hooks].map(async (hook) => hook()))]);
  clearTimeout(timer);
}
