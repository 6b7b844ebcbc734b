import { createContext, type ReactNode, useCallback, useContext, useMemo, useState } from 'react';

/** The drawers that are open below one provider, so that views outside them can react. */
export interface DrawerLayer {
  openCount: number;
  /** The drawer opened last: it lies above the others. */
  topId: string | null;
  /** Gives the way to unregister. */
  register: (id: string) => () => void;
}

const DrawerLayerContext = createContext<DrawerLayer | null>(null);

export function DrawerLayerProvider({ children }: { children: ReactNode }) {
  const [openIds, setOpenIds] = useState<readonly string[]>([]);
  const register = useCallback((id: string) => {
    setOpenIds((ids) => (ids.includes(id) ? ids : [...ids, id]));
    return () => setOpenIds((ids) => (ids.includes(id) ? ids.filter((open) => open !== id) : ids));
  }, []);
  const layer = useMemo<DrawerLayer>(
    () => ({ openCount: openIds.length, topId: openIds.at(-1) ?? null, register }),
    [openIds, register],
  );
  return <DrawerLayerContext value={layer}>{children}</DrawerLayerContext>;
}

/** Null outside any provider. */
export const useDrawerLayer = (): DrawerLayer | null => useContext(DrawerLayerContext);
