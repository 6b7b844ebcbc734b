import type { JlptLevel } from '@wendle/common';
import { useState } from 'react';
import { DEFAULT_FURIGANA_MODE, type FuriganaMode } from '@/components/shared/ruby/furigana-mode';
import { useProfile } from '@/lib/use-profile';
import { initialFuriganaLevel } from './furigana-converter';
import type { FuriganaView } from './furigana-text';

export type FuriganaDisplay = ReturnType<typeof useFuriganaDisplay>;

/** How results show, from one text to the next. The level is the learner's own until he chooses another. */
export function useFuriganaDisplay() {
  const { profile } = useProfile();
  const [view, setView] = useState<FuriganaView>('furigana');
  const [mode, setMode] = useState<FuriganaMode>(DEFAULT_FURIGANA_MODE);
  const [chosenLevel, setLevel] = useState<JlptLevel | null>(null);
  return { view, setView, mode, setMode, level: chosenLevel ?? initialFuriganaLevel(profile), setLevel };
}
