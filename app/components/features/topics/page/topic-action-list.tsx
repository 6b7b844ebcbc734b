/*
 * Offers the actions for a whole topic as chips, with a scrolling row to hold them on a narrow
 * screen. The handlers, counts and busy flags all come from the page's TopicActions, so nothing
 * here keeps state. A chip whose action would have no words or pictures to work on is left out
 * instead of being disabled.
 */
import type { TopicDetail, TopicWord } from '@wendle/common/contract';
import { ScrollView } from 'react-native';
import { Chip } from '@/components/shared/button/chip';
import { useStackScreenLayout } from '@/components/shared/layout/stack-screen-layout';
import { useT } from '@/i18n';
import { topicSentenceWords, topicTypingWords } from '../topic-words';
import type { TopicActions } from './topic-page-state';

interface TopicActionListProps {
  actions: TopicActions;
  detail: TopicDetail;
  /** The words of the chosen band. */
  shown: readonly TopicWord[];
}

/** What can be done with the whole topic. */
export function TopicActionList({ actions, detail, shown }: TopicActionListProps) {
  const { topicStudy, vocabularyTopics } = useT();
  const { learn, quiz } = topicStudy;
  // At 0 the quiz chip is not drawn; any larger number also appears in its label.
  const { quizCount } = actions;
  // Typing follows the chosen band, so this chip can come and go as the band changes.
  const typed = topicTypingWords(shown);
  // Sentences draw on the whole topic, whatever band is chosen.
  const suggested = topicSentenceWords(detail);
  return (
    <>
      <Chip icon="newspaper-outline" label={topicStudy.handout.action} onPress={() => actions.handout([])} />
      <SaveAllChip actions={actions} count={detail.words.length} />
      <Chip
        icon="book-outline"
        label={learn.action}
        accessibilityState={{ busy: actions.learning }}
        onPress={actions.learn}
      />
      {quizCount > 0 && (
        <Chip
          icon="albums-outline"
          label={`${quiz.action} · ${quiz.count(quizCount)}`}
          onPress={actions.openQuiz}
        />
      )}
      {typed.length > 0 && (
        <Chip
          icon="keyboard"
          label={vocabularyTopics.detail.actions.typing}
          onPress={() => actions.typing(typed)}
        />
      )}
      {suggested.length > 0 && (
        <Chip
          icon="pen-2"
          label={vocabularyTopics.detail.actions.sentence}
          onPress={() => actions.sentence(suggested)}
        />
      )}
    </>
  );
}

/**
 * Shows one of three faces. With a count of 20, nothing saved gives the plain action, 5 saved
 * gives a label ending in 5/20, and 20 saved gives a selected chip that has no press handler.
 */
function SaveAllChip({ actions, count }: { actions: TopicActions; count: number }) {
  const { action, allSaved, progress } = useT().topicStudy.save;
  const { saving, saveAll } = actions;
  // An unknown count is treated as 0, so the plain action is offered until the real number
  // arrives.
  const saved = actions.savedCount ?? 0;
  if (saved >= count) return <Chip selected icon="bookmark" label={allSaved} />;
  return (
    <Chip
      icon="bookmark-outline"
      label={saved > 0 ? `${action} · ${saved}/${count}` : action}
      accessibilityLabel={saved > 0 ? `${action}, ${progress(saved, count)}` : action}
      accessibilityState={{ busy: saving }}
      onPress={saveAll}
    />
  );
}

/** In one row that runs from edge to edge. */
export function TopicActionChips(props: TopicActionListProps) {
  // The negative margin cancels the screen's side padding so that chips can scroll to the very
  // edge, and the same gutter inside the content keeps the first chip in line with the rest of the
  // page.
  const { gutter } = useStackScreenLayout();
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={{ marginHorizontal: -gutter }}
      contentContainerStyle={{ gap: 8, paddingHorizontal: gutter, paddingVertical: 4 }}
    >
      <TopicActionList {...props} />
    </ScrollView>
  );
}
