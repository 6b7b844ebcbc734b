/*
 * Wires one article's data, narration, text, interactions and scrolling together and hands the
 * result to the layouts as one object. The slug and the profile lead to the article, the article
 * to its segments and its narration, and these feed the playback marks, the interactions and the
 * scroll. The order of the hooks follows that path, as later ones take what earlier ones return.
 * Scroll and narration also share a ref that tells whether the reader should be left at the end of
 * the text.
 */
import { useDeferredValue, useEffect, useMemo, useRef } from 'react';
import { useFeatureGate } from '@/components/features/auth/use-feature-gate';
import { useProfile } from '@/lib/use-profile';
import { useReaderPlaybackStore } from './audio/reader-playback-store';
import { useArticleAudio } from './audio/use-article-audio';
import { useGuestAudioGate } from './audio/use-guest-audio-gate';
import { useNarrationRequests } from './audio/use-narration-requests';
import { useSegmentPlayback } from './audio/use-segment-playback';
import { useSegmentSpokenIndexes, useSpokenSource } from './audio/use-spoken-source';
import { useVoiceOnDemand } from './audio/use-voice-on-demand';
import { useReaderSegments } from './segment/use-reader-segments';
import { useReaderPreferences } from './settings/reader-preferences';
import { useFuriganaSettings } from './settings/use-furigana-settings';
import { useReaderTypography } from './text/reader-typography';
import { useReaderInteractions } from './use-reader-interactions';
import { useReaderScroll } from './use-reader-scroll';
import { useReaderWindow } from './use-reader-window';
import { useReaderBookmarks } from './visit/use-reader-bookmarks';
import { useReaderDetail } from './visit/use-reader-detail';
import { useReadingProgress } from './visit/use-reading-progress';
import { useReadingSummary } from './visit/use-reading-summary';

/** All that one open reader knows and does; its layouts only arrange it. */
export type ArticleReader = ReturnType<typeof useArticleReader>;

export function useArticleReader(slug: string) {
  const { signedIn } = useFeatureGate();
  const { profile, setProfile } = useProfile(signedIn);
  const settings = useReaderPreferences();
  const { preferences } = settings;

  const article = useReaderDetail(slug, { profileSpeakerId: profile?.articleAudioSpeakerId });
  const { detail, baseDetail, voiceLoading } = article;
  const bookmarks = useReaderBookmarks(baseDetail);
  const { progress, recordAudioFinished, markQuizDone } = useReadingProgress(detail, signedIn);

  // Comes after the reading progress, whose `recordAudioFinished` it is given.
  const narration = useArticleAudio(detail, recordAudioFinished);
  // The narration is wrapped three times: voice on demand, then the guest gate, then the note of
  // new requests. Everything further down takes the outermost `audio`; a control wired to
  // `narration` instead would bypass all three.
  const narrationOnDemand = useVoiceOnDemand(narration, {
    deferred: article.voiceDeferred,
    loading: voiceLoading,
    request: article.requestVoice,
  });
  // Created here because the narration, which clears it, is set up before the scroll, which sets
  // it. As a ref it can change without drawing the reader again.
  const staysAtEnd = useRef(false);
  const audio = useNarrationRequests(useGuestAudioGate(narrationOnDemand), () => {
    staysAtEnd.current = false;
  });

  const { segments, textById, tokensById } = useReaderSegments(detail, bookmarks.savedWords);
  // A switch shows its new state at once; the text lays itself out anew when there is time.
  const textPreferences = useDeferredValue(preferences);
  // Furigana, typography and scroll have to take the same deferred copy. The scroll works out from
  // it when the layout changes, which must match the text as drawn.
  const furigana = useFuriganaSettings(textPreferences.furigana, detail, profile);
  const typography = useReaderTypography(textPreferences);
  const { noteLookup, viewability } = useReadingSummary(detail, signedIn, segments.length);

  const spokenSource = useSpokenSource(audio, textById, tokensById);
  const playback = useReaderPlaybackStore(spokenSource, audio.activeSegmentId);
  const interactions = useReaderInteractions(
    baseDetail?.version.id,
    audio,
    preferences.showComparison,
    baseDetail?.keyVocabulary,
  );
  const { lookupTarget, compareSegmentId, sheet, setSheet } = interactions;
  // `setSheet` is a state setter and keeps its identity, so this object stays the same through
  // later renders.
  const openSheet = useMemo(
    () => ({
      quiz: () => setSheet('quiz'),
      vocabulary: () => setSheet('vocabulary'),
      video: () => setSheet('video'),
    }),
    [setSheet],
  );
  // These indexes belong to the compared segment, so they are passed on below together with its
  // id.
  const spokenIndexes = useSegmentSpokenIndexes(spokenSource, compareSegmentId);
  const segmentPlayback = useSegmentPlayback({
    audio,
    segments,
    spoken: { segmentId: compareSegmentId, indexes: spokenIndexes },
    tokensById,
    signedIn,
    voiceLoading,
    compareSegmentId,
  });

  const { area, layout } = useReaderWindow();
  // A segment played by itself neither moves the text nor counts as narration. While the article
  // buffers, `followSegmentId` is null but `isNarrating` stays true, so reaching the end in such a
  // gap still counts.
  const isArticleHeard = audio.mode.kind === 'article';
  const scroll = useReaderScroll({
    area,
    slug,
    segments,
    preferences: textPreferences,
    followEnabled: preferences.followAudio && sheet === null && compareSegmentId === null,
    followSegmentId: isArticleHeard && audio.playing ? audio.activeSegmentId : null,
    isNarrating: isArticleHeard && (audio.playing || audio.buffering),
    staysAtEnd,
    actionsSegmentId: interactions.actionsSegmentId,
  });

  // Each lookup makes a new target object, so the same word looked up twice is noted twice;
  // closing sets null and notes nothing. A `noteLookup` with a new identity would note an open
  // target again.
  useEffect(() => {
    if (lookupTarget) noteLookup(lookupTarget.text);
  }, [lookupTarget, noteLookup]);

  return {
    signedIn,
    setProfile,
    settings,
    article,
    bookmarks,
    progress,
    markQuizDone,
    audio,
    segments,
    textById,
    tokensById,
    textPreferences,
    furigana,
    typography,
    viewability,
    playback,
    interactions,
    openSheet,
    segmentPlayback,
    area,
    layout,
    scroll,
  };
}
