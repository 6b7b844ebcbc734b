import { useCallback, useEffect, useRef, useState } from 'react';
import type { UiLanguageRecord, UiLanguageStore } from '@/lib/ui-language-store';
import type { AppLocale } from './app-locales';
import { bringLanguage, isLanguageHere } from './messages';

/**
 * The stored choice of languages; null until it has loaded. A change shows at once, and is stored when the
 * texts are here that it asks for. When these or the write fail, it is taken back to the last record that is
 * known to be stored, unless a later change has overtaken it.
 */
export function useUiLanguageRecord(store: UiLanguageStore) {
  const [record, setRecord] = useState<UiLanguageRecord | null>(null);
  const newest = useRef<UiLanguageRecord | null>(null);
  const stored = useRef<UiLanguageRecord | null>(null);

  const show = useCallback((next: UiLanguageRecord | null) => {
    newest.current = next;
    setRecord(next);
  }, []);

  useEffect(() => {
    let removed = false;
    store.load().then((loaded) => {
      if (removed || newest.current) return;
      stored.current = loaded;
      show(loaded);
    });
    return () => {
      removed = true;
    };
  }, [store, show]);

  const change = useCallback(
    async (
      fields: Partial<Pick<UiLanguageRecord, 'ui' | 'guest'>>,
      localeOf: (next: UiLanguageRecord) => AppLocale,
    ) => {
      if (!newest.current) return;
      const next = { ...newest.current, ...fields };
      show(next);
      const locale = localeOf(next);
      try {
        if (!isLanguageHere(locale)) {
          await bringLanguage(locale, () => store.save(next));
          if (newest.current !== next) return;
        }
        await store.save(next);
        stored.current = next;
      } catch (error) {
        if (newest.current === next) show(stored.current);
        throw error;
      }
    },
    [store, show],
  );

  return { record, change };
}
