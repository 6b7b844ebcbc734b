/*
 * Chooses what stands in the practice area: a sign-in prompt, a load error, a skeleton, an empty
 * message or the typing stage. The checks run in that order and the first match wins. All data and
 * handlers come from the `practice` object of `useTypingPractice`.
 */
import { useT } from '@/i18n';
import { rpcErrorInfo } from '@/lib/rpc-error-info';
import { typingPreferences } from '@/state/typing-preferences';
import { TypingStage, type TypingStageProps } from '../stage/typing-stage';
import { DeckSkeleton } from './deck-skeleton';
import { EmptyState } from './empty-state';
import type { TypingPractice } from './use-typing-practice';

interface PracticeBodyProps extends Pick<TypingStageProps, 'takesFocus'> {
  practice: TypingPractice;
}

/** The deck being typed, or why there is none. */
export function PracticeBody({ practice, takesFocus }: PracticeBodyProps) {
  const { typing, sentenceBuilder } = useT();
  const { source, deck, items, heading } = practice;

  // Comes first because the deck query is disabled in this case: it has neither data nor an error,
  // and the skeleton would stay for good.
  if (practice.needsSignIn)
    return (
      <EmptyState
        text={typing.signInPrompt}
        action={{ label: typing.signIn, variant: 'ink', onPress: practice.signIn }}
      />
    );
  // A failed refetch that still has earlier data falls through, so the deck stays on screen.
  if (deck.isError && !deck.data) {
    const expired = source.type === 'sentence' && rpcErrorInfo(deck.error).code === 'NOT_FOUND';
    return (
      <EmptyState
        text={expired ? sentenceBuilder.typing.expired : typing.loadFailed}
        action={{ label: typing.retry, variant: 'outline', onPress: () => deck.refetch() }}
      />
    );
  }
  if (!deck.data) return <DeckSkeleton />;
  if (items.length === 0) {
    const texts = { bookmarks: typing.emptyBookmarks, mistakes: typing.emptyMistakes };
    return (
      <EmptyState
        text={
          source.type === 'bookmarks' || source.type === 'mistakes' ? texts[source.type] : typing.emptyDeck
        }
      />
    );
  }
  // A new `stageKey` makes React mount a fresh stage, which is how a restart clears the typed
  // state. `mode` follows the spread so that it replaces the preferred mode, which may not suit
  // the source.
  return (
    <TypingStage
      key={practice.stageKey}
      items={items}
      options={{ ...practice.preferences, mode: practice.mode }}
      eyebrow={practice.missed ? typing.missedWords : heading.eyebrow}
      title={heading.title}
      nextLabel={typing.nextGroup}
      onNext={practice.nextGroup}
      onRestart={practice.startAgain}
      onExit={practice.startAgain}
      onPracticeMissed={practice.practiceMissed}
      onFinish={practice.saveRun}
      onOptionsChange={typingPreferences.set}
      takesFocus={takesFocus}
      canPlay={source.type === 'sentence' ? hasSound : undefined}
    />
  );
}

const hasSound = ({ audioUrl }: { audioUrl: string | null }): boolean => Boolean(audioUrl);
