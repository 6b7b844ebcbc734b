import { appHandoffRoute, type ToolTargetId } from '@wendle/common';
import type { TopicDetail } from '@wendle/common/contract';
import { router } from 'expo-router';
import { useT } from '@/i18n';
import { useFeatureGate } from '../../auth/use-feature-gate';
import { topicQuizCount } from '../quiz/picture-quiz';
import { useLearnTopic } from '../study/learn-topic';
import { useSaveTopicWords, useTopicSavedWords } from '../study/saved-topic-words';
import { SENTENCE_WORD, topicTypingWords } from '../topic-words';
import type { TopicActions } from './topic-page-state';

interface TopicSheets extends Pick<TopicActions, 'worksheet' | 'handout'> {
  openQuiz: () => void;
  /** Nothing is left to learn or to review. */
  openStudyDone: () => void;
}

export function useTopicActions(
  detail: TopicDetail,
  { openStudyDone, ...sheets }: TopicSheets,
): TopicActions {
  const { gates } = useT().dictionary;
  const { requireMember } = useFeatureGate();
  const { save, pending } = useSaveTopicWords(detail.slug);
  const { learn, checking } = useLearnTopic(detail.slug, openStudyDone);
  return {
    ...sheets,
    typing: (texts) => handOn('typing', topicTypingWords(texts.map((text) => ({ text })))),
    sentence(texts) {
      const words = texts.filter((text) => SENTENCE_WORD.test(text));
      requireMember(gates.sentence, () => handOn('sentence-builder', words));
    },
    save,
    saveAll: () => save(),
    saving: pending,
    savedCount: useTopicSavedWords(detail),
    learn,
    learning: checking,
    quizCount: topicQuizCount(detail.words),
  };
}

/** Nothing happens where the tool takes none of the words, or not so many. */
function handOn(target: ToolTargetId, words: readonly string[]): void {
  const route = appHandoffRoute(target, { kind: 'words', words }, 'topic-page');
  if (route) router.push(route);
}
