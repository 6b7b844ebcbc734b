import { router } from 'expo-router';
import { useT } from '@/i18n';
import { useFeatureGate } from '../auth/use-feature-gate';
import type { DictionaryTool } from './dictionary-tools';

/** Opens a tool, or asks to sign in where it needs an account. */
export function useOpenDictionaryTool(): (tool: DictionaryTool) => void {
  const { gates } = useT().dictionary;
  const { requireSignIn } = useFeatureGate();
  return ({ href, gate }) => {
    const open = () => router.push(href);
    if (gate) requireSignIn(gates[gate], open);
    else open();
  };
}
