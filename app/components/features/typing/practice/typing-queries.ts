/*
 * Fetches typing decks and recent runs through React Query. A deck is cached by source, language
 * and sign-in state, and is thrown away on leaving if it was marked stale in the meantime.
 */
import { useQuery, useQueryClient } from '@tanstack/react-query';
import type { PrimaryLanguageCode } from '@wendle/common';
import type { TypingSource } from '@wendle/common/typing-practice';
import { useEffect } from 'react';
import { mobileRpc } from '@/lib/mobile-rpc';

/**
 * Signing in or out changes the key, so an answer for one state isn't shown in the other.
 */
export const typingDeckKey = (source: TypingSource, language: PrimaryLanguageCode, signedIn: boolean) =>
  ['typing-deck', source, language, signedIn] as const;

interface TypingDeckOptions {
  language: PrimaryLanguageCode;
  signedIn: boolean;
  enabled: boolean;
}

/** The items of one group. They stay as they are while somebody types them. */
export function useTypingDeck(source: TypingSource, { language, signedIn, enabled }: TypingDeckOptions) {
  const client = useQueryClient();
  const queryKey = typingDeckKey(source, language, signedIn);
  // The key array is new on each render. As text it compares by value, so the effect below runs
  // its cleanup only when the key really changes or the component unmounts.
  const keyText = JSON.stringify(queryKey);

  useEffect(() => {
    const key: unknown[] = JSON.parse(keyText);
    return () => {
      // Its words have changed meanwhile.
      if (client.getQueryState(key)?.isInvalidated) client.removeQueries({ queryKey: key, exact: true });
    };
  }, [client, keyText]);

  return useQuery({
    queryKey,
    queryFn: ({ signal }) => mobileRpc.app.typing.deck({ source, language }, { signal }),
    refetchOnReconnect: false,
    enabled,
  });
}

/** The runs saved last. */
export const useRecentTyping = (signedIn: boolean) =>
  useQuery({
    queryKey: ['typing-recent', signedIn],
    queryFn: ({ signal }) => mobileRpc.app.typing.recent({ limit: 6, includeSentence: true }, { signal }),
    enabled: signedIn,
  });
