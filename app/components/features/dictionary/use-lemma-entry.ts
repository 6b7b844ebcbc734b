import { useQuery } from '@tanstack/react-query';
import type { PrimaryLanguageCode } from '@wendle/common';
import { mobileRpc } from '@/lib/mobile-rpc';

const STALE_MS = 300_000;

/** How the dictionary writes a word that a text may write otherwise, or null when it has none. */
export const useLemmaEntry = (
  lemma: string,
  reading: string | undefined,
  language: PrimaryLanguageCode,
  enabled: boolean,
) =>
  useQuery({
    queryKey: ['vocabulary-lemma', lemma, reading ?? '', language],
    queryFn: async ({ signal }) => {
      const items = [{ lemma, ...(reading ? { reading } : {}) }];
      const [matches] = await mobileRpc.app.vocabulary.lemmas({ items, language, limit: 1 }, { signal });
      return matches?.[0] ?? null;
    },
    enabled: enabled && lemma !== '',
    staleTime: STALE_MS,
    retry: false,
  });
