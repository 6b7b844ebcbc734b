import { router } from 'expo-router';
import { useCallback } from 'react';

/** By then a sheet has slid out, so that the next screen doesn't open behind it. */
export const SHEET_CLOSE_MS = 260;

/** Opens the page of a word, once the sheet that asks for it has closed. */
export const useOpenWord = (closeSheet: (() => void) | undefined) =>
  useCallback(
    (text: string) => {
      const open = () => router.push({ pathname: '/vocabulary/[text]', params: { text } });
      if (!closeSheet) return open();
      closeSheet();
      setTimeout(open, SHEET_CLOSE_MS);
    },
    [closeSheet],
  );
