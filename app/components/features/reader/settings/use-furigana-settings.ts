/*
 * Joins the furigana mode, a JLPT level and the article's kanji levels into one memoized object,
 * which changes only when one of the three does.
 */
import { isJlptLevel, type JlptLevel } from '@wendle/common';
import type { ArticleDetail, UserProfile } from '@wendle/common/contract';
import { useMemo } from 'react';
import type { FuriganaMode, FuriganaSettings } from '@/components/shared/ruby/furigana-mode';

/**
 * Shared, so a missing article does not give a new object on each render.
 */
const NO_KANJI_LEVELS: Readonly<Record<string, JlptLevel>> = {};

/** Readings go by the learner's own level, or by the article's where that is unknown. */
export function useFuriganaSettings(
  mode: FuriganaMode,
  detail: ArticleDetail | null,
  profile: UserProfile | null,
): FuriganaSettings {
  const ownLevel = profile?.articleReadingLevel ?? profile?.assessedJlptLevel;
  // The first valid level wins: no own level and an article at N3 gives N3, neither gives N5.
  const level = [ownLevel, detail?.version.jlptLevel].find(isJlptLevel) ?? 'N5';
  const kanjiLevels = detail?.kanjiLevels ?? NO_KANJI_LEVELS;
  return useMemo(() => ({ mode, level, kanjiLevels }), [mode, level, kanjiLevels]);
}
