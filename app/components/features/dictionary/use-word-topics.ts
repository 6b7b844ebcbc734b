import { useQuery } from '@tanstack/react-query';
import { useI18n } from '@/i18n';
import { mobileRpc } from '@/lib/mobile-rpc';
import { useLearningLanguageState } from '@/lib/use-learning-language';

const STALE_MS = 3_600_000;
const KEPT_MS = 86_400_000;
const MAX_TEXT_LENGTH = 40;

/** The vocabulary topics that a word belongs to. */
export function useWordTopics(text: string) {
  const { ready } = useLearningLanguageState();
  // Topics are written in the interface's languages, and in one kind of Chinese.
  const [language] = useI18n().locale.split('-');
  return useQuery({
    queryKey: ['vocabulary-topics', 'for-word', text, language],
    queryFn: ({ signal }) =>
      mobileRpc.app.vocabulary.topics.forWord({ text: text.slice(0, MAX_TEXT_LENGTH), language }, { signal }),
    enabled: ready && /[\p{Script=Han}\p{Script=Hiragana}\p{Script=Katakana}]/u.test(text),
    staleTime: STALE_MS,
    gcTime: KEPT_MS,
    retry: false,
  });
}
