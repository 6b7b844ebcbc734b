/*
 * Translates the given text on request, behind the consent gate, and reports the result with a
 * pending flag. The mutation remembers the input it was sent with, and that input decides whether
 * its data still belongs to what is shown. A failure opens the login prompt when the caller is
 * unauthorized, and otherwise shows a toast.
 */
import { useMutation } from '@tanstack/react-query';
import { appToast } from '@/components/shared/toast/app-toast';
import { getMessages } from '@/i18n';
import { isUnauthorized, mobileRpc } from '@/lib/mobile-rpc';
import { useLearningLanguage } from '@/lib/use-learning-language';
import { useAuthPrompt } from '../../auth/use-auth-prompt';
import { useAiConsentGate } from '../consent/use-ai-consent-gate';

/** The translation of a text into the learner's language, once it is asked for. */
export function useFuriganaTranslation(text: string) {
  const language = useLearningLanguage();
  const { promptLogin } = useAuthPrompt();
  const consent = useAiConsentGate('furiganaTranslate');
  const { data, variables, isPending, mutate } = useMutation({
    mutationFn: (input: { text: string; language: typeof language }) =>
      mobileRpc.app.furigana.translate(input),
    onError(error) {
      const texts = getMessages().toolScreens.furigana;
      if (isUnauthorized(error)) promptLogin(texts.translateSignInTitle, texts.translateSignInDetail);
      else appToast.error(texts.translateFailed);
    },
  });
  // After the text or language changes, the earlier translation is hidden at once, though the
  // mutation still holds it.
  const isCurrent = variables?.text === text && variables.language === language;
  return {
    language,
    translation: isCurrent && data ? data.translation : '',
    translating: isPending,
    requestTranslation() {
      if (text !== '' && !isPending) consent.run(() => mutate({ text, language }));
    },
    consentSheet: consent.sheet,
  };
}
