/*
 * Turns typed text into tokens and kanji levels through one server call and holds the latest
 * answer for the screen. A request number kept in a ref ties the parts together: converting,
 * clearing and unmounting each raise it, and an answer whose number is no longer current is
 * dropped. The earlier conversion stays in place while a new one is under way or when it fails.
 */
import { FURIGANA_CONVERTER_MAX_LENGTH, type JlptLevel, type StoredJapaneseToken } from '@wendle/common';
import { useEffect, useRef, useState } from 'react';
import { appToast } from '@/components/shared/toast/app-toast';
import { getMessages } from '@/i18n';
import { mobileRpc } from '@/lib/mobile-rpc';
import { converterSource } from './furigana-converter';

export interface FuriganaConversion {
  /** As it was sent. */
  text: string;
  tokens: readonly StoredJapaneseToken[];
  kanjiLevels: Readonly<Record<string, JlptLevel>>;
}

/** The readings of the last text that was asked for; the ones before stay until they are there. */
export function useFuriganaConversion() {
  const [conversion, setConversion] = useState<FuriganaConversion | null>(null);
  const [busy, setBusy] = useState(false);
  const lastRequest = useRef(0);
  useEffect(
    () => () => {
      lastRequest.current++;
    },
    [],
  );

  return {
    conversion,
    busy,

    async convert(raw: string) {
      const text = converterSource(raw, FURIGANA_CONVERTER_MAX_LENGTH);
      if (text === '') return;
      const request = ++lastRequest.current;
      setBusy(true);
      try {
        const { tokens, kanjiLevels } = await mobileRpc.app.furigana.analyze({ text });
        // With requests 1 and 2 under way, the answer to 1 returns here and leaves busy set for 2.
        if (request !== lastRequest.current) return;
        setConversion({ text, tokens, kanjiLevels });
      } catch {
        if (request !== lastRequest.current) return;
        appToast.error(getMessages().toolScreens.furigana.convertFailed);
      }
      setBusy(false);
    },

    clear() {
      lastRequest.current++;
      setBusy(false);
      setConversion(null);
    },
  };
}
