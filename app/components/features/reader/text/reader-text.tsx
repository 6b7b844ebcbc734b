/*
 * Draws one paragraph as a row of words that can be tapped, wrapping only between groups of tokens
 * that belong together. The tokens are grouped first, and groups too long for a line are then
 * broken up by a width that is known only after a layout. So the paragraph is drawn once unbroken,
 * measured, and drawn again if some group doesn't fit. Every word keeps its index in the full
 * token list through both steps, whatever group it ends up in.
 */
import { memo, useMemo, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { Pressable } from '@/components/shared/press/pressable';
import type { FuriganaSettings } from '@/components/shared/ruby/furigana-mode';
import { useI18n } from '@/i18n';
import { useFontScale } from '@/platform/font-scale';
import { ReaderLead } from '../header/reader-lead';
import { READER_LONG_PRESS_MS } from '../word/long-press';
import { ReaderWord } from '../word/reader-word';
import type { SpokenWords } from '../word/spoken-words';
import { breakWideWords, groupLength, type PlacedToken } from './break-wide-words';
import { type ReaderTextMetrics, readerTextMetrics } from './reader-text-metrics';
import type { ReaderToken } from './reader-tokens';
import type { ReaderTypography } from './reader-typography';
import { WordFlow, WordGroup } from './word-flow';
import { wrapGroups } from './wrap-groups';

interface ReaderTextProps {
  tokens: readonly ReaderToken[];
  furigana: FuriganaSettings;
  showRomaji: boolean;
  typography: ReaderTypography;
  spoken: SpokenWords;
  /** Where the word stands whose lookup is open. */
  selectedStart?: number;
  onSelectToken: (token: ReaderToken) => void;
  onLongPress: () => void;
  /** The speaker, before a line of dialogue. */
  leadText?: string;
  leadClassName?: string;
}

/** A paragraph's Japanese text, word by word. Lines break between words only. */
export const ReaderText = memo(function ReaderText({
  tokens,
  furigana,
  showRomaji,
  typography,
  spoken,
  selectedStart,
  onSelectToken,
  onLongPress,
  leadText,
  leadClassName,
}: ReaderTextProps) {
  const { lookUp } = useI18n().messages.readerScreen;
  const fontScale = useFontScale();
  const metrics = useMemo(
    () => readerTextMetrics(typography, furigana, showRomaji, fontScale),
    [typography, furigana, showRomaji, fontScale],
  );
  const { groups, onLayout } = useWrappedWords(tokens, metrics);

  return (
    <Pressable
      accessible={false}
      tabIndex={-1}
      delayLongPress={READER_LONG_PRESS_MS}
      onLongPress={onLongPress}
    >
      <WordFlow rowGap={metrics.rowGap} onLayout={onLayout}>
        {groups.map((group, groupIndex) => {
          // Neighbours are looked up inside the group only, so a mark in another group, which may
          // land on another line, gives no room for an overhang. At either end of the group the
          // lookup yields undefined, which counts as no mark.
          const words = group.map(({ token, index }, place) => (
            <ReaderWord
              key={`${groupIndex}.${place}`}
              token={token}
              index={index}
              spoken={spoken}
              selected={token.start === selectedStart}
              metrics={metrics}
              lookUp={lookUp}
              onSelectToken={onSelectToken}
              onLongPress={onLongPress}
              overhangLeft={isMark(group[place - 1])}
              overhangRight={isMark(group[place + 1])}
            />
          ));
          const lead = groupIndex === 0 && leadText;
          // A lone word goes into the flow without a wrapper. The first group is wrapped whenever
          // there is a speaker, so that the lead stays on the line of the first word.
          if (!lead && words.length === 1) return words[0];
          return (
            <WordGroup key={`group ${groupIndex}`}>
              {lead && <ReaderLead text={lead} className={leadClassName} metrics={metrics} />}
              {words}
            </WordGroup>
          );
        })}
      </WordFlow>
    </Pressable>
  );
});

/** The words that stay on one line together. A word breaks only where a whole line can't hold it. */
function useWrappedWords(tokens: readonly ReaderToken[], { fontSize, fontScale }: ReaderTextMetrics) {
  // Infinity means that no group needs breaking, which is also assumed until the first layout
  // reports a width.
  const [charactersPerLine, setCharactersPerLine] = useState(Number.POSITIVE_INFINITY);
  const groups = useMemo(() => groupWords(tokens), [tokens]);
  // Measured on the unbroken groups, so breaking them never changes the limit that they are
  // compared with. The 0 covers an empty token list.
  const longest = useMemo(() => Math.max(0, ...groups.map(groupLength)), [groups]);
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    const { width } = nativeEvent.layout;
    // A page below another one has no width.
    if (width === 0) return;
    // With a width of 350, a font size of 20 and a scale of 1, 17 characters fit. A longest group
    // of 12 leaves the state at Infinity, so a resize causes no redraw; one of 20 sets it to 17.
    const fitting = Math.floor(width / (fontSize * fontScale));
    setCharactersPerLine(fitting < longest ? fitting : Number.POSITIVE_INFINITY);
  };
  const words = useMemo(() => breakWideWords(groups, charactersPerLine), [groups, charactersPerLine]);
  return { groups: words, onLayout };
}

function groupWords(tokens: readonly ReaderToken[]): PlacedToken[][] {
  return wrapGroups(tokens).map((group) =>
    group.flatMap((index) => {
      const token = tokens[index];
      return token ? [{ token, index }] : [];
    }),
  );
}

const isMark = (placed: PlacedToken | undefined) => placed?.token.word.kind === 'symbol';
