/*
 * Turns the stage's state into one clip for the current item, and hands back a function that
 * toggles it together with the clip's status. Request and address are both chosen from the mode
 * and the item's fallback flag, so a change to one choice has to be matched in the other. A ref to
 * the last spoken item is shared by the manual path and the dictation effect.
 */
import { type SpeechRequest, speechRequestForText } from '@wendle/common/speech-client';
import type { TypingDeckItem, TypingMode } from '@wendle/common/typing-practice';
import { useEffect, useRef } from 'react';
import type { AudioStatus } from '@/components/shared/sound/audio-status-icon';
import { useSpeech } from '@/components/shared/sound/use-speech';
import { useStableCallback } from '@/lib/use-stable-callback';
import type { TypingStageItem } from '../engine/stage-items';
import type { StageState } from '../engine/stage-state';

interface StageSpeechOptions {
  dictation: boolean;
  canPlay?: (item: TypingDeckItem) => boolean;
}

/** Says the current item; in dictation by itself, once each time it becomes the current one. */
export function useStageSpeech(
  { items, mode, session }: StageState,
  { dictation, canPlay }: StageSpeechOptions,
): { speak: (() => void) | null; status: AudioStatus } {
  const speech = useSpeech();
  const current = session.status === 'finished' ? undefined : items[session.index];
  const playable = current && (canPlay?.(current.item) ?? true) ? current : null;
  // The mode is part of the id, so key `neko` gives `typing:neko:kana` in one mode and
  // `typing:neko:word` in another.
  const clipId = current ? `typing:${current.item.key}:${mode}` : '';
  const spokenLast = useRef<TypingStageItem>(undefined);

  const speak = useStableCallback(() => {
    if (!playable) return;
    // Noted for a manual play too; otherwise turning dictation on afterwards would toggle the same
    // item again.
    spokenLast.current = playable;
    speech.toggle(clipId, speechRequest(playable, mode), speechAddress(playable, mode));
  });

  useEffect(() => {
    // Compared by identity, so redraws with the same item object stay silent.
    if (dictation && current && spokenLast.current !== current) speak();
  }, [dictation, current, speak]);

  return { speak: playable && speak, status: speech.statusOf(clipId) };
}

function speechRequest({ item, text, fallback }: TypingStageItem, mode: TypingMode): SpeechRequest {
  // A sentence without an example, or one marked as fallback, is spoken from the item's text and
  // reading instead.
  if (mode === 'sentence' && !fallback && item.example)
    return { kind: 'example', exampleId: item.example.id, audioRevision: item.example.audioRevision };
  return mode === 'text' ? { kind: 'text', text } : speechRequestForText(item.text, item.reading);
}

const speechAddress = ({ item, fallback }: TypingStageItem, mode: TypingMode): string | null =>
  mode === 'sentence' && !fallback ? null : item.audioUrl;
