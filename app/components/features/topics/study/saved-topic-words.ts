import { useQuery, useQueryClient } from '@tanstack/react-query';
import type { TopicDetail } from '@wendle/common/contract';
import { appToast } from '@/components/shared/toast/app-toast';
import { getMessages, useT } from '@/i18n';
import { useAuthState } from '@/lib/auth-state';
import { currentUserId } from '@/lib/current-user';
import { mobileRpc } from '@/lib/mobile-rpc';
import { useFeatureGate } from '../../auth/use-feature-gate';
import { useLearningState } from '../../learning/learning-state';
import { noteMarks, useSavedWords } from '../../learning/saved';
import { topicSavedWordsKey } from '../topic-queries';
import { useOneAtATime } from './use-one-at-a-time';

const STALE_MS = 60_000;
const UNDO_MS = 6_000;

/** How many of a topic's words are saved; null until that is known. */
export function useTopicSavedWords({ slug, words }: Pick<TopicDetail, 'slug' | 'words'>): number | null {
  const userId = useAuthState().user?.id;
  const saved = useSavedWords();
  const { data } = useQuery({
    queryKey: topicSavedWordsKey(slug, userId),
    queryFn: ({ signal }) =>
      noteMarks(mobileRpc.app.vocabulary.topics.savedWords({ slug }, { signal }), (answer) => ({
        words: words.map(({ text }) => [text, answer.saved.includes(text)]),
      })),
    enabled: userId !== undefined,
    staleTime: STALE_MS,
  });
  return data ? words.filter(({ text }) => saved.has(text)).length : null;
}

/** Saves words of a topic, or without any named all of them, and offers to undo it. */
export function useSaveTopicWords(slug: string) {
  const client = useQueryClient();
  const { signIn } = useT().topicStudy.save;
  const { requireSignIn } = useFeatureGate();
  const { markWordsSaved } = useLearningState();

  /** Tells what the server has changed, unless somebody else is signed in by then. */
  const change = async (request: () => Promise<string[]>, saved: boolean): Promise<string[] | null> => {
    const userId = currentUserId();
    let changed: string[];
    try {
      changed = await request();
    } catch {
      if (currentUserId() === userId) appToast.error(getMessages().topicStudy.save.failed);
      return null;
    } finally {
      client.invalidateQueries({ queryKey: topicSavedWordsKey(slug, userId) });
    }
    if (currentUserId() !== userId) return null;
    if (changed.length > 0) markWordsSaved(changed, saved);
    return changed;
  };

  const undo = async (words: string[]) => {
    const removed = await change(
      async () => (await mobileRpc.app.vocabulary.topics.unbookmarkWords({ slug, words })).removed,
      false,
    );
    if (removed) appToast.success(getMessages().topicStudy.save.undone(removed.length));
  };

  const [saveNow, pending] = useOneAtATime(async (words: readonly string[]) => {
    const added = await change(
      async () =>
        (await mobileRpc.app.vocabulary.topics.bookmarkAll({ slug, band: 'all', words: [...words] })).added,
      true,
    );
    if (!added) return;
    const texts = getMessages().topicStudy.save;
    if (added.length === 0) appToast.success(texts.nothingNew);
    else
      appToast.success(texts.saved(added.length), {
        duration: UNDO_MS,
        action: { label: texts.undo, onClick: () => undo(added) },
      });
  });

  return {
    save: (words: readonly string[] = []): void => void requireSignIn(signIn, () => saveNow(words)),
    pending,
  };
}
