import { type UseQueryResult, useQuery } from '@tanstack/react-query';
import type { TopicDetail, TopicSummary, WordTopicSummary } from '@wendle/common/contract';
import { useMemo } from 'react';
import { type KeptQuery, useKeepShowing } from '@/lib/keep-showing';
import { getLocalCache } from '@/lib/local-cache';
import { mobileRpc } from '@/lib/mobile-rpc';
import { isGone } from '@/lib/rpc-error-info';
import { useCacheNamespace } from '@/lib/use-learning-language';
import { isWholeTopic, isWholeTopicList } from './kept-topics';
import { useTopicLanguages } from './topic-languages';

const FAMILY = 'vocabulary-topics';
const KEPT_MS = 86_400_000;
const MAX_TEXT_LENGTH = 40;

/** Of the signed-in user; another's answer never serves. */
export const topicSavedWordsKey = (slug: string, userId: string | null | undefined) =>
  [FAMILY, 'saved', slug, userId ?? 'guest'] as const;

/** Until the server has answered, what the device kept of an earlier visit shows. */
export function useTopicList(): KeptQuery<TopicSummary[]> {
  const { language, ready } = useTopicLanguages();
  const kept = useKeptAnswer('topic-list', language, isWholeTopicList);
  const query = useQuery({
    queryKey: [FAMILY, 'list', language],
    queryFn: ({ signal }) => kept.keep(mobileRpc.app.vocabulary.topics.list({ language }, { signal })),
    placeholderData: kept.read,
    enabled: ready,
    gcTime: KEPT_MS,
  });
  return useKeepShowing(query, kept.read);
}

/** The same; a kept topic lacks the tokens of its sentences. */
export function useTopicDetail(slug: string): KeptQuery<TopicDetail> {
  const { language, learningLanguage, imageLocale, ready } = useTopicLanguages();
  const kept = useKeptAnswer('topic-detail', [slug, language, learningLanguage].join(':'), isWholeTopic);
  const query = useQuery({
    queryKey: [FAMILY, 'detail', slug, language, learningLanguage, imageLocale],
    queryFn: ({ signal }) =>
      kept.keep(
        mobileRpc.app.vocabulary.topics.detail(
          { slug, language, learningLanguage, imageText: 'locale', imageLocale },
          { signal },
        ),
      ),
    placeholderData: kept.read,
    enabled: ready && slug !== '',
    gcTime: KEPT_MS,
  });
  return useKeepShowing(query, kept.read);
}

/** The topics that a word belongs to. */
export function useWordTopics(text: string, enabled = true): UseQueryResult<WordTopicSummary[]> {
  const { language, ready } = useTopicLanguages();
  return useQuery({
    queryKey: [FAMILY, 'for-word', text, language],
    queryFn: ({ signal }) =>
      mobileRpc.app.vocabulary.topics.forWord({ text: text.slice(0, MAX_TEXT_LENGTH), language }, { signal }),
    enabled: enabled && ready && /[\p{Script=Han}\p{Script=Hiragana}\p{Script=Katakana}]/u.test(text),
    gcTime: KEPT_MS,
    retry: false,
  });
}

/** A row of topics goes only when the server has said that there are none. */
export const topicShelfHidden = ({
  isSuccess,
  isPlaceholderData,
  data,
}: Pick<KeptQuery<TopicSummary[]>, 'isSuccess' | 'isPlaceholderData' | 'data'>): boolean =>
  isSuccess && !isPlaceholderData && !data?.length;

function useKeptAnswer<Answer>(
  family: 'topic-list' | 'topic-detail',
  parameter: string,
  isWhole: (kept: unknown) => kept is Answer,
) {
  const namespace = useCacheNamespace();
  return useMemo(
    () => ({
      read(): Answer | undefined {
        const kept = getLocalCache().read(namespace, family, parameter)?.data;
        return isWhole(kept) ? kept : undefined;
      },
      async keep(request: Promise<Answer>): Promise<Answer> {
        const write = (answer: Answer | null) => getLocalCache().write(namespace, family, parameter, answer);
        try {
          const answer = await request;
          write(answer);
          return answer;
        } catch (error) {
          if (isGone(error)) write(null);
          throw error;
        }
      },
    }),
    [namespace, family, parameter, isWhole],
  );
}
