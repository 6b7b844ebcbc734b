import { useQuery } from '@tanstack/react-query';
import type { PrimaryLanguageCode } from '@wendle/common';
import { mobileRpc } from '@/lib/mobile-rpc';

export const sentenceBuilderApi = mobileRpc.app.sentenceBuilder;

export const sentenceBuilderKey = (userId: string) => ['sentence-builder', userId] as const;

/** What the dictionary knows of words that arrive by their writing alone. */
export const arrivalDeck = (words: string[], language: PrimaryLanguageCode, signal: AbortSignal) =>
  mobileRpc.app.typing.deck({ source: { type: 'words', words }, language }, { signal });

/** The text of a job, empty as long as there is none. */
export function useBuiltSentence(userId: string, id: string | undefined): string {
  const { data } = useQuery({
    queryKey: [...sentenceBuilderKey(userId), 'detail', id],
    queryFn: ({ signal }) => sentenceBuilderApi.detail({ id: id ?? '' }, { signal }),
    enabled: id !== undefined,
  });
  return data?.output?.text ?? '';
}
