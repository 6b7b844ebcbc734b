/*
 * Puts the typing practice on a scrolling page, with its options beside it in a wide window and
 * behind a toggle in a narrow one. The outer component waits for the stored preferences before it
 * mounts the inner one, which reads them once to decide where practice opens. From then on
 * `useTypingPractice` holds the state, and both the options panel and the practice body draw from
 * it.
 */
import { useLocalSearchParams } from 'expo-router';
import { useState } from 'react';
import { View } from 'react-native';
import { StackScreen } from '@/components/shared/layout/stack-screen';
import { useWebLayout, WebColumns, WebContainer } from '@/components/shared/layout/web-columns';
import { useT } from '@/i18n';
import { usePreferencesLoaded } from '@/lib/preference-store';
import { useUserVisit } from '@/lib/use-user-state';
import { useSafeAreaInsets } from '@/platform/safe-area';
import { typingPreferences } from '@/state/typing-preferences';
import { DeckSkeleton } from './practice/deck-skeleton';
import { OptionsToggle } from './practice/options-toggle';
import { PracticeBody } from './practice/practice-body';
import { typingArrival } from './practice/typing-arrival';
import { TypingConfigPanel } from './practice/typing-config-panel';
import { useTypingPractice } from './practice/use-typing-practice';
import { TypingScrollView } from './stage/typing-scroll-view';

export function TypingScreen() {
  const { typing } = useT();
  const { bottom } = useSafeAreaInsets();
  // Practice opens where the learner has left it.
  const loaded = usePreferencesLoaded(typingPreferences);
  // Used as the key below: another visit mounts the practice afresh, with a new arrival and closed
  // options.
  const visit = useUserVisit();
  return (
    <StackScreen title={typing.title} width="web" scroll={false}>
      <TypingScrollView contentContainerStyle={{ paddingBottom: Math.max(bottom, 16) + 24 }}>
        <WebContainer withNav={false}>{loaded ? <Practice key={visit} /> : <DeckSkeleton />}</WebContainer>
      </TypingScrollView>
    </StackScreen>
  );
}

function Practice() {
  const { typing } = useT();
  const parameters = useLocalSearchParams();
  // Worked out on the first render and then kept, so later changes to the parameters or
  // preferences don't alter the arrival. This relies on the preferences being loaded before the
  // mount.
  const [arrival] = useState(() => typingArrival(parameters, typingPreferences.get()));
  const practice = useTypingPractice(arrival);
  // Matters in one column, where open options also keep the practice body from taking the focus.
  const [optionsOpen, setOptionsOpen] = useState(false);
  const { twoColumns } = useWebLayout({ withNav: false });
  const { heading, mode, changeSource } = practice;

  // Built once and placed in one of two spots, the side column or under the toggle, so both
  // layouts share the same handlers.
  const panel = (
    <TypingConfigPanel
      source={practice.source}
      groupCount={practice.groupCount}
      options={practice.preferences}
      signedIn={practice.signedIn}
      recent={practice.recent}
      onSourceChange={changeSource}
      onOptionsChange={typingPreferences.set}
      onRecentSelect={({ source, mode: typed }) => {
        // Entries of these two types can't be reopened from the list; choosing one does nothing.
        if (source.type === 'words' || source.type === 'article') return;
        // The mode is stored along with the choice, so that the source opens as it was last typed.
        // `text` is replaced by `kana` here, while `word` is kept as it is. A sentence source
        // leaves the stored mode untouched.
        if (source.type !== 'sentence') typingPreferences.set({ mode: typed === 'text' ? 'kana' : typed });
        changeSource(source);
      }}
      onSignIn={practice.signIn}
    />
  );
  // Needs a label for each mode, since the summary of the closed options looks it up by the
  // current one.
  const modeLabels = {
    kana: typing.modeKana,
    word: typing.modeWord,
    sentence: typing.modeSentence,
    text: typing.modeText,
  };
  // The stage keeps its place, so that a run goes on when the window turns.
  return (
    <WebColumns
      withNav={false}
      side={twoColumns && panel}
      main={
        <View className="gap-3">
          {!twoColumns && (
            <OptionsToggle
              expanded={optionsOpen}
              summary={`${heading.full} · ${modeLabels[mode]}`}
              onToggle={() => setOptionsOpen(!optionsOpen)}
            />
          )}
          {!twoColumns && optionsOpen && panel}
          <PracticeBody practice={practice} takesFocus={twoColumns || !optionsOpen} />
        </View>
      }
    />
  );
}
