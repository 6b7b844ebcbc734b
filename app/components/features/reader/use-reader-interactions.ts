/*
 * Holds what the learner has opened in the reader, and the operations that change it. Whatever
 * belongs to the text sits in one state object stamped with its scope, and is replaced by an empty
 * one when the scope changes. The operations are built once and reach the current audio and key
 * words through a ref. A tapped token becomes a lookup request, which pauses the audio before the
 * lookup opens.
 */
import type { KeyVocabularyItem } from '@wendle/common/contract';
import { useEffect, useLayoutEffect, useMemo, useRef, useState } from 'react';
import type { LookupTarget } from '@/components/features/dictionary/lookup-target';
import { useAuthState } from '@/lib/auth-state';
import { useLearningLanguage } from '@/lib/use-learning-language';
import type { ArticleAudioControls } from './audio/use-article-audio';
import type { SegmentAction } from './segment/segment-action';
import type { ReaderToken } from './text/reader-tokens';
import { lookupRequestForToken } from './word/lookup-request';

/** The sheets that open from the reader's tools, one at a time. */
export type ReaderSheet = 'settings' | 'quiz' | 'vocabulary' | 'video';

export interface ReaderInteractions {
  readonly lookupTarget: LookupTarget | null;
  readonly closeLookup: () => void;
  /** The segment whose row of actions is open. */
  readonly actionsSegmentId: string | null;
  readonly setActionsSegmentId: (segmentId: string | null) => void;
  /** Segments whose translation was asked for one by one. */
  readonly revealed: ReadonlySet<string>;
  readonly comparisonEnabled: boolean;
  readonly onToggleComparison: (setPreference: (showComparison: boolean) => void) => void;
  readonly compareSegmentId: string | null;
  readonly closeCompare: () => void;
  readonly sheet: ReaderSheet | null;
  readonly setSheet: (sheet: ReaderSheet | null) => void;
  readonly onSelectToken: (segmentId: string, token: ReaderToken) => void;
  readonly lookupWord: (segmentId: string, start: number, request: LookupTarget) => void;
  readonly lookupText: (text: string, reading?: string) => void;
  readonly onSegmentAction: (segmentId: string, action: SegmentAction) => void;
}

/** One version, account and learning language, as text. */
type InteractionScope = string;

/** What the learner has opened in the text. Another scope begins with nothing open. */
interface OpenedInText {
  readonly scope: InteractionScope;
  readonly lookupTarget: LookupTarget | null;
  readonly actionsSegmentId: string | null;
  readonly revealed: ReadonlySet<string>;
  readonly compareSegmentId: string | null;
}

const NO_KEY_WORDS: readonly KeyVocabularyItem[] = [];

export function useReaderInteractions(
  versionId: string | undefined,
  audio: Pick<ArticleAudioControls, 'pause' | 'toggleSegment' | 'playArticle'>,
  showComparison = false,
  keyVocabulary = NO_KEY_WORDS,
): ReaderInteractions {
  const { user, guestUserId } = useAuthState();
  // A signed-in user comes before a guest; null means that neither is known yet.
  const account = user?.id ?? guestUserId ?? null;
  const language = useLearningLanguage();
  // Text can be compared by value, which an array made anew on each render could not. A missing
  // version is written as null, so its arrival is a change of scope too.
  const scope = JSON.stringify([versionId, account, language]);

  const [opened, setOpened] = useState(() => nothingOpened(scope));
  // Set during render, so React starts over before anything of the old scope reaches the screen.
  // Without the condition this would loop for ever.
  if (opened.scope !== scope) setOpened(nothingOpened(scope));
  // Kept apart from the scope, so a change of language or version leaves an open sheet open.
  const [sheet, setSheet] = useState<ReaderSheet | null>(null);

  // Whoever signs in on an open reader starts without the comparison of the one before.
  const [comparisonAccount, setComparisonAccount] = useState(account);
  // Fills in the first account that becomes known, and only once. Opened without an account, the
  // reader takes on "a" when it appears; if "b" follows, the comparison is off until somebody
  // switches it on again.
  useEffect(() => {
    if (comparisonAccount === null && account !== null) setComparisonAccount(account);
  }, [comparisonAccount, account]);
  // A null `comparisonAccount` passes as well, so the comparison is not off for the one render
  // before the effect has stored the account.
  const comparisonEnabled =
    showComparison && account !== null && (comparisonAccount === null || comparisonAccount === account);

  const latest = useRef({ audio, keyVocabulary });
  // Without a dependency list it runs after each commit, so the operations below find the current
  // values when a press arrives.
  useLayoutEffect(() => {
    latest.current = { audio, keyVocabulary };
  });

  // The empty list keeps these callbacks the same for the reader's whole life. They may therefore
  // use only the state setter and `latest`; a prop read directly would stay at its first value.
  const operations = useMemo(() => {
    // Merges into the current state and not into a captured one, so two changes in a row both hold
    // and the scope is kept.
    const open = (change: Partial<OpenedInText>) => setOpened((current) => ({ ...current, ...change }));
    const lookUp = (lookupTarget: LookupTarget) => {
      latest.current.audio.pause();
      open({ lookupTarget });
    };
    // The segment and start come after the spread and so win over any in the request.
    const lookupWord: ReaderInteractions['lookupWord'] = (segmentId, start, request) =>
      lookUp({ ...request, segmentId, start });
    return {
      closeLookup: () => open({ lookupTarget: null }),
      closeCompare: () => open({ compareSegmentId: null }),
      setActionsSegmentId: (actionsSegmentId: string | null) => open({ actionsSegmentId }),
      lookupWord,
      // Such a lookup has no place in the text, hence no segment or start. An empty reading is
      // left out like a missing one.
      lookupText: (text: string, reading?: string) => lookUp(reading ? { text, reading } : { text }),
      onSelectToken(segmentId: string, token: ReaderToken) {
        const request = lookupRequestForToken(token, segmentId, latest.current.keyVocabulary);
        lookupWord(segmentId, token.start, request);
      },
      onSegmentAction(segmentId: string, action: SegmentAction) {
        // Whatever is not one of the three named actions flips the translation, so a new kind of
        // action needs its own branch before the last. Comparing also closes an open lookup.
        if (action === 'play') latest.current.audio.toggleSegment(segmentId);
        else if (action === 'play-from') latest.current.audio.playArticle(segmentId);
        else if (action === 'compare') open({ compareSegmentId: segmentId, lookupTarget: null });
        else setOpened((current) => ({ ...current, revealed: flipped(current.revealed, segmentId) }));
      },
    };
  }, []);

  return {
    ...operations,
    lookupTarget: opened.lookupTarget,
    actionsSegmentId: opened.actionsSegmentId,
    revealed: opened.revealed,
    compareSegmentId: opened.compareSegmentId,
    comparisonEnabled,
    // Goes by what is in effect, not by the stored preference. If that is true but was taken over
    // from another account, the switch shows off; pressing it adopts the present account and
    // stores true again. Switching off also closes an open comparison.
    onToggleComparison(setPreference) {
      if (comparisonEnabled) operations.closeCompare();
      else setComparisonAccount(account);
      setPreference(!comparisonEnabled);
    },
    sheet,
    setSheet,
  };
}

const nothingOpened = (scope: InteractionScope): OpenedInText => ({
  scope,
  lookupTarget: null,
  actionsSegmentId: null,
  revealed: new Set(),
  compareSegmentId: null,
});

/**
 * Returns a new set, as React would not notice a change within the old one. `delete` answers false
 * for an absent id, which is then added: flipping b turns {a, b} into {a}, and {a} into {a, b}.
 */
function flipped(ids: ReadonlySet<string>, id: string): ReadonlySet<string> {
  const next = new Set(ids);
  if (!next.delete(id)) next.add(id);
  return next;
}
