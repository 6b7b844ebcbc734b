import { appHandoffRoute, handoffTargets, type ToolHandoffPayload } from '@wendle/common';
import type { SentenceJob } from '@wendle/common/contract';
import type { Href } from 'expo-router';

export interface SentenceNextStep {
  target: 'translation' | 'typing';
  route: Href;
}

/** Where a built text can be taken on to. */
export function sentenceNextSteps(result: SentenceJob | null): SentenceNextStep[] {
  if (result?.status !== 'succeeded' || !result.output) return [];
  const payload: ToolHandoffPayload = {
    kind: 'record',
    recordKind: 'sentence.builder',
    id: result.id,
    characters: [...result.output.text].length,
  };
  return handoffTargets('sentence-builder', payload).flatMap((target) => {
    if (target !== 'translation' && target !== 'typing') return [];
    const route = appHandoffRoute(target, payload, 'sentence-builder');
    return route ? [{ target, route: route as Href }] : [];
  });
}
