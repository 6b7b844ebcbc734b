import { JLPT_LEVEL_LONG_LABELS } from '@wendle/common';
import { useLocalSearchParams, useRouter } from 'expo-router';
import { useState } from 'react';
import { goBack } from '@/components/shared/layout/go-back';
import { StackScreen } from '@/components/shared/layout/stack-screen';
import { useWindowClass } from '@/components/shared/layout/use-window-class';
import { type Messages, useT } from '@/i18n';
import { useStableCallback } from '@/lib/use-stable-callback';
import { SignInGate } from '../auth/sign-in-gate';
import { ReviewWebEntry } from './entry/review-web-entry';
import { ReviewFlow } from './review-flow';
import { parseReviewRoute, type ReviewStartRequest, reviewStartParams } from './review-request';
import type { RoundState } from './session/round-state';
import { EntryBackButton, VocabularyBackLink } from './wide-headers';

/** Below the floating way back. */
const ENTRY_TOP_INSET = 48;

/** The screen keeps its place in the tree in every form: a round goes on when the phone is turned. */
export function ReviewScreen() {
  const { review } = useT();
  const router = useRouter();
  const isWide = useWindowClass() !== 'compact';
  const [status, setStatus] = useState<RoundState['status']>('idle');
  const inRound = status === 'starting' || status === 'running';
  const { request, flowKey } = useShownRequest(isWide || !inRound);
  const [fromEntry, setFromEntry] = useState(false);

  const start = useStableCallback((chosen: ReviewStartRequest) => {
    setFromEntry(true);
    router.setParams(reviewStartParams(chosen));
  });
  const leaveRound = () => {
    if (!fromEntry) return goBack();
    setFromEntry(false);
    // The round is over before its request is: nothing of it flashes up on the way to the collections.
    setStatus('idle');
    router.setParams(NO_REQUEST);
  };

  const showsEntry = isWide && !request && !inRound && status !== 'finished';
  const wideHeader = showsEntry ? <EntryBackButton /> : <VocabularyBackLink onPress={leaveRound} />;
  return (
    <StackScreen
      title={request?.kind === 'learn' ? review.learnTitle : review.title}
      subtitle={subtitleOf(request, review)}
      header={isWide ? wideHeader : undefined}
      width="reading"
      scroll={false}
    >
      <SignInGate title={review.gateTitle} detail={review.gateDetail} icon="review">
        {showsEntry ? (
          <ReviewWebEntry onStart={start} topInset={ENTRY_TOP_INSET} />
        ) : (
          <ReviewFlow key={flowKey} startInput={request} onStatusChange={setStatus} />
        )}
      </SignInGate>
    </StackScreen>
  );
}

const NO_REQUEST = {
  kind: undefined,
  source: undefined,
  count: undefined,
  mode: undefined,
  level: undefined,
  versionId: undefined,
  slug: undefined,
};

/** The request of the route. While `follows` is false, another one that comes leaves the shown one in place. */
function useShownRequest(follows: boolean): { request: ReviewStartRequest | null; flowKey: string } {
  const asked = parseReviewRoute(useLocalSearchParams());
  const askedKey = JSON.stringify(asked);
  const [shown, setShown] = useState({ askedKey, flowKey: askedKey, request: asked });
  if (askedKey === shown.askedKey) return shown;
  const next = follows ? { askedKey, flowKey: askedKey, request: asked } : { ...shown, askedKey };
  setShown(next);
  return next;
}

function subtitleOf(request: ReviewStartRequest | null, texts: Messages['review']): string {
  if (request?.kind === 'learn' && request.source.type === 'jlpt')
    return texts.learnSubtitle(JLPT_LEVEL_LONG_LABELS[request.source.level]);
  return request?.kind === 'review' && request.source.type === 'all' ? texts.subtitleAll : texts.subtitle;
}
