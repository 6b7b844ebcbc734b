import { useQuery } from '@tanstack/react-query';
import { mobileRpc } from '@/lib/mobile-rpc';

export const sentenceBuilderApi = mobileRpc.app.sentenceBuilder;

export const sentenceBuilderKey = (userId: string) => ['sentence-builder', userId] as const;

/** The text of a job, empty as long as there is none. */
export function useBuiltSentence(userId: string, id: string | undefined): string {
  const { data } = useQuery({
    queryKey: [...sentenceBuilderKey(userId), 'detail', id],
    queryFn: ({ signal }) => sentenceBuilderApi.detail({ id: id ?? '' }, { signal }),
    enabled: id !== undefined,
  });
  return data?.output?.text ?? '';
}
