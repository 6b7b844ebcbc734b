/*
 * Lays out spoken words in a wrapping row, each with its reading above it and the active one lit.
 * linesOf first splits a word at its line breaks into lines of pieces; RubyWords then draws a
 * WordBox for each line that has pieces and forces a wrap between lines.
 */
import type { SpokenWordTiming } from '@wendle/common/contract';
import { Fragment } from 'react';
import { View } from 'react-native';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';

interface RubyWordsProps {
  text: string;
  words: readonly SpokenWordTiming[];
  /** The word being spoken; -1 for none. */
  activeIndex: number;
}

/** A spoken text with its readings. */
export function RubyWords({ text, words, activeIndex }: RubyWordsProps) {
  // Screen readers get the whole text as one element instead of each reading and word apart. The
  // full-width view of no height is what breaks the row, as a wrapping row has no line break of
  // its own. Keys include the index because two words may start at the same time.
  return (
    <View
      accessible
      aria-label={text}
      accessibilityLanguage="ja-JP"
      className="flex-row flex-wrap items-end gap-y-1.5"
    >
      {words.map((word, index) => (
        <Fragment key={`${word.startTimeMs}-${index}`}>
          {linesOf(word).map((pieces, line) => (
            <Fragment key={line}>
              {line > 0 && <View className="h-0 w-full" />}
              {pieces.length > 0 && <WordBox pieces={pieces} active={index === activeIndex} />}
            </Fragment>
          ))}
        </Fragment>
      ))}
    </View>
  );
}

/** Keeps a line's height where a plain space would collapse. */
const BLANK = '\u00a0';

interface Piece {
  text: string;
  reading?: string;
}

/**
 * Every piece draws a reading line, blank if it has none, so pieces with and without readings are
 * equally tall.
 */
function WordBox({ pieces, active }: { pieces: readonly Piece[]; active: boolean }) {
  return (
    <View
      className={cn(
        'max-w-full flex-row items-end rounded-[6px]',
        active && 'bg-brand-soft dark:bg-brand-soft-dark',
      )}
    >
      {pieces.map(({ text, reading }, index) => (
        <View key={index} className={cn('shrink items-center', reading && 'px-px')}>
          <Text
            lang="ja"
            numberOfLines={1}
            className="text-[11px] leading-[15px] text-muted dark:text-muted-dark"
          >
            {reading || BLANK}
          </Text>
          <Text
            lang="ja"
            className={cn(
              'text-[22px] leading-[30px]',
              active ? 'text-brand-dark dark:text-brand-light' : 'text-ink dark:text-ink-dark',
            )}
          >
            {text}
          </Text>
        </View>
      ))}
    </View>
  );
}

/** A text's line breaks stand inside of its words. */
function linesOf({ text, ruby }: SpokenWordTiming): Piece[][] {
  // For example, '雨\n' splits into '雨' and '', which gives [[雨], []]: the empty second line draws
  // no box but still forces the break, so the next word starts on a new row.
  const lines: Piece[][] = [[]];
  // A word without ruby is treated as one piece without a reading.
  for (const piece of ruby ?? [{ text }]) {
    for (const [index, part] of piece.text.split('\n').entries()) {
      if (index > 0) lines.push([]);
      if (part !== '') lines.at(-1)?.push({ ...piece, text: part });
    }
  }
  return lines;
}
