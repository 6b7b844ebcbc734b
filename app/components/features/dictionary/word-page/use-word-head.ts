import type { JlptLevel } from '@wendle/common';
import type { VocabularyDetail } from '@wendle/common/contract';
import { speechRequestForText } from '@wendle/common/speech-client';
import { router } from 'expo-router';
import { useEffect, useRef } from 'react';
import { useKeyCommands } from '@/components/shared/keyboard/key-commands';
import { useScreenFocused } from '@/components/shared/layout/use-screen-focused';
import { useSpeech } from '@/components/shared/sound/use-speech';
import { useT } from '@/i18n';
import { useFeatureGate } from '../../auth/use-feature-gate';
import { useWordBookmark } from './use-word-bookmark';

/** What the heading of the page can do, and the voice that its sections share. */
export function useWordHead(detail: VocabularyDetail, autoplay: boolean) {
  const { vocabulary, wideNav } = useT();
  const { requireSignIn } = useFeatureGate();
  const { saved, toggleSaved } = useWordBookmark(detail);
  const speech = useSpeech();
  const { written, reading, audioUrl } = detail;
  const clip = `word:${written}`;
  const say = () => speech.toggle(clip, speechRequestForText(written, reading), audioUrl);
  const save = () => requireSignIn(vocabulary.detail.saveGate, toggleSaved);

  const saidFor = useRef('');
  useEffect(() => {
    if (!autoplay || saidFor.current === written) return;
    saidFor.current = written;
    say();
  });
  useKeyCommands(
    [
      { input: 'space', title: wideNav.keyPlayWord, onPress: say },
      { input: 's', modifiers: ['command'], title: wideNav.keySaveWord, onPress: save },
    ],
    { enabled: useScreenFocused() },
  );
  const head = {
    saved,
    speech: { status: speech.statusOf(clip), onPress: say },
    onToggleSaved: save,
    onPressLevel: (level: JlptLevel) => router.push({ pathname: '/tools/typing', params: { level } }),
  };
  return { speech, head };
}
