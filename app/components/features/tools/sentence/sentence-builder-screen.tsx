/*
 * Puts the sentence builder behind the sign-in gate, whose render function supplies the user id
 * that the workspace needs; the sign-in detail names the daily limit.
 */
import { AI_TOOL_DAILY_LIMIT } from '@wendle/common';
import { useT } from '@/i18n';
import { ToolSignInGate } from '../frame/tool-sign-in-gate';
import { SentenceBuilderWorkspace } from './sentence-builder-workspace';

export function SentenceBuilderScreen() {
  const texts = useT().sentenceBuilder;
  return (
    <ToolSignInGate
      screenTitle={texts.title}
      title={texts.signInTitle}
      detail={texts.signInDetail(AI_TOOL_DAILY_LIMIT)}
      icon="pen-2"
    >
      {(userId) => <SentenceBuilderWorkspace userId={userId} />}
    </ToolSignInGate>
  );
}
