/*
 * Draws one segment by building its text, actions and play button once and handing them to one of
 * two layouts: a chat bubble if the line has a speaker and bubbles are on, otherwise a paragraph
 * with a bar. The component is memoised and keeps no state of its own. Whatever the reader does
 * goes up through callbacks that carry the segment's id, and the result comes back as changed
 * props.
 */
import { memo, type ReactNode, useCallback } from 'react';
import type { FuriganaSettings } from '@/components/shared/ruby/furigana-mode';
import { useThemeRefresh } from '@/components/shared/theme/theme';
import { toneClasses } from '@/components/shared/theme/tone';
import type { SegmentPlayStatus } from '../audio/use-article-audio';
import type { SegmentPlayable } from '../audio/use-segment-playback';
import { readerLineMetrics } from '../text/reader-line-metrics';
import { ReaderText } from '../text/reader-text';
import type { ReaderToken } from '../text/reader-tokens';
import type { ReaderTypography } from '../text/reader-typography';
import type { SpokenWords } from '../word/spoken-words';
import type { SegmentSpeaker } from './reader-segments-cache';
import type { SegmentAction } from './segment-action';
import { SegmentActions } from './segment-actions';
import { SegmentBubble } from './segment-bubble';
import { SegmentParagraph } from './segment-paragraph';
import { SegmentPlayButton } from './segment-play-button';
import { SegmentTranslation } from './segment-translation';

export interface ReaderSegmentProps {
  segmentId: string;
  /**
   * The cache keeps this list identical while its content is unchanged, which lets the memoised
   * component skip drawing.
   */
  tokens: readonly ReaderToken[];
  translation: string;
  typography: ReaderTypography;
  furigana: FuriganaSettings;
  showRomaji: boolean;
  /**
   * The outcome of all reasons to show a translation, not just the reader's general preference.
   */
  showTranslation: boolean;
  /**
   * Decides only whether the translation can be pressed for a comparison, not whether it is
   * visible.
   */
  showComparison?: boolean;
  /**
   * Null for prose, and for a line whose speaker the article does not list.
   */
  speaker: SegmentSpeaker | null;
  /** Whether lines of dialogue are drawn as chat bubbles. */
  dialogueBubbles: boolean;
  spoken: SpokenWords;
  /** Where the word stands whose lookup is open, if it is in this segment. */
  selectedStart?: number;
  /** Whether the narration is here. */
  isAudioSegment: boolean;
  segmentStatus: SegmentPlayStatus;
  /**
   * 'hidden' leaves the play button out, while 'disabled' draws it without letting it be pressed.
   */
  segmentPlayable: SegmentPlayable;
  /**
   * Decides whether the actions offer to play from here. The play button goes by `segmentPlayable`
   * instead.
   */
  hasAudio: boolean;
  actionsOpen: boolean;
  /**
   * The callbacks take the id so that all rows can share one function. A closure for each row
   * would be new at every draw and defeat the memo.
   */
  onSelectToken: (segmentId: string, token: ReaderToken) => void;
  /**
   * Null closes the actions, whichever segment they belong to.
   */
  onOpenActions: (segmentId: string | null) => void;
  onActionsLaidOut: (end: number, endBefore?: number) => void;
  onAction: (segmentId: string, action: SegmentAction) => void;
}

/** What the layouts of a segment arrange. */
export interface SegmentPieces {
  /** The Japanese text with its translation. */
  text: ReactNode;
  /**
   * False while the actions are closed.
   */
  actions: ReactNode;
  /**
   * False when playback is hidden, which the paragraph layout tests to choose its left column.
   */
  playButton: ReactNode;
  isAudioSegment: boolean;
  actionsOpen: boolean;
}

/** A paragraph of an article, or a line of its dialogue. */
export const ReaderSegment = memo(function ReaderSegment({
  segmentId,
  tokens,
  translation,
  typography,
  furigana,
  showRomaji,
  showTranslation,
  showComparison = false,
  speaker,
  dialogueBubbles,
  spoken,
  selectedStart,
  isAudioSegment,
  segmentStatus,
  segmentPlayable,
  hasAudio,
  actionsOpen,
  onSelectToken,
  onOpenActions,
  onActionsLaidOut,
  onAction,
}: ReaderSegmentProps) {
  useThemeRefresh();
  // Kept stable for the text, which is the costly part of a row, and bound to this segment's id.
  const selectToken = useCallback(
    (token: ReaderToken) => onSelectToken(segmentId, token),
    [onSelectToken, segmentId],
  );
  const openActions = useCallback(() => onOpenActions(segmentId), [onOpenActions, segmentId]);
  const act = (action: SegmentAction) => onAction(segmentId, action);
  // A bubble shows the speaker's name itself. Without one, the name leads the text instead, on
  // every line and not just where the speaker changes.
  const hasBubble = speaker !== null && dialogueBubbles;

  const pieces: SegmentPieces = {
    text: (
      <>
        <ReaderText
          tokens={tokens}
          furigana={furigana}
          showRomaji={showRomaji}
          typography={typography}
          spoken={spoken}
          selectedStart={selectedStart}
          onSelectToken={selectToken}
          onLongPress={openActions}
          leadText={speaker && !hasBubble ? `${speaker.name}：` : undefined}
          leadClassName={speaker ? toneClasses[speaker.tone].text : undefined}
        />
        {showTranslation && translation !== '' && (
          <SegmentTranslation
            tokens={tokens}
            translation={translation}
            fontSize={typography.fontSize}
            onCompare={showComparison ? () => act('compare') : undefined}
          />
        )}
      </>
    ),
    actions: actionsOpen && (
      <SegmentActions
        tokens={tokens}
        translation={translation}
        showTranslation={showTranslation}
        hasAudio={hasAudio}
        onAction={act}
        onClose={() => onOpenActions(null)}
        onLaidOut={onActionsLaidOut}
      />
    ),
    playButton: segmentPlayable !== 'hidden' && (
      <SegmentPlayButton
        status={segmentStatus}
        disabled={segmentPlayable === 'disabled'}
        onPress={() => act('play')}
      />
    ),
    isAudioSegment,
    actionsOpen,
  };
  if (hasBubble) return <SegmentBubble speaker={speaker} {...pieces} />;

  // Only the paragraph needs this, to put the play button level with the first line. Furigana and
  // romaji take part in the measure because they change the line's height.
  const { firstLineCenter } = readerLineMetrics(typography.fontSize, typography.lineSpacing, {
    furigana: furigana.mode !== 'off',
    romaji: showRomaji,
  });
  return <SegmentParagraph isDialogue={speaker !== null} firstLineCenter={firstLineCenter} {...pieces} />;
});
