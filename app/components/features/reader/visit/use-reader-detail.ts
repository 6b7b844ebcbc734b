/*
 * Loads the article of a slug and lays the sound of the chosen voice over it. The article comes
 * first; its content and the effective speaker decide whether separate audio is needed, which is
 * then held back until `secondaryReady` or a call of `requestVoice`. As long as that audio is
 * missing, also after a failure, `detail` is the same article as `baseDetail`.
 */
import { useQuery } from '@tanstack/react-query';
import {
  ARTICLE_AUDIO_SPEAKER_IDS,
  type ArticleAudioSpeakerId,
  DEFAULT_ARTICLE_AUDIO_SPEAKER_ID,
} from '@wendle/common';
import type { ArticleDetail } from '@wendle/common/contract';
import { useCallback, useEffect, useMemo, useState } from 'react';
import { appToast } from '@/components/shared/toast/app-toast';
import { getMessages } from '@/i18n';
import type { KeptQuery } from '@/lib/keep-showing';
import { mobileRpc } from '@/lib/mobile-rpc';
import { applyAudioVariant } from '../audio/apply-audio-variant';
import { voiceOverlayState } from '../audio/use-voice-on-demand';
import { useArticleDetail } from './use-article-detail';
import { useSettledAfter } from './use-settled-after';

export interface ReaderDetail {
  readonly detailQuery: KeptQuery<ArticleDetail>;
  /** As the server sent it. */
  readonly baseDetail: ArticleDetail | null;
  /** With the chosen voice's sound, once that is there. */
  readonly detail: ArticleDetail | null;
  /** What the first screenful doesn't need may load from now on. */
  readonly secondaryReady: boolean;
  readonly speakerId: ArticleAudioSpeakerId;
  readonly setSpeakerId: (speakerId: ArticleAudioSpeakerId) => void;
  /** The speakers of a dialogue keep their own voices. */
  readonly voiceLocked: boolean;
  readonly voiceLoading: boolean;
  readonly voiceDeferred: boolean;
  /** Fetches the chosen voice now. */
  readonly requestVoice: () => void;
}

/** How long the reader is left alone with the first screenful. */
export const READER_SECONDARY_DELAY_MS = 1_500;

export function useReaderDetail(
  slug: string,
  { profileSpeakerId }: { profileSpeakerId: string | null | undefined },
): ReaderDetail {
  const detailQuery = useArticleDetail(slug);
  const baseDetail = detailQuery.data ?? null;
  const secondaryReady = useSettledAfter(baseDetail !== null, READER_SECONDARY_DELAY_MS);

  const [chosenSpeakerId, setSpeakerId] = useState(DEFAULT_ARTICLE_AUDIO_SPEAKER_ID);
  // A profile voice that arrives late or changes replaces the current choice, also one made
  // through `setSpeakerId`. An unknown or missing id leaves the choice as it is.
  useEffect(() => {
    const speakerId = ARTICLE_AUDIO_SPEAKER_IDS.find((id) => id === profileSpeakerId);
    if (speakerId) setSpeakerId(speakerId);
  }, [profileSpeakerId]);

  const voiceLocked = Boolean(baseDetail?.dialogue);
  // The lock overrides the choice without forgetting it: after a dialogue, the next ordinary
  // article has the chosen voice again.
  const speakerId = voiceLocked ? DEFAULT_ARTICLE_AUDIO_SPEAKER_ID : chosenSpeakerId;
  // Never set back, so after one request later changes of voice or article are fetched without the
  // delay too.
  const [requested, setRequested] = useState(false);
  const requestVoice = useCallback(() => setRequested(true), []);

  const needed = baseDetail !== null && needsVoice(baseDetail, speakerId);
  const voice = { needed, settled: secondaryReady, requested };
  const articleVersionId = baseDetail?.version.id ?? '';
  // The key holds version and speaker, so going back to an earlier voice uses its cached answer,
  // which doesn't go stale. Without an article `needed` is false and nothing is sent. With no
  // retries, a failure shows after the first attempt.
  const variantQuery = useQuery({
    queryKey: ['article-audio', articleVersionId, speakerId],
    queryFn: ({ signal }) => mobileRpc.app.article.ensureAudio({ articleVersionId, speakerId }, { signal }),
    enabled: needed && (secondaryReady || requested),
    staleTime: Number.POSITIVE_INFINITY,
    retry: false,
  });
  const { data: variant, isPending, isError } = variantQuery;
  const { deferred, loading } = voiceOverlayState({
    ...voice,
    hasData: variant !== undefined,
    pending: isPending,
    failed: isError,
  });

  // A failure of the default voice gets no toast. As the effect depends on this flag alone,
  // repeated renders in the failed state don't repeat the message.
  const choiceFailed = needed && isError && speakerId !== DEFAULT_ARTICLE_AUDIO_SPEAKER_ID;
  useEffect(() => {
    if (choiceFailed) appToast.error(getMessages().readerScreen.toasts.voiceFailed);
  }, [choiceFailed]);

  // If a reload brings the sound along, `needed` turns false and a variant that is still cached is
  // left out.
  const detail = useMemo(
    () => (baseDetail && needed && variant ? applyAudioVariant(baseDetail, variant) : baseDetail),
    [baseDetail, needed, variant],
  );

  return {
    detailQuery,
    baseDetail,
    detail,
    secondaryReady,
    speakerId,
    setSpeakerId,
    voiceLocked,
    voiceLoading: loading,
    voiceDeferred: deferred,
    requestVoice,
  };
}

/** An article carries the default voice's sound, if any. */
function needsVoice({ segments }: ArticleDetail, speakerId: ArticleAudioSpeakerId): boolean {
  if (speakerId !== DEFAULT_ARTICLE_AUDIO_SPEAKER_ID) return true;
  // One segment with sound is enough: with a single `audioUrl` among ten segments nothing is
  // fetched. An article without segments counts as lacking sound, since `every` holds for an empty
  // list.
  return segments.every(({ audioUrl, audioChunks }) => !audioUrl && audioChunks.length === 0);
}
