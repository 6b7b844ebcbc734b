import { useMemo } from 'react';
import { useStableCallback } from '@/lib/use-stable-callback';
import type { ArticleAudioControls } from './use-article-audio';

/** Tells when somebody asks to hear the article or another place in it. A narration also goes on unasked. */
export function useNarrationRequests(
  audio: ArticleAudioControls,
  onRequest: () => void,
): ArticleAudioControls {
  const tell = useStableCallback(onRequest);
  return useMemo(() => {
    const telling =
      <Values extends unknown[]>(act: (...values: Values) => void) =>
      (...values: Values) => {
        tell();
        act(...values);
      };
    return {
      ...audio,
      toggleArticle: telling(audio.toggleArticle),
      playArticle: telling(audio.playArticle),
      skipSegment: telling(audio.skipSegment),
      seekToFraction: telling(audio.seekToFraction),
    };
  }, [audio, tell]);
}
