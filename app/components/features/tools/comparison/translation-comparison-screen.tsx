/*
 * Puts the comparison workspace behind the sign-in gate, which passes the user id to its child
 * function, so the workspace can rely on having one.
 */
import { useT } from '@/i18n';
import { ToolSignInGate } from '../frame/tool-sign-in-gate';
import { TranslationComparisonWorkspace } from './translation-comparison-workspace';

export function TranslationComparisonScreen() {
  const texts = useT().toolScreens.comparison;
  return (
    <ToolSignInGate
      screenTitle={texts.title}
      title={texts.signInTitle}
      detail={texts.signInDetail}
      icon="translation"
    >
      {(userId) => <TranslationComparisonWorkspace userId={userId} />}
    </ToolSignInGate>
  );
}
